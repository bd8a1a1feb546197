import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';

/** What the running tour brings to its shows from now on. */
export function bringToStand(ids: readonly string[]): void {
  const { tour } = state;
  if (!tour.active) return;
  tour.setup.merchItemIds = [...ids];
  tour.setup.merch = ids.length > 0;
  updateUI();
}

/** A product that is gone is on no stand, nor in a plan. */
export function dropFromTours(id: MerchItem['id']): void {
  const others = (ids: readonly string[]) => ids.filter((each) => !sameId(each, id));
  const { tour, tourDraft } = state;
  if (tour.active && tour.setup.merchItemIds) bringToStand(others(tour.setup.merchItemIds));
  if (tourDraft) tourDraft.merchItemIds = others(tourDraft.merchItemIds);
}
