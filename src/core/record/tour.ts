/** The tour that is planned or on the road. Between tours only the first fields are there. */
export interface Tour {
  active: boolean;
  name?: string;
  /** Weeks on the road. */
  week?: number;
  earnings?: number;
  fansGained?: number;
  /** Weeks until the next tour can start. */
  cooldown?: number;
  log?: unknown[];

  id?: string;
  /** Its id in older careers. */
  tourId?: string;
  phase?: 'selling' | 'on_road';
  /** The player's role on it. */
  format?: 'headline' | 'coheadline' | 'opening' | 'support' | 'promo' | 'residency';
  reach?: 'regional' | 'national' | 'world';
  launchWeek?: number;
  cover?: string | null;
  partner?: string;
  schedule?: TourStop[];
  totalStops?: number;
  /** The first stop that is still to come. */
  currentStopIndex?: number;
  showsThisWeek?: number;
  /** Of the crew, in percent. */
  morale?: number;
  saleWeeks?: number;
  weeksSelling?: number;
  upfrontCost?: number;
  merchEarnings?: number;
  merchGross?: number;
  merchUnitsSold?: number;
  setlistName?: string;
  setlistOrder?: number[];
  autoRun?: boolean;

  /** Only in careers that have never toured. */
  type?: string | null;
  totalWeeks?: number;
  cities?: unknown[];
  setlist?: unknown[];
}

/** One booked date. Its figures are written once, when the show is played. */
export interface TourStop {
  id: string;
  city: string;
  venue: string;
  venueId?: string;
  regionId?: string;
  countryId?: string | null;
  /** Seats on sale, and seats there are. */
  maxCapacity: number;
  venueCapacity?: number;
  scheduledWeek: number;
  status: 'scheduled' | 'completed' | 'cancelled';
  performed: boolean;
  /** The settlement of a show that was played. */
  ledger?: unknown;
  bookingCost?: number;

  showWeek?: number;
  ticketsSold?: number;
  ticketGross?: number;
  netEarnings?: number;
  merchRevenue?: number;
  /** In percent. */
  fillRate?: number;
  /** From 50 to 100. */
  reviewScore?: number;
}

/** A tour that is over, or was called off. */
export interface TourHistoryEntry {
  id?: string | number;
  name?: string;
  year?: number;
  cancelled?: boolean;
  /** Stops played. */
  cities?: number;
  earnings?: number;
  cover?: string | null;
  [field: string]: unknown;
}
