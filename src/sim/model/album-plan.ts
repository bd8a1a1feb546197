import type { Project } from '../../core/record/project';
import { DISTRIBUTORS } from '../../data/distributors';

/** The strength of an album that launches like any other. */
const USUAL_STRENGTH = 50;
const STRENGTH_COUNTS = 1 / 250;

type Launched = Pick<
  Project,
  | 'marketingBoost'
  | 'distributorBoost'
  | 'distributionReachMultiplier'
  | 'rolloutBoost'
  | 'rolloutWeeks'
  | 'albumStrength'
>;

/**
 * By how much the album's plan multiplies its first week: 1.2 means a fifth more streams. If the album comes out early,
 * its rollout counts in proportion to the weeks that were led.
 */
export function launchLiftOf(album: Launched, weeksLed: number): number {
  const { marketingBoost = 0, distributorBoost = 0, distributionReachMultiplier: reach = 1 } = album;
  const { rolloutBoost = 0, rolloutWeeks = 0, albumStrength = USUAL_STRENGTH } = album;
  const led = rolloutWeeks > 0 ? Math.min(1, Math.max(0, weeksLed) / rolloutWeeks) : 1;
  const strength = 1 + (albumStrength - USUAL_STRENGTH) * STRENGTH_COUNTS;
  return (1 + marketingBoost) * (1 + distributorBoost) * (1 + rolloutBoost * led) * reach * strength;
}

/** The share of the album's income, songs included, that is left after the distributor's cut. */
export function revenueShareOf(
  album: Pick<Project, 'revenueMultiplier' | 'distributor'> | undefined,
): number {
  if (!album) return 1;
  const { revenueMultiplier = 1, distributor } = album;
  const { cut = 0 } = DISTRIBUTORS.find(({ id }) => id === distributor) ?? {};
  return revenueMultiplier * (1 - cut / 100);
}
