import type { GoneSongs } from '../../../common/gone-songs';
import { CHART_DATA } from '../../../core/chart-world';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { steps } from '../../../core/steps';

/** Runs after songs were deleted, so that every subsystem can remove its data about them. */
export const onSongsGone = steps<[GoneSongs]>('songs are gone');

/**
 * The only way to delete songs. Everything about them is deleted, too. Returns how many there were. The caller has to
 * redraw and save.
 */
export function purgeSongsFromCareer(songIds: readonly (number | string)[]): number {
  const ids = new Set(songIds.map(String));
  const gone = state.songs.filter(({ id }) => ids.has(String(id)));
  if (gone.length === 0) return 0;
  state.songs = state.songs.filter(({ id }) => !ids.has(String(id)));
  const titles = new Set(gone.map(({ title }) => title));
  for (const { title } of state.songs) titles.delete(title);
  titles.delete('');
  onSongsGone.run({ ids: new Set(gone.map(({ id }) => String(id))), titles });
  return gone.length;
}

function becomeSingle(song: Song): void {
  song.project = null;
  song.jointAlbumName = undefined;
  // Tracks of a joint album that a label mate leads are still theirs.
  if (!song.isFeature) song.jointAlbum = undefined;
}

/** The songs of these albums become singles. Tracks by other artists of the label are deleted, also from the charts. */
export function removeProjects(projects: readonly Project[]): void {
  const ids = new Set(projects.map(({ id }) => String(id)));
  for (const song of state.songs) if (ids.has(String(song.project))) becomeSingle(song);
  state.soundifyRemovedAlbums = state.soundifyRemovedAlbums.filter((id) => !ids.has(String(id)));
  state.projects = state.projects.filter(({ id }) => !ids.has(String(id)));
  if (projects.some(({ labelTracks }) => labelTracks.length > 0)) {
    CHART_DATA.songs = CHART_DATA.songs.filter(({ labelAlbumId }) => !ids.has(String(labelAlbumId)));
  }
}
