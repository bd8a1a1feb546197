import type { Transaction } from '../../core/record/business';

/** The change of the cash. Older entries store expenses as positive amounts. */
export function changeOf({ amount, type }: Pick<Transaction, 'amount' | 'type'>): number {
  const isIncome = type === 'Income' || (amount > 0 && type !== 'Expense');
  return isIncome ? Math.abs(amount) : -Math.abs(amount);
}

/** The name of an entry's icon. Stored entries contain a full class, sometimes with the logo of a real company. */
export function glyphOf({ icon }: Pick<Transaction, 'icon'>): string {
  const glyph = /fa-[a-z-]+/.exec(icon)?.[0] ?? 'fa-dollar-sign';
  return glyph === 'fa-spotify' ? 'music' : glyph;
}
