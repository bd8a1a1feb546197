import type { Records } from './list';

/** One date of a tour. The results are written once, when the show is played. */
export interface TourStop extends PlayedShow {
  id: string;
  city: string;
  venue: string;
  venueId?: string;
  regionId?: string;
  countryId?: string | null;
  /** Seats on sale, and all seats of the venue. */
  maxCapacity: number;
  venueCapacity?: number;
  /** 0 in older careers, where it can be played in any week. */
  scheduledWeek: number;
  /** The scheduled week as a date, for screens. */
  calendar?: { year: number; month: number; week: number };
  /** Missing in older careers. */
  status?: 'scheduled' | 'completed' | 'cancelled';
  performed?: boolean;
  bookingCost?: number;
  /** The week in which the date was added, if the tour was already on sale. */
  addedWeek?: number;
  cancelledWeek?: number;

  /** Missing in older careers, which sold no tickets in advance. */
  inventory?: TicketInventory;
  /** New prices for the seats that are still free, by section. */
  priceOverrides?: Record<string, number>;
  /** The discount as a share of the price, and its last week. */
  discount?: number;
  discountUntil?: number;
  /** The week in which ticket sales are being promoted. */
  campaignWeek?: number;
  lastSalesPhase?: 'Fan presale' | 'Public sale';

  /** A setlist for this show only, instead of the one of the tour. */
  setlistName?: string;
  setlistOrder?: number[];
  guests?: TourGuest[];
}

/** The fields that a stop gets once its show was played. */
export interface PlayedShow {
  ledger?: ShowSettlement;
  showWeek?: number;
  ticketsSold?: number;
  ticketGross?: number;
  /** What the player was paid, including merch. */
  netEarnings?: number;
  merchRevenue?: number;
  merchUnitsSold?: number;
  /** In percent. */
  fillRate?: number;
  /** From 50 to 100. */
  reviewScore?: number;
  /** The names of the staff and equipment on that night. */
  production?: string;
  opener?: string | null;
  /** An unreleased song that was played. */
  liveDebut?: { songId: number; title: string; buzz: number };
  _milestoneRecorded?: boolean;
}

/** The seats of one section, and their income. */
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
  /** 1: sales were worked out on the night. 2: tickets were sold week by week. */
  version: 1 | 2;
  capacity: number;
  allocated: number;
  /** Seats that belong to no section and are never sold. */
  unscheduledSeats: number;
  lines: TicketLine[];
  ticketsSold: number;
  ticketGross: number;
}

/** The tickets of one show. The promoter keeps the money until the show is played. */
export interface TicketInventory {
  version: 1;
  capacity: number;
  lastSaleWeek: number | null;
  /** If either is set, no more tickets are sold. */
  cancelled: boolean;
  settled: boolean;
  /** Dollars refunded to ticket buyers. */
  refunded: number;
  lines: InventoryLine[];
}

export interface InventoryLine extends TicketLine {
  pct: number;
  /** Cleared at the end of the tour, because only its own screens show them. */
  batches: TicketBatch[];
}

/** The tickets sold in one section in one week. */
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
  /** Paid to the promoter, the venue and its staff. */
  operatingCost: number;
  /** Money lost because the show was weak. */
  performanceCost: number;
  headlinerCut: number;
  labelCut: number;
  /** What the player gets from ticket sales. */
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
}

/** `isPlayed`: the show is over. `isPending`: it can still be played. `isDue`: its week has come. */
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
