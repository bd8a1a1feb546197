import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import type { Career } from '../../../core/record/career';
import { state } from '../../../core/state';
import { BOOSTS, leftOf, safeInject } from './boosts';
import { applyGlobalReachEdit, reachToEdit } from './reach';

beforeEach(() => void recordPage());
const play = (fields: Partial<Career> = {}) =>
  useCareer(career({ week: 5, cash: 0, energy: 100, settings: { mogulInfiniteEnergy: false }, ...fields }));

test('a week has room for $250M, and the next one for as much again', () => {
  play();
  BOOSTS.cash.apply(300_000_000);
  expect(state).toMatchObject({ cash: 250_000_000, transactions: [{ amount: 250_000_000 }] });
  expect(() => BOOSTS.cash.apply(1)).toThrow('Weekly $250M limit hit.');
  expect(leftOf('hype')).toBe(500_000);
  state.week = 6;
  expect(leftOf('cash')).toBe(250_000_000);
  BOOSTS.hype.apply(10);
  expect(leftOf('cash')).toBe(250_000_000);
});

test('energy is used up even where it is cut off, and every week begins with it', () => {
  play({ energy: 99_000 });
  BOOSTS.energy.apply(5_000);
  expect([state.energy, state.premiumEnergyFloor, leftOf('energy')]).toEqual([99_999, 99_999, 15_000]);
});

test('where energy is unlimited, a boost leaves no trace', () => {
  play({ settings: {} });
  BOOSTS.energy.apply(5_000);
  expect([state.premiumEnergyFloor, leftOf('energy')]).toEqual([undefined, 20_000]);
});

test.each([0, -1, Number.NaN])('%s is no amount', (amount) => {
  play();
  for (const { apply } of Object.values(BOOSTS)) expect(() => apply(amount)).toThrow('Enter a valid amount.');
});

test('no buzz is sold during a break, because the week would take it back', () => {
  play({ careerEvolution: { break: { active: true, type: 'short' } } as never });
  expect(() => BOOSTS.hype.apply(10)).toThrow('until your break is over');
  expect(() => safeInject('buzz')).toThrow('until your break is over');
  expect(leftOf('hype')).toBe(500_000);
});

test('the god editor keeps to what its cards say', () => {
  play();
  for (let tap = 0; tap < 10; tap++) safeInject('cash');
  expect(() => safeInject('cash')).toThrow('Weekly $10M limit hit.');
  expect(state.cash).toBe(10_000_000);
});

test('the reach editor changes only what was changed', () => {
  play({ fans: 80_000_000, ytSubscribers: 10, chirpFollowers: 5 });
  applyGlobalReachEdit({ fans: 80_000_000, ytSubscribers: 40_000_000, chirpFollowers: 0 });
  expect(state).toMatchObject({ fans: 80_000_000, ytSubscribers: 15_000_000, chirpFollowers: 0 });
  // More listeners than the level has would be gone at the next refresh.
  expect(reachToEdit()[1]!.most).toBe(25_000);
});
