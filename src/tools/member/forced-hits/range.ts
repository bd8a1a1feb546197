import { state } from '../../../core/state';

/**
 * The limits between the levels, in millions of streams in the first week. The first level starts at the first value.
 */
const MARKS = [25, 30, 40, 55, 75, 100, 140, 190, 250, 325, 410, 500, 585, 650, 710, 750] as const;

export const FORCE_HIT_LEVEL_RANGES = MARKS.slice(1).map(
  (mark, index) => [MARKS[index]! * 1_000_000, mark * 1_000_000] as const,
);

/** How many songs can be forced in a year. Albums don't count. */
export const HITS_A_YEAR = 25;
export const hitsLeft = (): number => Math.max(0, HITS_A_YEAR - state.forceHitCount);

/** The streams that a forced hit gets in its first week. */
export function getForceHitLevelRange(): { level: number; min: number; max: number } {
  const level = Math.min(FORCE_HIT_LEVEL_RANGES.length, Math.max(1, state.careerLevel + 1));
  const [min, max] = FORCE_HIT_LEVEL_RANGES[level - 1]!;
  return { level, min, max };
}
