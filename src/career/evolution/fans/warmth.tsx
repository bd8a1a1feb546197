import { withSign } from '../../../core/format';
import type { RegionStanding } from '../../../core/record/career-evolution';
import { newIn } from '../regions';

/** Whether more and more people of a region listen, or fewer. */
export function Warmth({ of: region }: { of: RegionStanding }) {
  const came = newIn(region);
  if (came === 0) return <span class="small">steady</span>;
  return <span class={`small ${came > 0 ? 'text-up' : 'text-down'}`}>{withSign(came)}</span>;
}
