import { awardWeekOfYear } from '../../core/award-year';
import { weekOfMonth } from '../../core/calendar';
import { markChanged } from '../../core/saving/changes';
import { state } from '../../core/state';
import { neighbours } from './neighbours';
import type { Week } from './week';

export function advanceDate(week: Week): void {
  week.dayBefore = state.date;
  week.currentMonth = state.date.getMonth();
  state.week += 1;
  markChanged();
  state.date = dateOfNextWeek(state.date, state.week);
  neighbours.cvtTourSellWeek(week.weeklyEventsLog);
  week.currentWeekOfYear = awardWeekOfYear();
  week.newMonth = state.date.getMonth();
}

/**
 * The day on which `week` begins, where the week before it began on `date`. Every fourth week begins a month, whatever
 * day it was: weeks in jail move the date past the fourth. The parts of the date are set in place, so that the clocks
 * going forward change nothing and the year 77 stays what it is.
 */
export function dateOfNextWeek(date: Date, week: number): Date {
  const next = new Date(date);
  if (weekOfMonth(week) === 1) next.setMonth(date.getMonth() + 1, 1);
  else next.setDate(date.getDate() + 7);
  return next;
}
