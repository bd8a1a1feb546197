/*
 * Pins down the limits and the bookkeeping of the boosts, the god editor and the reach editor.
 * Each test sets up a career with `play`, calls the real functions and then reads the shared
 * `state`, the refusal thrown or the toasts recorded.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { BOOSTS, leftOf, safeInject } from './boosts';
import { applyGlobalReachEdit, reachOf } from './reach';
import { applyGodStat, godModeUpdate } from './set-stats';

let page: PageRecord;
// A new record for each test keeps the toasts of one out of the next.
beforeEach(() => {
  page = recordPage();
});
/**
 * Given fields replace the defaults whole. `settings: {}` therefore drops the energy switch rather
 * than merging with it.
 */
const play = (fields: Partial<Career> = {}) =>
  useCareer(career({ week: 5, cash: 0, energy: 100, settings: { mogulInfiniteEnergy: false }, ...fields }));

test('a week has room for $250M, and the next one for as much again', () => {
  play();
  BOOSTS.cash.apply(300_000_000);
  expect(state).toMatchObject({ cash: 250_000_000, transactions: [{ amount: 250_000_000 }] });
  expect(() => BOOSTS.cash.apply(1)).toThrow('Weekly $250M limit hit.');
  expect(leftOf('hype')).toBe(500_000);
  // Only the week moves on. The old counters still stand, but `leftOf` ignores them because they
  // belong to week 5.
  state.week = 6;
  expect(leftOf('cash')).toBe(250_000_000);
  // The first boost of a week clears all counters, not just its own. Otherwise the $250M of week 5
  // would count against week 6 as soon as the week is noted.
  BOOSTS.hype.apply(10);
  expect(leftOf('cash')).toBe(250_000_000);
});

test('energy is used up even where it is cut off, and every week begins with it', () => {
  play({ energy: 99_000 });
  // 104,000 is cut to 99,999, yet the whole 5,000 leaves the allowance of 20,000.
  BOOSTS.energy.apply(5_000);
  expect([state.energy, state.premiumEnergyFloor, leftOf('energy')]).toEqual([99_999, 99_999, 15_000]);
});

test('a boost of unlimited energy counts for the weeks after it has ended', () => {
  play({ energy: 999_999_999, settings: {} });
  BOOSTS.energy.apply(5_000);
  expect([state.premiumEnergyFloor, leftOf('energy')]).toEqual([99_999, 15_000]);
});

test('half a fan is nobody, and nothing is too much', () => {
  play({ fans: 999_999_999 });
  // Rounded down, these add 0, 2 and 1,000,000,000 to 999,999,999.
  for (const amount of [0.5, 2.7, 1e9]) BOOSTS.fans.apply(amount);
  expect(state.fans).toBe(2_000_000_001);
});

test.each([0, -1, Number.NaN])('%s is no amount', (amount) => {
  play();
  // NaN is caught because the check is `!(wanted > 0)`; `wanted <= 0` would let it pass.
  for (const { apply } of Object.values(BOOSTS)) expect(() => apply(amount)).toThrow('Enter a valid amount.');
});

test('a typed figure replaces cash or energy, up to its limit', () => {
  play();
  applyGodStat('cash', 2e9);
  applyGodStat('energy', 9_000);
  expect(state).toMatchObject({ cash: 1e9, energy: 5_000, transactions: [] });
  expect(() => applyGodStat('cash', null)).toThrow('Invalid number.');
  applyGodStat('cash', 7_000);
  expect(state.cash).toBe(7_000);
  // `godModeUpdate` has a lower limit for energy: 700 becomes 500, where `applyGodStat` let 5,000
  // stand.
  godModeUpdate('cash', 500);
  godModeUpdate('energy', 700);
  godModeUpdate('buzz', 70);
  expect(state).toMatchObject({ cash: 500, energy: 500, buzz: 70 });
});

test('the god editor keeps to what its cards say', () => {
  play();
  // Ten taps of $1M use up the editor's own allowance, which is separate from the $250M.
  for (let tap = 0; tap < 10; tap++) safeInject('cash');
  expect(() => safeInject('cash')).toThrow('Weekly $10M limit hit.');
  expect(state.cash).toBe(10_000_000);
});

test('the reach editor holds every figure to its limit, and an empty field is a zero', () => {
  play({ fans: 80_000_000, ytSubscribers: 10, chirpFollowers: 5, listeners: 9 });
  // Null empties a figure, while a missing one, here `listeners`, is left alone.
  applyGlobalReachEdit({ fans: 80_000_000, ytSubscribers: 40_000_000, chirpFollowers: null });
  expect(state).toMatchObject({
    fans: 80_000_000,
    ytSubscribers: 15_000_000,
    chirpFollowers: 0,
    listeners: 9,
  });
});

test('the reach editor shows what the apps show, and says how many listeners really came', () => {
  play({ fans: 1_000 });
  expect(reachOf('ytSubscribers')).toBe(400);
  // The toast gives the figure reached, not the 5,000,000 asked for.
  applyGlobalReachEdit({ listeners: 5_000_000 });
  expect(page.toasts.at(-1)?.message).toBe('Stats applied. Monthly Listeners: 25.0K');
});
