import { orZero } from '../../core/numbers';
import type { Tour } from '../../core/record/tour';
import { isPending, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sellDate } from './sell-week';
import { setlistOf, setlistStrength } from './setlist';
import { fansWon, termsOf } from './settle-show';
import { sumOf } from './tickets/cents';
import { inventoryLedger } from './tickets/inventory';
import { settlement } from './tickets/settlement';

/** A forecast for a show at the current rate of ticket sales. */
export interface NightOutlook {
  id: string;
  seats: number;
  sold: number;
  /** The player's share, in dollars. */
  net: number;
  /** People who would come again. */
  fans: number;
}

/** The luck of a show lies between 0.6 and 1. */
const MIDDLING_LUCK = 0.8;

/**
 * Simulates ticket sales and shows for all future dates with the real rules, without merch. This changes the dates, so
 * pass copies.
 */
export function playAhead(tour: Tour): NightOutlook[] {
  const ofTour = setlistStrength(setlistOf(tour));
  sellAll(tour);
  return tour.schedule.filter(sellsAhead).map((stop): NightOutlook => {
    const strength = stop.setlistOrder ? setlistStrength(setlistOf(tour, stop)) : ofTour;
    const ledger = inventoryLedger(stop.inventory!);
    const { net } = settlement(ledger, { ...termsOf(tour, strength), luck: MIDDLING_LUCK });
    const sold = ledger.ticketsSold;
    return { id: stop.id, seats: stop.maxCapacity, sold, net, fans: fansWon(tour, sold, strength) };
  });
}

/** Dates from older careers sell no tickets in advance. */
const sellsAhead = (stop: TourStop): boolean => isPending(stop) && stop.inventory !== undefined;

/** Only dates in the same city compete for people. Selling city by city is fast even with 200 dates. */
function sellAll(tour: Tour): void {
  const cities = new Map<string, TourStop[]>();
  for (const stop of tour.schedule) cities.set(stop.city, [...(cities.get(stop.city) ?? []), stop]);
  for (const schedule of cities.values()) sellCity({ ...tour, schedule });
}

function sellCity(tour: Tour): void {
  const next = state.week + 1;
  let onSale = tour.schedule.filter((stop) => sellsAhead(stop) && stop.scheduledWeek >= next);
  for (let week = next; onSale.length > 0; week++) {
    for (const stop of onSale) sellDate(tour, stop, stop.inventory!, week);
    // If a date sold nothing in a week, it won't sell any more.
    const isWanted = ({ inventory }: TourStop) =>
      week === next || inventory!.lines.some(({ batches }) => batches.at(-1)?.week === week);
    onSale = onSale.filter((stop) => week < stop.scheduledWeek && isWanted(stop));
  }
}

/** Copies of the dates that can be used in a simulation. */
export const asOnPaper = (dates: readonly TourStop[]): TourStop[] =>
  dates.map(({ inventory, ...stop }) => ({
    ...stop,
    inventory: inventory && {
      ...inventory,
      lines: inventory.lines.map((line) => ({ ...line, batches: [] })),
    },
  }));

/** The change in tickets, dollars and fans by the night of the show. */
export type Difference = Pick<NightOutlook, 'sold' | 'net' | 'fans'>;

/**
 * What would change for the tour if its dates were replaced by these. Dates in the same city compete for people, so the
 * other shows there are included. Changes nothing.
 */
export function differenceOf(tour: Tour, dates: readonly TourStop[]): Difference {
  const [before, after] = [new Set(tour.schedule), new Set(dates)];
  const changed = [
    ...tour.schedule.filter((date) => !after.has(date)),
    ...dates.filter((date) => !before.has(date)),
  ];
  const cities = new Set(changed.map(({ city }) => city));
  const played = (all: readonly TourStop[]) =>
    playAhead({ ...tour, schedule: asOnPaper(all.filter(({ city }) => cities.has(city))) });
  const [then, now] = [played(dates), played(tour.schedule)];
  const more = (figure: keyof Difference) =>
    sumOf(then, (night) => orZero(night[figure])) - sumOf(now, (night) => orZero(night[figure]));
  return { sold: more('sold'), net: more('net'), fans: more('fans') };
}

/** Like `differenceOf`, for a change to one date. */
export const differenceFor = (tour: Tour, stop: TourStop, change: Partial<TourStop>): Difference =>
  differenceOf(
    tour,
    tour.schedule.map((date) => (date === stop ? { ...date, ...change } : date)),
  );
