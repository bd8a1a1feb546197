import { sameId } from '../../core/ids';
import { updateUI } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import type { Tour } from '../../core/record/tour';
import { state } from '../../core/state';

/** Products sold at the shows also sell better online during the tour. */
export function linkTourMerch({ id, name, setup }: Tour): void {
  clearActiveTourMerchLinks({ id });
  const ids = (setup.merch && setup.merchItemIds) || [];
  for (const item of state.merch) {
    if (ids.includes(String(item.id))) Object.assign(item, { linkedTourId: id, linkedTourName: name });
  }
}

/** After the tour, its products are ordinary ones again. */
export function clearActiveTourMerchLinks({ id, tourId }: Pick<Tour, 'id' | 'tourId'>): void {
  const tour = id || tourId;
  if (!tour) return;
  for (const item of state.merch) {
    if (item.linkedTourId && sameId(item.linkedTourId, tour)) item.linkedTourId = item.linkedTourName = null;
  }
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
