import type { RegionStanding } from '../../../core/record/career-evolution';

const NEUTRAL = 50;

/** Whether more and more people of a region listen, or fewer. */
export function Warmth({ of: { momentum } }: { of: RegionStanding }) {
  if (momentum === NEUTRAL) return <span class="small">steady</span>;
  const isWarm = momentum > NEUTRAL;
  return <span class={`small ${isWarm ? 'text-up' : 'text-down'}`}>{isWarm ? 'warming' : 'cooling'}</span>;
}
