import type { Song } from '../../../core/record/song';
import { heardLastWeek } from '../../../sim/model/listening';

const ASSUMED_SHARE = 0.4;

type Played = Pick<Song, 'streams'> & Partial<Pick<Song, 'platStreams'>>;

/** How often a song was played on Soundify. Estimated if it hasn't been counted there yet. */
export const playsOf = ({ platStreams, streams }: Played): number =>
  platStreams?.spotify || Math.floor((streams || 0) * ASSUMED_SHARE);

export const weeklyPlaysOf = (song: Parameters<typeof heardLastWeek>[0]): number =>
  heardLastWeek(song).spotify;

/**
 * Plays of each week, the oldest first. Only the last week was counted for each service, so its share is used for all
 * weeks.
 */
export function recentPlaysOf(song: Song): number[] {
  const share = weeklyPlaysOf(song) / (song.weeklyStreams || 1);
  return song.recentWeeks.map((streams) => Math.floor(streams * (share || ASSUMED_SHARE)));
}

export const sumOf = <Item>(items: readonly Item[], of: (item: Item) => number): number =>
  items.reduce((total, item) => total + of(item), 0);

export const percentOf = (part: number, whole: number): number => Math.round((100 * part) / (whole || 1));
