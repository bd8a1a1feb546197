import { AWARD_WEEKS_PER_YEAR, awardWeekOfYear } from '../../core/award-year';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import type { Festival } from './catalogue.data';

/**
 * The festival calendar has 52 positions, but a game year only 48 weeks. Positions 7, 20, 33 and 46 are skipped.
 * Whatever is planned for one of them happens in the week that passes it. All weeks that festivals name are positions.
 */
const POSITIONS = 52;

export const positionOf = (weekOfYear: number): number =>
  within(1, Math.round(((weekOfYear - 1) * (POSITIONS - 1)) / (AWARD_WEEKS_PER_YEAR - 1)) + 1, POSITIONS);

/** The current position on the festival calendar. */
export const fesWeekOfYear = (date: Date = state.date): number => positionOf(awardWeekOfYear(date));

/** The position of a week of the career, as if careers began in January. */
export const fesWoyOf = (week: number): number =>
  positionOf(((Math.max(1, week || 1) - 1) % AWARD_WEEKS_PER_YEAR) + 1);

export const fesYear = (): number => state.date.getFullYear();

const before = (position: number, weeks: number): number =>
  (position - weeks + POSITIONS) % POSITIONS || POSITIONS;

export const fesApplyWeek = ({ eventWeek }: Festival): number => before(eventWeek, 9);
export const fesDecisionWeek = ({ eventWeek }: Festival): number => before(eventWeek, 4);
export const previewWeek = ({ eventWeek }: Festival): number => before(eventWeek, 1);

/** 0 in the week of the festival, up to 51 after it. Counted in positions, so the skipped ones count as well. */
export const weeksAway = ({ eventWeek }: Festival): number =>
  (eventWeek - fesWeekOfYear() + POSITIONS) % POSITIONS;

/** The festival took place this year, and its poster is down again. */
export const isPast = ({ eventWeek }: Festival): boolean => fesWeekOfYear() > eventWeek + 1;

/** "WEEK 26 · 2027". */
export const fesDateLabel = ({ eventWeek }: Festival): string => `WEEK ${eventWeek} · ${fesYear()}`;

/** "Week 26, 2027". */
export const fesDateRange = ({ eventWeek }: Festival): string => `Week ${eventWeek}, ${fesYear()}`;

/** How long ago a week was, as text. */
export function fesAgo(week: number): string {
  const weeks = state.week - week;
  if (weeks <= 0) return 'Just now';
  if (weeks === 1) return '1 week ago';
  if (weeks <= 4) return `${weeks} weeks ago`;
  if (weeks <= 8) return 'About a month ago';
  return `${Math.floor(weeks / 4)} months ago`;
}
