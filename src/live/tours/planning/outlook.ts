import { state } from '../../../core/state';
import { sellDate } from '../sell-week';
import { setlistOf, setlistStrength } from '../setlist';
import { termsOf } from '../settle-show';
import { sumOf } from '../tickets/cents';
import { inventoryLedger } from '../tickets/inventory';
import { settlement } from '../tickets/settlement';
import { tourFrom } from './launch';
import type { TourDraft } from './plan';

/** What a night is likely to bring, as its tickets would sell today. */
export interface NightOutlook {
  /** Of the planned night. */
  id: string;
  seats: number;
  sold: number;
  /** The player's part, in dollars. */
  net: number;
}

export interface TourOutlook {
  nights: readonly NightOutlook[];
  seats: number;
  sold: number;
  net: number;
}

/** Of a show: between 0.6 and 1. */
const MIDDLING_LUCK = 0.8;

/** Sells and plays the plan by the rules that will, without anybody knowing. Merch is left out. */
export function outlook(plan: TourDraft): TourOutlook {
  const tour = tourFrom(plan);
  const terms = { ...termsOf(tour, setlistStrength(setlistOf(tour))), luck: MIDDLING_LUCK };
  const inOrder = [...plan.stops].sort((one, other) => one.scheduledWeek - other.scheduledWeek);
  const nights = tour.schedule.map((stop, place): NightOutlook => {
    const inventory = stop.inventory!;
    for (let week = state.week + 1; week <= stop.scheduledWeek; week++) sellDate(tour, stop, inventory, week);
    const ledger = inventoryLedger(inventory);
    const { net } = settlement(ledger, terms);
    return { id: inOrder[place]!.id, seats: stop.maxCapacity, sold: ledger.ticketsSold, net };
  });
  return {
    nights,
    seats: sumOf(nights, ({ seats }) => seats),
    sold: sumOf(nights, ({ sold }) => sold),
    net: sumOf(nights, ({ net }) => net),
  };
}
