import { live } from '../../../../core/live';
import { loadPicture } from '../../../../platform/pictures';
import type { CoverDesign } from '../design';

/** The pictures of the open design by their source, so that they are decoded only once. */
const pictures = new Map<string, Promise<HTMLImageElement>>();
const decoded = new WeakMap<Promise<HTMLImageElement>, HTMLImageElement>();

/** Changes whenever another picture can be drawn. */
export const picturesReady = live(0);

/** Shipped artwork is loaded in a way that allows writing the finished cover to a file. */
export function load(src: string): Promise<HTMLImageElement> {
  const known = pictures.get(src);
  if (known) return known;
  const loading = loadPicture(src);
  pictures.set(src, loading);
  loading.then(
    (picture) => {
      decoded.set(loading, picture);
      picturesReady.set(picturesReady.value + 1);
    },
    (fault) => {
      console.warn('A picture of the cover was not loaded', fault);
      // The next attempt loads it again.
      if (pictures.get(src) === loading) pictures.delete(src);
    },
  );
  return loading;
}

/** Null while the picture is being loaded. */
export const pictureOf = (src: string): HTMLImageElement | null => decoded.get(load(src)) ?? null;

/** Rejects if one of the pictures can't be loaded. */
export async function loadPicturesOf({ bgType, bgImage, images }: CoverDesign): Promise<void> {
  const sources = images.map(({ src }) => src);
  if (bgType === 'image' && bgImage) sources.push(bgImage);
  await Promise.all(sources.map(load));
}

/** Frees their memory. */
export const forgetPictures = (): void => pictures.clear();
