import { uniform } from '../../../core/chance';
import type { Song } from '../../../core/record/song';

/**
 * Limits the streams of an unknown artist: their songs climb to about three times the first week, then fade. `factor`
 * is how established the artist is; at 1 there is no limit.
 */
export function capForNewcomer(
  streams: number,
  song: Pick<Song, 'debutStreams' | 'streams'>,
  age: number,
  factor: number,
  streamCeil: number,
): number {
  if (factor >= 1) return streams;
  const debut = song.debutStreams || Math.max(120, Math.floor(song.streams * 0.5));
  const expected = debut * climb(age);
  const grown = expected + Math.max(0, streams - expected) * factor ** 2;
  const most = streamCeil * (0.02 + 0.98 * factor);
  const capped = Math.min(streams, grown);
  return capped > most ? most * uniform(0.85, 1) : capped;
}

/** The limit at this age, as a multiple of the first week. */
function climb(age: number): number {
  if (age <= 0) return 1;
  if (age <= 1) return uniform(1.8, 2.3);
  if (age <= 2) return uniform(2.9, 3.6);
  if (age <= 3) return uniform(3, 3.6);
  if (age <= 5) return uniform(2.2, 2.7);
  if (age <= 8) return uniform(1.4, 1.8);
  if (age <= 12) return uniform(0.8, 1.1);
  if (age <= 20) return uniform(0.4, 0.6);
  if (age <= 40) return uniform(0.18, 0.28);
  return uniform(0.06, 0.11);
}
