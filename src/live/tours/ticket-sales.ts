import type { TicketLedger, TourStop } from '../../core/record/tour-stop';
import { inventoryLedger } from './tickets/inventory';

/** The sales of a date so far. Null for dates from older careers and for cancelled ones. */
export const soldSoFar = ({ inventory }: TourStop): TicketLedger | null =>
  inventory && !inventory.cancelled ? inventoryLedger(inventory) : null;

/** The share of seats sold, from 0 to 1. */
export function shareSold(stop: TourStop): number {
  const sold = stop.ticketsSold ?? soldSoFar(stop)?.ticketsSold ?? 0;
  return stop.maxCapacity > 0 ? Math.min(1, sold / stop.maxCapacity) : 0;
}
