import type { TicketLedger, TourStop } from '../../core/record/tour-stop';
import { inventoryLedger } from './tickets/inventory';

/** The sales of a date so far. Null for dates from older careers and for cancelled ones. */
export const soldSoFar = ({ inventory }: TourStop): TicketLedger | null =>
  inventory && !inventory.cancelled ? inventoryLedger(inventory) : null;
