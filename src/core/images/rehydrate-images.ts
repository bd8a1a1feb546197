import type { JsonRecord } from '../../platform/store/json';
import { persistence } from '../../platform/store/store';
import type { Career } from '../record/career';
import { state } from '../state';
import { steps } from '../steps';
import { avatarRecord } from './buckets';
import { loadImageStore } from './image-store';
import { type ImageStore, isDataImage, pictureUnder } from './picture';
import { putPicturesBack } from './put-pictures-back';
import { runsInSlot } from './runs-in-slot';
import { slotPictures } from './slot-pictures';

/** The running career has its pictures again. Tells whether artists whom the player edited got theirs. */
export const imagesRestored = steps<[{ npcEdits: boolean }]>('pictures restored');

/**
 * Gives the running career its stored pictures. False when another career took its place meanwhile; pictures that
 * cannot be read stay empty.
 */
export async function rehydrateImages(slot: number): Promise<boolean> {
  const career = state as Career & JsonRecord;
  const isPlayed = () => state === career && runsInSlot(career, slot);

  const images = (await loadImageStore(slot).catch(() => null)) ?? {};
  if (!isPlayed()) return false;
  console.info(`[CVT] rehydrate: loaded ${Object.keys(images).length} images from store`);
  imagesRestored.run(putPicturesBack(career, images));
  keepUnresolved(slot, images);

  if (career.avatar === null) {
    const older = await persistence.loadRecovery(avatarRecord(slot));
    if (!isPlayed()) return false;
    if (isDataImage(older)) {
      career.avatar = older;
      await persistence.save(avatarRecord(slot), older);
    }
  }
  return isPlayed();
}

/** The picture behind an alias may be readable the next time: what the page does not know of, it does not remove. */
function keepUnresolved(slot: number, images: ImageStore): void {
  const { stored } = slotPictures(slot);
  for (const key of Object.keys(images)) if (!pictureUnder(images, key)) stored.delete(key);
}
