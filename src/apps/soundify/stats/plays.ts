import type { Song } from '../../../core/record/song';
import { heardLastWeek } from '../../../sim/model/listening';

const ASSUMED_SHARE = 0.4;

type Played = Pick<Song, 'streams'> & Partial<Pick<Song, 'platStreams'>>;

/** How often Soundify played a song. One that nobody has counted there yet is guessed. */
export const playsOf = ({ platStreams, streams }: Played): number =>
  platStreams?.spotify || Math.floor((streams || 0) * ASSUMED_SHARE);

export const weeklyPlaysOf = (song: Parameters<typeof heardLastWeek>[0]): number =>
  heardLastWeek(song).spotify;

/** Week by week, the oldest first. Only the last one was counted by itself: the others are shared out alike. */
export function recentPlaysOf(song: Song): number[] {
  const share = weeklyPlaysOf(song) / (song.weeklyStreams || 1);
  return song.recentWeeks.map((streams) => Math.floor(streams * (share || ASSUMED_SHARE)));
}

export const sumOf = <Item>(items: readonly Item[], of: (item: Item) => number): number =>
  items.reduce((total, item) => total + of(item), 0);

export const percentOf = (part: number, whole: number): number => Math.round((100 * part) / (whole || 1));
