import { count, within } from '../../../core/numbers';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import type { DanceChallenge, SnippetCampaign, ViralTier } from '../record';
import { audience } from './audience';

export type CampaignKind = (SnippetCampaign | DanceChallenge)['type'];

/** The expected score of a campaign before any choices, from 8 to 94. */
export function potential(song: Song, kind: CampaignKind): number {
  const isDance = kind === 'dance';
  const strength = (value: number) => (isDance ? Math.min(100, count(value)) : count(value));
  const reach = within(0, Math.log10(audience() + 10) * 12, 84);
  const buzz = within(0, Math.log10(count(state.buzz) + 10) * 8, 55);
  const base =
    strength(song.quality) * 0.42 +
    strength(state.skills.performance) * 0.17 +
    strength(state.skills.charisma) * 0.13 +
    reach * 0.18 +
    buzz * 0.1 +
    (isDance ? 3 : 0);
  return within(8, Math.round(base), 94);
}

export interface Tier {
  key: ViralTier;
  label: string;
  /** The lowest score of this level. */
  from: number;
  /** The views of the first wave are multiplied by a random factor in this range. */
  spread: readonly [low: number, high: number];
  /** The share of a snippet's viewers who pre-save the song. */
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

/** From this score on, many people pre-save the song. */
export const isViral = (score: number): boolean => score >= 76;
