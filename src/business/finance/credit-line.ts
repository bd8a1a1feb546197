import { charge, receive } from '../../common/price';
import { formatNumber } from '../../core/format';
import { count, orZero } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

export type LoanKind = 'borrow' | 'repay';

/** The bank lends more to famous artists. */
export const creditLimit = (): number => 5_000 + Math.floor(count(state.fans) * 0.1);

/** If the player has lost fans since the last loan, this can be 0. */
export const availableCredit = (): number => Math.max(0, creditLimit() - debt());

export const debt = (): number => count(state.loan);

export const mostOf = (kind: LoanKind): number => (kind === 'borrow' ? availableCredit() : debt());

const WHY_NOT = { borrow: 'Credit limit reached.', repay: 'No debt to repay.' };

export const whyNoLoan = (kind: LoanKind): string | null => (mostOf(kind) > 0 ? null : WHY_NOT[kind]);

/** Takes out or pays back a loan. Paying back can make the cash negative. */
export function processBankAction(kind: LoanKind, amount: number): void {
  const dollars = Math.floor(amount);
  const most = mostOf(kind);
  if (most <= 0 || dollars > most) throw new Refusal('Unavailable', WHY_NOT[kind]);
  if (!(dollars > 0)) throw new Refusal('Error', 'Select an amount.');
  refuseUnread();
  const payment = { cash: dollars, bookedAs: 'exchange' } as const;
  if (kind === 'borrow') {
    receive(payment);
    state.loan = debt() + dollars;
    state.buzz = orZero(state.buzz) + 1;
    showToast('Loan Approved', sentence`Received $${formatNumber(dollars)}`, 'info');
  } else {
    charge(payment);
    state.loan = debt() - dollars;
    showToast('Payment Successful', `Paid off $${formatNumber(dollars)}`, 'success');
  }
  updateUI();
}
