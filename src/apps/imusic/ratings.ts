import { within } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import { heard } from '../../music/downloads/price';

/**
 * The stars of a song or album, from 1.0 to 5.0. Two songs of the same quality differ a little, because buyers do. An
 * album has no id here.
 */
export function starRating({ quality, id = 0 }: { quality: number; id?: number }): number {
  const stars = 1.5 + (heard(quality) / 100) * 3.5 + ((Math.floor(id) % 10) - 5) * 0.07;
  return Number(within(1, stars, 5).toFixed(1));
}

/** How many percent of the ratings gave five stars, four, three, two and one. */
const SHARES = [
  [85, [68, 18, 7, 4, 3]],
  [70, [45, 28, 14, 8, 5]],
  [55, [25, 30, 24, 13, 8]],
  [40, [13, 20, 28, 24, 15]],
  [0, [6, 12, 20, 28, 34]],
] as const;

export const starShares = (quality: number): readonly number[] =>
  SHARES.find(([least]) => heard(quality) >= least)![1];

/** Few listeners rate a song, and each of its buyers counts three times. */
export function iMusicRatingCount({ streams, itunesBuys }: Pick<Song, 'streams' | 'itunesBuys'>): number {
  return Math.max(5, Math.floor(streams / 45_000) + Math.floor(3 * itunesBuys));
}
