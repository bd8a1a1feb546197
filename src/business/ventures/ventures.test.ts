import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { businessesWorth } from '../../common/holdings';
import { seededChance, setChance } from '../../core/chance';
import type { Business } from '../../core/record/business';
import { Refusal } from '../../core/refusal';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { state } from '../../core/state';
import { BUSINESS_TYPES, businessKind } from '../../data/business-kinds.data';
import { updateNetWorth } from '../../sim/week/net-worth';
import type { WeeklyEventLog } from '../../sim/week/week';
import { acceptBuyout, fightLawsuit, pending, settleLawsuit, waitingDecision } from './decisions';
import { pastWorth } from './past-worth';
import {
  addCapital,
  bizUpgradeCost,
  capOf,
  collectAll,
  collectProfit,
  confirmBuyBusiness,
  sellBusiness,
  upgradeBusiness,
} from './ventures';
import { capitalBrings, processInvestments } from './weekly-profit';

const lemonade = businessKind({ type: 'lemonade' });
const club = businessKind({ type: 'club' });

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

function owner(kind = club, fields: Partial<Business> = {}): Business {
  useCareer(career({ cash: 1e6 }));
  confirmBuyBusiness(kind, '');
  return Object.assign(state.investments[0]!, fields);
}

test('one of each kind, and no trade with the gift of a new one', () => {
  const stand = owner(lemonade, {});
  expect([state.cash, stand.name, stand.balance]).toEqual([999_500, 'My Lemonade Stand', 500]);
  expect(() => confirmBuyBusiness(lemonade, '')).toThrow(Refusal);
  expect(sellBusiness(stand)).toBe(500);
  expect(sellBusiness(stand)).toBe(0);
  expect(() => confirmBuyBusiness(lemonade, '')).toThrow(Refusal);
  state.week += 1;
  confirmBuyBusiness(lemonade, 'Sour');
  expect(state.investments).toMatchObject([{ name: 'Sour' }]);
});

test.each(BUSINESS_TYPES)('$name: bought and sold at once, it brings no more than it cost', (kind) => {
  sellBusiness(owner(kind));
  expect(state.cash).toBeLessThanOrEqual(1e6);
});

test('the curve of the businesses begins when the first one opened and ends with what they are worth now', () => {
  useCareer(career({ cash: 1e6 }));
  expect(pastWorth()).toEqual([0]);
  const stand = owner(lemonade);
  expect(pastWorth()).toEqual([500]);
  stand.history = [0, 0, 510, 530, 560];
  confirmBuyBusiness(club, '');
  state.investments[1]!.history = [0, 0, 0, 0, 700];
  expect(pastWorth()).toEqual([510, 530, businessesWorth()]);
});

test('selling a business changes nothing about the net worth, because it counts what a sale brings', () => {
  const business = owner();
  addCapital(business, 100_000);
  business.availableProfit = 4_000.5;
  updateNetWorth();
  const { netWorth } = state;
  sellBusiness(business);
  updateNetWorth();
  expect(state.netWorth).toBe(netWorth);
});

test('capital has a limit that grows with the level, and profit is collected apart from it', () => {
  const business = owner();
  expect(() => addCapital(business, 499_501)).toThrow(Refusal);
  addCapital(business, 499_500);
  expect([business.balance, state.cash, bizUpgradeCost(business)]).toEqual([500_000, 350_500, 12_000]);
  upgradeBusiness(business, 2);
  upgradeBusiness(business, 2);
  expect([business.level, capOf(business), state.cash]).toEqual([2, 750_000, 338_500]);
  business.availableProfit = 70.9;
  expect(() => collectProfit(business, 71)).toThrow(Refusal);
  collectAll();
  collectAll();
  expect([state.cash, state.extraIncomes.Businesses]).toEqual([338_570, 70]);
  business.level = 10;
  expect(() => upgradeBusiness(business, 11)).toThrow(Refusal);
});

