/*
 * Tests the lines about sold-out products in the weekly review, together with the restock they
 * lead to. A test launches products into a new career, empties their stock by hand and reads the
 * log that tellSoldOut fills. Career and page are shared state, so store() has to run before
 * lines().
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import type { EventLine, WeeklyEventLog } from '../../sim/week/week';
import { likelySales } from './market/demand';
import { nextRun } from './runs';
import { tellSoldOut } from './sold-out';
import { confirmRestockMerch } from './store/actions';
import { newDraft } from './studio/draft';
import { finalizeMerchCreation } from './studio/launch';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});

const inWords = ({ parts }: EventLine) =>
  parts.map((part) => (typeof part === 'string' ? part : part.bold)).join('');

function lines(): WeeklyEventLog {
  const log: WeeklyEventLog = [];
  tellSoldOut(log);
  return log;
}

/**
 * Revenue falls by one dollar with each place (900, 899, 898), so the order of the names is also
 * the order of the best sellers.
 */
function store(names: readonly string[], fields: Partial<Career> = {}) {
  useCareer(career({ cash: 1e6, fans: 90_000, buzz: 2_500, ...fields }));
  const products = names.map((name) => finalizeMerchCreation({ ...newDraft(), name }));
  for (const [place, item] of products.entries()) Object.assign(item, { stock: 0, revenue: 900 - place });
  return products;
}

it('tells once what is sold out, and leads to a run that lasts', () => {
  const [shirt] = store(['Tee']);
  const [line, ...others] = lines();
  expect([line && inWords(line), others]).toEqual(['Sold out: Tee', []]);
  line!.leadsTo!();
  expect(page.opened).toContainEqual(['restockMerch', { id: shirt!.id, units: 500 }]);
  expect(lines()).toEqual([]);
  confirmRestockMerch(shirt!.id, 10);
  expect(lines()).toEqual([]);
  shirt!.stock = 0;
  expect(lines()).toHaveLength(1);
});

// nextRun keeps the number of products between 3 and 12 and takes it as weeks: one product gives
// 3, ten give 10.
it.each([
  [1, 3, 60_000],
  [1, 3, 500_000],
  [1, 3, 3_000_000],
  [10, 10, 3_000_000],
])(
  'in a store with %d products, a new run lasts for %d weeks at least, with %d fans',
  (size, weeks, fans) => {
    const products = store(
      Array.from({ length: size }, (_, place) => `Tee ${place}`),
      { fans, cash: 1e9 },
    );
    const [item] = products;
    const aWeek = likelySales(item!);
    // With no sales, the check below would pass for any run.
    expect(aWeek).toBeGreaterThan(0);
    expect(nextRun(item!)).toBeGreaterThanOrEqual(weeks * aWeek);
  },
);

it('names the best sellers of a store that is empty, and counts the others', () => {
  store(['A', 'B', 'C', 'D', 'E']);
  // Five are sold out and three get a line of their own, which leaves 5 − 3 = 2 to count.
  expect(lines().map(inWords)).toEqual([
    'Sold out: A',
    'Sold out: B',
    'Sold out: C',
    'Sold out: 2 more products in your store',
  ]);
});
