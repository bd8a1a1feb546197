import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../testing/careers';
import { setChance } from '../core/chance';
import { state } from '../core/state';
import { book } from './ledger';
import { computeWealthTax } from './wealth-tax';

beforeEach(() => {
  recordPage();
  useCareer(career({ cash: 700, date: new Date(2024, 0, 15) }));
});
afterEach(() => setChance(Math.random));

it('lists what was earned and spent, newest first, and moves no money', () => {
  book('Merch', 250.5);
  book('Press Run', -5_000, { of: 'Glass Tide' });
  book('Taxes', -90, { date: 'Jan 8' });
  expect(state).toMatchObject({
    cash: 700,
    transactions: [
      { type: 'Expense', category: 'Taxes', amount: -90, date: 'Jan 8' },
      { type: 'Expense', category: 'Press Run — Glass Tide', amount: -5_000, date: '1/15/2024' },
      { type: 'Income', category: 'Merch', amount: 250.5, icon: 'fas fa-tshirt text-purple-400' },
    ],
  });
  for (let more = 0; more < 50; more++) book('Job', more);
  expect(state.transactions.map(({ amount }) => amount)).toEqual(
    Array.from({ length: 50 }, (_, n) => 49 - n),
  );
  expect(new Set(state.transactions.map(({ id }) => id)).size).toBe(50);
});

it.each([
  [999_999, 'normal', { tax: 0, pct: 0, tier: 'Exempt' }],
  [-4_000_000, 'normal', { tax: 0, pct: 0, tier: 'Exempt' }],
  [1_000_000, 'normal', { tax: 7_500, pct: 0.0075, tier: 'Tier 1' }],
  [1_999_999.99, 'normal', { tax: 14_999, pct: 0.0075, tier: 'Tier 1' }],
  [2_000_000, 'easy', { tax: 25_000, pct: 0.0125, tier: 'Tier 2' }],
  [80_000_000, 'extreme', { tax: 3_300_000, pct: 0.04125, tier: 'Tier 5' }],
] as const)('wealth of %s pays its tax on %s', (cash, difficulty, expected) => {
  state.difficulty = difficulty;
  const draw = vi.fn(() => 0.5);
  setChance(draw);
  expect(computeWealthTax(cash)).toEqual({ ...expected, pct: expect.closeTo(expected.pct, 9) });
  expect(draw).toHaveBeenCalledTimes(expected.tier === 'Exempt' ? 0 : 1);
});
