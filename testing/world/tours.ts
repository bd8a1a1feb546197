/*
 * Builds the tours of an invented career through the game's own ticket functions. `tours` chooses
 * the weeks, `tour` lays out the stops and sells their seats week by week, and `played` settles
 * the stops before `now`; past tours then go through `finishedTour`. Selling must come before
 * settling, because the ledger is worked out from the stop's inventory.
 */
import type { Career } from '../../src/core/record/career';
import { makeTour, type Tour } from '../../src/core/record/tour';
import type { TourStop } from '../../src/core/record/tour-stop';
import { finishedTour } from '../../src/live/tours/end-tour';
import { createInventory, inventoryLedger, sellInventory } from '../../src/live/tours/tickets/inventory';
import { settlement } from '../../src/live/tours/tickets/settlement';
import { sections } from '../tours';
import { dateOf, idIn } from './calendar';
import type { Dice } from './dice';
import { CITIES, title } from './names';
import { playerPicture } from './pictures';

const list = <T>(count: number, entry: (place: number) => T) =>
  Array.from({ length: count }, (_, place) => entry(place));

/** Ten years on the road: twenty finished tours, and a long one that is half done. */
export function tours(dice: Dice, week: number, songs: readonly { id: number }[]): Partial<Career> {
  const setlist = songs.slice(0, 24).map(({ id }) => id);
  // Sixty dates fill 30 weeks from `week - 15`, so 30 stops are played and the next one, at index
  // 30, falls in the current week.
  return {
    tour: tour(dice, { first: week - 15, now: week, dates: 60, setlist }),
    tourHistory: list(20, (place) => {
      // Past tours last 12 weeks and their ends lie 22 apart, which leaves ten weeks between two
      // of them. In a short career `end` drops below 1, hence the `Math.max` for the date.
      const end = week - 20 - place * 22;
      const past = tour(dice, { first: end - 12, now: end, dates: 24, setlist });
      return finishedTour(past, dateOf(Math.max(1, end)).getFullYear());
    }),
  };
}

interface Road {
  first: number;
  now: number;
  dates: number;
  setlist: number[];
}

/** Two dates a week. Those before `now` have been played. */
function tour(dice: Dice, { first, now, dates, setlist }: Road): Tour {
  const id = `tour-${idIn(Math.max(1, first), 42)}`;
  const schedule = list(dates, (place): TourStop => {
    const scheduledWeek = first + Math.floor(place / 2);
    const seats = dice.whole(9_000, 70_000);
    const stop: TourStop = {
      id: `${id}-${place}`,
      city: dice.pick(CITIES),
      venue: 'Harbour Arena',
      regionId: 'EU',
      countryId: 'GB',
      maxCapacity: seats,
      venueCapacity: seats,
      scheduledWeek,
      status: 'scheduled',
      performed: false,
      bookingCost: seats * 4,
      inventory: createInventory(seats, sections(90)),
    };
    // Sales for every date open six weeks before the tour's first week and run through the week of
    // the show or `now`, whichever is earlier. A stop in the first week gets seven rounds.
    for (let week = first - 6; week <= Math.min(now, scheduledWeek); week++) {
      sellInventory(stop.inventory!, { week, demand: 0.2, phase: 'public sale' });
    }
    return scheduledWeek < now ? played(stop, dice) : stop;
  });
  return makeTour({
    id,
    name: `${title(dice)} Tour`,
    cover: playerPicture(dice),
    schemaVersion: 3,
    phase: 'on_road',
    autoRun: true,
    ticketTiers: sections(90),
    lineup: [],
    setlistOrder: setlist,
    schedule,
    totalStops: dates,
    currentStopIndex: schedule.findIndex(({ status }) => status === 'scheduled'),
    earnings: schedule.reduce((sum, { netEarnings = 0 }) => sum + netEarnings, 0),
    upfrontCost: 4_000_000,
  });
}

function played(stop: TourStop, dice: Dice): TourStop {
  const ledger = settlement(inventoryLedger(stop.inventory!), { artistShare: 0.45, luck: 0.9 });
  const { ticketsSold, ticketGross } = ledger.ticket;
  // The spread below is shallow, so the returned stop carries this same inventory with its mark.
  stop.inventory!.settled = true;
  return {
    ...stop,
    status: 'completed',
    ledger,
    ticketsSold,
    ticketGross,
    netEarnings: ledger.net,
    fillRate: Math.round((ticketsSold / stop.maxCapacity) * 100),
    showWeek: stop.scheduledWeek,
    reviewScore: dice.whole(60, 99),
  };
}
