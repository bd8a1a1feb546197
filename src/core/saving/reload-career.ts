import { reloadInto, reloadPage } from '../../platform/reload';
import { currentSlot } from '../slots/app-state';
import { flushSaveNow } from './save-game';
import { session } from './session';

/** Begins the page anew, and in it the running career once that is safe. */
export async function reloadCareer(): Promise<void> {
  if (!session.isReady) reloadPage();
  else if (await flushSaveNow()) reloadInto(currentSlot());
}
