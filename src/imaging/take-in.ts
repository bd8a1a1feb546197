import { type PictureWish, showToast } from '../core/page';
import { cutOut, mayBeTransparent, type Photo, type PhotoPart, shrinkPhoto } from '../platform/pictures';

/** Enough for a cover on every screen, and little enough for a career with thousands of them. */
const LONGEST_EDGE = 640;

/** The photo as the caller wants it, whole or the part that the player has cut. */
export function takeIn(
  file: File,
  photo: Photo,
  wish: PictureWish,
  cut?: [PhotoPart, aspect: number],
): string {
  const { longestEdge = LONGEST_EDGE, quality = 0.82, keepsTransparency } = wish;
  const how = keepsTransparency ? { keepsTransparency: mayBeTransparent(file), quality: 0.9 } : { quality };
  if (!cut) return shrinkPhoto(photo, { longestEdge, ...how });
  const [part, aspect] = cut;
  const size = [Math.min(1, aspect), Math.min(1, 1 / aspect)].map((side) => Math.round(longestEdge * side));
  return cutOut(photo, part, size as [number, number], how);
}

export function skipPhoto(error: unknown): void {
  console.warn('[PHOTO]', error);
  showToast('Photo Skipped', "That photo couldn't be opened. Try another image.", 'error');
}
