import { saveGame } from '../../core/page';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { purgeSongsFromCareer } from '../catalog/works/purge';

/**
 * An imported album is compiled, or given up: of the songs that came with it, those that no album took are gone. One that
 * the player has brought out meanwhile is theirs.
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

/** The game ended before the album that they came for was compiled: they wait with it, and not in the vault. */
export function setStagedTracksAside(): void {
  const kept = state.projectCreationDraft;
  if (!kept) return;
  const isStaged = (song: Song) => song.autoMusicPending === true && isUntouched(song);
  kept.staged = [...(kept.staged ?? []), ...state.songs.filter(isStaged)];
  state.songs = state.songs.filter((song) => !isStaged(song));
}
