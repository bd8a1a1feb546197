import type { Records } from './list';

/** One booked date. Its figures are written once, when the show is played. */
export interface TourStop extends PlayedShow {
  id: string;
  city: string;
  venue: string;
  venueId?: string;
  regionId?: string;
  countryId?: string | null;
  /** Seats on sale, and seats there are. */
  maxCapacity: number;
  venueCapacity?: number;
  /** 0 in older careers: it can be played in any week. */
  scheduledWeek: number;
  /** The same on the calendar, for screens. */
  calendar?: { year: number; month: number; week: number };
  /** Missing in older careers. */
  status?: 'scheduled' | 'completed' | 'cancelled';
  performed?: boolean;
  bookingCost?: number;
  /** It was booked when the tour was already on sale. */
  addedWeek?: number;
  cancelledWeek?: number;

  /** Missing in older careers: nothing was sold ahead. */
  inventory?: TicketInventory;
  /** For seats that are still free, by section. */
  priceOverrides?: Record<string, number>;
  /** A share of the price, and the last week that has it. */
  discount?: number;
  discountUntil?: number;
  /** The week whose sale is promoted. */
  campaignWeek?: number;
  /** How often it was promoted so far. */
  campaigns?: number;
  lastSalesPhase?: 'Fan presale' | 'Public sale';

  /** Played here instead of the tour's. */
  setlistName?: string;
  setlistOrder?: number[];
  guests?: TourGuest[];
}

/** What a stop knows after its show. */
export interface PlayedShow {
  ledger?: ShowSettlement;
  showWeek?: number;
  ticketsSold?: number;
  ticketGross?: number;
  /** What the player received, merch included. */
  netEarnings?: number;
  merchRevenue?: number;
  merchUnitsSold?: number;
  /** In percent. */
  fillRate?: number;
  /** From 50 to 100. */
  reviewScore?: number;
  /** How it was, in a sentence. */
  story?: string;
  /** Names, as they were that night. */
  production?: string;
  opener?: string | null;
  /** A song that is not out. On a repeat, other crowds have heard it. */
  liveDebut?: { songId: number; title: string; buzz: number; isRepeat?: true };
  _milestoneRecorded?: boolean;
}

/** Seats of one section with what they brought. */
export interface TicketLine {
  id: string;
  name: string;
  capacity: number;
  sold: number;
  price: number;
  gross: number;
}

/** The tickets of one show. */
export interface TicketLedger {
  /** 1 was worked out from how full it was, 2 was sold week by week. */
  version: 1 | 2;
  capacity: number;
  allocated: number;
  /** In no section, and never sold. */
  unscheduledSeats: number;
  lines: TicketLine[];
  ticketsSold: number;
  ticketGross: number;
}

/** What one show has on sale. The promoter holds the money until it is played. */
export interface TicketInventory {
  version: 1;
  capacity: number;
  lastSaleWeek: number | null;
  /** Neither sells again. */
  cancelled: boolean;
  settled: boolean;
  /** Returned to those who had bought. */
  refunded: number;
  lines: InventoryLine[];
}

export interface InventoryLine extends TicketLine {
  pct: number;
  /** Emptied when the tour is over: only its own screens read them. */
  batches: TicketBatch[];
}

/** What one section sold in one week. */
export interface TicketBatch {
  week: number;
  phase: string;
  sold: number;
  price: number;
  gross: number;
}

/** The money of one show. */
export interface ShowSettlement {
  version: 1;
  ticket: TicketLedger;
  /** The promoter, the venue and its people. */
  operatingCost: number;
  /** What a weaker night costs. */
  performanceCost: number;
  headlinerCut: number;
  labelCut: number;
  /** What the player has of the tickets. */
  ticketNet: number;
  merchGross: number;
  merchCost: number;
  gross: number;
  expenses: number;
  net: number;
}

export interface TourGuest {
  artistId: string | number;
  name: string;
  fee: number;
  /** Who know them. Guests of older careers draw nobody. */
  fans?: number;
}

/** Whether a date was played, can still be played, and is waiting for it. */
export const isPlayed = ({ status, ledger, performed }: TourStop): boolean =>
  status === 'completed' || Boolean(ledger) || performed === true;
export const isPending = (stop: TourStop): boolean => !isPlayed(stop) && stop.status !== 'cancelled';
export const isDue = (stop: TourStop, week: number): boolean =>
  isPending(stop) && !(stop.scheduledWeek > week);

const line = { id: '', name: '', capacity: 0, sold: 0, price: 0, gross: 0 };

export const stops: Records<TourStop> = {
  least: { city: '', venue: '', maxCapacity: 0, scheduledWeek: 0 },
  // A show may lose money.
  signed: ['netEarnings', 'merchRevenue'],
  lists: {
    setlistOrder: 'songIds',
    guests: { least: { name: '', fee: 0 } },
    'inventory.lines': {
      least: { ...line, pct: 0, batches: [] },
      lists: { batches: { least: { week: 0, phase: '', sold: 0, price: 0, gross: 0 } } },
    },
    'ledger.ticket.lines': { least: line },
  },
};
