import { reloadInto, reloadPage } from '../../platform/reload';
import { currentSlot } from '../slots/app-state';
import { flushSaveNow } from './save-game';
import { session } from './session';

/** Reloads the page and opens the running career again, once it has been saved. */
export async function reloadCareer(): Promise<void> {
  if (!session.isReady) reloadPage();
  else if (await flushSaveNow()) reloadInto(currentSlot());
}
