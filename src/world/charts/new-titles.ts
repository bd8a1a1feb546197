import type { ChartAlbum } from '../../core/record/chart';
import { freeTitle, npcSongTitle, pickOriginalTitle } from '../../data/titles';

/** The title of a new song: none that another one of the industry has. */
export const newSongTitle = (songs: readonly { title: string }[], ready?: number): string =>
  freeTitle(
    () => npcSongTitle(ready),
    (title) => songs.some((song) => song.title === title),
  );

/** There are far more albums than titles, but nobody releases the same one twice. */
export const newAlbumTitle = (
  artist: string,
  albums: readonly Pick<ChartAlbum, 'title' | 'artist'>[],
): string =>
  freeTitle(
    () => pickOriginalTitle('album'),
    (title) => albums.some((album) => album.title === title && album.artist === artist),
  );
