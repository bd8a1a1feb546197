import { now } from './clock';
import { state } from './state';

/** Four weeks a month. */
export const AWARD_WEEKS_PER_YEAR = 48;

/** The year that the awards of these weeks belong to. */
export function awardSeasonYear(): number {
  const year = state.date instanceof Date ? state.date.getFullYear() : Number.NaN;
  return Number.isNaN(year) ? new Date(now()).getFullYear() : year;
}
