/*
 * Checks that a price is refused, shown, taken and booked consistently. Each test sets cash and
 * energy with `playWith`, moves money through `pay`, `charge` or `receive`, and compares the
 * balance and the ledger.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { state } from '../core/state';
import { charge, type Price, pay, receive, toPay, whatIsLacking } from './price';

const playWith = (cash: number, energy: number, mogulInfiniteEnergy = false) =>
  useCareer(career({ cash, energy, settings: { mogulInfiniteEnergy } }));

// All rows start with $499 and 5 energy. The first lacks both, and cash is checked before energy.
it.each<[string, Price, string | undefined]>([
  ['too little cash is said first', { cash: 900, energy: 10, bookedAs: 'Fines' }, 'You need $900'],
  ['too little energy', { cash: 400, energy: 10, bookedAs: 'Fines' }, 'You need 10 Energy'],
  ["the game's own words", { cash: 500, bookedAs: 'Fines', tooPoor: ['Broke', 'Need $500.'] }, 'Need $500.'],
  ['just enough', { cash: 499, energy: 5, bookedAs: 'Fines' }, undefined],
])('%s', (_case, price, refusal) => {
  playWith(499, 5);
  expect(whatIsLacking(price)?.[1]).toBe(refusal);
  if (refusal) expect(() => pay(price)).toThrow(refusal);
  else pay(price);
  // A refusal must take nothing, not even the part that the player could afford.
  expect([state.cash, state.energy]).toEqual(refusal ? [499, 5] : [0, 0]);
});

it.each<[isUnlimited: boolean, price: Price, line: string]>([
  [false, { cash: 2_000, energy: 15, bookedAs: 'Fines' }, '$2,000 · 15 NRG'],
  [false, { energy: 15 }, '15 NRG'],
  [true, { energy: 15 }, ''],
])('a button says what it takes (unlimited energy: %s, %o)', (isUnlimited, price, line) => {
  playWith(9_000, 90, isUnlimited);
  expect(toPay(price)).toBe(line);
});

it('takes no energy while that is unlimited, and books what was paid once', () => {
  // With no energy at all, a cost of 50 passes only because it counts as 0.
  playWith(6_000, 0, true);
  pay({ cash: 5_000, energy: 50, bookedAs: 'Press Run', of: 'Glass Tide' });
  expect(state.energy).toBe(0);
  expect(state.transactions.map(({ category, amount }) => [category, amount])).toEqual([
    ['Press Run — Glass Tide', -5_000],
  ]);
});

it('fines whoever has nothing, and books what comes in', () => {
  playWith(100, 0);
  charge({ cash: 300, bookedAs: 'Taxes' });
  expect(state.cash).toBe(-200);
  receive({ cash: 500, bookedAs: 'Collab Fee', of: 'Ida' });
  expect(state.cash).toBe(300);
  // An exchange moves the cash but isn't booked, so the ledger below has two entries, newest
  // first, for three payments.
  receive({ cash: 5_000, bookedAs: 'exchange' });
  expect(state.cash).toBe(5_300);
  expect(state.transactions.map(({ category, amount }) => [category, amount])).toEqual([
    ['Collab Fee — Ida', 500],
    ['Taxes', -300],
  ]);
});

// NaN would otherwise pass as free, since no comparison with it is true. The amount is checked
// before the cash changes.
it.each([Number.NaN, -5, Number.POSITIVE_INFINITY])('refuses %d dollars as a price', (cash) => {
  playWith(100, 100);
  for (const move of [pay, charge, receive])
    expect(() => move({ cash, bookedAs: 'exchange' })).toThrow('No price');
  expect(state.cash).toBe(100);
});
