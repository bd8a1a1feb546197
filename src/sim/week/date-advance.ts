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
 * The first day of `week`, if the week before began on `date`. Every fourth week starts a new month, whatever the day,
 * because weeks in jail can shift the date. The parts of the date are set one by one, so that neither summer time nor a
 * year like 77 causes trouble.
 */
export function dateOfNextWeek(date: Date, week: number): Date {
  const next = new Date(date);
  if (weekOfMonth(week) === 1) next.setMonth(date.getMonth() + 1, 1);
  else next.setDate(date.getDate() + 7);
  return next;
}
