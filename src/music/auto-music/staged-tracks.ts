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
  const isLeft = ({ id, project, status }: Song) =>
    project === null && status === 'unreleased' && !taken.has(String(id));
  purgeSongsFromCareer(staged.filter(isLeft).map(({ id }) => id));
  for (const song of staged) delete song.autoMusicPending;
  saveGame();
}

export const dropStagedTracks = (): void => settleStagedTracks({ songs: [] });
