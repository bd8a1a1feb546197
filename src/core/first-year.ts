import { orZero } from './numbers';
import { state } from './state';

const DAYS_A_MONTH = 30.44;

/**
 * The year in which the career began, which is always a January. Four weeks fill a month, but in prison a week only has
 * its seven days, so the years there last longer than 48 weeks.
 */
export function firstYear(): number {
  const { week, date, prisonTerms } = state;
  const inside = prisonTerms.reduce((sum, { served }) => sum + orZero(served), 0);
  const months = (week - 1 - inside) / 4 + (7 * inside) / DAYS_A_MONTH;
  return Math.round(
    date.getFullYear() + (date.getMonth() + (date.getDate() - 1) / DAYS_A_MONTH - months) / 12,
  );
}
