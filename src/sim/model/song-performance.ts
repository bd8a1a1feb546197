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

/** How a song is doing: its tier by lifetime streams, with its badges. */
export interface SongPerformance extends PerformanceTier {
  secondary: string[];
  /** In its first month the tier rests on what it will have by the end of it. */
  provisional: boolean;
  projectedStreams: number;
}

const FIRST_MONTH = 4;
const SLOW_START = 5_000_000;
/** With less than that part of what was expected, a release has failed. */
const FAILED = 0.35;

type Released = Pick<Song, 'artistFansAtRelease'>;

/** Not even friends of friends have played a song that has less in four weeks. */
const HEARD_AT_ALL = 1_500;
/** What is expected of a release for each fan. */
const PLAYS_PER_FAN = 25;

/** Where songs can have fewer listeners, a release is no failure for it. */
const playsOf = (fans: number): number => PLAYS_PER_FAN * fans * Math.min(1, listenersOfDifficulty());

/** The streams that an artist with so many fans expects of a release. */
const expectedOf = (fans: number): number => Math.max(100_000, PLAYS_PER_FAN * fans);

/** From this `careerLevel` on, the next level asks for hits. */
const HITS_COUNT = 2;

/**
 * What makes any song a hit for an artist with so many fans. More than the level brings by itself ask for nothing more:
 * whoever found them too early could never have a hit.
 */
export function streamsOfHit(fans: number): number {
  const counted = state.careerLevel < HITS_COUNT ? fans : Math.min(fans, fansOfLevel());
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
  return {
    ...tierFor(song, projected),
    secondary: provisional ? [] : songBadges(song, streams, weeklyStreams, age),
    provisional,
    projectedStreams: Math.floor(projected),
  };
}

/** Few have heard the music of a beginner; beside how few knew them, it may have done well. */
export function tierFor(work: Released, streams: number): PerformanceTier {
  const tier = songPerformanceAtStreams(streams);
  if (work.artistFansAtRelease === undefined || streams < streamsOfFlop(work)) return tier;
  const isFair = streams >= playsOf(work.artistFansAtRelease);
  const least = songPerformanceAtStreams(isFair ? SLOW_START : SONG_TIER_THRESHOLDS.FLOP);
  return tier.min < least.min ? least : tier;
}

/** A hit that comes out once more is no flop. */
const everHeard = ({ streams, knownStreams = 0 }: Song): number => streams + knownStreams;

function songBadges(song: Song, streams: number, weeklyStreams: number, age: number): string[] {
  return performanceBadges({
    streams,
    weeklyStreams,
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
  streams: number;
  weeklyStreams: number;
  /** Weeks since the release. */
  age: number;
  /** Those of today where nobody noted them. */
  fansAtRelease: number | undefined;
  viralScore: number;
  /** Few heard it in its first month. */
  startedSlowly: boolean;
  isComeback: boolean | undefined;
  quality: number;
}

export function performanceBadges(run: ReleaseRun): string[] {
  const { streams, weeklyStreams, age } = run;
  const expected = expectedOf(run.fansAtRelease ?? state.fans);
  const isKnown = streams >= 5_000_000;
  const isHit = streams >= 40_000_000;
  const badges: [badge: string, isEarned: boolean][] = [
    ['BREAKOUT', isKnown && streams >= 4 * expected && expected < 100_000_000],
    ['UNDERPERFORMED', isKnown && streams < FAILED * expected],
    ['VIRAL HIT', streams >= 15_000_000 && run.viralScore >= 60],
    ['SLEEPER HIT', isHit && age >= 16 && run.startedSlowly],
    ['COMEBACK HIT', isHit && Boolean(run.isComeback)],
    ['FAN FAVORITE', isKnown && age >= 8 && run.quality >= 85 && weeklyStreams * 200 >= streams],
    ['CULT CLASSIC', isKnown && !isHit && age >= 52 && weeklyStreams >= 100_000],
  ];
  return badges.filter(([, isEarned]) => isEarned).map(([badge]) => badge);
}

/** Writes how the song is doing into the song, where lists and other apps read it. */
export function updateSongPerformance(song: Song): SongPerformance {
  const performance = computeSongPerformance(song);
  if (performance.key === 'unreleased') return performance;
  if (!performance.provisional && song.firstFourWeekStreams === 0 && song.streams > 0) {
    song.firstFourWeekStreams = song.streams;
    // The badge for a slow start rests on it, and would be gone the next time.
    return updateSongPerformance(song);
  }
  song.performanceTag = performance.key;
  song.performanceProvisional = performance.provisional;
  song.performanceBadges = performance.secondary;
  return performance;
}

/** The song's `releaseEvent`. Nobody judges a song before its fourth week. */
export function computeSongTier(song: Song | undefined): NonNullable<Song['releaseEvent']> {
  if (!song || state.week - releaseWeekOf(song) < 4) return 'normal';
  const streams = everHeard(song);
  if (streams >= SONG_TIER_THRESHOLDS.MEGA) return 'mega_hit';
  if (streams >= SONG_TIER_THRESHOLDS.HIT) return 'hit';
  return streams < streamsOfFlop(song) ? 'flop' : 'normal';
}

/** With fewer in four weeks, a release has flopped: nobody asks a beginner for the listeners of a star. */
export function streamsOfFlop({ artistFansAtRelease: fans }: Released): number {
  const { FLOP } = SONG_TIER_THRESHOLDS;
  return fans === undefined ? FLOP : Math.min(FLOP, Math.max(HEARD_AT_ALL, FAILED * playsOf(fans)));
}

/**
 * Brings the marks of every released song up to the present rules. One whose first week is still to be counted keeps
 * what its release decided: the week to come asks for it.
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

/** "PROJECTED FLOP". */
export const songPerformancePrimaryLabel = (song: Song): string => primaryLabel(computeSongPerformance(song));

/** "🟢 HIT · VIRAL HIT · FAN FAVORITE". */
export function songPerformanceLabel(song: Song): string {
  const { provisional, icon, label, secondary } = computeSongPerformance(song);
  const tier = icon ? `${icon} ${label}` : label;
  return (provisional ? 'PROJECTED ' : '') + [tier, ...secondary].join(' · ');
}

function primaryLabel({ provisional, label }: SongPerformance): string {
  return provisional ? `PROJECTED ${label}` : label;
}
