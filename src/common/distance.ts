import { awardWeekOfYear } from '../core/award-year';
import { WEEKS_A_YEAR } from '../core/calendar';
import { state } from '../core/state';
import { sentence } from '../i18n/sentence';

/** "in 7 weeks": nobody counts weeks by their number. */
export const inWeeks = (weeks: number): string => {
  if (weeks < 1) return 'this week';
  return weeks === 1 ? 'next week' : sentence`in ${weeks} weeks`;
};

/** How far a week of the career is away. */
export const untilWeek = (week: number): string => inWeeks(week - state.week);

/** In how many weeks this week of the year comes again. */
const weeksUntil = (weekOfYear: number): number =>
  (weekOfYear - awardWeekOfYear() + WEEKS_A_YEAR) % WEEKS_A_YEAR;

export const untilWeekOfYear = (week: number): string => inWeeks(weeksUntil(week));
