import { persistence } from '../../platform/store/store';
import { removeImageStore } from '../images/write-pictures';
import { careerKey, clearingSlot } from './career-store';
import { chartWorldKeys, forgetWrittenChartWorld } from './chart-world-store';
import { slotRegistry, updateRegistry } from './slot-registry';

/**
 * Deletes a stored career with all that belongs to it. False when the store keeps it. Its card goes first: when the game
 * ends in between, the next start finds the career again, and never a card that opens nothing.
 */
export async function removeCareer(slot: number): Promise<boolean> {
  const row = slotRegistry()[slot];
  const isCardGone = await updateRegistry((rows) => {
    delete rows[slot];
  });
  if (isCardGone !== false && (await removeCore(slot))) {
    clearSlotLeftovers(slot);
    return true;
  }
  void updateRegistry((rows) => {
    if (row) rows[slot] ??= row;
  });
  return false;
}

function removeCore(slot: number): Promise<boolean> {
  const removal = persistence.remove(careerKey(slot));
  clearingSlot(slot, removal);
  return removal;
}

/** Removes the pictures and the industry that an earlier career may have left in the slot. Writes into it wait. */
export function clearSlotLeftovers(slot: number): void {
  void removeImageStore(slot);
  clearingSlot(slot, Promise.all(chartWorldKeys(slot).map((key) => persistence.remove(key))));
  forgetWrittenChartWorld();
}
