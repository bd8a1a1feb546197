import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { pricePenalty } from '../../../common/merch';
import { atLuck, setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { demandOn } from './demand';
import { sellMerch } from './sell-merch';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});
afterEach(() => setChance(Math.random));

/** What an average week sells of a product. */
const likelySales = (of: MerchItem): number => atLuck(0.5, () => demandOn(state.merch)).get(of)?.units ?? 0;
const likelyTakings = (): number =>
  state.merch.reduce((sum, each) => sum + each.price * Math.min(likelySales(each), each.stock!), 0);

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
  const gone = item({ stock: 0, lastWeekProfit: 70 });
  const dear = item({ price: 600 });
  const earned = sell([hoodie, gone, dear]);
  const sold = 1_000 - hoodie.stock!;
  expect(sold).toBeGreaterThan(50);
  expect(earned).toBe(sold * 60);
  expect(hoodie).toMatchObject({ revenue: earned, salesHistory: [2, 3, 4, 5, sold] });
  expect([gone.salesHistory, gone.lastWeekProfit, dear.salesHistory]).toEqual([[0], 70, [0]]);
});

/** An artist with so many streams that fans can afford everything. */
const heardByAll = () => ({ songs: [song({ weeklyStreams: 1e18 })] });

it('shares the buyers of a kind: the newest finds all, each older one half as many as the one after it', () => {
  setChance(() => 0.5);
  const stock = 1e6;
  const alone = item({ stock });
  sell([alone], heardByAll());
  const all = alone.salesHistory[0]!;

  const [newest, older, oldest] = [item({ stock: 5 }), item({ stock }), item({ stock })];
  const apart = [
    item({ stock, status: 'preorder', releaseIn: 3 }),
    item({ stock, isBundle: true, bundleInventoryReserved: true }),
    item({ stock, type: 'fragrance' }),
    item({ stock: 0 }),
  ];
  const merch = [...apart, newest, older, oldest];
  useCareer(career({ fans: 1e6, buzz: 2_000, merch, ...heardByAll() }));
  const forecasts = merch.map(likelySales);
  expect(forecasts.slice(-3)).toEqual([all, Math.floor(all / 2), Math.floor(all / 4)]);
  sell(merch, heardByAll());
  // Older products don't sell more because the newest one is sold out.
  expect([newest, older, oldest].map(({ salesHistory }) => salesHistory[0])).toEqual([
    5,
    ...forecasts.slice(-2),
  ]);
});

/** Products from cheap to expensive. */
const KINDS = { tshirt: 30, cd: 15, vinyl: 40, hoodie: 60, tote: 20, beanie: 25, fragrance: 90 };

test.each([
  ['a newcomer', { fans: 1_700, buzz: 1_800 }, 3e5],
  ['a middling artist', { fans: 470_000, buzz: 9_000 }, 8e6],
  ['a great artist', { fans: 6e7, buzz: 6e4 }, 3e7],
])('fans of %s have one purse for all kinds of things', (_who, fame, weeklyStreams) => {
  const takings: number[] = [];
  const merch: MerchItem[] = [];
  for (const [type, price] of Object.entries(KINDS)) {
    merch.push(item({ type, price, stock: 1e6 }));
    useCareer(career({ merch, ...fame, songs: [song({ weeklyStreams })] }));
    takings.push(likelyTakings());
  }
  const [shirt, ...further] = takings;
  const music = 0.009 * weeklyStreams;
  expect(further.at(-1)).toBeLessThan(shirt! + music / 3);
  // No additional product may lower the store's income, except for rounding.
  for (const [place, all] of further.entries()) expect(all).toBeGreaterThan(takings[place]! - 90);
  useCareer(career({ merch: merch.slice(0, 1), ...fame }));
  expect(likelyTakings(), 'the first thing is bought by all who want it').toBe(shirt);
});

it('leaves the money that a sold-out thing would have cost for the others', () => {
  const [shirt, hoodie] = [item({ type: 'tshirt', price: 30, stock: 1e6 }), item({ stock: 1e6 })];
  useCareer(career({ fans: 1e6, buzz: 2_000, merch: [shirt, hoodie] }));
  const [beside, all] = [likelySales(hoodie), likelyTakings()];
  shirt.stock = 3;
  expect(likelySales(hoodie)).toBeGreaterThan(beside * 1.3);
  expect(Math.abs(likelyTakings() - all), 'no more than a hoodie').toBeLessThanOrEqual(60);
});

it.each([
  { status: 'preorder', releaseIn: 9 } as const,
  { type: 'bundle', isBundle: true, bundleInventoryReserved: true },
])('sells ten of a kind to hardly more than two: %o', (fields) => {
  const wanted = (count: number) => {
    const merch = Array.from({ length: count }, () => item(fields));
    useCareer(career({ fans: 1e6, buzz: 2_000, merch }));
    return merch.reduce((sum, each) => sum + likelySales(each), 0);
  };
  expect(wanted(10)).toBeLessThanOrEqual(2 * wanted(1));
  expect(wanted(1)).toBeGreaterThan(50);
});

it('ships what there is when a pre-order is due; the other orders lapse', () => {
  const drop = item({ status: 'preorder', releaseIn: 1, stock: 40, preorders: 100 });
  const early = item({ status: 'preorder', releaseIn: 3, stock: 40 });
  expect(sell([drop, early])).toBe(40 * 60);
  expect(drop).toMatchObject({ status: 'active', stock: 0, preorders: 0, salesHistory: [40] });
  expect(early).toMatchObject({ status: 'preorder', releaseIn: 2, stock: 40 });
  expect(page.toasts[0]?.message).toBe('Tour Hoodie is out now — 40 pre-orders fulfilled!');
});

it('takes the units of a bundle out of its parts, once', () => {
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
  sell([bundle, hoodie, vinyl], { fans: 0, buzz: 0 });
  expect([bundle.stock, hoodie.stock]).toEqual([10, 20]);
});
