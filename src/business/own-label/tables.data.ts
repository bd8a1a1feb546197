/*
 * Holds the fixed numbers, choices and word lists that the own-label game runs on. Other modules
 * find a row by its `id` or `key` and store that on the label, so renaming one cuts off labels
 * that already use it. Order matters in places: `lblTier` takes the last tier whose `minRep` is
 * reached, so tiers must rise from 0, and a reputation of 45 gives Mid-Major because it lies
 * between 42 and 60. `_lblMakeStaff` combines a department, a trait and two names into one
 * candidate.
 */
import type { FormatId } from '../../core/record/own-label';
import { names } from '../../data/names';

/**
 * These keys index `label.depts`. `deptOf` asserts that it finds a row, so a key added here needs
 * one in `LBL_DEPTS` as well. The compiler doesn't notice if it is missing.
 */
export type DeptKey = 'anr' | 'finance' | 'ops' | 'promo' | 'dist' | 'legal' | 'creative' | 'pr';
export type UpgradeKey = 'recording' | 'develop' | 'marketing' | 'network' | 'mastering';

export const LBL_FOUND_COST = 100_000_000;
/** An index of `CAREER_LEVELS`, so players know it as level 6. */
export const LBL_MIN_LEVEL = 5;
/** Dollars for one stream, and the tax without a finance department. */
export const LBL_STREAM_RATE = 0.004;
/**
 * A fraction, not a percentage: 0.28 of 1,000 dollars is 280.
 */
export const LBL_BASE_TAX = 0.28;

/** How the label is known, and how many artists it may sign. */
export const LBL_TIERS = [
  { name: 'Underground', minRep: 0, maxRoster: 8, color: '#94a3b8' },
  { name: 'Boutique', minRep: 12, maxRoster: 14, color: '#4ade80' },
  { name: 'Indie', minRep: 26, maxRoster: 22, color: '#60a5fa' },
  { name: 'Mid-Major', minRep: 42, maxRoster: 32, color: '#c084fc' },
  { name: 'Major', minRep: 60, maxRoster: 45, color: '#f59e0b' },
  { name: 'Empire', minRep: 80, maxRoster: 60, color: '#f87171' },
] as const;

/**
 * Accents have to differ from one another, because `lblSetTheme` passes on just the accent and the
 * theme is then found by that colour. Two themes with the same accent could not be told apart.
 */
export const LBL_THEMES = [
  { id: 'violet', name: 'Nightshade', accent: '#a78bfa' },
  { id: 'gold', name: 'Gold Standard', accent: '#f59e0b' },
  { id: 'mono', name: 'Monochrome', accent: '#e5e7eb' },
  { id: 'neon', name: 'Neon', accent: '#22d3ee' },
  { id: 'forest', name: 'Evergreen', accent: '#4ade80' },
  { id: 'blood', name: 'Bloodline', accent: '#f87171' },
  { id: 'ice', name: 'Platinum', accent: '#7dd3fc' },
  { id: 'ember', name: 'Ember', accent: '#f97316' },
  { id: 'rose', name: 'Rosewater', accent: '#f472b6' },
  { id: 'deep', name: 'Deep Sea', accent: '#0ea5e9' },
  { id: 'acid', name: 'Acid', accent: '#84cc16' },
  { id: 'orchid', name: 'Orchid', accent: '#d946ef' },
] as const;

/**
 * The spreads only keep the rows short; the result is one flat list of 24 colours. All twelve
 * theme accents are among them, so picking one of those selects its theme, while the other twelve
 * make the theme 'custom'. A new theme's accent should be added here too if that is to stay true.
 */
export const LBL_PALETTE = [
  ...['#a78bfa', '#8b5cf6', '#6366f1', '#3b82f6', '#0ea5e9', '#22d3ee', '#14b8a6', '#10b981'],
  ...['#4ade80', '#84cc16', '#eab308', '#f59e0b', '#f97316', '#ef4444', '#f87171', '#ec4899'],
  ...['#d946ef', '#f472b6', '#fb7185', '#7dd3fc', '#e5e7eb', '#94a3b8', '#64748b', '#facc15'],
] as const;

/**
 * The `id` is what `lblSetFinish` stores as `cardFinish`.
 */
