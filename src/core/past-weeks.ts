import { dateOfNextWeek, gameDay } from './calendar';
import { orZero } from './numbers';
import { state } from './state';

const DAYS_A_MONTH = 30.44;

/**
 * The year in which the career began, which is always a January. Four weeks fill a month, but in prison a week only has
 * its seven days, so the years there last longer than 48 weeks.
 */
export function firstYear(): number {
  const { week, date } = state;
  const inside = weeksInside();
  const months = (week - 1 - inside) / 4 + (7 * inside) / DAYS_A_MONTH;
  return Math.round(
    date.getFullYear() + (date.getMonth() + (date.getDate() - 1) / DAYS_A_MONTH - months) / 12,
  );
}

const weeksInside = (): number => state.prisonTerms.reduce((sum, { served }) => sum + orZero(served), 0);

/** They are worked out once a week. */
let known: { today: Date; inside: number; days: readonly Date[] } | undefined;

/**
 * The day on which each week of the career began, the first one at place 0. Empty if that can't be said, because the
 * dates of some older careers don't fit their weeks.
 */
export function daysSoFar(): readonly Date[] {
  const { date: today } = state;
  const inside = weeksInside();
  if (known?.today !== today || known.inside !== inside) known = { today, inside, days: workedOut() };
  return known.days;
}

/** Whether the artist spent this week in prison. */
const isInside = (week: number): boolean =>
  state.prisonTerms.some((term) => week > term.week && week <= term.week + orZero(term.served));

/**
 * The week that an entry of a weekly history belongs to. The newest entry has the place 0. Weeks in prison have none,
 * and null is before the career.
 */
export function weekOfEntry(place: number): number | null {
  let { week } = state;
  for (let left = place; week >= 1; week--) if (!isInside(week) && left-- === 0) return week;
  return null;
}

function workedOut(): Date[] {
  const { date, week } = state;
  const days = [gameDay(firstYear())];
  for (let next = 2; next <= week; next++) {
    const last = days.at(-1)!;
    const inSevenDays = () => gameDay(last.getFullYear(), last.getMonth(), last.getDate() + 7);
    days.push(isInside(next) ? inSevenDays() : dateOfNextWeek(last, next));
  }
  return days.at(-1)!.toDateString() === date.toDateString() ? days : [];
}
