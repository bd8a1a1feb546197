import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { reviewPlacements } from '../model/playlist-placements';
import type { Week, WeeklyEventLog } from './week';

/**
 * Runs after the week's figures have been counted. Other subsystems play their week here, the late ones after everybody
 * else. Steps that depend on the calendar use `since` to see which days have passed.
 */
export const weeklyHooks = steps<[log: WeeklyEventLog]>('weekly hooks');
export const lateWeeklyHooks = steps<[log: WeeklyEventLog, since: Date]>('late weekly hooks');

export function askEverybody(week: Week): void {
  const { weeklyEventsLog, dayBefore } = week;
  weeklyHooks.run(weeklyEventsLog);
  for (const figure of ['cash', 'fans', 'buzz'] as const) {
    if (!Number.isFinite(state[figure])) state[figure] = 0;
  }
  lateWeeklyHooks.run(weeklyEventsLog, dayBefore);
  for (const song of state.songs) if (song.playlists.length > 0) reviewPlacements(song);
}
