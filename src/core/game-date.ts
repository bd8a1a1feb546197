import { gameDay, WEEKS_A_YEAR, weekOfMonth } from './calendar';
import { now } from './clock';
import { orZero } from './numbers';
import type { Career } from './record/career';

/** 11:30 in Greenwich falls on the same day from Hawaii to New Zealand, and is midnight nowhere. */
const [STORED_HOUR, STORED_MINUTE] = [11, 30];

/** The day as text for storing. It is the same text in every time zone. */
export function storedDay(date: Date): string | null {
  if (!isDate(date)) return null;
  const moment = new Date(0);
  moment.setUTCFullYear(date.getFullYear(), date.getMonth(), date.getDate());
  moment.setUTCHours(STORED_HOUR, STORED_MINUTE);
  return moment.toJSON();
}

/**
 * The date of a career. If the stored one is lost, it is worked out from the week and the year of any release. Today's
 * date is the last resort.
 */
export function gameDateOf({ date, week, songs }: Pick<Career, 'date' | 'week' | 'songs'>): Date {
  const day = readGameDay(date, week);
  if (day) return day;
  const known = songs.find(({ releasedWeek, releaseYear }) => orZero(releasedWeek) && orZero(releaseYear));
  if (!known) return dayHere(new Date(now()));
  const firstYear = orZero(known.releaseYear) - yearsBefore(orZero(known.releasedWeek));
  return dateOfWeek(orZero(week) || 1, firstYear);
}

/**
 * The day that a stored date means, or null. Older careers stored midnight of the player's own time zone, which can be
 * the day before or after elsewhere, so the neighbouring day on which their week begins is taken. Weeks in jail move a
 * career away from those days.
 */
export function readGameDay(stored: unknown, week: number): Date | null {
  if (stored instanceof Date) return isDate(stored) ? stored : null;
  const moment = new Date(typeof stored === 'string' || typeof stored === 'number' ? stored : Number.NaN);
  if (!isDate(moment)) return null;
  const [year, month, day] = [moment.getUTCFullYear(), moment.getUTCMonth(), moment.getUTCDate()];
  const isExact = moment.getUTCHours() === STORED_HOUR && moment.getUTCMinutes() === STORED_MINUTE;
  if (isExact) return gameDay(year, month, day);
  const beside = [0, -1, 1].map((days) => gameDay(year, month, day + days));
  return beside.find((each) => each.getDate() === firstDayOf(week)) ?? dayHere(moment);
}

const dayHere = (moment: Date): Date => gameDay(moment.getFullYear(), moment.getMonth(), moment.getDate());

/** The weeks of every month begin on the 1st, 8th, 15th and 22nd. */
const firstDayOf = (week: number): number => 7 * weekOfMonth(week) - 6;

/** The day that a week begins on, in a career that began in `firstYear`. */
export function dateOfWeek(week: number, firstYear: number): Date {
  const month = Math.floor(((week - 1) % WEEKS_A_YEAR) / 4);
  return gameDay(firstYear + yearsBefore(week), month, firstDayOf(week));
}

const yearsBefore = (week: number): number => Math.floor((week - 1) / WEEKS_A_YEAR);

const isDate = (date: Date): boolean => !Number.isNaN(date.getTime());
