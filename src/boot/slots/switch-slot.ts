import { showToast } from '../../core/page';
import { flushSaveNow } from '../../core/saving/save-game';
import { appState, currentSlot, saveGlobalAppState } from '../../core/slots/app-state';
import { wait } from '../../core/wait';
import { reloadInto } from '../../platform/reload';
import { askSystemQuestion } from '../../platform/system-question';
import { closeModal } from '../../shell/overlays/modal';

/**
 * Restarts the game in another slot. The running career is saved first, or a pending save would end up in the wrong
 * slot.
 */
export async function switchSlot(slot: number): Promise<void> {
  if (slot === currentSlot()) {
    closeModal();
    return;
  }
  if (!askSystemQuestion(`Switch to Slot ${slot}? Current game will be saved.`)) return;
  if (!(await flushSaveNow())) {
    showToast('Save Failed', 'Your current career was not switched. Try again.', 'error');
    return;
  }
  appState.currentSlot = slot;
  await saveGlobalAppState();
  showToast('Switching...', 'Loading universe...', 'info');
  await wait(500);
  reloadInto(slot);
}
