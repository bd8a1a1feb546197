import { removeImageStore } from '../../core/images/image-store';
import { forgetWrittenChartWorld } from '../../core/saving/chart-world-store';
import { clearingSlot } from '../../core/saving/slot-clearing';
import { persistence } from '../../platform/store/store';

/** Removes the pictures and the industry that an earlier career may have left in the slot. Writes into it wait. */
export function clearSlotLeftovers(slot: number): void {
  void removeImageStore(slot);
  const industry = [`chartData_slot_${slot}`, `chartArtists_slot_${slot}`];
  clearingSlot(slot, Promise.all(industry.map((key) => persistence.remove(key))));
  forgetWrittenChartWorld();
}
