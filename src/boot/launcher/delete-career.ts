import { showToast } from '../../core/page';
import { retireBootRead } from '../read-device';
import { theGame } from '../the-game';
import { auditLauncherCores } from './audit';
import { isRunning } from './cards';
import { oneAtATime } from './open-career';
import { closeLauncherSheet, launcherSheet } from './sheets';

const ARMED_MS = 4_000;

/** Deleting takes two taps: the first one only asks for confirmation on the same button. */
export async function tapDelete(): Promise<void> {
  const menu = launcherSheet.value;
  if (menu?.kind !== 'career') return;
  if (isRunning(menu.slot)) {
    showToast('Career Running', 'Switch to another career before deleting this one.', 'error');
  } else if (menu.isDeleteArmed) {
    closeLauncherSheet();
    await oneAtATime(() => deleteCareer(menu.slot));
  } else {
    const armed = { ...menu, isDeleteArmed: true };
    launcherSheet.set(armed);
    setTimeout(() => {
      if (launcherSheet.value === armed) launcherSheet.set(menu);
    }, ARMED_MS);
  }
}

async function deleteCareer(slot: number): Promise<void> {
  const { removeCareer } = await theGame();
  // Wait for a running check of the slots, which could restore the card.
  await auditLauncherCores();
  // Forget the career that was read at the start, or its card would be drawn again.
  retireBootRead(slot);
  if (!(await removeCareer(slot))) {
    showToast('Delete Failed', 'The career is still there. Please retry.', 'error');
    return;
  }
  showToast('Deleted', 'The career has been permanently removed.');
}