interface Finish {
  id: string;
  name: string;
  desc: string;
  /** How much of the accent colours the two ends of a panel, and the glow around it. */
  hi: number;
  /**
   * Lower than `hi` in each finish. The gap between them is the gradient: Vivid runs from 0.34 to
   * 0.15, while Flat, with 0.14 and 0.13, looks almost even.
   */
  lo: number;
  glow: number;
  /** Set if the panels are closer to grey than the accent. */
  desat?: true;
}

/**
 * The tuple type promises at least one entry, so the first can serve as a default without a check
 * for undefined.
 */
export const LBL_FINISHES: readonly [Finish, ...Finish[]] = [
  { id: 'deep', name: 'Deep', hi: 0.2, lo: 0.09, glow: 0.2, desc: 'Rich tinted panels.' },
  { id: 'ink', name: 'Ink', hi: 0.09, lo: 0.05, glow: 0.14, desc: 'Near-black, colour only in accents.' },
  { id: 'vivid', name: 'Vivid', hi: 0.34, lo: 0.15, glow: 0.28, desc: 'Saturated and loud.' },
  { id: 'flat', name: 'Flat', hi: 0.14, lo: 0.13, glow: 0.1, desc: 'No gradient, even surfaces.' },
  { id: 'steel', name: 'Steel', hi: 0.16, lo: 0.08, glow: 0.16, desat: true, desc: 'Cool neutral panels.' },
];

/**
 * `base` drives two prices in the staff module: the salary of a candidate and the cost of a
 * search, which is 55 times the base. For Finance a search costs 3,800 * 55 = 209,000 dollars.
 */
interface Department {
  key: DeptKey;
  name: string;
  role: string;
  icon: string;
  /** The weekly salary in dollars that all salaries of the department are made from. */
  base: number;
  desc: string;
}

/**
 * `staffOf` lists the hired heads in this order. As an example of how `base` becomes a salary, a
 * Finance candidate with skill 50, experience 10 and the Steady trait gets 0.35 * 3,800 + 0.014 *
 * 3,800 * 50 + 240 * 10 = 1,330 + 2,660 + 2,400 = 6,390 dollars a week. The trait then multiplies
 * the sum, here by 1.
 */
export const LBL_DEPTS: readonly Department[] = [
  {
    key: 'anr',
    name: 'A&R',
    role: 'A&R Director',
    icon: 'fa-magnifying-glass',
    base: 3_200,
    desc: 'Scouts talent and brings you a shortlist every week.',
  },
  {
    key: 'finance',
    name: 'Finance',
    role: 'Financial Advisor',
    icon: 'fa-chart-pie',
    base: 3_800,
    desc: 'Cuts your tax rate and trims roster overhead.',
  },
  {
    key: 'ops',
    name: 'Operations',
    role: 'General Manager',
    icon: 'fa-briefcase',
    base: 3_000,
    desc: 'Holds roster morale steady and softens disputes.',
  },
  {
    key: 'promo',
    name: 'Promotion',
    role: 'Head of Promo',
    icon: 'fa-bullhorn',
    base: 3_400,
    desc: 'Drives weekly stream growth across the roster.',
  },
  {
    key: 'dist',
    name: 'Distribution',
    role: 'Distribution Lead',
    icon: 'fa-tower-broadcast',
    base: 3_600,
    desc: 'Submits releases to playlists and radio each week.',
  },
  {
    key: 'legal',
    name: 'Legal',
    role: 'Label Counsel',
    icon: 'fa-scale-balanced',
    base: 4_400,
    desc: 'Suppresses Heat while you are signed elsewhere.',
  },
  {
    key: 'creative',
    name: 'Creative',
    role: 'Creative Director',
    icon: 'fa-palette',
    base: 3_300,
    desc: 'Raises the quality floor of every finished project.',
  },
  {
    key: 'pr',
    name: 'Publicity',
    role: 'Head of PR',
    icon: 'fa-newspaper',
    base: 3_100,
    desc: 'Converts releases into reputation and press.',
  },
];

