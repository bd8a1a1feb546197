import { withSign } from '../../../core/format';
import type { RegionStanding } from '../../../core/record/career-evolution';
import { newIn } from '../regions';

/** Shows whether the number of fans in a region is growing. */
export function Warmth({ of: region }: { of: RegionStanding }) {
  const came = newIn(region);
  if (came === 0) return <span class="small">steady</span>;
  return <span class={`small ${came > 0 ? 'text-up' : 'text-down'}`}>{withSign(came)}</span>;
}
