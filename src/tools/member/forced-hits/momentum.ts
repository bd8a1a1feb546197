import { uniform } from '../../../core/chance';
import { count, orZero, within } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { streamsBeforeRelease } from '../../../music/release/streams-before';
import { getForceHitLevelRange } from './range';

/** The streams of the first five counted weeks, as shares of the first one. */
const CURVES = {
  song: [1, 0.63, 0.44, 0.29, 0.18],
  album: [1, 0.59, 0.41, 0.27, 0.16],
} as const;

/**
 * The streams of the first week. They depend on the career level, and within its range on the song, its promotion and
 * how many people wait for it. Later tracks of an album get a smaller `scale`.
 */
export function calculateForceHitDebut(song: Song, scale = 1): number {
  const { min, max } = getForceHitLevelRange();
  const quality = part(((orZero(song.quality) || 50) - 50) / 50);
  const promotion = part(Math.log10(count(song.promotionBudget) + 1) / 5);
  const demand = part(Math.log10(count(song.preReleaseDemand) + count(song.preReleasePreSaves) + 1) / 7);
  const place = 0.34 + 0.28 * quality + 0.17 * promotion + 0.11 * demand + uniform(0, 0.1);
  const streams = (min + (max - min) * Math.min(1, place)) * Math.max(0.1, scale || 1);
  return Math.max(1, Math.floor(streams));
}

const part = (share: number): number => within(0, share, 1);

/**
 * Plans the next five weeks of a song that has just been released. A song that was out before keeps its real first week
 * and all its streams.
 */
export function prepareForceHitDebut(
  song: Song,
  amount: number,
  kind: keyof typeof CURVES = 'song',
  wasOut = false,
): void {
  const opening = Math.max(1, Math.floor(amount));
  song._forceHitMomentum = {
    version: 1,
    kind,
    releaseWeek: state.week,
    debutStreams: opening,
    weeklyTargets: CURVES[kind].map((share) => Math.floor(opening * share)),
  };
  if (!wasOut) {
    Object.assign(song, {
      debutStreams: opening,
      streams: streamsBeforeRelease(song),
      weeklyStreams: 0,
      prevWeeklyStreams: 0,
      pendingDebut: true,
    });
  }
  song._lastForceBoost = opening;
  song.releaseEvent = 'mega_hit';
}

/** The streams that this week must bring. Undefined for ordinary songs, and when the five weeks are over. */
export function getForceHitWeeklyTarget({ _forceHitMomentum: plan }: Song): number | undefined {
  if (!plan) return undefined;
  const target = plan.weeklyTargets[Math.max(0, state.week - plan.releaseWeek)];
  return target === undefined ? undefined : Math.floor(count(target));
}
