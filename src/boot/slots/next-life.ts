import { showToast } from '../../core/page';
import { timeCanPass } from '../../core/passing-time';
import { orRefuse } from '../../core/refusal';
import { everythingWritten } from '../../core/saving/checkpoint';
import { removeCareer } from '../../core/saving/remove-career';
import { session } from '../../core/saving/session';
import { currentSlot, saveGlobalAppState } from '../../core/slots/app-state';
import { slotClearing } from '../../core/slots/career-store';
import { forThisCareer } from '../../core/this-career';
import { wait } from '../../core/wait';
import { mourned } from '../../life/death/death';
import { CreateScreen } from '../new-career/create-screen';
import { createNewSlot } from '../switch-career';

const LONGEST_SAVE = 8_000;

/** The career is only deleted once its grave is stored, because the grave is all that is left of it. */
export async function startNewLife(): Promise<void> {
  if (!mourned.value) return;
  const slot = currentSlot();
  await forThisCareer(Promise.all([orRefuse(CreateScreen.fetch()), timeCanPass()]));
  const isStored = (await forThisCareer(saveGlobalAppState())) || (await forThisCareer(saveGlobalAppState()));
  if (!isStored) {
    showToast(
      'Not Saved',
      "This device couldn't store the memorial, so nothing was deleted. Free some space and try again.",
      'error',
    );
    return;
  }
  // The player may have tapped twice.
  if (session.isDeleting) return;
  // From here on, nothing may save the dead career again.
  session.isDeleting = true;
  try {
    await forThisCareer(Promise.race([everythingWritten(), wait(LONGEST_SAVE)]));
    if (!(await forThisCareer(removeCareer(slot)))) {
      showToast('Delete Failed', 'The career is still there. Please retry.', 'error');
      return;
    }
    await forThisCareer(Promise.resolve(slotClearing(slot)));
    createNewSlot(slot);
  } finally {
    session.isDeleting = false;
  }
}
