import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/** The best number of weeks between two releases. Sooner, the second one takes listeners from the first. */
const WEEKS_BETWEEN = 4;

/** Released so recently that people are still discovering it. */
export const isNew = (work: Song | Project): boolean =>
  isReleased(work) && state.week - releaseWeekOf(work) < WEEKS_BETWEEN;
