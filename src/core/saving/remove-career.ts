import { persistence } from '../../platform/store/store';
import { removeImageStore } from '../images/write-pictures';
import { currentSlot } from '../slots/app-state';
import { clearingSlot, loadFromSQLite, removeCareerRecord, slotClearing } from '../slots/career-store';
import { chartWorldKeys, forgetWrittenChartWorld } from './chart-world-store';
import { forgetPastPictures } from './past-pictures';
import { flushSaveNow } from './save-game';
import { session } from './session';
import { slotRegistry, updateRegistry } from './slot-registry';
import { forgetTimeline } from './timeline';
import { saveTrouble } from './trouble';
import { tryPicturesAgain } from './write-career';

/**
 * Deletes a stored career with everything that belongs to it. False if that fails. The launcher's card is removed
 * first, so that an interruption leaves a career that the next start finds, not a card that opens nothing. Only if the
 * device is full is the card removed after the career, to make room first.
 */
export async function removeCareer(slot: number): Promise<boolean> {
  const row = slotRegistry()[slot];
  const isCardGone = await updateRegistry((rows) => {
    delete rows[slot];
  });
  if (await removeCareerRecord(slot)) {
    clearSlotLeftovers(slot);
    void useRoom(slot, isCardGone !== false);
    return true;
  }
  void updateRegistry((rows) => {
    if (row) rows[slot] ??= row;
  });
  return false;
}

/** If the running career could not be saved for lack of room, it is saved now. */
async function useRoom(slot: number, isCardGone: boolean): Promise<void> {
  await slotClearing(slot);
  if (!isCardGone) await updateRegistry(() => {});
  tryPicturesAgain();
  if (saveTrouble.value) void flushSaveNow();
}

/**
 * Removes all that belongs to an earlier career in this slot but its record. Whatever else is written into the slot waits
 * for this.
 */
export function clearSlotLeftovers(slot: number): void {
  forgetTimeline(slot);
  forgetPastPictures(slot);
  void removeImageStore(slot);
  clearingSlot(slot, Promise.all(chartWorldKeys(slot).map((key) => persistence.remove(key))));
  forgetWrittenChartWorld();
}

/** Where the next career begins, if nothing of an earlier one is left there. */
let clearedSlot: number | null = null;

/**
 * An interrupted deletion may have left something in a free slot. It goes while the player describes the artist: a page
 * that is closed right at the launch would have no time for it, and the new career would lose its industry and show old
 * pictures. A slot that only seems to be free, because the store couldn't be read, keeps everything until the launch.
 */
export async function clearFreeSlot(slot: number): Promise<void> {
  clearedSlot = null;
  const isFree = persistence.knowsWhatIsMissing() && (await loadFromSQLite(slot)) === null;
  if (!isFree || session.isReady || currentSlot() !== slot) return;
  clearSlotLeftovers(slot);
  clearedSlot = slot;
}

/** For the launch of a new career. */
export function clearSlotAtLast(slot: number): void {
  if (clearedSlot !== slot) clearSlotLeftovers(slot);
  clearedSlot = null;
}
