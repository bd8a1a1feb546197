import { live } from '../../../../core/live';
import { within } from '../../../../core/numbers';
import { drawingSurface, loadPicture } from '../../../../platform/pictures';
import { type CoverDesign, EDGE } from '../design';
import { drawCovering } from './background';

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

/** A photo is judged by this many fields in each direction. */
const FIELDS = 24;
const fieldsOf = new WeakMap<HTMLImageElement, Uint8ClampedArray>();

type Part = Readonly<Record<'x' | 'y' | 'width' | 'height', number>>;

/** The average colour in these parts of a photo that fills the cover. `x` and `y` are the middle of a part. */
export function toneAt(photo: HTMLImageElement, parts: readonly Part[]): string {
  const fields = fieldsOf.get(photo) ?? inFields(photo);
  const sums = [0, 0, 0];
  let count = 0;
  for (const { x, y, width, height } of parts) {
    for (let row = fieldAt(y - height / 2); row <= fieldAt(y + height / 2); row++) {
      for (let column = fieldAt(x - width / 2); column <= fieldAt(x + width / 2); column++) {
        for (const channel of sums.keys()) sums[channel]! += fields[4 * (row * FIELDS + column) + channel]!;
        count++;
      }
    }
  }
  return `#${sums
    .map((sum) =>
      Math.round(sum / count)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}

const fieldAt = (place: number): number => Math.trunc(within(0, (place / EDGE) * FIELDS, FIELDS - 1));

function inFields(photo: HTMLImageElement): Uint8ClampedArray {
  const { pen } = drawingSurface(FIELDS, FIELDS);
  drawCovering(pen, photo, FIELDS, FIELDS);
  const { data } = pen.getImageData(0, 0, FIELDS, FIELDS);
  fieldsOf.set(photo, data);
  return data;
}

/** Rejects if one of the pictures can't be loaded. */
export async function loadPicturesOf({ bgType, bgImage, images }: CoverDesign): Promise<void> {
  const sources = images.map(({ src }) => src);
  if (bgType === 'image' && bgImage) sources.push(bgImage);
  await Promise.all(sources.map(load));
}

/** Frees their memory. */
export const forgetPictures = (): void => pictures.clear();
