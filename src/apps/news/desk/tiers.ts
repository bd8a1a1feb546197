export const FOLLOWER_TIERS = [
  10_000, 50_000, 100_000, 500_000, 1_000_000, 5_000_000, 10_000_000, 50_000_000,
] as const;
export const LISTENER_TIERS = [
  100_000, 500_000, 1_000_000, 5_000_000, 10_000_000, 25_000_000, 50_000_000, 100_000_000,
] as const;

/** The index of the highest tier that a figure has reached. -1 if it is below the first. */
export const tierOf = (tiers: readonly number[], figure: number): number =>
  tiers.findLastIndex((tier) => figure >= tier);
