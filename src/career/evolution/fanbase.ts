import { orZero, within } from '../../core/numbers';
import type { CareerEvolution, FanbaseTiers } from '../../core/record/career-evolution';
import { state } from '../../core/state';

export const fansNow = (): number => Math.max(0, Math.floor(orZero(state.fans)));

/** The tiers before the first week. */
export function firstTiers(): FanbaseTiers {
  const fans = fansNow();
  const casual = Math.floor(fans * 0.7);
  const core = Math.floor(fans * 0.25);
  return { casual, core, superfans: fans - casual - core, loyalty: 50, lastFanTotal: fans };
}

/** How many of the fans care how much, at the loyalty that they have. */
export function ceRefreshFanTiers({ fanbase }: CareerEvolution): void {
  const fans = fansNow();
  const loyalty = within(5, orZero(fanbase.loyalty), 100);
  const heat = Math.min(0.025, orZero(state.buzz) / 250_000);
  fanbase.superfans = Math.floor(fans * (0.025 + loyalty * 0.00075 + heat));
  fanbase.core = Math.floor(fans * (0.18 + loyalty * 0.002));
  fanbase.casual = Math.max(0, fans - fanbase.core - fanbase.superfans);
}
