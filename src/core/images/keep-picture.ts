import { saveGame } from '../page';
import { currentSlot } from '../saving/current-slot';
import { flushSaveNow } from '../saving/flush';
import { mergeImageStore } from './image-store';

/**
 * Takes a picture of the running career to durable storage now instead of with the next regular save: the phone may
 * suspend the game soon after the player picked it. `null` removes it. True once both copies are confirmed.
 */
export async function keepPicture(key: string, picture: string | null): Promise<boolean> {
  const isStored = (await settled(() => mergeImageStore(currentSlot(), { [key]: picture }))) === true;
  saveGame();
  const isSaved = (await settled(flushSaveNow)) === true;
  return isStored && isSaved;
}

async function settled(write: () => Promise<unknown>): Promise<unknown> {
  try {
    return await write();
  } catch (error) {
    console.warn('[IMG]', error);
    return false;
  }
}
