import { filler } from './fill';
import type { Records } from './list';
import { stops, type TourGuest, type TourStop } from './tour-stop';

/** The tour that is on sale or on the road. Between two tours a `TourRest` stands in its place. */
export interface Tour extends TourPlan, TourProgress, TourRecordings {
  active: true;
  id: string;
  /** Its id in older careers. */
  tourId?: string;
  type?: string;
  /** Tickets are only on sale, or shows are played too. */
  phase: 'selling' | 'on_road';
  /** Missing and 2 are those of older careers: `live/tours/` says what is different for them. */
  schemaVersion?: number;
  launchWeek?: number;
  /** In the order of their weeks; those that were booked later stand at the end. */
  schedule: TourStop[];
  totalStops: number;
  /** The first stop that is still to come, or their number. */
  currentStopIndex: number;
  cooldown?: number;
  log: unknown[];
}

/** Nobody tours. What else stands here was left by older careers. */
export interface TourRest extends Partial<Omit<Tour, 'active'>> {
  active: false;
  /** Weeks until the next tour can start. */
  cooldown?: number;
}

/** What was decided before it went on sale. */
export interface TourPlan {
  name: string;
  cover: string | null;
  /** The player's role on it. */
  format: 'headline' | 'coheadline' | 'opening' | 'support' | 'promo' | 'residency';
  reach: 'regional' | 'national' | 'world';
  /** The artist who shares the bill. */
  partner: string;
  setup: TourSetup;
  region?: TourRegion;
  /** Into which every venue is divided. Missing in older careers. */
  ticketTiers?: TicketSection[];
  /** Prices for the whole tour, by section. */
  salePriceOverrides: Record<string, number>;
  saleWeeks: number;
  setlistName: string;
  setlistOrder: number[];
  /** Missing in older careers. */
  lineup?: TourLineupAct[];
  /** The whole lineup as one name. */
  opener?: { name: string; buzz: number } | null;
  /** The player's part of what headliners share. */
  playerGateShare?: number;
  /** What the player gets of the gate and pays of the halls. Missing in older careers, which paid all of the halls. */
  partOfGate?: number;
  /** Shows that are due play themselves. */
  autoRun: boolean;
  prepaidSetup?: TourQuote;
}

/** How it goes. Money is in dollars, with cents. */
export interface TourProgress {
  weeksSelling: number;
  /** Weeks on the road. */
  week: number;
  showsThisWeek: number;
  /** Of the crew, in percent. */
  morale: number;
  /** From 0 to 3. */
  rehearsalLevel: number;
  rehearsedWeek?: number;
  restWeek?: number;
  lastAutoWeek?: number;
  pendingGuest?: TourGuestOffer | null;
  /** Everything that was paid ahead. */
  upfrontCost: number;
  /** What the shows brought: tickets and merch, after the shares of others. */
  earnings: number;
  merchEarnings: number;
  merchGross: number;
  merchUnitsSold: number;
  fansGained: number;
  /** A sale that an older career has begun: the next show uses it up. */
  flashSaleUsed?: boolean;
  flashSaleClaimed?: boolean;
  _milestonesFinalized?: boolean;
}

export interface TourRecordings {
  liveAlbumRecorded?: boolean;
  liveAlbumId?: number;
  concertFilmRecorded?: boolean;
  concertFilmId?: number;
}

export interface TourSetup {
  scale: TourScale;
  region?: TourRegion;
  /** Ids of `data/tours.ts`. */
  transport: string;
  production: string;
  staff: string[];
  /** Merch is sold at the shows. */
  merch: boolean;
  /** Which products, as text. Missing in older careers. */
  merchItemIds?: string[];
  /** Only in older careers. */
  ticketTiers?: TicketSection[];
  ticketPrice?: number;
}

export interface TourScale {
  /** `small`, `theater`, `arena` or `stadium`. */
  id: string;
  name: string;
  cost: number;
  capacity: number;
}

export interface TourRegion {
  id: string;
  name: string;
  costMod: number;
  /** Of the country whose flag it shows. */
  flagCode: string;
}

/** What a tour cost before its first ticket was sold. The way between the dates is part of `travel`. */
export interface TourQuote {
  travel: number;
  production: number;
  crew: number;
  support: number;
  venues: number;
  routing: number;
  total: number;
}

/** A part of every venue with a price of its own. `ga`, `floor`, `vip` and `platinum` sell in their own way. */
export interface TicketSection {
  id: string;
  name: string;
  /** Of the seats, in percent. */
  pct: number;
  price: number;
  enabled: boolean;
}

export interface TourLineupAct {
  name: string;
  /** Its name where it has none. */
  artistId: string | number;
  buzz: number;
  fans: number;
  role: 'headline' | 'support' | 'opening';
  /** For each show, in halls with so many open seats on average. Contracts of older careers hold everywhere. */
  fee: number;
  averageHall?: number;
  /** It only plays there. */
  countryId?: string;
  unavailableWeeks: number[];
  /** Before the player named another fee, and how often that was too low. */
  askingFee?: number;
  lowOffers?: number;
}

/** It waits for the player's word. */
export interface TourGuestOffer extends TourGuest {
  tourId: string;
  /** Of the stop. */
  index: number;
}

/** A named set of the player's library. */
export interface TourSetlist {
  name: string;
  /** Songs, in the order in which they are played. */
  ids: number[];
}

const section = { least: { id: '', name: '', pct: 0, price: 0 } };
export const lineupAct: Records<TourLineupAct> = {
  least: { name: '', buzz: 0, fans: 0, role: 'support', fee: 0, unavailableWeeks: [] },
  lists: { unavailableWeeks: 'counts' },
};

/** What the lists of a running tour hold. */
export const tourLists = {
  'tour.schedule': { ...stops, ownIds: true },
  'tour.ticketTiers': section,
  'tour.lineup': lineupAct,
  'tour.setlistOrder': { holds: 'songIds' },
  'tour.setup.staff': { holds: 'texts' },
  'tour.setup.merchItemIds': { holds: 'texts' },
  'tour.setup.ticketTiers': section,
} as const;

const tourDefaults = () => ({
  id: '',
  phase: 'selling' as const,
  name: '',
  cover: null,
  format: 'headline' as const,
  reach: 'regional' as const,
  partner: '',
  setup: {
    scale: { id: '', name: '', cost: 0, capacity: 0 },
    transport: '',
    production: '',
    staff: [],
    merch: false,
  },
  salePriceOverrides: {},
  saleWeeks: 2,
  setlistName: '',
  setlistOrder: [],
  autoRun: false,
  schedule: [],
  totalStops: 0,
  currentStopIndex: 0,
  log: [],
  weeksSelling: 0,
  week: 0,
  showsThisWeek: 0,
  morale: 100,
  rehearsalLevel: 0,
  upfrontCost: 0,
  earnings: 0,
  merchEarnings: 0,
  merchGross: 0,
  merchUnitsSold: 0,
  fansGained: 0,
});

/** A tour that has just gone on sale, unless the fields say otherwise. It still has to become the career's. */
export const makeTour = (fields: Partial<Omit<Tour, 'active'>>): Tour => ({
  ...tourDefaults(),
  ...fields,
  active: true,
});

/** Gives a stored tour what `makeTour` gives to a new one. */
export const completeTour = filler(tourDefaults(), ['earnings', 'merchEarnings']);
