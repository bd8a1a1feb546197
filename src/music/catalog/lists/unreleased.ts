import { notBuilt } from '../../../core/not-built';
import { showToast, updateUI } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { removeProjects } from '../../projects/remove-projects';
import { counted } from '../counted';

const purgeSongsFromCareer = notBuilt('purgeSongsFromCareer');

/** Taken-down songs wait here too. What was given up after a leak does not. */
const isWaiting = ({ status }: Song | Project): boolean => !['released', 'scrapped'].includes(status);

export const unreleasedSongs = (): Song[] =>
  state.songs.filter((song) => isWaiting(song) && !song.physicalOnly);

export const unreleasedProjects = (): Project[] => state.projects.filter(isWaiting);

/** What the player has picked, by id as text. */
export interface Picked {
  songs: ReadonlySet<string>;
  projects: ReadonlySet<string>;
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
  const removed = purgeSongsFromCareer(songs.map(({ id }) => id)) ?? 0;
  updateUI();
  showToast(
    'Music deleted',
    `${counted(removed, 'song')} and ${counted(projects.length, 'album')} removed.`,
    'success',
  );
}
