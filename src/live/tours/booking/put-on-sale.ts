import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import type { PlannedStop } from '../route/planned-stop';
import { calendarOf } from '../route/tour-date';
import { createInventory } from '../tickets/inventory';

/** Puts one more date of a running tour on sale. */
export const putOnSale = (tour: Tour, { type, ...night }: PlannedStop): TourStop => ({
  ...night,
  status: 'scheduled',
  performed: false,
  addedWeek: state.week,
  calendar: calendarOf(night.scheduledWeek),
  inventory: createInventory(night.maxCapacity, tour.ticketTiers),
});
