/*
 * Offers three bank moves, each worked out from the current state at the moment it is asked for.
 * An amount that rounds down to zero yields false instead of a move.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { state } from '../../core/state';
import { bankStartFixed, bankTransfer } from './bank';
import { BANK_TERMS } from './terms.data';

export const choices: Ideas = {
  'save money': () => {
    // A tenth of the cash, rounded down: 95 gives 9, and 9 gives 0, so nothing is offered.
    const amount = Math.floor(state.cash / 10);
    return (
      amount > 0 && {
        price: { cash: amount, bookedAs: 'exchange' },
        tap: () => bankTransfer('cash', 'current', amount),
      }
    );
  },
  'withdraw money': () => {
    const amount = Math.floor(state.bank.current / 3);
    return (
      amount > 0 && {
        price: { bookedAs: 'exchange' },
        pays: amount,
        tap: () => bankTransfer('current', 'cash', amount),
      }
    );
  },
  'lock money': () => {
    const amount = Math.floor(state.bank.current / 3);
    return amount > 0 && { tap: () => bankStartFixed(pick(BANK_TERMS)!, amount) };
  },
};
