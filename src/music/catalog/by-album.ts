/*
 * Adds up the streams or the earnings of songs; an empty list gives 0.
 */
import type { Song } from '../../core/record/song';

export const streamsOf = (songs: readonly Song[]): number =>
  songs.reduce((sum, { streams }) => sum + streams, 0);
export const earningsOf = (songs: readonly Song[]): number =>
  songs.reduce((sum, { earnings }) => sum + earnings, 0);
