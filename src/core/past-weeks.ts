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

function workedOut(): Date[] {
  const { date, week, prisonTerms } = state;
  const isInside = (each: number) =>
    prisonTerms.some((term) => each > term.week && each <= term.week + orZero(term.served));
  const days = [gameDay(firstYear())];
  for (let next = 2; next <= week; next++) {
    const last = days.at(-1)!;
    const inSevenDays = () => gameDay(last.getFullYear(), last.getMonth(), last.getDate() + 7);
    days.push(isInside(next) ? inSevenDays() : dateOfNextWeek(last, next));
  }
  return days.at(-1)!.toDateString() === date.toDateString() ? days : [];
}
