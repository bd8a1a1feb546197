import { redrawDataUrl, redrawFile } from '../../platform/pictures';
import { showToast } from '../page';

const EDGE = 640;

/**
 * Takes in a picture that the player picked, small enough to live in a career. `use` is called later with its data
 * URL; when that cannot be, the player is told and nothing else happens.
 */
export async function resizeAndCompressImage(
  file: File | undefined,
  use: (picture: string) => unknown,
  longestEdge = EDGE,
  preserveTransparency = false,
): Promise<void> {
  try {
    if (!file?.type.startsWith('image/')) throw new Error('Not a picture');
    const picture = await redrawFile(file, {
      longestEdge: longestEdge > 0 ? longestEdge : EDGE,
      keepsTransparency: preserveTransparency && /image\/(png|webp)/i.test(file.type),
      quality: preserveTransparency ? 0.9 : 0.82,
    });
    await use(picture);
  } catch (error) {
    console.warn('[PHOTO]', error);
    showToast('Photo Skipped', "That photo couldn't be processed — try a different one.", 'error');
  }
}

/** A smaller JPEG of a picture that is already a data URL, or nothing when it cannot be drawn. */
export async function recompressDataUrl(
  dataUrl: string,
  longestEdge: number,
  quality: number,
): Promise<string | null> {
  try {
    return await redrawDataUrl(dataUrl, { longestEdge, quality });
  } catch {
    return null;
  }
}
