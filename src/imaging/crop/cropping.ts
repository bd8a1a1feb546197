import type { PictureShape, PictureWish } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';

export interface Cropping {
  files: readonly File[];
  wish: PictureWish & { shape: PictureShape };
  /** With the cut pictures; the screen closes. */
  finish(pictures: string[]): void;
}

/** The photos that the player is cutting now. */
export const cropping = careerMemory<Cropping | null>(() => null);
liesInFront(() => cropping.value && { level: LEVEL.crop, close: cancelCropping });

export const cancelCropping = (): void => cropping.set(null);

/** Opens the crop screen. Empty when it is closed in any other way than by cutting. */
export function cropPhotos(files: readonly File[], wish: PictureWish): Promise<string[]> {
  return new Promise((resolve) => {
    const job: Cropping = {
      files,
      wish: { shape: '1:1', ...wish },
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
