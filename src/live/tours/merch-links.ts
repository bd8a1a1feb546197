import { sameId } from '../../core/ids';
import type { Tour } from '../../core/record/tour';
import { state } from '../../core/state';

/** Products that were made for a tour are ordinary ones when it is over. */
export function clearActiveTourMerchLinks({ id, tourId }: Pick<Tour, 'id' | 'tourId'>): void {
  const tour = id || tourId;
  if (!tour) return;
  for (const item of state.merch) {
    if (item.linkedTourId && sameId(item.linkedTourId, tour)) item.linkedTourId = item.linkedTourName = null;
  }
}
