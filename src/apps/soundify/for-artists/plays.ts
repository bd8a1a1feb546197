import type { Song } from '../../../core/record/song';

const ASSUMED_SHARE = 0.4;

const shareOf = (streams: number): number => Math.floor((streams || 0) * ASSUMED_SHARE);

type Played = Pick<Song, 'streams'> & Partial<Pick<Song, 'platStreams'>>;

/** How often Soundify played a song. One that nobody has counted there yet is guessed. */
export const playsOf = ({ platStreams, streams }: Played): number => platStreams?.spotify || shareOf(streams);

export const weeklyPlaysOf = ({ weeklyStreams }: Pick<Song, 'weeklyStreams'>): number =>
  shareOf(weeklyStreams);

export const sumOf = <Item>(items: readonly Item[], of: (item: Item) => number): number =>
  items.reduce((total, item) => total + of(item), 0);

export const percentOf = (part: number, whole: number): number => Math.round((100 * part) / (whole || 1));
