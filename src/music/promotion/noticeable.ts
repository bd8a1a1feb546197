import { count } from '../../core/numbers';
import { state } from '../../core/state';

const LEAST = 100;
/** The part of a week's streams that an artist would notice. */
const NOTICED = 0.003;

/**
 * Whether so many more streams are worth telling the player about. Without it, a star would be asked for a clip and a
 * pitch every week of their life.
 */
export function isNoticeable(streams: number): boolean {
  const aWeek = state.songs.reduce((sum, { weeklyStreams }) => sum + count(weeklyStreams), 0);
  return streams >= Math.max(LEAST, NOTICED * aWeek);
}
