import { sameId } from '../../../core/ids';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';

/** The age of an album in weeks. If its date is missing, that of its first song is used. */
export const ceProjectAge = ({ id, releasedWeek }: Pick<Project, 'id' | 'releasedWeek'>): number =>
  Math.max(0, state.week - (releasedWeek || firstWeekOf(id)));

function firstWeekOf(album: number): number {
  const songs = state.songs.filter((song) => isReleased(song) && sameId(song.project, album));
  const weeks = songs.flatMap((song) => song.releasedWeek || []);
  return weeks.length > 0 ? Math.min(...weeks) : state.week;
}

export const oldestFirst = (albums: readonly Project[]): Project[] =>
  albums
    .map((album) => ({ album, age: ceProjectAge(album) }))
    .sort((one, other) => other.age - one.age)
    .map(({ album }) => album);

/** The album is itself an edition of another one. */
export const isEdition = ({ isDeluxe, isReissue, isAnniversary }: Project): boolean =>
  Boolean(isDeluxe || isReissue || isAnniversary);
