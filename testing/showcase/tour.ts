/*
 * Builds tours in different phases by using the game's own ticket sales and settlement instead of
 * invented totals. `tourOf` sells tickets for each hall week by week, then settles the nights that
 * have been played and sums up their earnings. `pastToursOf` calls it with earlier weeks and turns
 * the results into a finished and a cancelled tour. Inventories are changed in place, so sales
 * must come before settlement.
 */
import type { Career } from '../../src/core/record/career';
import { makeTour, type Tour } from '../../src/core/record/tour';
import type { TourStop } from '../../src/core/record/tour-stop';
import { finishedTour } from '../../src/live/tours/end-tour';
import { createInventory, inventoryLedger, sellInventory } from '../../src/live/tours/tickets/inventory';
import { settlement } from '../../src/live/tours/tickets/settlement';
import { tourVenues } from '../../src/live/tours/venues/venue-catalogue';
import { sections } from '../tours';

/** Theatres in five countries, in the order of the tour. */
const HALLS = ['Hamburg', 'Berlin', 'Paris', 'Manchester', 'London', 'Dublin', 'Madrid', 'Barcelona'].flatMap(
  (city) => tourVenues.find((hall) => hall.city === city && hall.type === 'theater') ?? [],
);

interface Road {
  phase: Tour['phase'];
  /** How many of the eight nights have been played. */
  played: number;
  name?: string;
  cover?: string | null;
}

/** A tour of a well-known artist, with two nights a week. */
export function tourOf(
  { week, songs }: Pick<Career, 'week' | 'songs'>,
  { phase, played, name = 'Night Swimming Tour', cover = null }: Road,
): Tour {
  const ticketTiers = sections(45);
  // Places the first night so that the played ones lie behind. In week 96 with 3 played, the tour
  // began in week 95, and the third and fourth nights fall in week 96. A tour that is still
  // selling begins three weeks ahead.
  const first = week - Math.floor(played / 2) + (phase === 'selling' ? 3 : 0);
  const schedule = HALLS.map(({ city, name: venue, id, regionId, countryId, cap }, place): TourStop => {
    const inventory = createInventory(cap, ticketTiers);
    const scheduledWeek = first + Math.floor(place / 2);
    // Demand falls from 0.22 at the first stop to 0.08 at the eighth, so later halls fill more
    // slowly.
    const demand = 0.22 - place * 0.02;
    // Sales open four weeks before the first night and stop at the night itself or at the current
    // week, whichever is earlier. While selling, that covers last week and this one.
    for (let sale = first - 4; sale <= Math.min(week, scheduledWeek); sale++) {
      sellInventory(inventory, {
        week: sale,
        demand,
        phase: sale === first - 4 ? 'fan presale' : 'public sale',
      });
    }
    const stop: TourStop = {
      id: `tour-${first}-${place}`,
      city,
      venue,
      venueId: id,
      regionId,
      countryId,
      maxCapacity: cap,
      venueCapacity: cap,
      scheduledWeek,
      status: 'scheduled',
      bookingCost: 12_000,
      inventory,
    };
    // Stops before `played` are settled; the one at that index is the next to play.
    return place < played ? playedNight(stop, place) : stop;
  });
  // Unplayed stops have no `netEarnings` and count as 0 in the sum. The setlist takes up to 12
  // released songs in the order of the career.
  return makeTour({
    id: `tour-${first}`,
    name,
    cover,
    phase,
    schemaVersion: 3,
    reach: 'world',
    launchWeek: first - 4,
    saleWeeks: 4,
    weeksSelling: phase === 'selling' ? 1 : 4,
    setup: {
      scale: { id: 'theater', name: 'Theaters', cost: 5_000, capacity: 3_000 },
      transport: 'bus',
      production: 'screens',
      staff: ['tech'],
      merch: false,
      merchItemIds: [],
    },
    ticketTiers,
    lineup: [],
    setlistName: 'Main Set',
    setlistOrder: songs.flatMap(({ id, status }) => (status === 'released' ? id : [])).slice(0, 12),
    schedule,
    totalStops: schedule.length,
    currentStopIndex: played,
    morale: 82,
    rehearsalLevel: 1,
    upfrontCost: 164_000,
    fansGained: played * 96,
    earnings: schedule.reduce((sum, { netEarnings = 0 }) => sum + netEarnings, 0),
  });
}

function playedNight(stop: TourStop, place: number): TourStop {
  // Fixed share and luck keep the result the same on each run.
  const ledger = settlement(inventoryLedger(stop.inventory!), { artistShare: 0.45, luck: 0.9 });
  const { ticketsSold, ticketGross } = ledger.ticket;
  // The returned stop shares this inventory, so the mark holds there, too.
  stop.inventory!.settled = true;
  // The score stays between 72 and 91: place 3 gives 72 + 21 % 20 = 73.
  return {
    ...stop,
    status: 'completed',
    ledger,
    ticketsSold,
    ticketGross,
    netEarnings: ledger.net,
    fillRate: Math.round((100 * ticketsSold) / stop.maxCapacity),
    showWeek: stop.scheduledWeek,
    reviewScore: 72 + ((place * 7) % 20),
  };
}

/** One successful tour, and one that was cancelled half way. */
export function pastToursOf({ week, songs }: Pick<Career, 'week' | 'songs'>): Career['tourHistory'] {
  // With fewer than two songs, the missing covers become null.
  const [cover = null, older = null] = songs.map(({ coverArt }) => coverArt);
  const last = tourOf(
    { week: week - 30, songs },
    { phase: 'on_road', played: 8, name: 'Late Motel, Live', cover },
  );
  const first = tourOf(
    { week: week - 60, songs },
    { phase: 'on_road', played: 3, name: 'Basement Weather Everywhere', cover: older },
  );
  // Three nights were played, so all stops from index 3 on are cancelled. This must agree with
  // `played` above and `cities` below.
  for (const stop of first.schedule.slice(3)) stop.status = 'cancelled';
  return [finishedTour(last, 2025), { ...first, active: false, cancelled: true, year: 2024, cities: 3 }];
}
