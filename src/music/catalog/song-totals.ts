import type { Song } from '../../core/record/song';

export const streamsOf = (songs: readonly Pick<Song, 'streams'>[]): number =>
  songs.reduce((sum, { streams }) => sum + streams, 0);
export const earningsOf = (songs: readonly Pick<Song, 'earnings'>[]): number =>
  songs.reduce((sum, { earnings }) => sum + earnings, 0);
