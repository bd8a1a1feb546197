import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { processStockMarket } from './market-week';
import { ensureStockMarket, execStockTrade, positions } from './shares';
import { STOCKS } from './stocks.data';

const [company] = STOCKS as [(typeof STOCKS)[number]];
const token = STOCKS.find(({ crypto }) => crypto)!;

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

test('shares are bought at an average price, and sold for a profit or a loss', () => {
  useCareer(career({ cash: 1_000 }));
  ensureStockMarket();
  state.stocks.prices[company.id] = 100;
  execStockTrade(company, 'buy', 2);
  state.stocks.prices[company.id] = 120;
  execStockTrade(company, 'buy', 1.6);
  expect(positions()).toMatchObject([{ shares: 4, avgCost: 110, profit: 40 }]);
  expect(() => execStockTrade(company, 'sell', 5)).toThrow(Refusal);
  state.stocks.prices[company.id] = 90;
  execStockTrade(company, 'sell', 1);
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
  expect(positions()[0]?.shares ?? null).toBe(shares);
});

test('all of the cash buys as much as it is worth', () => {
  useCareer(career({ cash: 1_260 }));
  execStockTrade(token, 'buy', 0.07);
  expect([state.cash, positions()[0]?.shares]).toEqual([0, 0.07]);
});

test('a company that falls to its lowest price fails, and takes the shares with it', () => {
  useCareer(career({ cash: 1_000 }));
  execStockTrade(company, 'buy', 5);
  state.stocks.prices[company.id] = 1;
  setChance(() => 0.5);
  processStockMarket();
  expect([state.stockHoldings, state.stockRealized]).toEqual([{}, -600]);
  expect(state.stocks.prices[company.id]).toBe(company.base);
  expect(state.emails.map(({ subject }) => subject)).toContain(
    `${company.id}: ${company.name} has gone under`,
  );
});

test('a mixed year on the market is a gamble, not a gift, even in an old career', () => {
  const worth: number[] = [];
  for (let seed = 0; seed < 80; seed++) {
    useCareer(career({ cash: 1e9 }));
    setChance(seededChance(seed));
    // Fifteen years have passed before the first share is bought.
    for (let week = 0; week < 720; week++) processStockMarket();
    for (const stock of STOCKS) execStockTrade(stock, 'buy', 1e7 / state.stocks.prices[stock.id]!);
    const paid = 1e9 - state.cash;
    for (let week = 0; week < 48; week++) processStockMarket();
    worth.push(positions().reduce((sum, each) => sum + each.worth, 0) / paid);
    expect(Object.values(state.stocks.prices).every((price) => price > 0 && price < 1e9)).toBe(true);
  }
  worth.sort((one, other) => one - other);
  const [bad, middle, good] = [worth[8]!, worth[40]!, worth[72]!];
  expect(bad).toBeLessThan(0.8);
  expect(middle).toBeGreaterThan(0.7);
  expect(middle).toBeLessThan(1.3);
  expect(good).toBeLessThan(4);
});
