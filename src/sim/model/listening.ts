import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import type { PlatformStreams } from '../../core/record/streams';
import { splitPlatforms } from './platform-split';

/** The services on which people listen, in the order in which every screen shows them. */
export const LISTENING = ['spotify', 'apple', 'soundcloud', 'pulse', 'tidal'] as const;

export type ListeningService = (typeof LISTENING)[number];
export type Listening = Record<ListeningService, number>;

/** A song whose services have not been counted is heard as songs usually are. */
type Heard<Total extends keyof Song, Noted extends keyof Song> = Pick<Song, Total> &
  Partial<Pick<Song, Noted>>;

/** Where a song was heard in its whole life. */
export const heardInAll = ({ streams, platStreams }: Heard<'streams', 'platStreams'>): Listening =>
  sharedOut(streams, platStreams);

/** Where it was heard last week. */
export const heardLastWeek = ({
  weeklyStreams,
  lastWeeklyPlatformStreams,
}: Heard<'weeklyStreams', 'lastWeeklyPlatformStreams'>): Listening =>
  sharedOut(weeklyStreams, lastWeeklyPlatformStreams);

/**
 * Streams as they were noted for each service. The parts are whole and add up, whatever was noted; what rounding leaves
 * over goes to the last one.
 */
export function sharedOut(streams: unknown, noted: PlatformStreams | undefined): Listening {
  const total = Math.floor(count(streams));
  const isNoted = noted && LISTENING.some((service) => count(noted[service]) > 0);
  const spread = isNoted ? noted : splitPlatforms(total);
  const sum = LISTENING.reduce((all, service) => all + count(spread[service]), 0);
  const part = (service: ListeningService) =>
    sum > 0 ? Math.floor((count(spread[service]) / sum) * total) : 0;

  const [spotify, apple, soundcloud, pulse] = [
    part('spotify'),
    part('apple'),
    part('soundcloud'),
    part('pulse'),
  ];
  return { spotify, apple, soundcloud, pulse, tidal: total - spotify - apple - soundcloud - pulse };
}
