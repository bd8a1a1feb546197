import type { PictureShape, PictureWish } from '../../core/page';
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
liesInFront(() => cropping.value && { level: LEVEL.crop, close: cancelCropping });

export const cancelCropping = (): void => cropping.set(null);

/** Lets the player crop photos. Empty if they close the screen without finishing. */
export function cropPhotos(files: readonly File[], wish: PictureWish): Promise<string[]> {
  return new Promise((resolve) => {
    const job: Cropping = {
      files,
      wish: { ...wish, shape: wish.shape ?? '1:1' },
      finish(pictures) {
        resolve(pictures);
        if (cropping.value === job) cropping.set(null);
      },
    };
    cropping.set(job);
    const stop = cropping.subscribe(() => {
      stop();
      resolve([]);
    });
  });
}
