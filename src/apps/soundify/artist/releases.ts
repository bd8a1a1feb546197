import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { Destination } from '../way';

/** An album or a song of the player, as lists show it. */
export type Release = { to: Destination } & (
  | { isAlbum: true; work: Project }
  | { isAlbum: false; work: Song }
);

export const ofAlbum = (work: Project): Release => ({
  isAlbum: true,
  work,
  to: ['album', { id: work.id }],
});
export const ofSong = (work: Song): Release => ({ isAlbum: false, work, to: ['song', { id: work.id }] });

/** Works that the player has hidden on Soundify are left out here. They still get streams, chart and earn money. */
export const shownSongs = (): Song[] => withoutHidden(state.songs, state.soundifyRemovedSongs);
export const shownAlbums = (): Project[] => withoutHidden(state.projects, state.soundifyRemovedAlbums);

function withoutHidden<Work extends Song | Project>(
  works: readonly Work[],
  removed: readonly (number | string)[],
): Work[] {
  const hidden = new Set(removed.map(String));
  return works.filter((work) => isReleased(work) && !hidden.has(String(work.id)));
}

export const albums = (): Release[] => shownAlbums().map(ofAlbum);
/** Released songs that belong to no album. */
export const singles = (): Release[] =>
  shownSongs()
    .filter(({ project }) => !project)
    .map(ofSong);

/**
 * The week of the release. Releases without a stored week come first in a list, because their ids are timestamps, which
 * are greater than any week.
 */
export const weekOf = ({ work }: Release): number => releaseWeekOf(work) || work.id;

/** What was begun last comes first. */
export const newestFirst = (one: Release, other: Release): number => other.work.id - one.work.id;
