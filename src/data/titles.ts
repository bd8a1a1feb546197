import { chance, pick } from '../core/chance';
import type { ChartAlbum } from '../core/record/chart';
import { FAKE_SONG_ADJ, FAKE_SONG_NOUN, REAL_ALBUM_TITLES, REAL_SONG_TITLES } from './titles.data';

/** A title that nobody in the game had to write. It may be taken already. */
export function pickOriginalTitle(kind: 'song' | 'album'): string {
  return pick(kind === 'album' ? REAL_ALBUM_TITLES : REAL_SONG_TITLES) ?? '';
}

/**
 * Draws again while a title is taken: two hits of one name on a chart look like a mistake. When hardly any is left, a
 * taken one will do.
 */
export function freeTitle(draw: () => string, isTaken: (title: string) => boolean): string {
  let title = draw();
  for (let tries = 0; tries < 20 && isTaken(title); tries++) title = draw();
  return title;
}

/** Two words that go together, such as "Velvet Skyline". */
export const wordPairTitle = (): string => `${pick(FAKE_SONG_ADJ)} ${pick(FAKE_SONG_NOUN)}`;

/** The title of a song by an invented artist; `ready` is the chance of one from the list. */
export const npcSongTitle = (ready = 0.5): string =>
  chance(ready) ? pickOriginalTitle('song') : wordPairTitle();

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
