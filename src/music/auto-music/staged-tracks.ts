import { saveGame } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { purgeSongsFromCareer } from '../catalog/works/purge';

/**
 * Call this when an imported album is created or thrown away. Removes the songs imported for it that are on no album,
 * unless the player has released them.
 */
export function settleStagedTracks({ songs }: Pick<Project, 'songs'>): void {
  const taken = new Set(songs.map(String));
  const staged = state.songs.filter(({ autoMusicPending }) => autoMusicPending);
  if (staged.length === 0) return;
  const left = staged.filter((song) => isUntouched(song) && !taken.has(String(song.id)));
  purgeSongsFromCareer(left.map(({ id }) => id));
  for (const song of staged) delete song.autoMusicPending;
  saveGame();
}

const isUntouched = ({ project, status }: Song): boolean => project === null && status === 'unreleased';

export const dropStagedTracks = (): void => settleStagedTracks({ songs: [] });

/**
 * If the game was closed before an imported album was created, its songs are kept with the unfinished album, not among
 * the player's songs.
 */
export function setStagedTracksAside(): void {
  const kept = state.projectCreationDraft;
  if (!kept) return;
  const isStaged = (song: Song) => song.autoMusicPending === true && isUntouched(song);
  kept.staged = [...(kept.staged ?? []), ...state.songs.filter(isStaged)];
  state.songs = state.songs.filter((song) => !isStaged(song));
}
