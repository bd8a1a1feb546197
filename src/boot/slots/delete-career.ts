import { everythingWritten } from '../../core/saving/checkpoint';
import { removeCareer } from '../../core/saving/remove-career';
import { session } from '../../core/saving/session';
import { slotRegistry } from '../../core/saving/slot-registry';
import { appState, saveGlobalAppState } from '../../core/slots/app-state';
import { slotClearing } from '../../core/slots/career-store';
import { wait } from '../../core/wait';
import { reloadPage } from '../../platform/reload';

const LONGEST_SAVE = 8_000;

/** Deletes the open career with all that belongs to it and starts the game anew, among the careers that are left. */
export async function confirmDeleteArtist(): Promise<void> {
  if (session.isDeleting) return;
  // It stays so: the page goes, and nothing may save the career on the way out.
  session.isDeleting = true;
  const slot = appState.currentSlot || 1;
  try {
    // A save that is already under way would bring the career back.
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

/** Every row counts, also that of a career that was never launched. */
function lowestSlot(): number {
  const slots = Object.keys(slotRegistry()).map(Number);
  return slots.length > 0 ? Math.min(...slots) : 1;
}
