import { isBlank } from '../../core/blank';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { projectWith } from '../catalog/find';
import { ownSongsOf } from '../catalog/tracks';
import { removeProjects } from '../catalog/works/purge';

/** With `cover: null`, the album keeps its cover. */
export function editAlbum(id: number, { title, cover }: { title: string; cover: string | null }): void {
  if (isBlank(title)) throw new Refusal('Error', 'Title cannot be empty.');
  const album = projectWith(id);
  if (!album) return;
  album.title = title;
  album.coverArt = cover ?? album.coverArt;
  for (const song of ownSongsOf(album)) {
    // If the album has no cover, its songs keep theirs.
    song.coverArt = album.coverArt ?? song.coverArt;
    // The discography reads the name and cover of a joint album from its songs.
    if (song.jointAlbumName) Object.assign(song, { jointAlbumName: title, jointAlbumCover: undefined });
  }
  showToast('Saved', 'Project details updated.', 'info');
  updateUI();
}

export function deleteAlbum(id: number): void {
  const album = projectWith(id);
  if (!album) return;
  removeProjects([album]);
  showToast('Deleted', 'Project removed.', 'info');
  updateUI();
}
