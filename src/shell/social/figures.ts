import { formatCompact } from '../../core/format';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { PlatformStreams } from '../../core/record/streams';
import { state } from '../../core/state';

/** The bar of the total reach is full from here on. */
const FULL_REACH = 100_000_000;

/** How a row of the directory shows a count. */
export function figureOf(amount: number, unit: string, id?: string) {
  return { text: formatCompact(amount), unit, id };
}

/** From 0 to 100. */
export function influence(reach: number): number {
  return Math.min(100, Math.round((reach / FULL_REACH) * 100));
}

/** How many people follow the artist in an app that has not counted them yet. */
export const percentOfFans = (percent: number): number => wholePercentOf(state.fans, percent);

/** How often released songs were played on a service. Of one that was never counted there it is this part of its streams. */
export const playsOn = (service: keyof PlatformStreams, percent: number): number =>
  releasedSongs().reduce(
    (sum, { platStreams, streams }) => sum + (platStreams[service] || wholePercentOf(streams, percent)),
    0,
  );

export const releasedSongs = (): Song[] => state.songs.filter(isReleased);

export const wholePercentOf = (amount: number, percent: number): number =>
  Math.floor((amount * percent) / 100);
