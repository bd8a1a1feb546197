import { count, figure } from '../../core/figures';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { performanceBadges } from './performance-badges';
import {
  NEW_RELEASE,
  type PerformanceTier,
  SONG_PERFORMANCE_TIERS,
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

export function songPerformanceAtStreams(streams: number): PerformanceTier {
  const reached = count(streams);
  return SONG_PERFORMANCE_TIERS.findLast(({ min }) => min <= reached) ?? SONG_PERFORMANCE_TIERS[0];
}

export function computeSongPerformance(song: Song, currentWeek = state.week): SongPerformance {
  const unmeasured = { secondary: [], provisional: false };
  if (song?.status !== 'released') return { ...UNRELEASED, ...unmeasured, projectedStreams: 0 };
  const streams = count(song.streams);
  const age = Math.max(0, currentWeek - figure(song.releasedWeek));
  if (age <= 1) return { ...NEW_RELEASE, ...unmeasured, projectedStreams: Math.floor(streams) };

  const weeklyStreams = count(song.weeklyStreams);
  const provisional = age < FIRST_MONTH;
  const projected = provisional ? streams + weeklyStreams * (FIRST_MONTH - age) * 0.75 : streams;
  return {
    ...songPerformanceAtStreams(projected),
    secondary: provisional ? [] : songBadges(song, streams, weeklyStreams, age),
    provisional,
    projectedStreams: Math.floor(projected),
  };
}

function songBadges(song: Song, streams: number, weeklyStreams: number, age: number): string[] {
  return performanceBadges({
    streams,
    weeklyStreams,
    age,
    fansAtRelease: song.artistFansAtRelease,
    viralScore: song.socialViralScore,
    startedSlowly: figure(song.firstFourWeekStreams) < SLOW_START,
    isComeback: song.isComeback,
    quality: figure(song.quality),
  });
}
