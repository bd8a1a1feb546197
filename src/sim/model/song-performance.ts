import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { fansOfLevel, listenersOfDifficulty } from './level-ceilings';
import {
  NEW_RELEASE,
  type PerformanceTier,
  SONG_PERFORMANCE_TIERS,
  SONG_TIER_THRESHOLDS,
  UNRELEASED,
} from './performance-tiers.data';

/** How successful a song is: its tier by total streams, and its badges. */
export interface SongPerformance extends PerformanceTier {
  secondary: string[];
  /** True in the first month, when the tier is a forecast for the end of that month. */
  provisional: boolean;
  projectedStreams: number;
}

const FIRST_MONTH = 4;
const SLOW_START = 5_000_000;
/** Below this share of the expected streams, a release has failed. */
const FAILED = 0.35;

type Released = Pick<Song, 'artistFansAtRelease'>;

/** With fewer streams in four weeks, hardly anybody has heard the song. */
const HEARD_AT_ALL = 1_500;
/** The streams that each fan adds to what is expected of a release. */
const PLAYS_PER_FAN = 25;

/** Difficulties with lower limits also expect less of a release. */
const playsOf = (fans: number): number => PLAYS_PER_FAN * fans * Math.min(1, listenersOfDifficulty());

/** The streams that are expected from an artist with this many fans. */
const expectedOf = (fans: number): number => Math.max(100_000, PLAYS_PER_FAN * fans);

/** From this `careerLevel` on, a career needs hits for its next level. */
const HITS_COUNT = 2;

/**
 * The streams that make a song a hit for an artist with this many fans. It never takes fewer than at their peak, or old
 * songs would become hits because fans leave. Fans beyond the normal number for the level don't count, because an artist
 * who won them early could never reach a hit.
 */
export function streamsOfHit(fans: number): number {
  const most = Math.max(fans, state.careerEvolution?.fanbase.most ?? 0);
  const counted = state.careerLevel < HITS_COUNT ? most : Math.min(most, fansOfLevel());
  return Math.min(10_000_000, expectedOf(counted));
}

export function songPerformanceAtStreams(streams: number): PerformanceTier {
  return SONG_PERFORMANCE_TIERS.findLast(({ min }) => min <= streams) ?? SONG_PERFORMANCE_TIERS[0];
}

export function computeSongPerformance(song: Song, currentWeek = state.week): SongPerformance {
  const unmeasured = { secondary: [], provisional: false };
  if (!isReleased(song)) return { ...UNRELEASED, ...unmeasured, projectedStreams: 0 };
  const { streams, weeklyStreams } = song;
  const age = Math.max(0, currentWeek - releaseWeekOf(song));
  if (age <= 1) return { ...NEW_RELEASE, ...unmeasured, projectedStreams: Math.floor(streams) };

  const provisional = age < FIRST_MONTH;
  const heard = everHeard(song);
  const projected = provisional ? heard + weeklyStreams * (FIRST_MONTH - age) * 0.75 : heard;
  const tier = tierFor(song, projected);
  return {
    ...tier,
    secondary: provisional ? [] : songBadges(song, tier, age),
    provisional,
    projectedStreams: Math.floor(projected),
  };
}

/**
 * The tier for these streams. A beginner's song gets a better one than the streams alone would give, if it did well for
 * how few people knew the artist.
 */
export function tierFor(work: Released, streams: number): PerformanceTier {
  const tier = songPerformanceAtStreams(streams);
  if (work.artistFansAtRelease === undefined || streams < streamsOfFlop(work)) return tier;
  const isFair = streams >= playsOf(work.artistFansAtRelease);
  const least = songPerformanceAtStreams(isFair ? SLOW_START : SONG_TIER_THRESHOLDS.FLOP);
  return tier.min < least.min ? least : tier;
}

/**
 * All streams of the recording, including earlier releases of it. Otherwise, a re-released hit could look like a flop.
 */
const everHeard = ({ streams, knownStreams = 0 }: Song): number => streams + knownStreams;

function songBadges(song: Song, tier: PerformanceTier, age: number): string[] {
  return performanceBadges({
    tier,
    streams: song.streams,
    weeklyStreams: song.weeklyStreams,
    age,
    fansAtRelease: song.artistFansAtRelease,
    viralScore: song.socialViralScore,
    startedSlowly: song.firstFourWeekStreams < SLOW_START,
    isComeback: song.isComeback,
    quality: song.quality,
  });
}

