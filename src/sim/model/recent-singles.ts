import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** Songs without an album that came out within four weeks. If there are too many, people stop listening. */
export const recentSingles = (): Song[] =>
  state.songs.filter((song) => !song.project && state.week - releaseWeekOf(song) <= 3 && isReleased(song));