test.each([
  ['a condo with little capital loses money', 'realestate', 100_000, -0.00325],
  ['a condo with more than its price', 'realestate', 600_000, 0.00125],
  ['a nightclub', 'club', 200_000, 0.00625],
])('more capital brings what the forecast says: %s', (_what, id, balance, rate) => {
  const business = owner(BUSINESS_TYPES.find((kind) => kind.id === id));
  const added = 100_000;
  expect(capitalBrings({ ...business, balance }, added) / added).toBeCloseTo(rate, 5);
  /** What the business is worth after the same week with this capital. */
  const after = (capital: number, week: number) => {
    setChance(seededChance(week));
    Object.assign(business, { balance: capital, availableProfit: 0 });
    state.emails = [];
    processInvestments([]);
    return business.balance + business.availableProfit - capital;
  };
  const weeks = Array.from(
    { length: 10_000 },
    (_, week) => after(balance + added, week) - after(balance, week),
  );
  const mean = weeks.reduce((sum, each) => sum + each, 0) / weeks.length;
  expect(Math.abs(mean / added - rate)).toBeLessThan(0.0015);
});

test.each([
  ['a good week fills the profit', 0.9, { balance: 100_000 }, 'ready to collect'],
  ['a bad one eats the capital', 0.1, { availableProfit: 0 }, 'of their capital'],
])('%s', (_what, luck, untouched, told) => {
  const business = owner(club, { balance: 100_000 });
  setChance(() => luck);
  const log: WeeklyEventLog = [];
  processInvestments(log);
  expect(business).toMatchObject(untouched);
  expect(log.map(({ parts }) => parts.join())).toEqual([expect.stringContaining(told)]);
  expect(state.netWorthHistory).toHaveLength(1);
});

test('profits that nobody collects are mentioned once', () => {
  owner(club, { balance: 100_000, availableProfit: 0 });
  setChance(() => 0.9);
  const said = () => {
    const log: WeeklyEventLog = [];
    processInvestments(log);
    return log.length;
  };
  expect([said(), said(), said()]).toEqual([1, 0, 0]);
  state.investments[0]!.availableProfit = 0;
  expect(said()).toBe(1);
});

test('a business of an older game lives on, within the limits of today', () => {
  const old = {
    name: 'Ida',
    week: 300,
    investments: [{ type: 'club', level: 37, balance: 5e9 }, { type: 'gone' }],
  };
  useCareer(rehydrate(CURRENT_VERSION, old));
  processInvestments([]);
  expect(state.investments).toMatchObject([{ level: 10, history: [expect.any(Number)] }, { level: 1 }]);
  expect(state.investments[0]!.balance).toBeLessThanOrEqual(2_750_000);
  expect(new Set(state.investments.map(({ id }) => id)).size).toBe(2);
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
  setChance(() => 0.9);
  fightLawsuit(business, 60_000);
  fightLawsuit(business, 60_000);
  expect([state.cash, business.balance]).toEqual([0, 10_000]);
});

test.each([
  ['no money', 0, 'lawsuit', 1],
  ['$200M', 2e8, undefined, 0],
])(
  'an owner with %s is asked about a lawsuit over $75 and told about luck: %s',
  (_money, netWorth, asked, letters) => {
    const stand = owner(lemonade, { balance: 5_000 });
    state.netWorth = netWorth;
    // A decision that is a lawsuit, then a boom.
    let rolls = [0.5, 0.5, 0.01, 0.01];
    setChance(() => rolls.shift() ?? 0.5);
    processInvestments([]);
    expect(pending.value?.what).toBe(asked);
    rolls = [0.5, 0.01];
    processInvestments([]);
    expect(state.emails).toHaveLength(letters);
    expect(stand.availableProfit).toBeGreaterThan(200);
  },
);

test('investors come to businesses that have earned something, and pay once', () => {
  let business = owner();
  const meetInvestor = () => {
    // Nothing unusual, then a decision, then no lawsuit.
    const rolls = [0.5, 0.5, 0.01, 0.9, 0.5];
    setChance(() => rolls.shift() ?? 0.5);
    processInvestments([]);
    return pending.value?.what;
  };
  expect(meetInvestor()).toBeUndefined();
  business.lifetimeProfit = 80_000;
  expect(meetInvestor()).toBe('buyout');
  // The phone closes the game before the player has answered.
  const offered = waitingDecision();
  useCareer(rehydrate(CURRENT_VERSION, JSON.parse(JSON.stringify(state))));
  expect(waitingDecision()).toEqual(offered);
  business = state.investments[0]!;
  const { cash } = state;
  const worth = Math.floor(business.balance) + Math.floor(business.availableProfit);
  acceptBuyout(business, 375_000);
  acceptBuyout(business, 375_000);
  expect(state.cash).toBe(cash + 375_000 + worth);
  expect(waitingDecision()).toBeNull();
});
