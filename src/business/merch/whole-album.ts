import type { Project } from '../../core/record/project';
import { projectWith } from '../../music/catalog/find';
import { playingOrder, type TrackRow } from '../../music/catalog/tracks';

/**
 * The album as people buy it. Apps list only the new songs of a reissue, but on a record it brings the album back, as a
 * deluxe edition does.
 */
export function wholeAlbum(album: Project): TrackRow[] {
  if (!album.isReissue) return playingOrder(album);
  const original = album.parentId === undefined ? undefined : projectWith(album.parentId);
  // A deleted album has left the list of its songs.
  if (!original) return playingOrder({ ...album, isDeluxe: true });
  return [...wholeAlbum(original), ...playingOrder(album)].map((row, place) => ({
    ...row,
    trackNumber: place + 1,
  }));
}
