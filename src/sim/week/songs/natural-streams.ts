import { uniform } from '../../../core/chance';
import type { Song } from '../../../core/record/song';
import type { Week } from '../week';

/** What the artist's fame adds to every song. */
export interface Reach {
  fans: number;
  buzz: number;
}

/** The streams of a week without any promotion. They decline from the first week; fans and algorithms hold up the rest. */
export function naturalStreams(
  song: Pick<Song, 'quality' | 'debutStreams' | 'destinyFactor' | 'project'>,
  age: number,
  { fans, buzz }: Reach,
  { buzzMult, spamPenalty, diffMod }: Pick<Week, 'buzzMult' | 'spamPenalty' | 'diffMod'>,
): number {
  const fromFans = effectiveFans(fans) * engagement(age) * (song.quality / 50);
  const fromAlgorithm = (Math.log10(Math.max(0, buzz) + 1) * 25_000 + 8_000) * algorithmFactor(age);
  const audience = fromFans + fromAlgorithm;

  const anchor = song.debutStreams > 0 ? song.debutStreams : Math.max(audience, 100);
  const left = decay(age) * (song.project ? 0.9 : 1);
  const fromDebut = anchor * song.destinyFactor * left * buzzMult * spamPenalty * diffMod * uniform(0.9, 1.1);
  return Math.max(fromDebut, audience * uniform(0.85, 1.15), qualityFloor(song.quality));
}

/** Beyond a million, fewer and fewer of the fans listen regularly. */
function effectiveFans(fans: number): number {
  const close = 1_000_000;
  return fans <= close ? fans : close + (fans - close) ** 0.64;
}

/** The share of the fans who play the song this week. */
function engagement(age: number): number {
  if (age <= 4) return uniform(0.1, 0.16);
  if (age <= 12) return uniform(0.06, 0.1);
  if (age <= 26) return uniform(0.035, 0.055);
  if (age <= 52) return uniform(0.018, 0.03);
  if (age <= 104) return uniform(0.009, 0.015);
  return uniform(0.004, 0.007);
}

/** Automatic playlists drop a song as it gets older. */
function algorithmFactor(age: number): number {
  if (age <= 3) return 1;
  if (age <= 12) return Math.max(0.18, 1 - (age - 3) * 0.085);
  if (age <= 26) return Math.max(0.08, 0.3 - (age - 12) * 0.014);
  return age <= 52 ? 0.06 : 0.025;
}

/** The share of the first week that is left at this age. */
export function decay(age: number): number {
  if (age <= 3) return [1, 0.66, 0.52, 0.43][Math.max(0, Math.floor(age))]!;
  if (age <= 6) return 0.43 * 0.86 ** (age - 3);
  if (age <= 12) return 0.27 * 0.9 ** (age - 6);
  if (age <= 26) return 0.15 * 0.94 ** (age - 12);
  if (age <= 52) return 0.07 * 0.97 ** (age - 26);
  if (age <= 104) return 0.035 * 0.985 ** (age - 52);
  return 0.018 * 0.997 ** (age - 104);
}

/** Good songs always keep some listeners. */
function qualityFloor(quality: number): number {
  if (quality >= 85) return 800;
  return quality >= 70 ? 200 : 0;
}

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
