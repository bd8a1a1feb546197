/**
 * Turns an amount of buzz into a rank by looking it up in an ascending list of thresholds. The
 * `id` and the shown name can differ: `S` is shown as "Rank A++".
 */
export interface BuzzRank {
  id: string;
  name: string;
  minBuzz: number;
}

/** Ranks by buzz, lowest first. */
export const TIERS: readonly [BuzzRank, ...BuzzRank[]] = [
  { id: 'F', name: 'Rank F', minBuzz: 0 },
  { id: 'E', name: 'Rank E', minBuzz: 20 },
  { id: 'D', name: 'Rank D', minBuzz: 50 },
  { id: 'C', name: 'Rank C', minBuzz: 100 },
  { id: 'B', name: 'Rank B', minBuzz: 200 },
  { id: 'A', name: 'Rank A', minBuzz: 500 },
  { id: 'S', name: 'Rank A++', minBuzz: 1000 },
];

/**
 * Searches from the highest rank down, so the list has to stay in ascending order. With a buzz of
 * 150, S, A and B (200) fail and C (100) is the first to fit; exactly 200 is already B. A negative
 * number or `NaN` reaches no threshold and gets the lowest rank.
 */
export const buzzRank = (buzz: number): BuzzRank =>
  TIERS.findLast(({ minBuzz }) => buzz >= minBuzz) ?? TIERS[0];
