import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

export type Trend = 'Rising' | 'Stable' | 'Cooling';

/** Whether a song is growing: compares last week with its average week. */
export function trendOf(song: Song): Trend {
  // A song without streams has no trend yet.
  if (isReleased(song) && count(song.streams) === 0) return 'Stable';
  const age = Math.max(1, state.week - (releaseWeekOf(song) || state.week));
  const velocity = count(song.weeklyStreams) / Math.max(1, count(song.streams) / age);
  if (velocity >= 1.08) return 'Rising';
  return velocity <= 0.82 ? 'Cooling' : 'Stable';
}