/** What people are like at work. `skill` and `loyalty` are added, and `salary` multiplies. */
export const LBL_TRAITS = [
  {
    id: 'exmajor',
    name: 'Ex-Major',
    desc: 'Came from a giant. Expensive, and knows it.',
    skill: 14,
    salary: 1.65,
    loyalty: -22,
    growth: 0.6,
  },
  {
    id: 'hungry',
    name: 'Hungry',
    desc: 'Cheap now. Learns faster than anyone.',
    skill: -11,
    salary: 0.55,
    loyalty: 22,
    growth: 2.4,
  },
  {
    id: 'connected',
    name: 'Connected',
    desc: 'Average on paper. The contacts are the job.',
    skill: -4,
    salary: 1.15,
    loyalty: 4,
    growth: 1,
  },
  {
    id: 'veteran',
    name: 'Veteran',
    desc: 'At their peak. No room left to grow.',
    skill: 11,
    salary: 1.45,
    loyalty: 14,
    growth: 0.1,
  },
  {
    id: 'burnout',
    name: 'Burnt Out',
    desc: 'Reads great. Quietly slipping.',
    skill: 9,
    salary: 1.2,
    loyalty: -12,
    growth: -1.1,
  },
  {
    id: 'steady',
    name: 'Steady',
    desc: 'No surprises in either direction.',
    skill: 0,
    salary: 1,
    loyalty: 12,
    growth: 1.1,
  },
] as const;

/**
 * A row has a key and texts but no strength or price, so changing `desc` changes no effect.
 */
interface Upgrade {
  key: UpgradeKey;
  name: string;
  icon: string;
  desc: string;
}

/**
 * The type checks that a key is valid, not that each `UpgradeKey` has a row or that none appears
 * twice.
 */
export const LBL_UPGRADES: readonly Upgrade[] = [
  {
    key: 'recording',
    name: 'Recording Power',
    icon: 'fa-sliders',
    desc: 'Raises the ceiling on release quality.',
  },
  {
    key: 'develop',
    name: 'Artist Development',
    icon: 'fa-seedling',
    desc: 'Signed artists gain talent over time.',
  },
  {
    key: 'marketing',
    name: 'Marketing Reach',
    icon: 'fa-bullhorn',
    desc: 'Weekly stream growth across the roster.',
  },
  {
    key: 'network',
    name: 'Distribution Network',
    icon: 'fa-globe',
    desc: 'Better acceptance rates on submissions.',
  },
  {
    key: 'mastering',
    name: 'Mastering Suite',
    icon: 'fa-wave-square',
    desc: 'Adds polish to every finished project.',
  },
];

interface Vibe {
  id: string;
  name: string;
  desc: string;
  /** How far the releases reach, and how fast the reputation moves. */
  reach: number;
  /**
   * A factor around 1: Prestige gains at 1.6 times the normal speed, Hit Factory at half.
   */
  reputation: number;
}

/**
 * `vibeOf` falls back to the first entry when a label's vibe isn't found. Both factors of
 * Underground are 1, so the fallback neither helps nor harms; another vibe moved to the front
 * would change that.
 */
export const LBL_VIBES: readonly [Vibe, ...Vibe[]] = [
  {
    id: 'underground',
    name: 'Underground',
    desc: 'Cheap deals, loyal artists, slow growth.',
    reach: 1,
    reputation: 1,
  },
  {
    id: 'commercial',
    name: 'Commercial',
    desc: 'Fast streams, expensive advances, fickle roster.',
    reach: 1.1,
    reputation: 1,
  },
  {
    id: 'prestige',
    name: 'Prestige',
    desc: 'Reputation climbs quickly. Revenue lags.',
    reach: 0.96,
    reputation: 1.6,
  },
  {
    id: 'hitfactory',
    name: 'Hit Factory',
    desc: 'Maximum revenue. Reputation gains halved.',
    reach: 1.06,
    reputation: 0.5,
  },
];

/**
 * `repMul` and `draw` are factors, while `work`, `cost` and `xp` are plain amounts.
 */
export interface LabelFormat {
  id: FormatId;
  name: string;
  /** The fewest and the most tracks. */
  min: number;
  /**
   * Ranges may overlap or leave gaps, so the format can't be worked out from the number of tracks:
   * 12 tracks suit a mixtape and an album, and 2 suit nothing.
   */
  max: number;
  /** The points of work it takes. */
  work: number;
  /**
   * Dollars for the whole project, not for one track.
   */
  cost: number;
  icon: string;
  /** How much its release moves the reputation. */
  repMul: number;
  /**
   * For scale, `lblLevelOf` needs 240 to leave level 1, so the 220 of one album fall just short.
   */
  xp: number;
  /** How much more people play it in the first week than a single. */
  draw: number;
}

