import type { PerformanceTag } from '../../core/record/song';

export interface PerformanceTier {
  /** The total streams that a song needs for this tier. */
  min: number;
  key: PerformanceTag | 'unreleased';
  label: string;
  icon: string;
}

/** Lowest first. */
export const SONG_PERFORMANCE_TIERS: readonly [PerformanceTier, ...PerformanceTier[]] = [
  { min: 0, key: 'disaster', label: 'DISASTER', icon: '💀' },
  { min: 100_000, key: 'flop', label: 'FLOP', icon: '🔻' },
  { min: 1_000_000, key: 'underperformed', label: 'UNDERPERFORMED', icon: '🟠' },
  { min: 5_000_000, key: 'average', label: 'AVERAGE', icon: '⚪' },
  { min: 15_000_000, key: 'moderate_hit', label: 'MODERATE HIT', icon: '🟡' },
  { min: 40_000_000, key: 'hit', label: 'HIT', icon: '🟢' },
  { min: 100_000_000, key: 'big_hit', label: 'BIG HIT', icon: '🔥' },
  { min: 250_000_000, key: 'smash_hit', label: 'SMASH HIT', icon: '💥' },
  { min: 500_000_000, key: 'mega_hit', label: 'MEGA HIT', icon: '💎' },
  { min: 1_000_000_000, key: 'global_hit', label: 'GLOBAL HIT', icon: '🌍' },
];

/** For songs that are not released, or only since last week, so that there are no figures. */
export const UNRELEASED: PerformanceTier = { min: 0, key: 'unreleased', label: 'UNRELEASED', icon: '' };
export const NEW_RELEASE: PerformanceTier = { min: 0, key: 'new_release', label: 'NEW RELEASE', icon: '✨' };

/** The total streams at which a song's `releaseEvent` changes. */
export const SONG_TIER_THRESHOLDS = { MEGA: 500_000_000, HIT: 40_000_000, FLOP: 1_000_000 } as const;
