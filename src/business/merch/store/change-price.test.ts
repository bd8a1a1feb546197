/*
 * Runs the rules for a product's price through the same calls as the game: a career is set up,
 * products are launched from a draft, and changePrice then works on what is in the store. Besides
 * the new price itself, the tests look at what depends on it: the cost of another run, the income
 * of past weeks, and the two cases in which a change is refused. The last table covers the words
 * about remaining stock, which need no product.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { hasAmple, lastWeeks, stockInWords } from '../figures';
import { sellMerch } from '../market/sell-merch';
import { newDraft } from '../studio/draft';
import { finalizeMerchCreation } from '../studio/launch';
import { restockPrice } from './actions';
import { createBundle } from './bundle';
import { changePrice } from './change-price';

beforeEach(() => {
  recordPage();
  useCareer(career({ cash: 1e6, fans: 90_000, buzz: 2_500 }));
});

/**
 * Launches a finished product. The fields go in after the draft, so they win over its defaults,
 * while the type is also handed to newDraft so that those defaults suit it.
 */
const made = (fields: Partial<ReturnType<typeof newDraft>> = {}) =>
  finalizeMerchCreation({ ...newDraft(fields.type), ...fields });

it('changes what fans pay, within reason', () => {
  const shirt = made();
  // The same shirt goes through all rows. Cents are cut off, not rounded (35.9 becomes 35), and
  // anything outside the range ends at its nearest limit, here 1 or 250.
  for (const [wanted, price] of [
    [35.9, 35],
    [0, 1],
    [4_850, 250],
  ] as const) {
    changePrice(shirt.id, wanted);
    expect(shirt.price).toBe(price);
  }
});

// The cost is that of 100 more units after the change. Raising 30 to 60 and lowering 250 to 30
// must both end at 1,200, so neither a dearer present price nor a dearer past one may count.
it.each([
  ['is not dearer for a higher price', 30, 60, 1_200],
  ['is never cheaper than it is to make', 30, 1, 1_100],
  ['forgets a price that was far too high', 250, 30, 1_200],
])('another run %s', (_case, first, then, cash) => {
  const shirt = made({ price: first });
  changePrice(shirt.id, then);
  expect(restockPrice(shirt, 100).cash).toBe(cash);
});

it("doesn't make thousands of shirts at $1 to sell them at $30", () => {
  expect(restockPrice(made({ price: 1 }), 1_000).cash).toBe(11_000);
});

it('leaves what was sold at the old price as it was', () => {
  const shirt = made();
  // One week of sales has to come first, as the test compares that week's total with the revenue
  // noted before the price changes. Multiplying old units by the new price would break it.
  sellMerch();
  const [sold, taken] = [shirt.salesHistory.at(-1)!, shirt.revenue];
  expect(sold).toBeGreaterThan(0);
  changePrice(shirt.id, 60);
  expect(lastWeeks(state.merch).at(-1)!.total).toBe(taken);
});

it('keeps the price that people have ordered at, and that of a bundle', () => {
  const hoodie = made({ type: 'hoodie', isPreorder: true });
  // This change still passes, because nobody has ordered yet. With 3 orders the next one throws,
  // and the final line checks that both refusals left the prices alone.
  changePrice(hoodie.id, 55);
  hoodie.preorders = 3;
  expect(() => changePrice(hoodie.id, 200)).toThrow('People have ordered it at this price.');
  const parts = [made(), made({ type: 'cd' })].map(({ id }) => id);
  const bundle = createBundle({ name: 'Pack', items: parts, units: 10, discount: 0.1 });
  expect(() => changePrice(bundle.id, 90)).toThrow('A bundle keeps the price');
  expect([hoodie.price, bundle.price]).toEqual([55, 41]);
});

// Weeks are cut to whole ones: 500 / 212 is 2.36, so "about 2 weeks". Below one week, or when
// nothing sells, the words give just the number, and an empty stock gives no words.
test.each([
  [10_310, 212, true, 'You still have 10,310, enough for about 48 weeks.'],
  [500, 212, false, 'You still have 500, enough for about 2 weeks.'],
  [40, 212, false, 'You still have 40.'],
  [0, 212, false, ''],
  [40, 0, true, 'You still have 40.'],
])('%i in stock while %i are sold a week', (stock, aWeek, isAmple, words) => {
  expect([hasAmple({ stock }, aWeek), stockInWords({ stock }, aWeek)]).toEqual([isAmple, words]);
});
