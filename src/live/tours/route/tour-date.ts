import { MONTHS_IN_FULL, weekOfMonth } from '../../../core/calendar';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';

type Calendar = NonNullable<TourStop['calendar']>;

/** The date of a game week. Months count from 0 and have four weeks. */
export function calendarOf(week: number): Calendar {
  const { date, week: now } = state;
  const weeks = (date.getFullYear() * 12 + date.getMonth()) * 4 + weekOfMonth(now) - 1 + week - now;
  const months = Math.floor(weeks / 4);
  return { year: Math.floor(months / 12), month: months % 12, week: (weeks % 4) + 1 };
}

/** The date of a show: in two short lines, and in one. */
export function showDate({ scheduledWeek, calendar }: Pick<TourStop, 'scheduledWeek' | 'calendar'>) {
  if (!scheduledWeek) return { top: 'LEGACY', day: '—', long: 'Unrecorded game week' };
  const { year, month, week } = calendar ?? calendarOf(scheduledWeek);
  const top = MONTHS_IN_FULL[month]!.toUpperCase();
  return { top, day: `WK ${week}`, long: `${top} · WK ${week} · ${year}` };
}
