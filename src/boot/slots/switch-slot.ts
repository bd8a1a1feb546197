import { showToast } from '../../core/page';
import { session } from '../../core/saving/session';
import { saveTrouble } from '../../core/saving/trouble';
import { appState, currentSlot, saveGlobalAppState } from '../../core/slots/app-state';
import { wait } from '../../core/wait';
import { sentence } from '../../i18n/sentence';
import { reloadInto } from '../../platform/reload';
import { closeModal } from '../../shell/overlays/modal';
import { confirmSheet } from '../../shell/overlays/question';
import { mayBeLost, saveForLeaving } from '../leave-unsaved';

/** Asks inside the game, because an iPhone doesn't show the dialogs of a page. */
export function switchSlot(slot: number): void {
  if (slot === currentSlot()) closeModal();
  else
    confirmSheet(sentence`Switch to Slot ${slot}? Current game will be saved.`, () => restartIn(slot), {
      danger: false,
    });
}

/**
 * Restarts the game in another slot. The running career is saved first, or a pending save would end up in the wrong
 * slot.
 */
async function restartIn(slot: number): Promise<void> {
  const isSafe = await saveForLeaving();
  const trouble = saveTrouble.value;
  // Only pictures may be missing.
  if (!isSafe && trouble?.missing !== 'pictures') {
    showToast('Save Failed', 'Your current career was not switched. Try again.', 'error');
    return;
  }
  if (!isSafe && trouble && !(await mayBeLost(trouble))) return;
  // The player has answered, so the browser doesn't ask again.
  session.isReady = false;
  appState.currentSlot = slot;
  await saveGlobalAppState();
  showToast('Switching...', 'Loading universe...', 'info');
  await wait(500);
  reloadInto(slot);
}
