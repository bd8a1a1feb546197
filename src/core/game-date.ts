import { gameDay, WEEKS_A_YEAR, weekOfMonth } from './calendar';
import { now } from './clock';
import { orZero } from './numbers';
import type { Career } from './record/career';

/** Half past eleven in Greenwich is the same day from Hawaii to New Zealand, and nowhere midnight. */
const [STORED_HOUR, STORED_MINUTE] = [11, 30];

/** The day of a career as it is stored: the same text wherever the player is. */
export function storedDay(date: Date): string | null {
  if (!isDate(date)) return null;
  const moment = new Date(0);
  moment.setUTCFullYear(date.getFullYear(), date.getMonth(), date.getDate());
  moment.setUTCHours(STORED_HOUR, STORED_MINUTE);
  return moment.toJSON();
}

/**
 * The date of a career. One that has lost its own stands where its week and the year of a release put it: years of other
 * releases are judged by it. Today's date is for careers that tell nothing.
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
 * The day that a stored date means, or null for none. Older careers stored the midnight of wherever they were played,
 * which is another day elsewhere: the day beside it on which their week begins is the one they mean. Weeks in jail lead
 * away from those days.
 */
export function readGameDay(stored: unknown, week: number): Date | null {
  const moment = readMoment(stored);
  if (!isDate(moment)) return null;
  const [year, month, day] = [moment.getUTCFullYear(), moment.getUTCMonth(), moment.getUTCDate()];
  const isOurs = moment.getUTCHours() === STORED_HOUR && moment.getUTCMinutes() === STORED_MINUTE;
  const beside = [0, -1, 1].map((days) => gameDay(year, month, day + days));
  return (
    beside.find((each) => each.getDate() === firstDayOf(week)) ?? (isOurs ? beside[0]! : dayHere(moment))
  );
}

const dayHere = (moment: Date): Date => gameDay(moment.getFullYear(), moment.getMonth(), moment.getDate());

/** A month has four weeks, and each has its day. */
const firstDayOf = (week: number): number => 7 * weekOfMonth(week) - 6;

/** The day that a week begins on, in a career that began in `firstYear`. */
export function dateOfWeek(week: number, firstYear: number): Date {
  const month = Math.floor(((week - 1) % WEEKS_A_YEAR) / 4);
  return gameDay(firstYear + yearsBefore(week), month, firstDayOf(week));
}

const yearsBefore = (week: number): number => Math.floor((week - 1) / WEEKS_A_YEAR);

const readMoment = (date: unknown): Date =>
  date instanceof Date
    ? date
    : new Date(typeof date === 'string' || typeof date === 'number' ? date : Number.NaN);

const isDate = (date: Date): boolean => !Number.isNaN(date.getTime());
