import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { linkTourMerch } from '../merch-links';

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
