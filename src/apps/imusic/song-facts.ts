import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { songPrice } from '../../music/downloads/price';

/** The length of a song, between 2:00 and 4:59. Always the same for the same song. */
export function iMusicSongDuration({ id, quality }: Pick<Song, 'id' | 'quality'>): string {
  const seed = count(id) * 7 + quality;
  const seconds = (seed * 13 + 7) % 60;
  return `${2 + (seed % 3)}:${String(seconds).padStart(2, '0')}`;
}

export const priceLabel = (dollars: number): string => `$${dollars.toFixed(2)}`;

export const iMusicSongPrice = (song: Parameters<typeof songPrice>[0]): string => priceLabel(songPrice(song));

/** Few listeners rate a song, and of its buyers three in a hundred. */
export function iMusicRatingCount({ streams, itunesBuys }: Pick<Song, 'streams' | 'itunesBuys'>): number {
  return Math.max(5, Math.floor(streams / 45_000) + Math.floor((itunesBuys * 3) / 100));
}

/** Songs of other artists have no genre, so they get the player's. */
export function iMusicGenreLabel({ genre }: Partial<Pick<Song, 'genre'>>): string {
  return genre || state.genre || 'Pop';
}

/** The text after the title that names the guests on a song. */
export function iMusicCollabLine({ collabArtist, collabs }: Pick<Song, 'collabArtist' | 'collabs'>): string {
  if (collabArtist) return ` (feat. ${collabArtist.name})`;
  return collabs.length > 0 ? ` (feat. ${collabs.map(({ name }) => name).join(', ')})` : '';
}
