import type { Song } from '../../core/record/song';
import { heardInAll, heardLastWeek } from '../../sim/model/listening';

/** The share of a song's streams that usually comes from Soundify. */
const USUAL_SHARE = 0.46;

/** How often a song was played on Soundify. Estimated if it hasn't been counted there yet. */
export const playsOf = (song: Parameters<typeof heardInAll>[0]): number => heardInAll(song).spotify;

export const weeklyPlaysOf = (song: Parameters<typeof heardLastWeek>[0]): number =>
  heardLastWeek(song).spotify;

/**
 * Plays of each week, the oldest first. Only the last week was counted for each service, so its share is used for all
 * weeks.
 */
export function recentPlaysOf(song: Song): number[] {
  const share = weeklyPlaysOf(song) / (song.weeklyStreams || 1);
  return song.recentWeeks.map((streams) => Math.floor(streams * (share || USUAL_SHARE)));
}

export const sumOf = <Item>(items: readonly Item[], of: (item: Item) => number): number =>
  items.reduce((total, item) => total + of(item), 0);

export const percentOf = (part: number, whole: number): number => Math.round((100 * part) / (whole || 1));
