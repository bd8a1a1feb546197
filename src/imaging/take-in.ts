import { type PictureWish, showToast } from '../core/page';
import { adviceOn } from '../platform/hidden-drawings';
import { cutOut, mayBeTransparent, type Photo, type PhotoPart, shrinkPhoto } from '../platform/pictures';

/** In pixels: large enough for a cover on any screen, and small enough for careers with thousands of them. */
const UPLOADED_EDGE = 640;
/** The longest edge of anything that was cropped. */
const CROPPED_EDGE = 1_200;

/** Converts a photo to the requested format, either whole or cropped. */
export function takeIn(
  file: File,
  photo: Photo,
  wish: PictureWish,
  cut?: [PhotoPart, aspect: number],
): string {
  const { longestEdge = UPLOADED_EDGE, quality = 0.82, keepsTransparency } = wish;
  const how = keepsTransparency ? { keepsTransparency: mayBeTransparent(file), quality: 0.9 } : { quality };
  if (!cut) return shrinkPhoto(photo, { longestEdge, ...how });
  const [part, aspect] = cut;
  const edge = Math.min(longestEdge, CROPPED_EDGE);
  const size = [Math.min(1, aspect), Math.min(1, 1 / aspect)].map((side) => Math.round(edge * side));
  return cutOut(photo, part, size as [number, number], how);
}

export function skipPhoto(error: unknown, { onUnreadable }: PictureWish): void {
  console.warn('[PHOTO]', error);
  if (onUnreadable) onUnreadable(error);
  else
    showToast(
      'Photo Skipped',
      adviceOn(error, "That photo couldn't be processed — try a different one."),
      'error',
    );
}
