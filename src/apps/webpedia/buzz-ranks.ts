/*
 * Turns an amount of buzz into one of seven named ranks.
 */
import { count } from '../../core/numbers';

interface BuzzRank {
  id: string;
  name: string;
  /**
   * The limit itself belongs to the rank: 20 is already Rank E.
   */
  minBuzz: number;
}

/** The ranks of a career by its buzz, the lowest first. */
export const TIERS: readonly BuzzRank[] = [
  { id: 'F', name: 'Rank F', minBuzz: 0 },
  { id: 'E', name: 'Rank E', minBuzz: 20 },
  { id: 'D', name: 'Rank D', minBuzz: 50 },
  { id: 'C', name: 'Rank C', minBuzz: 100 },
  { id: 'B', name: 'Rank B', minBuzz: 200 },
  { id: 'A', name: 'Rank A', minBuzz: 500 },
  { id: 'S', name: 'Rank A++', minBuzz: 1_000 },
];

/**
 * Takes the last rank whose limit is reached, so TIERS must stay in rising order: 60 passes 0, 20
 * and 50 and gives Rank D.
 */
export const rankOf = (buzz: unknown): BuzzRank =>
  TIERS.findLast(({ minBuzz }) => count(buzz) >= minBuzz) ?? TIERS[0]!;
