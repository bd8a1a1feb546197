import type { ViralTier } from '../../../core/record/campaigns';

export interface Tier {
  key: ViralTier;
  label: string;
  /** The lowest score in it. */
  from: number;
  /** What the first wave is multiplied with, at the worst and the best of luck. */
  spread: readonly [low: number, high: number];
  /** How many of those who see a snippet save the song ahead. */
  preSaveRate: number;
}

export const TIERS: readonly [Tier, ...Tier[]] = [
  { key: 'quiet', label: 'QUIET START', from: 0, spread: [0.35, 0.9], preSaveRate: 0.003 },
  { key: 'building', label: 'BUILDING', from: 42, spread: [1.1, 2.8], preSaveRate: 0.008 },
  { key: 'trending', label: 'TRENDING', from: 60, spread: [4, 11], preSaveRate: 0.018 },
  { key: 'viral', label: 'VIRAL', from: 76, spread: [16, 42], preSaveRate: 0.038 },
  { key: 'massive', label: 'MASSIVE VIRAL', from: 91, spread: [70, 190], preSaveRate: 0.065 },
];

export const tier = (score: number): Tier => TIERS.findLast(({ from }) => score >= from) ?? TIERS[0];

/** From here on people save the song ahead in numbers. */
export const isViral = (score: number): boolean => score >= 76;
