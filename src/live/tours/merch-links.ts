import { sameId } from '../../core/ids';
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
