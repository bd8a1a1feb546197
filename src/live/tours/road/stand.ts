import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import type { Tour } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { linkTourMerch } from '../merch-links';
import { sumOf } from '../tickets/cents';

/** The products for the tour, and how many are left. The online store uses the same stock. */
export function standOf({ setup }: Tour): { products: MerchItem[]; units: number } {
  const ids = new Set(setup.merch ? setup.merchItemIds : []);
  const products = state.merch.filter(({ id, status }) => ids.has(String(id)) && status !== 'preorder');
  return { products, units: sumOf(products, ({ stock }) => count(stock)) };
}

/** Changes the products for the remaining shows. */
export function bringToStand(ids: readonly string[]): void {
  const { tour } = state;
  if (!tour.active) return;
  tour.setup.merchItemIds = [...ids];
  tour.setup.merch = ids.length > 0;
  linkTourMerch(tour);
  updateUI();
}

/** Removes a deleted product from the running tour and from the plan. */
export function dropFromTours(id: MerchItem['id']): void {
  const others = (ids: readonly string[]) => ids.filter((each) => !sameId(each, id));
  const { tour, tourDraft } = state;
  if (tour.active && tour.setup.merchItemIds) bringToStand(others(tour.setup.merchItemIds));
  if (tourDraft) tourDraft.merchItemIds = others(tourDraft.merchItemIds);
}
