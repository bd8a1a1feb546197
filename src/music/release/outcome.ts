/*
 * Decides how well a released song does. A first roll can make it a flop outright; otherwise a
 * score is added up from luck, quality, fame and promotion, lifted to a minimum and compared with
 * fixed limits. It reads the song and the state but changes neither, and calling it again rolls
 * again.
 */
import { chance, uniform } from '../../core/chance';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';

/**
 * How a release can turn out, from worst to best. The player isn't told directly: they see it in the streams of the
 * first weeks.
 */
export const OUTCOMES = ['flop', 'normal', 'hit', 'mega_hit'] as const;
export type Outcome = (typeof OUTCOMES)[number];

/** Points for the demand on social apps. */
export const virality = (song: Song): number => Math.min(100, Math.max(0, song.socialViralScore));

export function rollOutcome(song: Song): Outcome {
  // The outright flop scores 20 to 30, which stays under the limit of 38, and it skips raised, so
  // no minimum can rescue it.
  const score = chance(flopChance(song)) ? 20 + uniform(0, 10) : raised(releaseScore(song), song);
  if (score < 38) return 'flop';
  if (score > 142) return 'mega_hit';
  return score > 88 ? 'hit' : 'normal';
}

function releaseScore(song: Song): number {
  const { buzz, hypePool = 0, difficulty } = state;
  // The factor jumps at its limits: a buzz of 1,000 gives about 30 points, 1,001 about 42. Adding
  // 1 makes a buzz of 0 worth 0 points.
  const known = Math.log10(buzz + 1) * (buzz > 5_000 ? 18 : buzz > 1_000 ? 14 : buzz > 300 ? 10 : 8);
  const crowd = (buzz > 10_000 ? 15 : 0) + (buzz > 50_000 ? 22 : 0) + (buzz > 250_000 ? 30 : 0);
  return (
    0.25 * uniform(0, 100) +
    0.45 * song.quality +
    known +
    5 * Math.min(0.15, hypePool / 1_000) +
    Math.min(15, 0.3 * Math.sqrt(song.promotionBudget)) +
    (song.collabs.length > 0 ? 8 : 0) +
    (song.trendingTheme ? 8 : 0) +
    (difficulty === 'extreme' ? -18 : 0) +
    Math.min(26, 0.2 * virality(song) + 1.5 * Math.log10(Math.max(0, song.preReleasePreSaves) + 1)) +
    crowd
  );
}

/** Known artists, good songs and strong guests have a minimum score. */
function raised(score: number, song: Song): number {
  const { buzz } = state;
  const { quality, promotionBudget, collabs, trendingTheme } = song;
  const floors = [
    buzz > 2_000 ? 45 : buzz > 500 ? 40 : buzz > 200 ? 35 : 0,
    quality >= 90 ? 45 : quality >= 80 ? 40 : quality >= 70 ? 35 : 0,
  ];
  // A score under a minimum lands up to 5 points above it. With minimums of 40 and 45, a score of
  // 30 ends between 45 and 50.
  const held = floors.reduce((best, floor) => (best < floor ? floor + uniform(0, 5) : best), score);

  const strengths = [quality >= 90, promotionBudget >= 5_000, collabs.length > 0, trendingTheme];
  const strong = strengths.filter(Boolean).length;
  // This lifts the score to between 74 and 88, and a hit needs more than 88, so the minimum alone
  // gives a normal release.
  if (strong >= 4) return Math.max(held, 74 + uniform(0, 14));
  return strong === 3 ? Math.max(held, 66 + uniform(0, 12)) : held;
}

function flopChance(song: Song): number {
  const isExtreme = state.difficulty === 'extreme';
  const quality = song.quality || 50;
  const relief =
    (quality >= 85 ? 0.05 : quality >= 70 ? 0.03 : 0) +
    (song.trendingTheme ? 0.02 : 0) +
    (song.promotionBudget >= 5_000 ? 0.03 : 0) +
    (state.buzz > 50_000 ? 0.02 : 0) +
    Math.min(0.06, virality(song) / 1_600);
  // A relief of 0.10 leaves 0.38 on extreme. Elsewhere it would leave 0.02, so the minimum of 0.04
  // applies.
  return isExtreme ? Math.max(0.22, 0.48 - relief) : Math.max(0.04, 0.12 - relief);
}