/**
 * Runs from the smallest format to the biggest. Work rises in steps of 50, but cost rises faster:
 * a point of work costs 6,000 dollars for a single, 9,000 for an EP, 10,000 for a mixtape and
 * 17,500 for an album.
 */
export const LBL_FORMATS: readonly [LabelFormat, ...LabelFormat[]] = [
  {
    id: 'single',
    name: 'Single',
    min: 1,
    max: 1,
    work: 50,
    cost: 300_000,
    icon: 'fa-play',
    repMul: 0.5,
    xp: 40,
    draw: 1,
  },
  {
    id: 'ep',
    name: 'EP',
    min: 3,
    max: 6,
    work: 100,
    cost: 900_000,
    icon: 'fa-compact-disc',
    repMul: 0.8,
    xp: 80,
    draw: 1.25,
  },
  {
    id: 'mixtape',
    name: 'Mixtape',
    min: 7,
    max: 30,
    work: 150,
    cost: 1_500_000,
    icon: 'fa-layer-group',
    repMul: 1,
    xp: 130,
    draw: 1.5,
  },
  {
    id: 'album',
    name: 'Studio Album',
    min: 10,
    max: 20,
    work: 200,
    cost: 3_500_000,
    icon: 'fa-record-vinyl',
    repMul: 1.6,
    xp: 220,
    draw: 1.9,
  },
];

/**
 * First and last names are drawn independently, so 40 of each give 1,600 combinations. Two
 * candidates can still share a name, which is why hiring and firing go by `id`.
 */
export const LBL_FIRST = names`
  Amara, Bram, Chidi, Dalia, Eitan, Farah, Goran, Hana, Imani, Jorge, Keiko, Lars, Mireille, Nikhil, Odette,
  Pavel, Quynh, Rosa, Samir, Tamsin, Ugo, Valentina, Wren, Ximena, Yusuf, Zofia, Adrian, Bettina, Cormac,
  Dmitri, Esther, Felix, Grace, Hugo, Ines, Kwame, Leila, Marcus, Noor, Thea
`;

export const LBL_LAST = names`
  Abara, Bergström, Castellano, Deveraux, Eastwick, Ferreira, Grady, Hashimoto, Ivanova, Jansen, Kapoor, Lindqvist,
  Moreau, Nakamura, Okonkwo, Petrov, Quiroga, Rahman, Santoro, Thorne, Ueda, Vargas, Whitlock, Yilmaz, Zielinski,
  Achterberg, Bianchi, Calloway, Duarte, Falk, Haddad, Kowalski, Mensah, Novak, Osei, Pereira, Rossi, Singh,
  Tran, Walsh
`;

/**
 * Twelve beginnings and twelve ends make up to 144 titles. 'Static' is in both lists.
 */
export const TITLE_BEGINS = names`
  Midnight, Golden, Hollow, Velvet, Paper, Neon, Silent, Crooked, Holy, Static, Lower, Endless
`;
export const TITLE_ENDS = names`
  Hours, Reasons, Bloom, Static, Cathedral, Weather, Distance, Machine, Fever, Season, Country, Language
`;
/**
 * Entries may consist of two words, as in 'Slow Burn', so the comma is what separates them. There
 * are 20, enough for the longest album without repeats but not for a mixtape of 30 tracks.
 */
export const TRACK_TITLES = names`
  Ghost, Amber, Static, Weightless, Cordial, Faultline, Hymn, Sundown, Paper Kings, Overpass, Blue Hour, Runner,
  Cassette, Wire, Lantern, Slow Burn, Nightcall, Anchor, Mirage, Tremor
`;

/**
 * Complete sentences without a subject, so they fit any artist and more text can follow.
 */
export const BIO_OPENERS = [
  'Broke out of a scene that had no name yet.',
  'Spent years writing for other people before taking the mic.',
  'Built an audience one basement show at a time.',
  'Arrived fully formed and nobody knows from where.',
  'Turned a bedroom setup into a sound people copy now.',
] as const;
