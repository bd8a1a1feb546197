import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { counted } from '../counted';
import { removeProjects } from '../remove-projects';
import { projectAllTracks } from '../tracks';
import { purgeSongsFromCareer } from '../works/purge';

/** What nobody can play. Songs that were taken down stand here too; what was given up after a leak does not. */
const isWaiting = (work: Song | Project): boolean => !isReleased(work) && work.status !== 'scrapped';

export const unreleasedSongs = (): Song[] =>
  state.songs.filter((song) => isWaiting(song) && !song.physicalOnly);

export const unreleasedProjects = (): Project[] => state.projects.filter(isWaiting);

/** The places of album tracks, by song id: all of them wear the cover of the album. */
export function numbersOnAlbums(): ReadonlyMap<number, number> {
  const tracks = unreleasedProjects().flatMap((album) => projectAllTracks(album));
  return new Map(
    tracks.flatMap(({ song, isReference, trackNumber }) =>
      song && !isReference ? [[song.id, trackNumber]] : [],
    ),
  );
}

/** What the player has picked, by id as text. */
export interface Picked {
  songs: ReadonlySet<string>;
  projects: ReadonlySet<string>;
}

export type Kind = keyof Picked;

const idOf = ({ id }: { id: number }): string => String(id);

export function withToggled(picked: Picked, kind: Kind, id: number): Picked {
  const ids = new Set(picked[kind]);
  if (!ids.delete(String(id))) ids.add(String(id));
  return { ...picked, [kind]: ids };
}

/** Picks all that is shown or, when it is picked already, none of it. What is not shown stays as it was. */
export function withAllToggled(picked: Picked, shown: { songs: Song[]; projects: Project[] }): Picked {
  const isAll =
    shown.songs.every((song) => picked.songs.has(idOf(song))) &&
    shown.projects.every((album) => picked.projects.has(idOf(album)));
  const after = (kind: Kind) => {
    const ids = shown[kind].map(idOf);
    if (isAll) return new Set([...picked[kind]].filter((id) => !ids.includes(id)));
    return new Set([...picked[kind], ...ids]);
  };
  return { songs: after('songs'), projects: after('projects') };
}

/** What of it can still be deleted. */
export function pickedMusic({ songs, projects }: Picked): { songs: Song[]; projects: Project[] } {
  return {
    songs: unreleasedSongs().filter(({ id }) => songs.has(String(id))),
    projects: unreleasedProjects().filter(({ id }) => projects.has(String(id))),
  };
}

/** For good. The songs of a deleted album stay as singles unless they are picked themselves. */
export function deletePicked(picked: Picked): void {
  const { songs, projects } = pickedMusic(picked);
  if (songs.length + projects.length === 0) return;
  removeProjects(projects);
  const removed = purgeSongsFromCareer(songs.map(({ id }) => id));
  updateUI();
  showToast(
    'Music deleted',
    `${counted(removed, 'song')} and ${counted(projects.length, 'album')} removed.`,
    'success',
  );
}
