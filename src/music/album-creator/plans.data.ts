/** The plans for the weeks before the release. */
export const ROLLOUTS = {
  standard: { name: 'Standard Rollout', weeks: 4, boost: 0.1, buzz: 12 },
  surprise: { name: 'Surprise Drop', weeks: 0, boost: 0.08, buzz: 18 },
  long: { name: 'Long Rollout', weeks: 8, boost: 0.15, buzz: 8 },
} as const;

/** Where the album is sold and streamed. `option` is the short name in the list of options. */
export const DISTRIBUTIONS = {
  digital: { name: 'Digital', option: 'Digital Only', cost: 0, reach: 1, revenue: 1, physical: false },
  physical: {
    name: 'Physical + Digital',
    option: 'Physical + Digital',
    cost: 10_000,
    reach: 1.04,
    revenue: 1.16,
    physical: true,
  },
  exclusive: {
    name: 'Platform Exclusive',
    option: 'Platform Exclusive',
    cost: 3_000,
    reach: 0.82,
    revenue: 1.3,
    physical: false,
  },
} as const;

/** Each level applies from its amount up to the next one. */
export const PROMO_CAMPAIGNS = [
  { amount: 0, name: 'No Campaign', line: 'Organic growth only', boost: 0 },
  { amount: 5_000, name: 'Social Media - $5k', line: '+10% initial streams', boost: 0.12 },
  { amount: 20_000, name: 'Full Campaign - $20k', line: '+30% streams and buzz boost', boost: 0.3 },
] as const;
