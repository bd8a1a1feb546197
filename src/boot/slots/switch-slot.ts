import { showToast } from '../../core/page';
import { hasUnsavedChanges } from '../../core/saving/changes';
import { flushCareerAlone } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { saveTrouble } from '../../core/saving/trouble';
import { appState, currentSlot, saveGlobalAppState } from '../../core/slots/app-state';
import { fetched } from '../../core/this-career';
import { wait } from '../../core/wait';
import { sentence } from '../../i18n/sentence';
import { findPage, reloadInto } from '../../platform/reload';
import { closeModal } from '../../shell/overlays/modal';
import { confirmSheet } from '../../shell/overlays/question';
import { path } from '../../shell/router/path';
import { isLauncherShown } from '../launcher/launcher';
import { mayBeLost, saveForLeaving } from '../leave-unsaved';
import { storeWaitingWeeks } from '../timeline/capture';

/** Asks inside the game, because an iPhone doesn't show the dialogs of a page. */
export function switchSlot(slot: number): void {
  if (slot === currentSlot()) closeModal();
  else
    confirmSheet(sentence`Switch to Slot ${slot}? Current game will be saved.`, () => restartIn(slot), {
      danger: false,
    });
}

/** After an update, only a new page has the new game. On a phone's home screen, closing it isn't enough. */
export async function restart(): Promise<void> {
  const place = path.value.at(-1);
  await fetched(findPage());
  // The player may have gone elsewhere while they waited.
  if (place !== path.value.at(-1) || isLauncherShown()) return;
  if (await secureToLeave('Your current career could not be secured. Please retry.'))
    reloadInto(currentSlot());
}

/**
 * Restarts the game in another slot. The running career is saved first, or a pending save would end up in the wrong
 * slot.
 */
async function restartIn(slot: number): Promise<void> {
  if (!(await secureToLeave('Your current career was not switched. Try again.'))) return;
  appState.currentSlot = slot;
  await saveGlobalAppState();
  showToast('Switching...', 'Loading universe...', 'info');
  await wait(500);
  reloadInto(slot);
}

async function secureToLeave(refusal: string): Promise<boolean> {
  const refuse = () => {
    showToast('Save Failed', refusal, 'error');
    return false;
  };
  const isSafe = !session.isReady || (await saveForLeaving());
  const trouble = saveTrouble.value;
  // Only charts and pictures may be missing.
  if (!isSafe && (!trouble || trouble.missing === 'career')) return refuse();
  if (!isSafe && trouble && !(await mayBeLost(trouble))) return false;
  await storeWaitingWeeks();
  // The player may have gone on meanwhile.
  if (session.isReady && hasUnsavedChanges() && !(await flushCareerAlone())) return refuse();
  // The player has answered, so the browser doesn't ask again.
  session.isReady = false;
  return true;
}
