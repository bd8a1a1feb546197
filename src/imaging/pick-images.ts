/*
 * Lets the player choose images and returns them as strings, either cut on the crop screen or
 * taken in whole. `forThisCareer` wraps the choosing and both ways after it. `onChosen` runs in
 * between, but not for an empty choice.
 */
import type { PictureWish } from '../core/page';
import { forThisCareer } from '../core/this-career';
import { chooseFiles } from '../platform/files';
import { openPhoto } from '../platform/pictures';
import { cropPhotos, isCropOn } from './crop/cropping';
import { skipPhoto, takeIn } from './take-in';

/** The real function behind `pickImage` in `core/page.ts`. */
export async function pickImages(wish: PictureWish, several: boolean): Promise<string[]> {
  const files = await forThisCareer(chooseFiles('image/*', several));
  if (files.length === 0) return [];
  wish.onChosen?.();
  // What is cut out of a large photo is small.
  if (isCropOn() && files.every(({ type }) => type.startsWith('image/')))
    return forThisCareer(cropPhotos(files, wish));
  // Runs for all files before the first is opened, so an error here ends the call with nothing
  // taken in.
  for (const file of files) wish.checkFile?.(file);
  return forThisCareer(takeInWhole(files, wish));
}

async function takeInWhole(files: readonly File[], wish: PictureWish): Promise<string[]> {
  const pictures: string[] = [];
  let fault: unknown;
  for (const file of files) {
    try {
      const photo = await openPhoto(file);
      try {
        pictures.push(takeIn(file, photo, wish));
      } finally {
        // Also runs if `takeIn` throws, before the photo is skipped.
        photo.close();
      }
    } catch (error) {
      fault = error;
      skipPhoto(error, wish);
    }
  }
  if (pictures.length === 0) wish.onNoneRead?.(fault);
  return pictures;
}
