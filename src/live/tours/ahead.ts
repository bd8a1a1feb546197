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

/** What a night is likely to bring, as its tickets would sell today. */
export interface NightOutlook {
  id: string;
  seats: number;
  sold: number;
  /** The player's part, in dollars. */
  net: number;
  /** Who come back. */
  fans: number;
}

/** Of a show: between 0.6 and 1. */
const MIDDLING_LUCK = 0.8;

/** Sells and plays the dates that are still to come, by the rules that will. They are changed by it. Merch is left out. */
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

/** Dates of older careers sell at the door. */
const sellsAhead = (stop: TourStop): boolean => isPending(stop) && stop.inventory !== undefined;

/** Only dates in one city share their people: 200 dates are sold in a moment when each is alone with these. */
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
    // After a week without a buyer nobody comes any more.
    const isWanted = ({ inventory }: TourStop) =>
      week === next || inventory!.lines.some(({ batches }) => batches.at(-1)?.week === week);
    onSale = onSale.filter((stop) => week < stop.scheduledWeek && isWanted(stop));
  }
}

/** Dates that can be sold without anybody having bought a ticket. Who bought when is of no matter to them. */
export const asOnPaper = (dates: readonly TourStop[]): TourStop[] =>
  dates.map(({ inventory, ...stop }) => ({
    ...stop,
    inventory: inventory && {
      ...inventory,
      lines: inventory.lines.map((line) => ({ ...line, batches: [] })),
    },
  }));

/** What comes of something by the night of the show: more or fewer tickets, dollars and fans. */
export type Difference = Pick<NightOutlook, 'sold' | 'net' | 'fans'>;

/**
 * What other dates make of a tour, once all are played. Whoever has a ticket for one night in their city stays away from
 * the next: the other nights there count as well. Nothing is changed by it.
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

/** The same for a change of one date. */
export const differenceFor = (tour: Tour, stop: TourStop, change: Partial<TourStop>): Difference =>
  differenceOf(
    tour,
    tour.schedule.map((date) => (date === stop ? { ...date, ...change } : date)),
  );
