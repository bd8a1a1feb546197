/*
 * Works out a release year from records that state it in different ways. It tries a stated year
 * first, then a year written in a date, and last a week counted back from the present.
 */
import { awardWeekOfYear } from '../../core/award-year';
import { WEEKS_A_YEAR } from '../../core/calendar';
import { readNumber } from '../../core/numbers';
import { state } from '../../core/state';

interface Dated {
  releaseYear?: unknown;
  releasedYear?: unknown;
  releaseDate?: unknown;
  date?: unknown;
  releasedWeek?: unknown;
  releaseWeek?: unknown;
}

/** The calendar year in which a song, album or video came out. Null if its record doesn't say. */
export function soundifyWrappedReleaseYear(work: Dated | null | undefined): number | null {
  if (!work) return null;
  const present = state.date.getFullYear();
  const stated = readNumber(work.releaseYear ?? work.releasedYear);
  if (stated !== null && Number.isInteger(stated) && stated >= 1900 && stated <= present) return stated;
  const written = /(?:19|20)\d\d/.exec(String(work.releaseDate || work.date || ''));
  if (written) return Number(written[0]);
  const week = readNumber(work.releasedWeek ?? work.releaseWeek);
  if (week === null || week <= 0) return null;
  // The career week in which the present year began. In week 60, with 8 as the week of the year,
  // that is 53. A release in week 53 gives 0 and stays in this year; week 52 gives a small
  // negative fraction, which floor turns into -1, last year.
  const newYear = state.week - (awardWeekOfYear() - 1);
  return present + Math.floor((week - newYear) / WEEKS_A_YEAR);
}
