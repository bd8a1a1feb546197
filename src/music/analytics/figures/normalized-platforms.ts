import { count } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { splitPlatforms } from '../../../sim/model/platform-split';

/** The services on which people listen, in the order in which every screen shows them. */
export const LISTENING = ['spotify', 'apple', 'soundcloud', 'pulse', 'tidal'] as const;

export type ListeningService = (typeof LISTENING)[number];

/**
 * Where a song was heard in its whole life. The parts are whole and add up to its streams, whatever was noted for each
 * service; what rounding leaves over went to the last one.
 */
export function normalizedPlatforms(
  song: Pick<Song, 'streams' | 'platStreams'>,
): [service: ListeningService, streams: number][] {
  const total = Math.floor(count(song.streams));
  const noted = LISTENING.map((service) => count(song.platStreams?.[service]));
  const usual = splitPlatforms(total);
  const spread = noted.some(Boolean) ? noted : LISTENING.map((service) => usual[service]);
  const sum = spread.reduce((all, streams) => all + streams, 0);

  let rest = total;
  return LISTENING.map((service, place) => {
    const isLast = place === LISTENING.length - 1;
    const streams = isLast || sum === 0 ? rest : Math.floor((spread[place]! / sum) * total);
    rest = Math.max(0, rest - streams);
    return [service, streams];
  });
}

/** A part of a whole in percent, as a whole number; nothing of nothing is 0. */
export const percentOf = (part: number, whole: number): number =>
  whole > 0 ? Math.round((part / whole) * 100) : 0;
