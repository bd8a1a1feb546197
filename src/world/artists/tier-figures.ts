import type { ReachTier } from '../../core/record/chart';

export type Range = readonly [low: number, high: number];

const WEEKLY_STREAMS: Record<ReachTier, Range> = {
  superstar: [24_000_000, 110_000_000],
  major: [7_000_000, 36_000_000],
  mid: [1_000_000, 8_000_000],
  indie: [100_000, 1_600_000],
};

const WEEKLY_UNITS: Record<ReachTier, Range> = {
  superstar: [260_000, 950_000],
  major: [80_000, 340_000],
  mid: [12_000, 85_000],
  indie: [1_000, 15_000],
};

/** Streams a week of a song. Entries without a tier count as `indie`. */
export const npcWeeklyRange = (tier: ReachTier | undefined): Range => WEEKLY_STREAMS[tier ?? 'indie'];
/** Album-equivalent units a week of an album. */
export const npcAlbumWeeklyRange = (tier: ReachTier | undefined): Range => WEEKLY_UNITS[tier ?? 'indie'];
