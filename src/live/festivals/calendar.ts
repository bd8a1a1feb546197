import { inWeeks } from '../../common/distance';
import { AWARD_WEEKS_PER_YEAR, awardWeekOfYear, weekOfCareer } from '../../core/award-year';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import type { Festival } from './catalogue.data';

/**
 * The festival calendar has 52 positions, but a game year only 48 weeks. Positions 7, 20, 33 and 46 are skipped.
 * Whatever is planned for one of them happens in the week that passes it.
 */
const POSITIONS = 52;

export const positionOf = (weekOfYear: number): number =>
  within(1, Math.round(((weekOfYear - 1) * (POSITIONS - 1)) / (AWARD_WEEKS_PER_YEAR - 1)) + 1, POSITIONS);

/** The current position on the festival calendar. */
export const fesWeekOfYear = (date: Date = state.date): number => positionOf(awardWeekOfYear(date));

/** The week of the game year in which a position comes. */
export function weekOfPosition(position: number): number {
  let week = 1;
  while (positionOf(week) < position) week++;
  return week;
}

export const fesYear = (): number => state.date.getFullYear();

const before = (position: number, weeks: number): number =>
  (position - weeks + POSITIONS) % POSITIONS || POSITIONS;

export const fesApplyWeek = ({ eventWeek }: Festival): number => before(eventWeek, 9);
export const fesDecisionWeek = ({ eventWeek }: Festival): number => before(eventWeek, 4);
export const previewWeek = ({ eventWeek }: Festival): number => before(eventWeek, 1);

const weeksUntil = (position: number): number =>
  (weekOfPosition(position) - awardWeekOfYear() + AWARD_WEEKS_PER_YEAR) % AWARD_WEEKS_PER_YEAR;

/** 0 in the week of the festival, up to 47 in the week after it. */
export const weeksAway = ({ eventWeek }: Festival): number => weeksUntil(eventWeek);

/** How far a position is away: "in 7 weeks". */
export const untilFestivalWeek = (position: number): string => inWeeks(weeksUntil(position));

/** The week of the career in which a position comes next. Players never see positions, only weeks. */
export const nextWeekOf = (position: number): number => state.week + weeksUntil(position);

const weekOfFestival = ({ eventWeek }: Festival, year: number): number =>
  weekOfCareer(weekOfPosition(eventWeek), year);

/** "WEEK 104 · 2027". */
export const fesDateLabel = (festival: Festival, year = fesYear()): string =>
  `WEEK ${weekOfFestival(festival, year)} · ${year}`;

/** "Week 104, 2027". */
export const fesDateRange = (festival: Festival, year = fesYear()): string =>
  `Week ${weekOfFestival(festival, year)}, ${year}`;

/** How long ago a week was, as text. */
export function fesAgo(week: number): string {
  const weeks = state.week - week;
  if (weeks <= 0) return 'Just now';
  if (weeks === 1) return '1 week ago';
  if (weeks <= 4) return `${weeks} weeks ago`;
  if (weeks <= 8) return 'About a month ago';
  return `${Math.floor(weeks / 4)} months ago`;
}

/** "22nd". */
export function _fesOrdinal(count: number): string {
  const isTeen = count % 100 >= 11 && count % 100 <= 13;
  return `${count}${(!isTeen && ['th', 'st', 'nd', 'rd'][count % 10]) || 'th'}`;
}
