import { addNewest } from '../core/add-newest';
import { nextId } from '../core/ids';
import { getGameDateString } from '../core/today';
import { LEDGER_ICONS } from './ledger.data';

interface Details {
  /** The work or person that the money was for: "Press Run — Glass Tide". */
  of?: string;
  /** The game date, if the caller doesn't pass one. */
  date?: string;
}

/**
 * Adds a line to the ledger; expenses are negative. It doesn't change the cash: use `pay`, `charge` or `receive` for
 * that.
 */
export function book(category: keyof typeof LEDGER_ICONS, amount: number, details: Details = {}): void {
  const { of, date = getGameDateString() } = details;
  addNewest('transactions', {
    id: nextId(),
    type: amount < 0 ? 'Expense' : 'Income',
    category: of ? `${category} — ${of}` : category,
    amount,
    date,
    icon: LEDGER_ICONS[category],
  });
}
