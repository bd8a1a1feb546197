import { flushSaveNow } from '../../core/saving/save-game';
import { closeModal } from '../../shell/overlays/modal';
import { operationNotice } from '../../shell/overlays/operation-notice';
import { showLauncher } from './launcher';

const PATIENCE_MS = 9_000;
let isReturning = false;

/** From the running career to all careers. It stays open beneath them, and is safe before they are shown. */
export async function returnToMainMenu(): Promise<void> {
  if (isReturning) return;
  isReturning = true;
  operationNotice('Opening Main Menu', 'Saving this career and updating its slot card…', 'working');
  const reminder = setInterval(() => {
    operationNotice('Still Saving', 'Finishing the career, artwork and slot-card checkpoint…', 'working');
  }, PATIENCE_MS);
  closeModal();

  const isSafe = await flushSaveNow().catch(() => false);
  clearInterval(reminder);
  isReturning = false;
  if (isSafe) showLauncher();
  else
    operationNotice('Save Failed', 'Your previous save is protected. Please tap Main Menu again.', 'error');
}
