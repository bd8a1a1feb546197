/*
 * Tests the money rules of businesses: founding, capital, upgrades, profit, sales, lawsuits and
 * buyouts. `owner` starts a career with a million in cash and founds one business in it, and
 * `setChance` replaces luck with chosen rolls. Scripted rolls are used up one by one, so their
 * order must match the draws in `processInvestments`.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { Business } from '../../core/record/business';
import { Refusal } from '../../core/refusal';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { updateNetWorth } from '../../sim/week/net-worth';
import { BUSINESS_TYPES, businessKind } from './business-kinds.data';
import { acceptBuyout, fightLawsuit, pending, settleLawsuit, waitingDecision } from './decisions';
import {
  addCapital,
  bizUpgradeCost,
  capOf,
  collectProfit,
  confirmBuyBusiness,
  estimateOf,
  saleValue,
  sellBusiness,
  upgradeBusiness,
} from './ventures';
import { processInvestments } from './weekly-profit';

/**
 * The two extremes of resale: a lemonade stand costs 500, no more than the capital it comes with,
 * and resells for nothing, while a club costs 150,000 and resells for 75,000.
 */
const lemonade = businessKind({ type: 'lemonade' });
const club = businessKind({ type: 'club' });

// `void` drops the result, because Vitest would run a function returned from `beforeEach` as a
// cleanup.
beforeEach(() => void recordPage());
// Without this, the rolls of one test would decide the luck of the next.
afterEach(() => setChance(Math.random));

/**
 * Founding is really paid for, so a club leaves 850,000. The fields are laid over afterwards
 * without any checks. The object returned is the one in `state.investments`, which matters because
 * ownership is tested by identity.
 */
function owner(kind = club, fields: Partial<Business> = {}): Business {
  useCareer(career({ cash: 1e6 }));
  confirmBuyBusiness(kind, '');
  return Object.assign(state.investments[0]!, fields);
}

test('any number of one kind can be founded, and selling at once brings no gain', () => {
  const stand = owner(lemonade);
  confirmBuyBusiness(lemonade, 'Sour');
  expect([state.cash, stand.name, stand.balance]).toEqual([999_000, 'My Lemonade Stand', 500]);
  expect(sellBusiness(stand)).toBe(500);
  // The stand is no longer owned, so the second sale returns 0 and books nothing.
  expect(sellBusiness(stand)).toBe(0);
  confirmBuyBusiness(lemonade, '');
  expect(state.investments.map(({ name }) => name)).toEqual(['Sour', 'My Lemonade Stand']);
  state.cash = 499;
  expect(() => confirmBuyBusiness(lemonade, '')).toThrow('Need $500');
});

test.each(BUSINESS_TYPES)('$name: bought and sold at once, it brings no more than it cost', (kind) => {
  sellBusiness(owner(kind));
  expect(state.cash).toBeLessThanOrEqual(1e6);
});

test('the history of the net worth also counts businesses, with what they have earned so far', () => {
  const business = owner();
  // The fraction shows the rounding: 104,000.4 goes into the history as 104,000. Luck is left
  // free, so the entry can't include the profit drawn in the same call.
  Object.assign(business, { balance: 100_000, availableProfit: 4_000.4 });
  updateNetWorth();
  const { netWorth } = state;
  processInvestments();
  expect(state.netWorthHistory).toEqual([netWorth + 104_000]);
});

test('capital has a limit that grows with the level, and profit is collected apart from it', () => {
  const business = owner();
  // The 500 that come with the club count towards its limit of 500,000, so 499,500 is the most
  // that fits.
  expect(() => addCapital(business, 499_501)).toThrow(Refusal);
  addCapital(business, 499_500);
  expect([business.balance, state.cash, bizUpgradeCost(business)]).toEqual([500_000, 350_500, 12_000]);
  upgradeBusiness(business, 2);
  // The club is already at level 2, so this call does nothing and 12,000 is paid once: 350,500
  // becomes 338,500.
  upgradeBusiness(business, 2);
  expect([business.level, capOf(business), state.cash]).toEqual([2, 750_000, 338_500]);
  // Only whole dollars can be collected, so 70 of the 70.9 are available and 71 is refused.
  business.availableProfit = 70.9;
  expect(() => collectProfit(business, 71)).toThrow(Refusal);
  collectProfit(business, 70);
  expect(state.cash).toBe(338_570);
  business.level = 10;
  expect(() => upgradeBusiness(business, 11)).toThrow(Refusal);
});

test('a club of level 3 should bring 1.95% of its price and some of its capital', () => {
  // 0.012 + 3 × 0.0025 is 0.0195, and 100,000 × 0.002 × 1.36 is 272. The level is set on a copy.
  const { own, onCapital } = estimateOf({ ...owner(club, { balance: 100_000 }), level: 3 });
  expect([own / club.cost, onCapital]).toEqual([expect.closeTo(0.0195), expect.closeTo(272)]);
});

