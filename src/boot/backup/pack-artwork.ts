import { type ImageStore, isDataImage } from '../../core/images/picture';
import { recompressDataUrl } from '../../core/saving/picture-intake';
import { wait } from '../../core/wait';

const MEGABYTE = 1024 * 1024;
const LARGEST_PICTURE = 3 * MEGABYTE;
const LARGEST_PACKAGE = 18 * MEGABYTE;

export interface PackedArtwork {
  images: Record<string, string>;
  omitted: number;
  compressed: number;
}

/**
 * Leaves out pictures that would make the file too large for phones to open. Smaller pictures after them are still
 * included.
 */
export function limitBackupImages(images: ImageStore): PackedArtwork {
  const packed: PackedArtwork = { images: {}, omitted: 0, compressed: 0 };
  let total = 0;
  for (const [key, picture] of Object.entries(images)) {
    const length = typeof picture === 'string' ? picture.length : 0;
    if (!picture || length > LARGEST_PICTURE || total + length > LARGEST_PACKAGE) {
      packed.omitted += 1;
      continue;
    }
    packed.images[key] = picture;
    total += length;
  }
  return packed;
}

/** The iOS shell accepts either all pictures or none, and needs a smaller file. */
const LARGEST_IOS_PACKAGE = 12 * MEGABYTE;
const IOS_TARGET = 8 * MEGABYTE;

/** Settings for compressing pictures, by the average length that each may have. */
const SIZES = [
  { upTo: 36_000, edge: 192, quality: 0.5 },
  { upTo: 70_000, edge: 256, quality: 0.58 },
  { upTo: Number.POSITIVE_INFINITY, edge: 384, quality: 0.68 },
];

export class ArtworkTooLarge extends Error {
  constructor() {
    super('Complete artwork package is too large');
  }
}

export async function prepareCompleteBackupImages(
  images: ImageStore,
): Promise<PackedArtwork & { bytes: number }> {
  const entries = Object.entries(images).filter((entry): entry is [string, string] => Boolean(entry[1]));
  const target = Math.min(180_000, Math.max(26_000, Math.floor(IOS_TARGET / Math.max(1, entries.length))));
  const { edge, quality } = SIZES.find(({ upTo }) => target <= upTo)!;

  const packed = { images: {} as Record<string, string>, omitted: 0, compressed: 0, bytes: 0 };
  for (const [index, [key, picture]] of entries.entries()) {
    const isLarge = isDataImage(picture) && picture.length > target;
    const smaller = isLarge ? await recompressDataUrl(picture, edge, quality) : null;
    const isSmaller = smaller !== null && smaller.length < picture.length;
    if (isSmaller) packed.compressed += 1;
    packed.images[key] = isSmaller ? smaller : picture;
    packed.bytes += packed.images[key].length;
    // Gives the page time to animate the progress notice.
    if (index % 8 === 7) await wait(0);
  }
  if (packed.bytes > LARGEST_IOS_PACKAGE) throw new ArtworkTooLarge();
  return packed;
}
