import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { neighbours } from './neighbours';
import { reviewPlaylists } from './playlist-reviews';
import type { Week, WeeklyEventLog } from './week';

/** The week is counted; now everybody else has theirs, before and after the award seasons move on. */
export const weeklyHooks = steps<[log: WeeklyEventLog]>('weekly hooks');
export const lateWeeklyHooks = steps<[log: WeeklyEventLog]>('late weekly hooks');

export function askEverybody(week: Week): void {
  const { weeklyEventsLog, currentWeekOfYear } = week;
  weeklyHooks.run(weeklyEventsLog);
  for (const figure of ['cash', 'fans', 'buzz'] as const) {
    if (!Number.isFinite(state[figure])) state[figure] = 0;
  }
  neighbours.openAwardSeasons(currentWeekOfYear);
  lateWeeklyHooks.run(weeklyEventsLog);
  reviewPlaylists(week);
}
