/*
 * Supplies random moves on albums for automated play. Each idea looks for a suitable album and
 * gives back its title with a tap that calls the real action, or a falsy value when there is
 * nothing to do.
 */
import { albumAhead, anyAlbum, type Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { chance, whole } from '../../core/chance';
import { addSongs, songsFor } from './add-songs';
import { deleteAlbum, editAlbum } from './edit-album';

export const choices: Ideas = {
  'add songs to an album': () => {
    const album = albumAhead();
    if (!album) return;
    const ids = songsFor(album)
      .slice(0, whole(1, 3))
      .map(({ id }) => id);
    return { on: album.title, tap: () => addSongs(album.id, ids) };
  },
  'rename an album': () => {
    const album = anyAlbum();
    const title = `Era ${whole(1, 99)}`;
    return album && { on: album.title, tap: () => editAlbum(album.id, { title, cover: picture() }) };
  },
  'delete an album': () => {
    // When chance fails, the idea ends as false and no album is looked up.
    const album = chance(0.3) && albumAhead();
    return album && { on: album.title, isOnce: true, tap: () => deleteAlbum(album.id) };
  },
};
