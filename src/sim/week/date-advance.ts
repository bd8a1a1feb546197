/*
 * Moves the career into its next week, noting the old date and month before the change and the new
 * month after it.
 */
import { dateOfNextWeek } from '../../core/calendar';
import { markChanged } from '../../core/saving/changes';
import { state } from '../../core/state';
import { neighbours } from './neighbours';
import type { Week } from './week';

export function advanceDate(week: Week): void {
  week.dayBefore = state.date;
  week.currentMonth = state.date.getMonth();
  state.week += 1;
  markChanged();
  // Needs the raised week number, which decides whether a month begins.
  state.date = dateOfNextWeek(state.date, state.week);
  neighbours.cvtTourSellWeek();
  week.newMonth = state.date.getMonth();
}
