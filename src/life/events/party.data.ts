/**
 * Lists what a party is put together from: venues, guest lists, themes and add-ons. A planned
 * party holds its venue whole and the other choices by id. In party.ts the costs are added up,
 * while the buzz shares of guests and add-ons are summed and applied once to the venue's own buzz.
 * The lines and tags are just text for the player, so a changed share needs its text changed too.
 */
export interface Venue {
  id: 'house' | 'club' | 'yacht' | 'stadium';
  name: string;
  /** In dollars. */
  cost: number;
  /**
   * Limits the door money of a fans-only party: the club takes at most 200 × 20 = 4,000 dollars.
   */
  capacity: number;
  /**
   * A base and not the payout, since howItGoes starts from 30% of it.
   */
  buzzGain: number;
  img: string;
  tier: string;
  icon: string;
  /** The fewest and the most fans that an evening there can win. */
  fans: readonly [number, number];
}

/**
 * The names serve as keys as well: a past party is stored under its venue's name and venueCalled
 * searches by it, so after a renaming older memories no longer find their venue icon.
 */
export const VENUE_OPTIONS: readonly Venue[] = [
  {
    id: 'house',
    name: 'Mansion Party',
    cost: 1_000,
    capacity: 50,
    buzzGain: 10,
    img: 'assets/events/mansion.jpg',
    tier: 'Entry',
    icon: 'house',
    fans: [2, 12],
  },
  {
    id: 'club',
    name: 'Club Takeover',
    cost: 5_000,
    capacity: 200,
    buzzGain: 50,
    img: 'assets/events/club.jpg',
    tier: 'Mid',
    icon: 'music',
    fans: [10, 30],
  },
  {
    id: 'yacht',
    name: 'Yacht Gala',
    cost: 25_000,
    capacity: 50,
    buzzGain: 200,
    img: 'assets/events/yacht.jpg',
    tier: 'Elite',
    icon: 'anchor',
    fans: [30, 70],
  },
  {
    id: 'stadium',
    name: 'Private Stadium',
    cost: 100_000,
    capacity: 5_000,
    buzzGain: 1_000,
    img: 'assets/events/stadium.jpg',
    tier: 'Legend',
    icon: 'trophy',
    fans: [100, 200],
  },
];

export type Guests = 'fans' | 'mix' | 'vip';

/** Who is invited, with the share of buzz that this adds. */
export const GUESTS: readonly { id: Guests; name: string; line: string; buzz: number }[] = [
  { id: 'fans', name: 'Fans Only', line: 'Cash boost', buzz: -0.2 },
  { id: 'mix', name: 'The Mix', line: 'Balanced', buzz: 0 },
  { id: 'vip', name: 'VIP Only', line: '×1.5 Buzz', buzz: 0.5 },
];

/**
 * Theme is derived from the first item of each pair, so a theme added here extends the type by
 * itself.
 */
export const THEMES = [
  ['luxury', 'Luxury'],
  ['underground', 'Underground'],
  ['casual', 'Casual'],
  ['industry', 'Industry'],
] as const;
export type Theme = (typeof THEMES)[number][0];

export interface Extra {
  id: 'dj' | 'security' | 'media' | 'photographer' | 'openbar' | 'liveset';
  name: string;
  line: string;
  cost: number;
  tag: string;
  /** The share of buzz that it adds. */
  buzz: number;
}

/**
 * The planner shows the add-ons in this order. Shares add up instead of multiplying: DJ and media
 * give 1 + 0.2 + 0.5 = 1.7 times the buzz.
 */
export const EXTRAS: readonly Extra[] = [
  {
    id: 'dj',
    name: 'Celebrity DJ',
    line: 'Keeps energy high all night',
    cost: 500,
    tag: '+20% Buzz',
    buzz: 0.2,
  },
  {
    id: 'security',
    name: 'Top Security',
    line: 'Prevents leaks and drama',
    cost: 1_000,
    tag: 'Safe',
    buzz: 0,
  },
  {
    id: 'media',
    name: 'Media Coverage',
    line: 'Press, SMZ and paps invited',
    cost: 2_000,
    tag: '×1.5 Buzz',
    buzz: 0.5,
  },
  {
    id: 'photographer',
    name: 'Private Photographer',
    line: 'High-quality shots for socials',
    cost: 800,
    tag: '+Content',
    buzz: 0.05,
  },
  {
    id: 'openbar',
    name: 'Open Bar',
    line: 'Guests stay longer, vibe higher',
    cost: 1_500,
    tag: '+Energy',
    buzz: 0.1,
  },
  {
    id: 'liveset',
    name: 'Live Performance',
    line: 'Surprise artist set on the night',
    cost: 5_000,
    tag: '×1.8 Buzz',
    buzz: 0.8,
  },
];
