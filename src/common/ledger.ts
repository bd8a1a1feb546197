import { addNewest } from '../core/add-newest';
import { nextId } from '../core/ids';
import { state } from '../core/state';
import { getGameDateString } from '../core/today';
import { LEDGER_ICONS } from './ledger.data';

interface Details {
  /** The work or person that the money was for: "Press Run — Glass Tide". */
  of?: string;
  /** The game date, if the caller doesn't pass one. */
  date?: string;
}

type Category = keyof typeof LEDGER_ICONS;

/** What is paid for an album has a date in the short form of the phone: "1/15/2024". */
const DATED_SHORT: readonly Category[] = [
  'Album Production',
  'Label Album',
  'Pre-Save Campaign',
  'Press Run',
  'Album Movie Production',
];

const dateFor = (category: Category): string =>
  DATED_SHORT.includes(category) ? state.date.toLocaleDateString() : getGameDateString();

/**
 * Adds a line to the ledger; expenses are negative. It doesn't change the cash: use `pay`, `charge` or `receive` for
 * that.
 */
export function book(category: Category, amount: number, details: Details = {}): void {
  const { of, date = dateFor(category) } = details;
  addNewest('transactions', {
    id: nextId(),
    type: amount < 0 ? 'Expense' : 'Income',
    category: of ? `${category} — ${of}` : category,
    amount,
    date,
    icon: LEDGER_ICONS[category],
  });
}
