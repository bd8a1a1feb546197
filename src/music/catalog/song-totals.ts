/*
 * Boils a list of songs down to one number, a rounded average or a plain sum. Each function asks
 * only for the field it reads, and the sums too give 0 for an empty list.
 */
import type { Song } from '../../core/record/song';

/** The average in whole points. 0 for none. */
export const meanQuality = (songs: readonly Pick<Song, 'quality'>[]): number =>
  Math.round(songs.reduce((sum, { quality }) => sum + quality, 0) / Math.max(1, songs.length));
export const streamsOf = (songs: readonly Pick<Song, 'streams'>[]): number =>
  songs.reduce((sum, { streams }) => sum + streams, 0);
export const weeklyStreamsOf = (songs: readonly Pick<Song, 'weeklyStreams'>[]): number =>
  songs.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
export const earningsOf = (songs: readonly Pick<Song, 'earnings'>[]): number =>
  songs.reduce((sum, { earnings }) => sum + earnings, 0);
