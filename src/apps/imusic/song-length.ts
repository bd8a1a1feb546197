import { seeded } from '../../core/chance';
import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { formatVideoDuration } from '../../data/video-formats';

/** A song by any artist. Those of others have texts as their ids, and neither a known quality nor a length. */
type AnySong = Partial<Pick<Song, 'quality' | 'durationSeconds'>> & { id?: number | string };

const [SHORTEST, LONGEST] = [125, 255];

/** The length of a song in seconds. Songs without a stored one always get the same, between 2:00 and 4:59. */
export function songSeconds({ id, quality, durationSeconds }: AnySong): number {
  if (durationSeconds) return durationSeconds;
  if (typeof id === 'string') return Math.floor(SHORTEST + seeded(id)() * (LONGEST - SHORTEST));
  const seed = Math.floor(count(id)) * 7 + Math.floor(quality || 50);
  return 60 * (2 + (seed % 3)) + ((seed * 13 + 7) % 60);
}

/** The length of a song, such as "3:25". */
export const songLength = (song: AnySong): string => formatVideoDuration(songSeconds(song));

/** The length of an album: "42 min" or "1 hr 4 min". */
export function albumLength(songs: readonly AnySong[]): string {
  const minutes = Math.floor(songs.reduce((sum, song) => sum + songSeconds(song), 0) / 60);
  return minutes < 60 ? `${minutes} min` : `${Math.floor(minutes / 60)} hr ${minutes % 60} min`;
}
