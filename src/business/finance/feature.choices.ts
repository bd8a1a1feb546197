import type { Ideas } from '../../../testing/choice';
import { uniform } from '../../core/chance';
import { state } from '../../core/state';
import { availableCredit, debt, processBankAction } from './credit-line';

/** Loans are neither income nor expenses, so there is nothing to compare in the ledger. */
const EXCHANGE = { cash: 0, bookedAs: 'exchange' } as const;

export const choices: Ideas = {
  'take out a loan': () => {
    const amount = Math.ceil(availableCredit() * uniform(0, 1));
    if (!amount) return;
    return { price: EXCHANGE, pays: amount, tap: () => processBankAction('borrow', amount) };
  },
  'pay back a loan': () => {
    // At most half, because a double tap pays twice.
    const amount = Math.min(debt(), Math.floor(state.cash / 2));
    const price = { ...EXCHANGE, cash: amount };
    return amount > 0 && { price, tap: () => processBankAction('repay', amount) };
  },
};
