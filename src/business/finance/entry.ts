import { readDateText } from '../../common/date-text';
import { dayText } from '../../core/calendar';
import type { Transaction } from '../../core/record/business';

/** What an entry has done to the cash. Older ones count what was paid as if it had come in. */
export function changeOf({ amount, type }: Pick<Transaction, 'amount' | 'type'>): number {
  const isIncome = type === 'Income' || (amount > 0 && type !== 'Expense');
  return isIncome ? Math.abs(amount) : -Math.abs(amount);
}

/** What the week books itself has its day already: "Jan 22" is no January of the year 22. */
const DAY = /^[a-z]{3} \d{1,2}$/i;

/** The day of an entry, in one way for all who book. */
export function dayOf({ date }: Pick<Transaction, 'date'>): string {
  const day = DAY.test(date) ? null : readDateText(date);
  return day ? dayText(day) : date;
}

/** The ledger keeps whole classes, colour included; one of them is the mark of a real company. */
export function glyphOf({ icon }: Pick<Transaction, 'icon'>): string {
  const glyph = /fa-[a-z-]+/.exec(icon)?.[0] ?? 'fa-dollar-sign';
  return glyph === 'fa-spotify' ? 'music' : glyph;
}
