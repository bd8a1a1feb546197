import type { Tour } from '../../core/record/tour';
import type { TicketLedger, TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sellDate } from './sell-week';
import { inventoryLedger } from './tickets/inventory';

/** What a date has sold so far. Nothing is known of those of older careers, nor of refunded ones. */
export const soldSoFar = ({ inventory }: TourStop): TicketLedger | null =>
  inventory && !inventory.cancelled ? inventoryLedger(inventory) : null;

/** From 0 to 1: how much of the house is sold. */
export function shareSold(stop: TourStop): number {
  const sold = stop.ticketsSold ?? soldSoFar(stop)?.ticketsSold ?? 0;
  return stop.maxCapacity > 0 ? Math.min(1, sold / stop.maxCapacity) : 0;
}

/** What next week would sell of a date, if it were changed like this. */
export function nextSale(tour: Tour, stop: TourStop, change: Partial<TourStop> = {}) {
  const then = structuredClone({ ...stop, ...change });
  const { inventory } = then;
  if (!inventory) return { tickets: 0, gross: 0 };
  const before = inventoryLedger(inventory);
  sellDate(tour, then, inventory, state.week + 1);
  const after = inventoryLedger(inventory);
  return {
    tickets: after.ticketsSold - before.ticketsSold,
    gross: after.ticketGross - before.ticketGross,
  };
}
