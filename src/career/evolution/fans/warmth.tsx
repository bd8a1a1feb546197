import { withSign } from '../../../core/format';
import type { RegionStanding } from '../../../core/record/career-evolution';

/** Whether more and more people of a region listen, or fewer. */
export function Warmth({ of: { came = 0 } }: { of: RegionStanding }) {
  if (came === 0) return <span class="small">steady</span>;
  return <span class={`small ${came > 0 ? 'text-up' : 'text-down'}`}>{withSign(came)}</span>;
}
