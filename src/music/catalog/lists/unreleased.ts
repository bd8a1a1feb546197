import { counted } from '../../../common/counted';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { purgeSongsFromCareer, removeProjects } from '../works/purge';

/** Songs that nobody can play, including those that were taken down, but not what was scrapped after a leak. */
export const unreleasedSongs = (): Song[] =>
  state.songs.filter((song) => !isReleased(song) && song.status !== 'scrapped' && !song.physicalOnly);

export const unreleasedProjects = (): Project[] =>
  state.projects.filter((album) => !isReleased(album) && album.status !== 'scrapped');

/** The ids that the player has selected, as text. */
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

/** Selects everything that is shown, or nothing of it if all was selected. Hidden entries stay as they were. */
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

/** The selected music that can still be deleted. */
export function pickedMusic({ songs, projects }: Picked): { songs: Song[]; projects: Project[] } {
  return {
    songs: unreleasedSongs().filter(({ id }) => songs.has(String(id))),
    projects: unreleasedProjects().filter(({ id }) => projects.has(String(id))),
  };
}

/** Deletes for good. The songs of a deleted album become singles, unless they are selected, too. */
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
