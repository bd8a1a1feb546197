import { orZero, within } from '../../core/numbers';
import type { CareerEvolution, FanbaseTiers } from '../../core/record/career-evolution';
import { state } from '../../core/state';

export const fansNow = (): number => Math.max(0, Math.floor(orZero(state.fans)));

/** The number of fans who bring others. It is at least 1,000, so that small artists can grow. */
export const fansWhoTell = (): number => Math.max(1_000, fansNow());

/** The groups of fans before the first week. */
export function firstTiers(): FanbaseTiers {
  const fans = fansNow();
  const casual = Math.floor(fans * 0.7);
  const core = Math.floor(fans * 0.25);
  return { casual, core, superfans: fans - casual - core, loyalty: 50, lastFanTotal: fans };
}

/** Divides the fans into groups, depending on their loyalty. */
function tiersAt(loyalty: number): Pick<FanbaseTiers, 'superfans' | 'core' | 'casual'> {
  const fans = fansNow();
  const loyal = within(5, orZero(loyalty), 100);
  const heat = Math.min(0.025, orZero(state.buzz) / 250_000);
  const superfans = Math.floor(fans * (0.025 + loyal * 0.00075 + heat));
  const core = Math.floor(fans * (0.18 + loyal * 0.002));
  return { superfans, core, casual: Math.max(0, fans - core - superfans) };
}

export function ceRefreshFanTiers({ fanbase }: CareerEvolution): void {
  Object.assign(fanbase, tiersAt(fanbase.loyalty));
}
