import { phoneDate } from '../../../common/date-text';
import { state } from '../../../core/state';
import { dayInWeeks } from '../../release/release-date';

export const NOT_RECORDED = 'Not recorded';

/** The date of an earlier week, counted back from today and written in the language of the phone. */
export function savedDateForWeek(week: number | null | undefined): string {
  if (!week) return NOT_RECORDED;
  if (!state.week || Number.isNaN(state.date.getTime())) return `Week ${week}`;
  return phoneDate(dayInWeeks(week - state.week), 'short');
}
