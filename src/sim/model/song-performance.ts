import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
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

/** The streams that are expected from an artist with this many fans. */
const expectedOf = (fans: number): number => Math.max(100_000, 25 * fans);

/** The streams that make a song a hit, whatever else happened to it. The more fans an artist has, the more it needs. */
export const streamsOfHit = (fans: number): number => Math.min(10_000_000, expectedOf(fans));

export function songPerformanceAtStreams(streams: number): PerformanceTier {
  return SONG_PERFORMANCE_TIERS.findLast(({ min }) => min <= streams) ?? SONG_PERFORMANCE_TIERS[0];
}

export function computeSongPerformance(song: Song): SongPerformance {
  const unmeasured = { secondary: [], provisional: false };
  if (!isReleased(song)) return { ...UNRELEASED, ...unmeasured, projectedStreams: 0 };
  const { streams, weeklyStreams } = song;
  const age = Math.max(0, state.week - releaseWeekOf(song));
  if (age <= 1) return { ...NEW_RELEASE, ...unmeasured, projectedStreams: Math.floor(streams) };

  const provisional = age < FIRST_MONTH;
  const projected = provisional ? streams + weeklyStreams * (FIRST_MONTH - age) * 0.75 : streams;
  return {
    ...songPerformanceAtStreams(projected),
    secondary: provisional ? [] : songBadges(song, age),
    provisional,
    projectedStreams: Math.floor(projected),
  };
}

function songBadges(song: Song, age: number): string[] {
  return performanceBadges({
    streams: song.streams,
    weeklyStreams: song.weeklyStreams,
    age,
    fansAtRelease: song.artistFansAtRelease,
    viralScore: song.socialViralScore,
    startedSlowly: song.firstFourWeekStreams < 5_000_000,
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
  /** If it is missing, today's number of fans is used. */
  fansAtRelease: number | undefined;
  viralScore: number;
  /** The song had few streams in its first month. */
  startedSlowly: boolean;
  isComeback: boolean | undefined;
  quality: number;
}

export function performanceBadges(run: ReleaseRun): string[] {
  const { streams, weeklyStreams, age } = run;
  const expected = expectedOf(run.fansAtRelease ?? state.fans);
  const badges: string[] = [];
  if (streams < 5_000_000) return badges;
  const isHit = streams >= 40_000_000;
  if (streams >= 4 * expected && expected < 100_000_000) badges.push('BREAKOUT');
  else if (streams < 0.35 * expected) badges.push('UNDERPERFORMED');
  if (streams >= 15_000_000 && run.viralScore >= 60) badges.push('VIRAL HIT');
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
  if (!performance.provisional) song.firstFourWeekStreams ||= song.streams;
  song.performanceTag = performance.key;
  song.performanceProvisional = performance.provisional;
  song.performanceBadges = performance.secondary;
  return performance;
}

/** The value for the song's `releaseEvent`. Songs are not judged before their fourth week. */
export function computeSongTier(song: Song | undefined): NonNullable<Song['releaseEvent']> {
  if (!song || state.week - releaseWeekOf(song) < 4) return 'normal';
  const { streams } = song;
  if (streams >= SONG_TIER_THRESHOLDS.MEGA) return 'mega_hit';
  if (streams >= SONG_TIER_THRESHOLDS.HIT) return 'hit';
  return streams < SONG_TIER_THRESHOLDS.FLOP ? 'flop' : 'normal';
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
