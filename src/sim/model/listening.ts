import { count } from '../../core/numbers';
import type { Song } from '../../core/record/song';
import type { PlatformStreams } from '../../core/record/streams';
import { splitPlatforms } from './platform-split';

/** The streaming services, in the order in which every screen shows them. */
export const LISTENING = ['spotify', 'apple', 'soundcloud', 'pulse', 'tidal'] as const;

export type ListeningService = (typeof LISTENING)[number];
export type Listening = Record<ListeningService, number>;

/** Songs without figures for each service are divided in the usual way. */
type Heard<Total extends keyof Song, Noted extends keyof Song> = Pick<Song, Total> &
  Partial<Pick<Song, Noted>>;

/** All streams of a song so far, by service. */
export const heardInAll = ({ streams, platStreams }: Heard<'streams', 'platStreams'>): Listening =>
  sharedOut(streams, platStreams);

/**
 * Brings the figures of the services in line with all streams of the song. Trends and promotion only add to the total, and
 * each app would otherwise tell less than the song's own page.
 */
export function settleServices(song: Pick<Song, 'streams' | 'platStreams'>): void {
  Object.assign(song.platStreams, heardInAll(song));
}

/** Last week's streams of a song, by service. */
export const heardLastWeek = ({
  weeklyStreams,
  lastWeeklyPlatformStreams,
}: Heard<'weeklyStreams', 'lastWeeklyPlatformStreams'>): Listening =>
  sharedOut(weeklyStreams, lastWeeklyPlatformStreams);

/**
 * Divides `streams` in the proportions of the recorded figures. All parts are whole numbers and add up exactly; the
 * last one gets the rounding difference.
 */
export function sharedOut(streams: unknown, noted: PlatformStreams | undefined): Listening {
  const total = Math.floor(count(streams));
  // Apps ask this about every song of a career, so each figure is read only once.
  const onSpotify = count(noted?.spotify);
  const onApple = count(noted?.apple);
  const onSoundcloud = count(noted?.soundcloud);
  const onPulse = count(noted?.pulse);
  const sum = onSpotify + onApple + onSoundcloud + onPulse + count(noted?.tidal);
  if (sum === 0 && total > 0) return sharedOut(total, splitPlatforms(total));

  const part = (heard: number) => (sum > 0 ? Math.floor((heard / sum) * total) : 0);
  const spotify = part(onSpotify);
  const apple = part(onApple);
  const soundcloud = part(onSoundcloud);
  const pulse = part(onPulse);
  return { spotify, apple, soundcloud, pulse, tidal: total - spotify - apple - soundcloud - pulse };
}
