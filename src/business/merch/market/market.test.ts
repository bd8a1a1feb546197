/*
 * Plays whole weeks of sales on a small made-up store and checks stock, income and history
 * afterwards. The helper sell installs a career with the given products and runs sellMerch once;
 * the tests then read the same product objects, which the sale has changed in place.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { pricePenalty } from '../../../common/merch';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { MerchItem } from '../../../core/record/merch';
import { sellMerch } from '../sell-merch';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});
// A fixed chance would otherwise leak into the tests that follow.
afterEach(() => setChance(Math.random));

/**
 * Ids stay unique across the tests, because bundles find their parts by id.
 */
let lastId = 0;
const item = (fields: Partial<MerchItem> = {}): MerchItem => ({
  id: ++lastId,
  type: 'hoodie',
  name: 'Tour Hoodie',
  price: 60,
  stock: 100,
  maxStock: 100,
  quality: 80,
  revenue: 0,
  lastWeekProfit: 0,
  salesHistory: [],
  ...fields,
});

function sell(merch: MerchItem[], artist: Partial<Career> = {}): number {
  useCareer(career({ fans: 1e6, buzz: 2_000, merch, ...artist }));
  return sellMerch();
}

test.each([
  [60, 60, 1],
  [120, 60, Math.exp(-1.35)],
  [120, 60 * 1.8 * 1.15, 1],
  [480, 60, 0],
  [0, 60, 0],
  [Number.NaN, 60, 0],
])('%d dollars for what is worth %d', (price, fair, penalty) => {
  expect(pricePenalty(price, fair)).toBeCloseTo(penalty, 3);
});

it('sells what the week can carry, out of stock, and remembers five weeks', () => {
  const hoodie = item({ stock: 1_000, salesHistory: [1, 2, 3, 4, 5] });
  // Without a sale only the history grows, so the old profit of 70 stays.
  const gone = item({ stock: 0, lastWeekProfit: 70 });
  const dear = item({ price: 600 });
  const earned = sell([hoodie, gone, dear]);
  const sold = 1_000 - hoodie.stock!;
  // Chance isn't fixed here, so the test sets a lower bound instead of an exact number.
  expect(sold).toBeGreaterThan(50);
  expect(earned).toBe(sold * 60);
  expect(hoodie).toMatchObject({ revenue: earned, salesHistory: [2, 3, 4, 5, sold] });
  expect([gone.salesHistory, gone.lastWeekProfit, dear.salesHistory]).toEqual([[0], 70, [0]]);
});

it('sells five times as much of five hoodies as of one', () => {
  setChance(() => 0.5);
  const earned = (hoodies: number) => sell(Array.from({ length: hoodies }, () => item({ stock: 1_000 })));
  expect(earned(5)).toBe(5 * earned(1));
});

it('ships what there is when a pre-order is due; the other orders lapse', () => {
  // releaseIn falls from 1 to 0, so the drop ships now: at least 100 orders meet 40 units.
  const drop = item({ status: 'preorder', releaseIn: 1, stock: 40, preorders: 100 });
  const early = item({ status: 'preorder', releaseIn: 3, stock: 40 });
  expect(sell([drop, early])).toBe(40 * 60);
  expect(drop).toMatchObject({ status: 'active', stock: 0, preorders: 0, salesHistory: [40] });
  expect(early).toMatchObject({ status: 'preorder', releaseIn: 2, stock: 40 });
  expect(page.toasts[0]?.message).toBe('Tour Hoodie is out now — 40 pre-orders fulfilled!');
});

it('takes the units of a bundle out of its parts, once', () => {
  // The scarcest part limits the bundle to 10 units, which leaves 20 hoodies and no vinyl. Id 999
  // matches no product and is ignored.
  const [hoodie, vinyl] = [item({ stock: 30 }), item({ type: 'vinyl', stock: 10 })];
  const bundle = item({
    isBundle: true,
    bundleItems: [hoodie.id, vinyl.id, 999],
    stock: 50,
    maxStock: 50,
    price: 1e6,
  });
  sell([bundle, hoodie, vinyl], { fans: 0, buzz: 0 });
  expect([bundle.stock, hoodie.stock, vinyl.stock, bundle.fairBundlePrice]).toEqual([10, 20, 0, 100]);
  // A second week must not reserve the units again.
  sell([bundle, hoodie, vinyl], { fans: 0, buzz: 0 });
  expect([bundle.stock, hoodie.stock]).toEqual([10, 20]);
});
