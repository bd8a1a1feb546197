/*
 * Tests the price steps of class and buzz, then a purchase and a sale from start to end. The
 * results are read from `state` and from the toasts that the page record collects.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { LUXURY_DB } from './catalogue.data';
import { buyLuxuryAsset, buzzFor, sellLuxuryAsset, tierOf } from './luxury';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});

// Class and buzz have separate steps. 'v7' at 300_000 lies exactly on the lower edge of SIGNATURE,
// and 'plane_1' at 500_000 has the same class but more buzz.
it.each([
  ['v2', 'ENTRY', 10],
  ['v7', 'SIGNATURE', 20],
  ['plane_1', 'SIGNATURE', 30],
  ['v14', 'ELITE', 40],
  ['v16', 'ULTRA', 60],
  ['plane_3', 'ICON', 80],
  ['house_4', 'ICON', 100],
])('%s is a piece of the class %s and worth %d buzz', (id, tier, buzz) => {
  const { price } = Object.values(LUXURY_DB)
    .flat()
    .find((model) => model.id === id)!;
  expect([tierOf(price), buzzFor(price)]).toEqual([tier, buzz]);
});

it('a piece is bought once, with the last dollar, and seen by everybody', () => {
  // The cash equals the price of 'v2', so the purchase must work and leave 0. The buzz goes from 5
  // to 15.
  useCareer(career({ cash: 145_000, buzz: 5, ghostingWeeks: 9, week: 30 }));
  buyLuxuryAsset('v2');
  expect(state).toMatchObject({
    cash: 0,
    buzz: 15,
    ghostingWeeks: 0,
    _activeThisWeek: true,
    assets: [
      { id: 'v2', name: 'Muscle Beast SRT', price: 145_000, upkeep: 800, type: 'vehicle', boughtAt: 30 },
    ],
    transactions: [],
  });
  expect(page.toasts[0]?.title).toBe('Muscle Beast SRT acquired. +10 Buzz!');
  // Enough for a second 'v2', so it's ownership and not lack of money that stops the purchase.
  state.cash = 500_000;
  buyLuxuryAsset('v2');
  expect([state.cash, state.assets.length]).toEqual([500_000, 1]);
  // Costs 1_200_000 against 500_000 in cash. The refusal is thrown before the piece is added, so
  // the count stays at one.
  expect(() => buyLuxuryAsset('v13')).toThrow('Need $1.2M');
  expect(state.assets).toHaveLength(1);
});

it('a sale brings 60 %, once, and makes room for another purchase', () => {
  useCareer(career({ cash: 145_000 }));
  buyLuxuryAsset('v2');
  sellLuxuryAsset('v2');
  // The second sale finds no such asset and pays nothing: the cash stays at 60 % of 145_000, which
  // is 87_000.
  sellLuxuryAsset('v2');
  expect(state).toMatchObject({ cash: 87_000, assets: [], transactions: [] });
});
