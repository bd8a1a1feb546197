import type { Song } from '../../core/record/song';

/** Dollars for each stream. */
const ROYALTY = 0.0035;

/** Adds streams to a song after the week has been counted. Returns the income. Its first week keeps its own figure. */
export function playMore(song: Song, streams: number): number {
  song.weeklyStreams += streams;
  song.streams += streams;
  song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
  song.recentWeeks = [...song.recentWeeks.slice(0, -1), song.weeklyStreams];
  return streams * ROYALTY;
}
