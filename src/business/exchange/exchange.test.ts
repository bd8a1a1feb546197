/*
 * Checks trading and the weekly market step together, on a fresh career for each case. Prices are
 * written straight into the state, so that averages, profits and limits can be worked out by hand.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { processStockMarket } from './market-week';
import { ensureStockMarket, execStockTrade, positions } from './shares';
import { STOCKS } from './stocks.data';

const [company] = STOCKS as [(typeof STOCKS)[number]];
const token = STOCKS.find(({ crypto }) => crypto)!;

// Vitest runs a function returned from this hook as a cleanup; void keeps the result of recordPage
// from being taken for one.
beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

test('shares are bought at an average price, and sold for a profit or a loss', () => {
  useCareer(career({ cash: 1_000 }));
  ensureStockMarket();
  state.stocks.prices[company.id] = 100;
  // 1.6 is rounded to 2 below, so the average is (200 + 240) / 4 = 110, and four shares at 120 are
  // 40 above cost.
  execStockTrade(company, 'buy', 2);
  state.stocks.prices[company.id] = 120;
  execStockTrade(company, 'buy', 1.6);
  expect(positions()).toMatchObject([{ shares: 4, avgCost: 110, profit: 40 }]);
  expect(() => execStockTrade(company, 'sell', 5)).toThrow(Refusal);
  state.stocks.prices[company.id] = 90;
  execStockTrade(company, 'sell', 1);
  // One share bought at 110 on average goes for 90, a loss of 20; cash is 1,000 - 440 + 90 = 650.
  expect([state.stockRealized, state.cash]).toEqual([-20, 650]);
  execStockTrade(company, 'sell', 3);
  expect(state.stockHoldings).toEqual({});
});

test.each([
  [token, 0.0004, null],
  [token, 0.0126, 0.013],
  [company, 0.4, null],
  [company, -3, null],
  [company, 1e9, null],
])('%o: who types %d gets %o', (stock, typed, shares) => {
  useCareer(career({ cash: 1_000 }));
  if (shares === null) expect(() => execStockTrade(stock, 'buy', typed)).toThrow(Refusal);
  else execStockTrade(stock, 'buy', typed);
  // Null here also shows that a refused purchase leaves no holding behind.
  expect(positions()[0]?.shares ?? null).toBe(shares);
});

test('all of the cash buys as much as it is worth', () => {
  useCareer(career({ cash: 1_260 }));
  execStockTrade(token, 'buy', 0.07);
  expect([state.cash, positions()[0]?.shares]).toEqual([0, 0.07]);
});

test('prices and shares stay at the lowest price, and the index at 100', () => {
  useCareer(career({ cash: 1_000 }));
  execStockTrade(company, 'buy', 5);
  state.stocks.prices[company.id] = 1;
  state.stocks.index = 101;
  // A crash, in which every price falls as far as it can.
  setChance(() => 0);
  processStockMarket();
  // The floor is 8% of the base of 120, so 9.6, and five shares are worth 48.
  expect([state.stocks.index, state.stocks.prices[company.id]]).toEqual([100, 9.6]);
  expect(positions()).toMatchObject([{ shares: 5, worth: 48 }]);
  expect(state.emails).toMatchObject([{ sender: 'Market Wire', subject: 'Market crash' }]);
});
