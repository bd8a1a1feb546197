import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { formatVideoDuration } from '../../data/video-formats';

type Measured = Pick<Song, 'id' | 'quality'>;

/**
 * The length of a song in seconds, between 2:00 and 4:59. The store has never heard how long a song is, so it always goes
 * by the id and the quality.
 */
export function songSeconds({ id, quality }: Measured): number {
  const seed = Math.floor(count(id)) * 7 + Math.floor(quality || 50);
  return 60 * (2 + (seed % 3)) + ((seed * 13 + 7) % 60);
}

/** The length of a song, such as "3:25". */
export const songLength = (song: Measured): string => formatVideoDuration(songSeconds(song));

/** The length of an album: "42 min" or "1 hr 4 min". */
export function albumLength(songs: readonly Measured[]): string {
  const minutes = Math.floor(songs.reduce((sum, song) => sum + songSeconds(song), 0) / 60);
  return minutes < 60 ? `${minutes} min` : `${Math.floor(minutes / 60)} hr ${minutes % 60} min`;
}
