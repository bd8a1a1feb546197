/*
 * Checks the credit limit, borrowing, repaying, the refusals and the weekly interest. The cases
 * install a career, act on it and then read the shared state, where the loan functions leave their
 * results.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { payInterest } from '../../sim/week/loan-interest';
import { newWeek } from '../../sim/week/week';
import { availableCredit, type LoanKind, processBankAction } from './credit-line';

let page: PageRecord;
// A new record for each case keeps the messages of one out of the next.
beforeEach(() => {
  page = recordPage();
});

// The limit is 5,000 plus a tenth of the fans, rounded down. For 1,000,009 fans that is 105,000,
// and a debt of 5,000 leaves 100,000. A debt above the limit gives 0, not a negative amount.
it.each([
  [0, 0, 5_000],
  [1_000_000, 0, 105_000],
  [1_000_009, 5_000, 100_000],
  [10, 40_000, 0],
])('the bank lends on fame: %s fans with %d owed', (fans, loan, expected) => {
  useCareer(career({ fans, loan }));
  expect(availableCredit()).toBe(expected);
});

it('each loan brings 1 buzz, and paying back may empty the purse', () => {
  useCareer(career({ cash: 0, buzz: 7 }));
  processBankAction('borrow', 3_000);
  expect(state).toMatchObject({ cash: 3_000, loan: 3_000, buzz: 8 });
  state.cash = 1_000;
  processBankAction('repay', 3_000);
  expect(state).toMatchObject({ cash: -2_000, loan: 0, buzz: 8, transactions: [] });
  expect(page.toasts.map(({ message }) => message)).toEqual(['Received $3,000', 'Paid off $3,000']);
  // Buzz grows with the number of loans, whatever their size: two loans of one dollar lift it from
  // 8 to 10.
  processBankAction('borrow', 1);
  processBankAction('borrow', 1);
  expect(state.buzz).toBe(10);
});

// NaN is not greater than the limit, so it passes the first check and is caught by the test for a
// positive amount. With a limit of 5,000, a debt of 100 leaves 4,900, so 4,901 is one too many.
it.each<[LoanKind, number, number, string]>([
  ['borrow', 0, 100, 'Select an amount.'],
  ['borrow', Number.NaN, 100, 'Select an amount.'],
  ['repay', -50, 100, 'Select an amount.'],
  ['repay', 50, 0, 'No debt to repay.'],
  ['borrow', 50, 5_000, 'Credit limit reached.'],
  ['borrow', 4_901, 100, 'Credit limit reached.'],
])('refuses to %s %d with a debt of %d', (kind, amount, loan, reason) => {
  useCareer(career({ cash: 10, loan }));
  expect(() => processBankAction(kind, amount)).toThrow(reason);
  expect(state).toMatchObject({ cash: 10, loan });
});

it('a week of debt costs its interest, which never joins the debt', () => {
  useCareer(career({ cash: 1_000, loan: 12_345 }));
  const week = newWeek();
  payInterest(week);
  expect(state).toMatchObject({
    cash: 383,
    loan: 12_345,
    transactions: [{ type: 'Expense', category: 'Loan Interest', amount: -617 }],
  });
  expect(week.weeklyEventsLog).toHaveLength(1);
  state.loan = 0;
  // Without a debt a second call takes nothing, and the cash stays at 383.
  payInterest(week);
  expect(state.cash).toBe(383);
});
