import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

const NEVER_CHARTED = 999;

/** The length of a song, between 2:00 and 4:59. Always the same for the same song. */
export function iMusicSongDuration({ id, quality }: Pick<Song, 'id' | 'quality'>): string {
  const seed = count(id) * 7 + quality;
  const seconds = (seed * 13 + 7) % 60;
  return `${2 + (seed % 3)}:${String(seconds).padStart(2, '0')}`;
}

export function iMusicSongPrice({ quality, peakRank }: Pick<Song, 'quality' | 'peakRank'>): string {
  const peak = peakRank || NEVER_CHARTED;
  if (quality >= 80 || peak <= 10) return '$1.29';
  return quality >= 60 || peak <= 50 ? '$0.99' : '$0.69';
}

export function iMusicRatingCount({ streams, itunesBuys }: Pick<Song, 'streams' | 'itunesBuys'>): number {
  return Math.max(5, Math.floor(streams / 45_000) + itunesBuys * 3);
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
