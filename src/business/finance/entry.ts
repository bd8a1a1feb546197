import { readDateText } from '../../common/date-text';
import { dayText } from '../../core/calendar';
import type { Transaction } from '../../core/record/business';

/** The change of the cash. Older entries store expenses as positive amounts. */
export function changeOf({ amount, type }: Pick<Transaction, 'amount' | 'type'>): number {
  const isIncome = type === 'Income' || (amount > 0 && type !== 'Expense');
  return isIncome ? Math.abs(amount) : -Math.abs(amount);
}

/** A date without a year, as written by the weekly simulation. "Jan 22" must not be read as January of the year 22. */
const DAY = /^[a-z]{3} \d{1,2}$/i;

/** The date of an entry, always in the same form. */
export function dayOf({ date }: Pick<Transaction, 'date'>): string {
  const day = DAY.test(date) ? null : readDateText(date);
  return day ? dayText(day) : date;
}

/** The name of an entry's icon. Stored entries contain a full class, sometimes with the logo of a real company. */
export function glyphOf({ icon }: Pick<Transaction, 'icon'>): string {
  const glyph = /fa-[a-z-]+/.exec(icon)?.[0] ?? 'fa-dollar-sign';
  return glyph === 'fa-spotify' ? 'music' : glyph;
}
