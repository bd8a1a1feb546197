import { filler } from './fill';
import type { Records } from './list';
import { stops, type TourGuest, type TourStop } from './tour-stop';

/** The tour that is on sale or on the road. Between tours, the career holds a `TourRest` instead. */
export interface Tour extends TourPlan, TourProgress, TourRecordings {
  active: true;
  id: string;
  /** The id under its name in older careers. */
  tourId?: string;
  type?: string;
  /** `selling`: tickets are on sale, but no show has been played yet. */
  phase: 'selling' | 'on_road';
  /** Missing or 2 in older careers. `live/tours/` handles the differences. */
  schemaVersion?: number;
  launchWeek?: number;
  /** In order of their weeks. Dates that were added later stand at the end. */
  schedule: TourStop[];
  totalStops: number;
  /** The index of the next show, or the number of shows if all are over. */
  currentStopIndex: number;
  cooldown?: number;
  log: unknown[];
}

/** Stands in the career while there is no tour. The optional fields were left by older careers. */
export interface TourRest extends Partial<Omit<Tour, 'active'>> {
  active: false;
  /** Weeks until the next tour can start. */
  cooldown?: number;
}

/** What the player decided before tickets went on sale. */
export interface TourPlan {
  name: string;
  cover: string | null;
  /** What the player is on this tour: the headliner, or an act for somebody else. */
  format: 'headline' | 'coheadline' | 'opening' | 'support' | 'promo' | 'residency';
  reach: 'regional' | 'national' | 'world';
  /** The artist who shares the bill. */
  partner: string;
  setup: TourSetup;
  region?: TourRegion;
  /** The sections of every venue. Missing in older careers. */
  ticketTiers?: TicketSection[];
  /** Ticket prices for the whole tour, by section. */
  salePriceOverrides: Record<string, number>;
  saleWeeks: number;
  setlistName: string;
  setlistOrder: number[];
  /** Missing in older careers. */
  lineup?: TourLineupAct[];
  /** All supporting acts as one name. */
  opener?: { name: string; buzz: number } | null;
  /** If several acts headline: the player's share of the income. */
  playerGateShare?: number;
  /** Shows are played automatically when they are due. */
  autoRun: boolean;
  prepaidSetup?: TourQuote;
}

/** The state of the tour. Money is in dollars, with cents. */
export interface TourProgress {
  weeksSelling: number;
  /** How many weeks the tour has been on the road. */
  week: number;
  showsThisWeek: number;
  /** The mood of the crew, in percent. */
  morale: number;
  /** From 0 to 3. */
  rehearsalLevel: number;
  rehearsedWeek?: number;
  restWeek?: number;
  lastAutoWeek?: number;
  pendingGuest?: TourGuestOffer | null;
  /** Everything that was paid before the first show. */
  upfrontCost: number;
  /** The player's income from tickets and merch, after all others have taken their share. */
  earnings: number;
  merchEarnings: number;
  merchGross: number;
  merchUnitsSold: number;
  fansGained: number;
  /** A flash sale from an older career. The next show uses it up. */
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
  /** An id from `equipment.data.ts` of the tours. So are the next two. */
  transport: string;
  production: string;
  staff: string[];
  /** Merch is sold at the shows. */
  merch: boolean;
  /** The products on sale, by id as text. Missing in older careers. */
  merchItemIds?: string[];
  /** Only in older careers. */
  ticketTiers?: TicketSection[];
  ticketPrice?: number;
}

export interface TourScale {
  /** The size of the venue: `small`, `theater`, `arena` or `stadium`. */
  id: string;
  name: string;
  cost: number;
  capacity: number;
}

export interface TourRegion {
  id: string;
  name: string;
  costMod: number;
  /** The country code, for the flag. */
  flagCode: string;
}

/** The price of a tour before ticket sales begin. `travel` includes the way between the dates. */
export interface TourQuote {
  travel: number;
  production: number;
  crew: number;
  support: number;
  venues: number;
  routing: number;
  total: number;
}

/**
 * A section of every venue with its own price. Tickets for `ga`, `floor`, `vip` and `platinum` each sell in their own
 * way.
 */
export interface TicketSection {
  id: string;
  name: string;
  /** Percent of the seats. */
  pct: number;
  price: number;
  enabled: boolean;
}

export interface TourLineupAct {
  name: string;
  /** The artist's name if they have no id. */
  artistId: string | number;
  buzz: number;
  fans: number;
  role: 'headline' | 'support' | 'opening';
  /** Dollars for each show. */
  fee: number;
  /** If set, the artist only plays in this country. */
  countryId?: string;
  unavailableWeeks: number[];
  /** The fee the artist first asked for, and how many offers of the player were too low. */
  askingFee?: number;
  lowOffers?: number;
}

/** An artist who wants to join, and waits for the player's answer. */
export interface TourGuestOffer extends TourGuest {
  tourId: string;
  /** The index of the stop. */
  index: number;
}

const section = { least: { id: '', name: '', pct: 0, price: 0 } };
export const lineupAct: Records<TourLineupAct> = {
  least: { name: '', buzz: 0, fans: 0, role: 'support', fee: 0, unavailableWeeks: [] },
  lists: { unavailableWeeks: 'counts' },
};

/** The rules for the lists inside a running tour. */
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

/**
 * Creates a tour that has just gone on sale, unless the fields say otherwise. The caller has to put it into the career.
 */
export const makeTour = (fields: Partial<Omit<Tour, 'active'>>): Tour => ({
  ...tourDefaults(),
  ...fields,
  active: true,
});

/** Adds whatever `makeTour` gives a new tour and a stored one lacks. */
export const completeTour = filler(tourDefaults(), ['earnings', 'merchEarnings']);
