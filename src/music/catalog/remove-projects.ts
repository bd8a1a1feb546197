import { CHART_DATA } from '../../core/chart-world';
import { forgettingPictures } from '../../core/images/forget-pictures';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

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
  forgettingPictures(() => {
    state.projects = state.projects.filter(({ id }) => !ids.has(String(id)));
  });
  if (projects.some(({ labelTracks }) => labelTracks.length > 0)) {
    CHART_DATA.songs = CHART_DATA.songs.filter(({ labelAlbumId }) => !ids.has(String(labelAlbumId)));
  }
}
