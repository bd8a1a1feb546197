export interface EventType {
  id: string;
  name: string;
  /** The name within a sentence. */
  called: string;
  desc: string;
  /** The price of the ticket in dollars. */
  cost: number;
  /** The buzz that an artist needs for an invitation. */
  reqBuzz: number;
  /** The price of a stylist, in addition to the ticket. */
  outfitCost: number;
  rewards: { buzz: number; fans: number };
  /** The CSS class of the title. */
  color: string;
}

/** Events to which an artist can be invited. */
export const EVENT_TYPES: readonly EventType[] = [
  {
    id: 'met_gala',
    name: 'The Fashion Gala',
    called: 'the Fashion Gala',
    desc: 'The most exclusive night in fashion. A chance to be seen.',
    cost: 25_000,
    reqBuzz: 500,
    outfitCost: 10_000,
    rewards: { buzz: 100, fans: 500 },
    color: 'text-purple-400',
  },
  {
    id: 'charity_ball',
    name: 'Diamond Charity Ball',
    called: 'the Diamond Charity Ball',
    desc: 'High society networking. Great for reputation.',
    cost: 5_000,
    reqBuzz: 100,
    outfitCost: 2_000,
    rewards: { buzz: 30, fans: 100 },
    color: 'text-blue-400',
  },
  {
    id: 'fashion_week',
    name: 'Paris Fashion Week',
    called: 'Paris Fashion Week',
    desc: 'Front row seats. Paparazzi everywhere.',
    cost: 10_000,
    reqBuzz: 300,
    outfitCost: 5_000,
    rewards: { buzz: 60, fans: 200 },
    color: 'text-pink-400',
  },
  {
    id: 'afterparty',
    name: 'Official Afterparty',
    called: 'the Official Afterparty',
    desc: 'Where the real deals are made. Wild night.',
    cost: 1_000,
    reqBuzz: 50,
    outfitCost: 500,
    rewards: { buzz: 15, fans: 50 },
    color: 'text-red-400',
  },
];
