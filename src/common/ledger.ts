import { addNewest } from '../core/add-newest';
import { nextId } from '../core/ids';
import { state } from '../core/state';
import { getGameDateString } from '../core/today';
import { LEDGER_ICONS } from './ledger.data';

interface Details {
  /** The work or person it was for: "Press Run — Glass Tide". */
  of?: string;
  /** The game date, unless the caller writes another. */
  date?: string;
}

/**
 * Writes a movement of money into the ledger; an expense is negative. It moves no money: who pays or earns changes the
 * cash, too.
 */
export function book(category: keyof typeof LEDGER_ICONS, amount: number, details: Details = {}): void {
  const { of, date = getGameDateString() } = details;
  if (amount < 0) state.spentSinceReview -= amount;
  addNewest('transactions', {
    id: nextId(),
    type: amount < 0 ? 'Expense' : 'Income',
    category: of ? `${category} — ${of}` : category,
    amount,
    date,
    icon: LEDGER_ICONS[category],
  });
}
