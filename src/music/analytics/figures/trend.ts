import { count } from '../../../core/numbers';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';

export type Trend = 'Rising' | 'Stable' | 'Cooling';

/** Whether a song is growing: compares last week with its average week. */
export function trendOf(song: Song): Trend {
  const age = Math.max(1, state.week - (releaseWeekOf(song) || state.week));
  const velocity = count(song.weeklyStreams) / Math.max(1, count(song.streams) / age);
  if (velocity >= 1.08) return 'Rising';
  return velocity <= 0.82 ? 'Cooling' : 'Stable';
}
