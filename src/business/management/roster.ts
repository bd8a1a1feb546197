/*
 * Builds the list of managers once, when the module loads: three written out, the rest from every
 * pairing of a first and a last name. A manager's place among the pairings decides their id, tier,
 * salary and lift. Careers find their manager again by id through `managerWith`, so a changed
 * order of names would turn a stored id into somebody else.
 */
import { FAMILY_NAMES, GIVEN_NAMES } from './roster.data';

export type Tier = 1 | 2 | 3;

/** A manager who can be hired. Careers only store the id. */
export interface ManagerProfile {
  id: string;
  name: string;
  tier: Tier;
  /** The salary for four weeks in dollars. */
  salary: number;
  /** The hype that one of their campaigns adds. */
  lift: number;
}

interface TierTerms {
  name: string;
  role: string;
  capabilities: readonly string[];
  /** The range of salaries and of campaign strength within this tier. */
  salaries: readonly [low: number, high: number];
  /**
   * Grows with the rank: in tier 1 from 350 to 350 + 39 × 9 = 701.
   */
  lifts: readonly [base: number, step: number];
}

export const TIERS: Record<Tier, TierTerms> = {
  1: {
    name: 'Local',
    role: 'Release Manager',
    capabilities: ['Single campaigns', 'Single release-date advice', 'Chirp posting', 'Award submissions'],
    salaries: [350_000, 1_500_000],
    lifts: [350, 9],
  },
  2: {
    name: 'Established',
    role: 'Campaign Director',
    capabilities: [
      'Single and album campaigns',
      'Single and album release-date advice',
      'Chirp and Instapic posts',
      'Award and festival submissions',
    ],
    salaries: [1_600_000, 4_500_000],
    lifts: [800, 16],
  },
  3: {
    name: 'Elite',
    role: 'Executive Manager',
    capabilities: [
      'Full release campaigns',
      'Single and album release-date advice',
      'Chirp, Instapic and ClipTok posts',
      'Award and festival submissions',
    ],
    salaries: [4_700_000, 10_000_000],
    lifts: [1_500, 24],
  },
};

/**
 * 12 first and 10 last names make 120 managers, which fills three tiers exactly. It must stay
 * above `ROSTER`, which needs it while loading.
 */
const A_TIER = 40;

/** All managers who can be hired. */
export const ROSTER: readonly ManagerProfile[] = [
  { id: 'indie', name: 'Mara Ellison', tier: 1, salary: 350_000, lift: 500 },
  { id: 'growth', name: 'Theo Lindqvist', tier: 2, salary: 3_200_000, lift: 1_200 },
  { id: 'global', name: 'Simone Adair', tier: 3, salary: 10_000_000, lift: 2_200 },
  ...GIVEN_NAMES.flatMap((given) => FAMILY_NAMES.map((family) => `${given} ${family}`)).map(profileOf),
];

function profileOf(name: string, place: number): ManagerProfile {
  const tier = (Math.floor(place / A_TIER) + 1) as Tier;
  const rank = place % A_TIER;
  const { salaries, lifts } = TIERS[tier];
  // Dividing by 39 lets the last rank reach the top salary. Place 45 is tier 2, rank 5: about
  // 1,971,795, rounded to 1,970,000, with a lift of 880.
  const salary = salaries[0] + ((salaries[1] - salaries[0]) * rank) / (A_TIER - 1);
  return {
    id: `manager-${place + 1}`,
    name,
    tier,
    salary: Math.round(salary / 10_000) * 10_000,
    lift: lifts[0] + rank * lifts[1],
  };
}

const byId = new Map(ROSTER.map((manager) => [manager.id, manager]));

export const managerWith = (id: string | undefined): ManagerProfile | undefined => byId.get(id ?? '');
