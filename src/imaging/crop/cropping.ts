/*
 * Turns cropping into a promise. cropPhotos puts a job into the shared value "cropping", the
 * screen shows whatever job is there, and its finish resolves the promise with the pictures. Any
 * other change of that value, be it closing or a newer job, resolves it with an empty list.
 */
import { type PictureShape, type PictureWish, showToast } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';

export interface Cropping {
  files: readonly File[];
  wish: PictureWish & { shape: PictureShape };
  /** Called with the cropped pictures. Closes the screen. */
  finish(pictures: string[]): void;
}

/** The photos that the player is cropping, or null. */
export const cropping = careerMemory<Cropping | null>(() => null);
// cancelCropping is declared further down, which works because it is read only while a job is
// open.
liesInFront(() => cropping.value && { level: LEVEL.crop, close: cancelCropping });

export const cancelCropping = (): void => cropping.set(null);

/** Lets the player crop photos. Empty if they close the screen without finishing. */
export function cropPhotos(files: readonly File[], wish: PictureWish): Promise<string[]> {
  return new Promise((resolve) => {
    const job: Cropping = {
      files,
      wish: { ...wish, shape: wish.shape ?? '1:1' },
      // The pictures must be given first: clearing the value sets off the listener below, and a
      // promise keeps its first answer.
      finish(pictures) {
        resolve(pictures);
        // A job that finishes late must not close a newer one.
        if (cropping.value === job) cropping.set(null);
      },
    };
    cropping.set(job);
    // Subscribed after the job is set, so that its own arrival doesn't count as its end.
    const stop = cropping.subscribe(() => {
      stop();
      resolve([]);
    });
  });
}

export const isCropOn = (): boolean => state.settings?.imageCropEnabled !== false;

export function switchCrop(isOn: boolean): void {
  state.settings = { ...state.settings, imageCropEnabled: isOn };
  if (isOn) showToast('Crop Screen On', 'Images will open in the crop screen before use.', 'success');
  else {
    showToast('Crop Screen Off', 'Original images will be used without opening the crop screen.', 'success');
  }
}
