import { now } from './clock';
import { orZero } from './numbers';
import type { Career } from './record/career';

const WEEKS_A_YEAR = 48;

/**
 * The date of a career. One that has lost its own stands where its week and the year of a release put it: years of other
 * releases are judged by it. Today's date is for careers that tell nothing.
 */
export function gameDateOf({ date, week, songs }: Pick<Career, 'date' | 'week' | 'songs'>): Date {
  if (isDate(date)) return date;
  const read = readDate(date);
  if (isDate(read)) return read;
  const known = songs.find(({ releasedWeek, releaseYear }) => orZero(releasedWeek) && orZero(releaseYear));
  if (!known) return new Date(now());
  const firstYear = orZero(known.releaseYear) - yearsBefore(orZero(known.releasedWeek));
  return dateOfWeek(orZero(week) || 1, firstYear);
}

/** The day that a week begins on: a month has four weeks, a year 48. */
function dateOfWeek(week: number, firstYear: number): Date {
  const inYear = (week - 1) % WEEKS_A_YEAR;
  const date = new Date(2000, Math.floor(inYear / 4), 1 + 7 * (inYear % 4));
  // Handed over with the other parts, the year 77 would become 1977.
  date.setFullYear(firstYear + yearsBefore(week));
  return date;
}

const yearsBefore = (week: number): number => Math.floor((week - 1) / WEEKS_A_YEAR);

const readDate = (date: unknown): Date =>
  new Date(typeof date === 'string' || typeof date === 'number' ? date : Number.NaN);

const isDate = (value: unknown): value is Date => value instanceof Date && !Number.isNaN(value.getTime());
