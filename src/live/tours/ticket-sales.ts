import type { Tour } from '../../core/record/tour';
import type { TicketLedger, TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sellDate } from './sell-week';
import { inventoryLedger } from './tickets/inventory';

/** The sales of a date so far. Null for dates from older careers and for cancelled ones. */
export const soldSoFar = ({ inventory }: TourStop): TicketLedger | null =>
  inventory && !inventory.cancelled ? inventoryLedger(inventory) : null;

/** The share of seats sold, from 0 to 1. */
export function shareSold(stop: TourStop): number {
  const sold = stop.ticketsSold ?? soldSoFar(stop)?.ticketsSold ?? 0;
  return stop.maxCapacity > 0 ? Math.min(1, sold / stop.maxCapacity) : 0;
}

/** How many tickets of a date would be sold next week with this change. */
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
