/*
 * Checks how the finance figures sort expenses, fill short histories, sign ledger entries and
 * choose a tour.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { changeOf, lastWeeks, spending, tourIncome } from './figures';

const entry = (category: string, amount: number) => ({ category, amount }) as never;

it('spending is told apart by its words, and an album of a tour belongs to both', () => {
  const transactions = [
    entry('Pre-Save Campaign — Glass Tide', -10),
    entry('Pre-Save Campaign — Love Songs', -100),
    entry('Concert Film', -1_000),
    entry('Tour Live Album', -10_000),
    entry('Streaming', 50_000),
  ];
  useCareer(career({ transactions }));
  // The album counts twice, so music and tour together exceed the whole and the rest is held at 0.
  // That hides the 10 for Glass Tide, which matches neither group. The income of 50,000 is not
  // spending.
  expect(spending()).toEqual({ all: 11_110, music: 10_100, tour: 11_000, other: 0 });
});

it('histories end with their newest week, however short they are', () => {
  expect(lastWeeks([1, 2, 3], 5)).toEqual([0, 0, 1, 2, 3]);
  expect(lastWeeks([1, 2, 3], 2)).toEqual([2, 3]);
});

it.each([
  ['Income', 5, 5],
  ['Expense', 5, -5],
  ['Expense', -5, -5],
  [undefined, 5, 5],
])('%s of %d dollars', (type, amount, change) => {
  expect(changeOf({ type: type as never, amount })).toBe(change);
});

it('the income from touring is that of the running tour, or else of the last one', () => {
  const past = [{ earnings: 5_300_000 }, { earnings: 70 }] as never;
  useCareer(career({ tour: { active: false, cooldown: 9, log: [] }, tourHistory: past }));
  // The history is read from its front, so its first entry stands for the last tour.
  expect(tourIncome()).toBe(5_300_000);
  useCareer(career({ tour: { active: true, earnings: -400 } as never, tourHistory: past }));
  // A running tour counts even at a loss, and the past ones are then ignored.
  expect(tourIncome()).toBe(-400);
});
