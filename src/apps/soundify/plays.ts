import type { Song } from '../../core/record/song';
import { playsOfSong } from '../../core/record/streams';
import { wholePercentOf } from '../../shell/social/figures';

/** The share of a song's streams that Soundify assumes, in percent. */
const SHARE = 40;

/** How often a song was played on Soundify. Estimated if it hasn't been counted there. */
export const playsOf = (song: Parameters<typeof playsOfSong>[0]): number =>
  playsOfSong(song, 'spotify', SHARE);

export const weeklyPlaysOf = ({ weeklyStreams }: Pick<Song, 'weeklyStreams'>): number =>
  wholePercentOf(weeklyStreams || 0, SHARE);

/**
 * A curve that ends near this week's plays. Soundify draws it from this one figure: each earlier week has a little less,
 * with a wave in it.
 */
export const trendOf = (plays: number, { weeks, kept, wave, pace, start }: Trend): number[] =>
  Array.from({ length: weeks }, (_, week) =>
    Math.max(0, Math.round(plays * kept ** (weeks - 1 - week) * (1 + wave * Math.sin(pace * week + start)))),
  );

interface Trend {
  weeks: number;
  /** The part of a week's plays that the week before had. */
  kept: number;
  wave: number;
  pace: number;
  start: number;
}

/** The curves of the whole catalogue and of one song. */
export const CATALOGUE_TREND: Trend = { weeks: 12, kept: 0.87, wave: 0.09, pace: 2.3, start: 1.1 };
export const SONG_TREND: Trend = { weeks: 8, kept: 0.85, wave: 0.12, pace: 1.7, start: 0.5 };

export const percentOf = (part: number, whole: number): number => Math.round((100 * part) / (whole || 1));
