import type { Song } from '../../core/record/song';

/** What a stream pays the artist. */
export const ROYALTY = 0.0035;

/** The week is counted already: more people have played the song than anybody thought. Answers the royalties. */
export function playMore(song: Song, streams: number): number {
  song.weeklyStreams += streams;
  song.streams += streams;
  song.peakWeeklyStreams = Math.max(song.peakWeeklyStreams, song.weeklyStreams);
  song.recentWeeks = [...song.recentWeeks.slice(0, -1), song.weeklyStreams];
  return streams * ROYALTY;
}
