/**
 * Holds the fixed figures of the businesses a player can own. A saved business stores only its
 * `type`; `businessKind` finds the entry for it, and the entry's risk is the key to its weekly
 * range in `MARKETS`. At "Extreme", a capital of 100,000 can lose 25,000 or gain 30,000 in a week.
 */
export type Risk = 'Low' | 'Med' | 'High' | 'Extreme';

export interface BusinessKind {
  /**
   * Saved businesses refer to this as their `type`, and the picture's file name is built from it.
   * A changed id turns existing businesses into `NO_KIND`.
   */
  id: string;
  name: string;
  /** The entry cost in dollars. */
  cost: number;
  risk: Risk;
  /** The most capital at level 1. */
  maxBalance: number;
  icon: string;
  colour: string;
}

/**
 * The type demands at least one entry, so the first can be read without a check.
 */
export const BUSINESS_TYPES: readonly [BusinessKind, ...BusinessKind[]] = [
  {
    id: 'lemonade',
    name: 'Lemonade Stand',
    cost: 500,
    risk: 'Low',
    maxBalance: 5_000,
    icon: 'lemon',
    colour: '#facc15',
  },
  {
    id: 'dropship',
    name: 'Dropshipping Store',
    cost: 5_000,
    risk: 'Med',
    maxBalance: 50_000,
    icon: 'box-open',
    colour: '#60a5fa',
  },
  {
    id: 'crypto',
    name: 'Crypto Token',
    cost: 10_000,
    risk: 'Extreme',
    maxBalance: 1_000_000,
    icon: 'coins',
    colour: '#fb923c',
  },
  {
    id: 'club',
    name: 'Nightclub',
    cost: 150_000,
    risk: 'High',
    maxBalance: 500_000,
    icon: 'martini-glass-citrus',
    colour: '#fbbf24',
  },
  {
    id: 'realestate',
    name: 'Luxury Condo',
    cost: 500_000,
    risk: 'Low',
    maxBalance: 2_000_000,
    icon: 'building',
    colour: '#4ade80',
  },
  {
    id: 'tech',
    name: 'Robot Startup',
    cost: 1_000_000,
    risk: 'High',
    maxBalance: 10_000_000,
    icon: 'robot',
    colour: '#22d3ee',
  },
];

/** How much a week can change the capital, as a share of it. */
export const MARKETS: Record<Risk, readonly [from: number, to: number]> = {
  Low: [-0.01, 0.02],
  Med: [-0.04, 0.05],
  High: [-0.1, 0.12],
  Extreme: [-0.25, 0.3],
};

/** For businesses of older games whose kind no longer exists. */
const NO_KIND: BusinessKind = {
  id: '',
  name: 'Business',
  cost: 1_000,
  risk: 'Med',
  maxBalance: 100_000,
  icon: 'briefcase',
  colour: '#9ca3af',
};

export const businessKind = ({ type }: { type: string }): BusinessKind =>
  BUSINESS_TYPES.find(({ id }) => id === type) ?? NO_KIND;