test.each([
  ['a good week fills the profit', 0.9, { balance: 100_000 }],
  ['a bad one eats the capital', 0.1, { availableProfit: 0 }],
])('%s', (_what, luck, untouched) => {
  const business = owner(club, { balance: 100_000 });
  setChance(() => luck);
  processInvestments();
  expect(business).toMatchObject(untouched);
  expect(state.netWorthHistory).toHaveLength(1);
});

test('a business of an older game lives on, within the limits of today', () => {
  // A level and a balance beyond today's limits, and a record with nothing but an unknown type.
  // Level 10 allows a club 500,000 × 5.5, which is 2,750,000.
  const old = {
    name: 'Ida',
    week: 300,
    investments: [{ type: 'club', level: 37, balance: 5e9, lifetimeProfit: 5e9 }, { type: 'gone' }],
  };
  useCareer(rehydrate(CURRENT_VERSION, old));
  processInvestments();
  expect(state.investments).toMatchObject([{ level: 10, history: [expect.any(Number)] }, { level: 1 }]);
  expect(state.investments[0]!.balance).toBeLessThanOrEqual(2_750_000);
  expect(state.investments[0]!.lifetimeProfit).toBeLessThan(14_500_000);
  // Neither record had an id. They must differ, or `businessOf` would find the wrong business.
  expect(new Set(state.investments.map(({ id }) => id)).size).toBe(2);
  const unknown = state.investments[1]!;
  // An unknown kind is upgraded as if it cost 50,000, and 8% of that is 4,000. It has no resale
  // value, so only the capital of 9 comes back.
  expect([
    bizUpgradeCost({ ...unknown, level: 1 }),
    saleValue({ ...unknown, balance: 9, availableProfit: 0 }),
  ]).toEqual([4_000, 9]);
});

test('no bill pays the player, and a lost case costs the business what the cash lacks', () => {
  const business = owner(club, { balance: 50_000 });
  const sue = () => pending.set({ what: 'lawsuit', business: business.id, offer: 0 });
  sue();
  state.cash = -8_000;
  settleLawsuit(business, 22_500);
  expect(state.cash).toBe(-8_000);
  sue();
  state.cash = 20_000;
  // A roll of 0.9 misses the even chance, so the case is lost.
  setChance(() => 0.9);
  fightLawsuit(business, 60_000);
  // Does nothing, since the first call cleared `pending`. The loss of 60,000 takes 20,000 in cash
  // and 40,000 of the capital.
  fightLawsuit(business, 60_000);
  expect([state.cash, business.balance]).toEqual([0, 10_000]);
});

test('even the richest owner is asked about a lawsuit over $75, and told about luck', () => {
  owner(lemonade, { balance: 5_000 });
  state.netWorth = 2e8;
  // A decision that is a lawsuit, then a boom.
  let rolls = [0.5, 0.5, 0.01, 0.01];
  // Reads the variable at every draw, so the new list assigned below feeds the same function. Once
  // a list is empty, each draw gives 0.5.
  setChance(() => rolls.shift() ?? 0.5);
  processInvestments();
  expect(waitingDecision()).toMatchObject({ what: 'lawsuit', settlement: 75, loss: 200 });
  rolls = [0.5, 0.01];
  processInvestments();
  expect(state.emails).toMatchObject([
    { sender: 'My Lemonade Stand — Operations', subject: 'My Lemonade Stand is booming' },
  ]);
});

test('an investor pays once, also after a reload', () => {
  let business = owner();
  const meetInvestor = () => {
    // Nothing unusual, then a decision, then no lawsuit.
    const rolls = [0.5, 0.5, 0.01, 0.9, 0.5];
    setChance(() => rolls.shift() ?? 0.5);
    processInvestments();
    return pending.value?.what;
  };
  expect(meetInvestor()).toBe('buyout');
  // The phone closes the game before the player has answered.
  const offered = waitingDecision();
  // The round trip through JSON stands for saving and loading. It creates new objects, so the
  // business has to be fetched again below; the old one would no longer count as owned.
  useCareer(rehydrate(CURRENT_VERSION, JSON.parse(JSON.stringify(state))));
  expect(waitingDecision()).toEqual(offered);
  business = state.investments[0]!;
  const { cash } = state;
  // Rounded down separately, as `saleValue` does; rounding the sum could give a dollar more.
  const worth = Math.floor(business.balance) + Math.floor(business.availableProfit);
  acceptBuyout(business, 375_000);
  acceptBuyout(business, 375_000);
  expect(state.cash).toBe(cash + 375_000 + worth);
  expect(waitingDecision()).toBeNull();
});
