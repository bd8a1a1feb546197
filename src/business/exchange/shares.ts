import { pay, receive } from '../../common/price';
import { formatCompact, moneyChange } from '../../core/format';
import { orZero } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { StockHolding } from './record';
import './record';
import { sentence } from '../../i18n/sentence';
import { STOCKS, type Stock } from './stocks.data';

export const priceOf = ({ id, base }: Stock): number => state.stocks.prices[id] ?? base;

export const pricesOf = (stock: Stock): number[] => state.stocks.hist[stock.id] ?? [priceOf(stock)];

/** Gives every company a price, so that shares can be traded before the first week. */
export function ensureStockMarket(): void {
  for (const { id, base } of STOCKS) {
    if (orZero(state.stocks.prices[id]) > 0) continue;
    state.stocks.prices[id] = base;
    state.stocks.hist[id] = [base];
  }
}

/** Tokens can be bought in parts. */
export const asQuantity = ({ crypto }: Stock, amount: number): number =>
  crypto ? Math.round(amount * 1_000) / 1_000 : Math.round(amount);

/** The largest quantity that is no more than this. */
export const atMost = ({ crypto }: Stock, amount: number): number =>
  crypto ? Math.floor(amount * 1_000) / 1_000 : Math.floor(amount);

export const priceText = (stock: Stock, price = priceOf(stock)): string =>
  stock.crypto ? formatCompact(price) : price.toFixed(2);

/** The change since last week in percent. */
export function changeOf(values: readonly number[]): number {
  const [before, now] = values.slice(-2);
  return before && now !== undefined ? (100 * (now - before)) / before : 0;
}

const NONE: StockHolding = { shares: 0, avgCost: 0 };
export const holdingOf = ({ id }: Stock): StockHolding => state.stockHoldings[id] ?? NONE;

export const sharesWorth = (): number =>
  Object.entries(state.stockHoldings).reduce(
    (sum, [symbol, held]) => sum + orZero(held?.shares) * orZero(state.stocks.prices[symbol]),
    0,
  );

export interface Position extends StockHolding {
  stock: Stock;
  worth: number;
  profit: number;
}

/** What the player holds, in the order in which it was bought. */
export const positions = (): Position[] =>
  Object.entries(state.stockHoldings).flatMap(([id, holding]) => {
    const stock = STOCKS.find((each) => each.id === id);
    if (!stock || !(holding?.shares > 0)) return [];
    const worth = holding.shares * priceOf(stock);
    return { ...holding, stock, worth, profit: worth - holding.shares * holding.avgCost };
  });

/** The profit on what the player still holds, in dollars and percent. */
export function unrealised(): { profit: number; percent: number } {
  const cost = positions().reduce((sum, { shares, avgCost }) => sum + shares * avgCost, 0);
  const profit = sharesWorth() - cost;
  return { profit, percent: cost > 0 ? (100 * profit) / cost : 0 };
}

export type Trade = 'buy' | 'sell';

export function execStockTrade(stock: Stock, trade: Trade, typed: number): void {
  const quantity = asQuantity(stock, typed);
  if (!(quantity > 0)) throw new Refusal('Enter Shares', 'Type how many shares.');
  ensureStockMarket();
  if (trade === 'buy') buy(stock, quantity);
  else sell(stock, quantity);
  updateUI();
}

function buy(stock: Stock, quantity: number): void {
  // Three digits are exact. With the rounding errors of a product, all of the cash might not be enough.
  const cost = Number((quantity * priceOf(stock)).toFixed(3));
  const { shares, avgCost } = holdingOf(stock);
  pay({
    cash: cost,
    bookedAs: 'exchange',
    tooPoor: ['Insufficient Cash', `Need $${formatCompact(Math.round(cost))}.`],
  });
  hold(stock, {
    shares: asQuantity(stock, shares + quantity),
    avgCost: (avgCost * shares + cost) / (shares + quantity),
  });
  showToast('Bought', `${quantity} ${stock.id} @ $${priceText(stock)}.`);
}

function sell(stock: Stock, quantity: number): void {
  const { shares, avgCost } = holdingOf(stock);
  if (quantity > shares) {
    throw new Refusal('Not Enough Shares', sentence`You only hold ${shares} ${stock.id}.`);
  }
  const profit = (priceOf(stock) - avgCost) * quantity;
  state.stockRealized += profit;
  receive({ cash: quantity * priceOf(stock), bookedAs: 'exchange' });
  hold(stock, { shares: asQuantity(stock, shares - quantity), avgCost });
  showToast('Sold', `${quantity} ${stock.id} @ $${priceText(stock)} · ${signed(profit)}`);
}

/** Removes a holding that is empty. */
function hold({ id }: Stock, holding: StockHolding): void {
  const { [id]: _, ...others } = state.stockHoldings;
  state.stockHoldings = holding.shares > 0 ? { ...state.stockHoldings, [id]: holding } : others;
}

/** "+$1.2K" or "-$80". */
export const signed = (amount: number): string => moneyChange(Math.round(amount));
