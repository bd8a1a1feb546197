import { CHART_DATA } from '../../core/chart-world';
import { sameId } from '../../core/ids';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { projectWith } from '../catalog/find';
import { ownSongsOf } from '../projects/tracks';

/** Its songs stay and are singles. What the label's other artists had on it is gone with it, also from the charts. */
export function deleteAlbum(id: number): void {
  const album = projectWith(id);
  if (!album) return;
  for (const song of ownSongsOf(album)) song.project = null;
  state.projects = state.projects.filter((project) => project !== album);
  if (album.labelTracks.length > 0) {
    CHART_DATA.songs = CHART_DATA.songs.filter(({ labelAlbumId }) => !sameId(labelAlbumId, album.id));
  }
  showToast('Deleted', 'Project removed.', 'info');
  updateUI();
}
