import { sameId } from '../../core/ids';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';

/** The weeks since an album came out; where nobody has noted when, since its first song did. */
export function ceProjectAge({ id, releasedWeek }: Pick<Project, 'id' | 'releasedWeek'>): number {
  const songs = state.songs.filter((song) => isReleased(song) && sameId(song.project, id));
  const weeks = songs.flatMap((song) => song.releasedWeek || []);
  const first = releasedWeek || (weeks.length > 0 ? Math.min(...weeks) : state.week);
  return Math.max(0, state.week - first);
}
