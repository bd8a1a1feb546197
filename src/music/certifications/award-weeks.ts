import { readDateText } from '../../common/date-text';
import { monthInFull } from '../../core/calendar';
import { count } from '../../core/numbers';
import { daysSoFar } from '../../core/past-weeks';
import type { Certified } from '../../core/record/release';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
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
  const day = daysSoFar()[week - 1];
  if (!day) return `Week ${week}`;
  const [month = '', year = ''] = monthInFull(day).split(' ');
  return sentence`Week ${Math.min(4, Math.ceil(day.getDate() / 7))} of ${month}, ${year}`;
}

/** The week that a date stands for, if a week began on that day. */
function inferredWeek(text: string | null | undefined): number | null {
  if (!text) return null;
  const named = /^Week\s+(\d+)$/i.exec(text);
  if (named) return Number(named[1]);
  const day = readDateText(text)?.toDateString();
  return daysSoFar().findIndex((each) => each.toDateString() === day) + 1 || null;
}