/** What the badges of a song or album go by. */
export interface ReleaseRun {
  /** The tier that stands before the badges. */
  tier: PerformanceTier;
  streams: number;
  weeklyStreams: number;
  /** Weeks since the release. */
  age: number;
  /** If it is missing, today's number of fans is used. */
  fansAtRelease: number | undefined;
  viralScore: number;
  /** The song had few streams in its first month. */
  startedSlowly: boolean;
  isComeback: boolean | undefined;
  quality: number;
}

/** Only badges that agree with the tier: a hit hasn't underperformed, and what went viral is a hit. */
export function performanceBadges(run: ReleaseRun): string[] {
  const { tier, streams, weeklyStreams, age } = run;
  const expected = expectedOf(run.fansAtRelease ?? state.fans);
  const badges: string[] = [];
  const isKnown = streams >= 5_000_000;
  if (!isKnown) return badges;
  const isHit = streams >= 40_000_000;
  const isAnyHit = tier.key.endsWith('hit');
  if (streams >= 4 * expected && expected < 100_000_000) badges.push('BREAKOUT');
  if (!isAnyHit && streams < FAILED * expected) badges.push('UNDERPERFORMED');
  if (isHit && run.viralScore >= 60) badges.push('VIRAL HIT');
  if (isHit && age >= 16 && run.startedSlowly) badges.push('SLEEPER HIT');
  if (isHit && run.isComeback) badges.push('COMEBACK HIT');
  if (age >= 8 && run.quality >= 85 && weeklyStreams * 200 >= streams) badges.push('FAN FAVORITE');
  if (!isHit && age >= 52 && weeklyStreams >= 100_000) badges.push('CULT CLASSIC');
  return badges;
}

/** Stores the tier and badges in the song, where lists and other apps read them. */
export function updateSongPerformance(song: Song): SongPerformance {
  const performance = computeSongPerformance(song);
  if (performance.key === 'unreleased') return performance;
  if (!performance.provisional && song.firstFourWeekStreams === 0 && song.streams > 0) {
    song.firstFourWeekStreams = song.streams;
    // The badge for a slow start needs this figure, so work everything out again.
    return updateSongPerformance(song);
  }
  song.performanceTag = performance.key;
  song.performanceProvisional = performance.provisional;
  song.performanceBadges = performance.secondary;
  return performance;
}

/** The value for the song's `releaseEvent`. Songs are not judged before their fourth week. */
export function computeSongTier(song: Song | undefined): NonNullable<Song['releaseEvent']> {
  if (!song || state.week - releaseWeekOf(song) < 4) return 'normal';
  const streams = everHeard(song);
  if (streams >= SONG_TIER_THRESHOLDS.MEGA) return 'mega_hit';
  if (streams >= SONG_TIER_THRESHOLDS.HIT) return 'hit';
  return streams < streamsOfFlop(song) ? 'flop' : 'normal';
}

/**
 * With fewer streams than this in four weeks, a release has flopped. The fewer fans an artist had, the less is needed.
 */
export function streamsOfFlop({ artistFansAtRelease: fans }: Released): number {
  const { FLOP } = SONG_TIER_THRESHOLDS;
  return fans === undefined ? FLOP : Math.min(FLOP, Math.max(HEARD_AT_ALL, FAILED * playsOf(fans)));
}

/**
 * Brings the tier and badges of all released songs up to date with the rules. Songs before their first counted week
 * keep the `releaseEvent` from their release, because the next week still needs it.
 */
export function retagAllSongs(): void {
  try {
    for (const song of state.songs) {
      if (!isReleased(song) || song.pendingDebut) continue;
      song.releaseEvent = computeSongTier(song);
      updateSongPerformance(song);
    }
  } catch (error) {
    console.warn('retagAllSongs skipped:', error);
  }
}

/** The main part of a song's label, such as "PROJECTED FLOP". */
export const songPerformancePrimaryLabel = (song: Song): string => primaryLabel(computeSongPerformance(song));

/** The whole label, such as "🟢 HIT · VIRAL HIT · FAN FAVORITE". */
export function songPerformanceLabel(song: Song): string {
  const { provisional, icon, label, secondary } = computeSongPerformance(song);
  const tier = icon ? `${icon} ${label}` : label;
  return (provisional ? 'PROJECTED ' : '') + [tier, ...secondary].join(' · ');
}

function primaryLabel({ provisional, label }: SongPerformance): string {
  return provisional ? `PROJECTED ${label}` : label;
}
