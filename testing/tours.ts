/*
 * Builds a complete tour record from a handful of choices, for runs that need shows to play
 * without going through the planning of a tour. The choices set the ticket tiers and the cost of
 * one night, and every stop is then laid out from the current week in the shared state. No money
 * is taken from that state here: the price of the tour is only written into its record.
 */
import type { TicketSection, Tour } from '../src/core/record/tour';
import { makeTour } from '../src/core/record/tour';
import type { TourStop } from '../src/core/record/tour-stop';
import { state } from '../src/core/state';
import { TOUR_PRODUCTION, TOUR_STAFF_ROLES, TOUR_TRANSPORT } from '../src/live/tours/equipment.data';
import { createInventory } from '../src/live/tours/tickets/inventory';

export interface TourChoices {
  scale: 'small' | 'theater' | 'arena' | 'stadium';
  /** The number of seats in every house. */
  seats: number;
  /** The price of a standing place. Seats cost more, as usual. */
  price: number;
  /**
   * Weeks from now to the first two dates. With 0 they fall in the current week.
   */
  saleWeeks: number;
  transport?: string;
  production?: string;
  staff?: string[];
  merchItemIds?: string[];
  dates?: number;
  /** Ids of the songs, in the order in which they are played. */
  setlist?: number[];
  /**
   * Written over the finished record as it is, so the schedule, costs and totals aren't worked out
   * again.
   */
  fields?: Partial<Tour>;
}

/**
 * The shares add up to 100. A price of 50 gives 50, 80, 150 and 300; only the floor is rounded, as
 * 1.6 can leave a fraction.
 */
export const sections = (price: number): TicketSection[] => [
  { id: 'ga', name: 'General Admission', pct: 70, price, enabled: true },
  { id: 'floor', name: 'Floor', pct: 20, price: Math.round(price * 1.6), enabled: true },
  { id: 'vip', name: 'VIP', pct: 8, price: price * 3, enabled: true },
  { id: 'platinum', name: 'Platinum', pct: 2, price: price * 6, enabled: true },
];

const TOUR_SCALES = { small: 1_000, theater: 5_000, arena: 25_000, stadium: 100_000 };
const CITIES = [
  ...['Oslo', 'Bergen', 'Malmö', 'Aarhus', 'Hamburg', 'Leeds', 'Ghent', 'Lyon', 'Turin', 'Porto'],
  ...['Seville', 'Toulouse', 'Basel', 'Graz', 'Brno', 'Gdynia', 'Riga', 'Tartu', 'Turku', 'Umeå'],
];

/** A tour that has been paid and has just gone on sale: two dates a week, in houses of the same size. */
export function tourOnSale(choices: TourChoices): Tour {
  const { scale, seats, saleWeeks, dates = 20, staff = [], merchItemIds = [], fields } = choices;
  const { transport = 'van', production = 'basic' } = choices;
  const ticketTiers = sections(choices.price);
  const venueFee = seats * (scale === 'small' ? 2 : 4);
  const way = 2_500;
  // An id that isn't in the rows adds nothing, so a misspelt choice makes the tour cheaper instead
  // of failing.
  const costOf = (rows: readonly { id: string; cost: number }[], chosen: readonly string[]) =>
    rows.filter(({ id }) => chosen.includes(id)).reduce((sum, { cost }) => sum + cost, 0);
  // The cost of one date. A small house of 1,000 seats comes to 2,000 + 2,500 before transport,
  // production and staff.
  const night =
    venueFee +
    way +
    costOf(TOUR_TRANSPORT, [transport]) +
    costOf(TOUR_PRODUCTION, [production]) +
    costOf(TOUR_STAFF_ROLES, staff);
  // Two tours made in the same week get the same id, and so do their stops.
  const id = `tour-${state.week}`;
  const schedule = Array.from(
    { length: dates },
    (_, place): TourStop => ({
      id: `${id}-${place}`,
      city: CITIES[place % CITIES.length]!,
      venue: `Hall ${place + 1}`,
      maxCapacity: seats,
      venueCapacity: seats,
      scheduledWeek: state.week + saleWeeks + Math.floor(place / 2),
      status: 'scheduled',
      performed: false,
      bookingCost: venueFee,
      inventory: createInventory(seats, ticketTiers),
    }),
  );
  return makeTour({
    id,
    name: 'The Long Way Round',
    schemaVersion: 3,
    launchWeek: state.week,
    setup: {
      scale: { id: scale, name: scale, cost: 0, capacity: seats },
      transport,
      production,
      staff,
      merch: merchItemIds.length > 0,
      merchItemIds,
    },
    ticketTiers,
    saleWeeks,
    lineup: [],
    playerGateShare: 1,
    setlistOrder: choices.setlist ?? state.songs.map((song) => song.id).slice(0, 12),
    autoRun: true,
    schedule,
    totalStops: dates,
    upfrontCost: dates * night + TOUR_SCALES[scale],
    ...fields,
  });
}
