import { readDateText } from '../../common/date-text';
import { monthInFull, WEEKS_A_YEAR, weekOfMonth } from '../../core/calendar';
import { dateOfWeek } from '../../core/game-date';
import { count } from '../../core/numbers';
import type { Certified } from '../../core/record/release';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

/** Finds out when awards were given. Older careers stored a date, or nothing. */

interface Dated {
  week?: number | null;
  date?: string | null;
}

const whole = (value: unknown): number => Math.floor(count(value));

/** The week of an award, or null if unknown. */
export const eventWeek = ({ week, date }: Dated): number | null => whole(week) || inferredWeek(date);

/** The week of the latest award. */
export function awardWeek({ miaaHistory, certWeek, certDate }: Certified): number | null {
  return eventWeek(miaaHistory?.at(-1) ?? { week: certWeek, date: certDate });
}

/** The release week of a song or album. */
export const releaseWeek = (
  work: Pick<Song, 'releasedWeek' | 'releaseWeek' | 'releaseDate'>,
): number | null => whole(releaseWeekOf(work)) || inferredWeek(work.releaseDate);

/** The week with its month: "Week 2 of March, 2026". */
export function weekText(week: number | null): string {
  if (!week) return 'Week not recorded';
  const firstYear = firstYearOf();
  if (firstYear === null || week > state.week) return `Week ${week}`;
  const [month = '', year = ''] = monthInFull(dateOfWeek(week, firstYear)).split(' ');
  return sentence`Week ${weekOfMonth(week)} of ${month}, ${year}`;
}

/** Awards are dated on the first day of a week, but belong to the week before. */
export const awardWeekText = (week: number | null): string => weekText(week && Math.max(1, week - 1));

/** The week that a date stands for, if a week began on that day. */
function inferredWeek(text: string | null | undefined): number | null {
  if (!text) return null;
  const named = /^Week\s+(\d+)$/i.exec(text);
  if (named) return Number(named[1]);
  const [day, firstYear] = [readDateText(text), firstYearOf()];
  if (!day || firstYear === null) return null;
  const weeks = 4 * day.getMonth() + Math.floor((day.getDate() - 1) / 7);
  const week = (day.getFullYear() - firstYear) * WEEKS_A_YEAR + weeks + 1;
  const isItsDay = dateOfWeek(week, firstYear).getTime() === day.getTime();
  return isItsDay && week >= 1 && week <= state.week ? week : null;
}

/** The year in which the career began. Null if its date and week don't match, because then no week can be dated. */
function firstYearOf(): number | null {
  const { date, week } = state;
  if (!(week >= 1)) return null;
  const year = date.getFullYear() - Math.floor((week - 1) / WEEKS_A_YEAR);
  return dateOfWeek(week, year).toDateString() === date.toDateString() ? year : null;
}
