import type { RosterRow } from '../rosters.data';

/** How a person appears in the short lists. */
export interface Rated {
  trending: number;
  rating: number;
  /** The part of the bar that their price fills, from 0 to 1. */
  dear: number;
}

const TIERS: Partial<Record<string, number>> = {
  Free: 20,
  Bedroom: 38,
  Street: 52,
  Rising: 68,
  'Global Star': 80,
  Superstar: 88,
  Legend: 94,
  Iconic: 99,
};

export const ratedWriter = ({ quality, cost, tier = '' }: RosterRow): Rated => ({
  trending: Math.max(15, Math.round(2 * quality + 15)),
  rating: TIERS[tier] ?? quality + 40,
  dear: Math.min(1, cost / 80_000),
});

export const ratedProducer = ({ quality, cost }: RosterRow): Rated => ({
  trending: Math.max(20, Math.round(2.5 * quality + 20)),
  rating: quality + 50,
  dear: Math.min(1, cost / 200_000),
});
