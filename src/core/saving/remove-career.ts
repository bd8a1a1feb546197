import { persistence } from '../../platform/store/store';
import { removeImageStore } from '../images/write-pictures';
import { careerKey, clearingSlot, slotClearing } from '../slots/career-store';
import { chartWorldKeys, forgetWrittenChartWorld } from './chart-world-store';
import { performActualSave } from './checkpoint';
import { slotRegistry, updateRegistry } from './slot-registry';
import { saveTrouble } from './trouble';

/**
 * Deletes a stored career with all that belongs to it. False when the store keeps it. Its card goes first: when the game
 * ends in between, the next start finds the career again, and never a card that opens nothing. Only a full device takes
 * the change of the cards after there is room for it.
 */
export async function removeCareer(slot: number): Promise<boolean> {
  const row = slotRegistry()[slot];
  const isCardGone = await updateRegistry((rows) => {
    delete rows[slot];
  });
  if (await removeCore(slot)) {
    clearSlotLeftovers(slot);
    void useRoom(slot, isCardGone !== false);
    return true;
  }
  void updateRegistry((rows) => {
    if (row) rows[slot] ??= row;
  });
  return false;
}

/** The running career may have waited for it. */
async function useRoom(slot: number, isCardGone: boolean): Promise<void> {
  await slotClearing(slot);
  if (!isCardGone) await updateRegistry(() => {});
  if (saveTrouble.value) performActualSave();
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
