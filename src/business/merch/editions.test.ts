/*
 * Checks the rules for signed and limited products from the suggested price through launch,
 * bundling and restocking. Launches change the shared state, so a new career is set up before each
 * test, with enough cash that money doesn't decide the outcome.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { isOneRun } from '../../common/merch';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import { suggestedPrice } from './editions';
import { fairValue } from './market/worth';
import { confirmRestockMerch, discontinue } from './store/actions';
import { createBundle } from './store/bundle';
import { type MerchDraft, newDraft, retyped } from './studio/draft';
import { finalizeMerchCreation } from './studio/launch';

const settings = { mogulInfiniteEnergy: false };
beforeEach(() => {
  recordPage();
  useCareer(career({ cash: 1e6, energy: 100, fans: 90_000, buzz: 2_500, settings }));
});

/**
 * The fields only overwrite the new draft, so its price isn't worked out again for a signed or
 * limited one. Tests that depend on the price pass it themselves.
 */
const planned = (fields: Partial<MerchDraft>): MerchDraft => ({ ...newDraft(fields.type), ...fields });

// The columns are the suggested price and the fair value, which part for albums on several
// records: four records are offered for 120, but the fair value stays at the 40 of a single one.
test.each<[Partial<MerchDraft>, number, number]>([
  [{}, 30, 30],
  [{ signed: true }, 54, 54],
  [{ signed: true, limited: true }, 62, 62],
  [{ type: 'vinyl' }, 40, 40],
  [{ type: 'vinyl', vinylFormat: 'double' }, 65, 40],
  [{ type: 'vinyl', vinylFormat: 'quad' }, 120, 40],
  // The player may come back to a shirt from an album on four records.
  [{ vinylFormat: 'quad' }, 30, 30],
])('%o is offered for $%i, and fans find $%i fair', (fields, price, fair) => {
  const plan = planned(fields);
  expect(suggestedPrice(plan)).toBe(price);
  expect(Math.round(fairValue(finalizeMerchCreation(plan)))).toBe(fair);
});

it('suggests another price with another type, unless the player has typed one', () => {
  // 54 is what the studio suggests for a signed shirt, so it counts as untouched and becomes 108
  // for a hoodie. 50 differs from the suggestion and is kept.
  const signed = planned({ signed: true, price: 54 });
  expect(retyped(signed, 'hoodie').price).toBe(108);
  expect(retyped({ ...signed, price: 50 }, 'hoodie').price).toBe(50);
});

test.each<[Partial<MerchDraft>, string]>([
  [{ signed: true, stock: 501 }, 'You can sign 500 copies at most.'],
  [{ limited: true, stock: 1_001 }, 'A limited run has 1,000 copies at most.'],
  [{ signed: true }, 'Signing takes 20 energy.'],
])('refuses %o', (fields, message) => {
  // One less than signing takes. The first row lacks energy too but expects the message about
  // copies, so that limit has to be checked first.
  state.energy = 19;
  expect(() => finalizeMerchCreation(planned(fields))).toThrow(message);
  expect(state).toMatchObject({ cash: 1e6, merch: [], energy: 19 });
});

it('makes signed and limited products once, also in a bundle', () => {
  const signed = finalizeMerchCreation(planned({ name: 'Tee', signed: true }));
  expect(state.energy).toBe(80);
  expect(state.posts[0]?.text).toContain('Limited stock: 100.');
  const plain = finalizeMerchCreation(planned({ type: 'cd' }));
  const bundle = createBundle({ name: 'Pack', items: [signed.id, plain.id], units: 10, discount: 0.1 });
  // The same signed product counts as repeatable once it has vinyl data.
  const edition: MerchItem = { ...signed, vinylData: {} };
  expect([signed, plain, bundle, edition].map(isOneRun)).toEqual([true, false, true, false]);
  for (const { id } of [signed, bundle]) expect(() => confirmRestockMerch(id, 5)).toThrow('no more of these');
  discontinue(plain.id);
  discontinue(signed.id);
  // The bundle keeps the promise even after both of its products are discontinued.
  expect(() => confirmRestockMerch(bundle.id, 5)).toThrow('no more of these');
});
