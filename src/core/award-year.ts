import { WEEKS_A_YEAR } from './calendar';
import { now } from './clock';
import { state } from './state';

export const AWARD_WEEKS_PER_YEAR = WEEKS_A_YEAR;

/** The year whose award season is running now. */
export function awardSeasonYear(): number {
  const year = state.date instanceof Date ? state.date.getFullYear() : Number.NaN;
  return Number.isNaN(year) ? new Date(now()).getFullYear() : year;
}

/**
 * All awards of the season before last have been given, so nothing about it or earlier ones changes any more. Seasons are
 * stored as "<show>_<year>".
 */
export const isLongOver = (season: string, year = awardSeasonYear()): boolean =>
  year - Number(season.slice(season.lastIndexOf('_') + 1)) > 1;

/**
 * The week of the game year, from 1 to 48; days after the 28th belong to the last week of their month. Everything that
 * comes back each year, such as award shows and festivals, is planned by this number.
 */
export function awardWeekOfYear(date: Date | string | number = state.date): number {
  const day = new Date(date || now());
  if (Number.isNaN(day.getTime())) return 1;
  return day.getMonth() * 4 + Math.min(4, Math.ceil(day.getDate() / 7));
}
