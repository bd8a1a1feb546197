/*
 * Books lines on a fresh career before each test, then checks their order, labels, dates and
 * number, and that the cash stays at 700.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { book } from './ledger';

beforeEach(() => {
  recordPage();
  useCareer(career({ cash: 700, date: new Date(2024, 0, 15) }));
});

it('lists what was earned and spent, newest first, and moves no money', () => {
  book('Merch', 250.5);
  // This category takes the short local date, and `of` is appended to its name. The next line
  // passes its own date, which wins.
  book('Press Run', -5_000, { of: 'Glass Tide' });
  book('Taxes', -90, { date: 'Jan 8' });
  expect(state).toMatchObject({
    cash: 700,
    transactions: [
      { type: 'Expense', category: 'Taxes', amount: -90, date: 'Jan 8' },
      {
        type: 'Expense',
        category: 'Press Run — Glass Tide',
        amount: -5_000,
        date: state.date.toLocaleDateString(),
      },
      { type: 'Income', category: 'Merch', amount: 250.5, icon: 'fas fa-tshirt text-purple-400' },
    ],
  });
  // These 50 lines push out the three above, so amounts 49 down to 0 remain.
  for (let more = 0; more < 50; more++) book('Job', more);
  expect(state.transactions.map(({ amount }) => amount)).toEqual(
    Array.from({ length: 50 }, (_, n) => 49 - n),
  );
  expect(new Set(state.transactions.map(({ id }) => id)).size).toBe(50);
});
