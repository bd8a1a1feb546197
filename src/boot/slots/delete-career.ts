import { removeCareer } from '../../core/saving/remove-career';
import { everythingWritten } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { slotRegistry } from '../../core/saving/slot-registry';
import { appState, saveGlobalAppState } from '../../core/slots/app-state';
import { slotClearing } from '../../core/slots/career-store';
import { wait } from '../../core/wait';
import { reloadPage } from '../../platform/reload';

const LONGEST_SAVE = 8_000;

/** Deletes the open career with everything that belongs to it, and restarts the game with the others. */
export async function confirmDeleteArtist(): Promise<void> {
  if (session.isDeleting) return;
  // This is never reset, so that nothing saves the career while the page closes.
  session.isDeleting = true;
  const slot = appState.currentSlot || 1;
  try {
    // Wait for a running save, which would bring the career back.
    await Promise.race([everythingWritten(), wait(LONGEST_SAVE)]);
    await removeCareer(slot);
    await slotClearing(slot);
    appState.currentSlot = lowestSlot();
    await saveGlobalAppState();
  } catch (error) {
    console.error('The career was not deleted completely', error);
  } finally {
    reloadPage({ forgetsSession: true });
  }
}

/** The first slot with a card, even if its career was never started. */
function lowestSlot(): number {
  const slots = Object.keys(slotRegistry()).map(Number);
  return slots.length > 0 ? Math.min(...slots) : 1;
}
