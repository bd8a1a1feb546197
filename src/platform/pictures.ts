import { DrawingHidden, isDrawingReadable } from './hidden-drawings';
import { drawableAddress } from './shipped-pictures';

interface Writing {
  /** Otherwise transparent areas turn black. */
  keepsTransparency?: boolean;
  quality?: number;
}

interface Redrawing extends Writing {
  /** In pixels. Smaller pictures are not enlarged. */
  longestEdge: number;
}

/** A photo that the player picked, ready to be shown or drawn. Always close it, or phones run out of memory. */
export interface Photo {
  address: string;
  /** The size after the photo has been turned upright. */
  width: number;
  height: number;
  element: HTMLImageElement;
  close(): void;
}

/** The longest edge in pixels. */
const LARGEST = 4096;

/** Throws if the file is not a photo. A drawing could unfold to billions of shapes. */
export async function openPhoto(file: Blob): Promise<Photo> {
  if (/svg/i.test(file.type)) throw new Error('Drawings are not taken in');
  const photo = await open(URL.createObjectURL(file));
  if (Math.max(photo.width, photo.height) <= LARGEST) return photo;
  // Work with a smaller copy. Otherwise every move would decode the whole photo again: 400 MB for 100 megapixels.
  try {
    const keepsTransparency = mayBeTransparent(file);
    return await open(shrinkPhoto(photo, { longestEdge: LARGEST, keepsTransparency, quality: 0.92 }));
  } finally {
    photo.close();
  }
}

export const mayBeTransparent = ({ type }: Blob): boolean => /image\/(png|webp)/i.test(type);

async function open(address: string): Promise<Photo> {
  const element = new Image();
  const close = () => {
    URL.revokeObjectURL(address);
    element.removeAttribute('src');
  };
  try {
    // Don't use `decode` here: it would unpack all pixels, however small the photo is drawn.
    await new Promise((resolve, reject) => {
      element.onload = resolve;
      element.onerror = reject;
      element.src = address;
    });
    return { address, ...sizeOf(element), element, close };
  } catch (error) {
    close();
    throw error;
  }
}

/** How often a JPEG may draw over itself. Usual ones do it up to a dozen times. */
const MOST_PASSES = 100;

/** Whether phones can draw a data URL at once. A small file may hold a photo that takes a minute to unpack. */
export async function isQuicklyDrawn(picture: string): Promise<boolean> {
  const photo = await open(picture).catch(() => null);
  // What is broken isn't drawn at all.
  if (!photo) return true;
  photo.close();
  const [, data] = /;base64,([\w+/]+=*)$/.exec(picture) ?? [];
  if (!data || Math.max(photo.width, photo.height) > LARGEST) return false;
  const bytes = atob(data);
  // Only in a JPEG does this begin a pass.
  return !bytes.startsWith('\xFF\xD8') || bytes.split('\xFF\xDA').length <= MOST_PASSES;
}

/** The part of a photo to keep, as shares of its width and height, and the number of quarter turns. */
export interface PhotoPart {
  x: number;
  y: number;
  width: number;
  height: number;
  /** Clockwise. */
  turns: number;
}

const WHOLE: PhotoPart = { x: 0, y: 0, width: 1, height: 1, turns: 0 };

/** One part of a photo as a data URL of the given size. */
export function cutOut(
  { element, width, height }: Photo,
  part: PhotoPart,
  size: readonly [width: number, height: number],
  how: Writing = {},
): string {
  const { pen, write } = drawingSurface(...size, how.keepsTransparency);
  const [across, down] = part.turns % 2 ? [size[1], size[0]] : size;
  pen.translate(size[0] / 2, size[1] / 2);
  pen.rotate((part.turns * Math.PI) / 2);
  pen.drawImage(
    element,
    part.x * width,
    part.y * height,
    part.width * width,
    part.height * height,
    -across / 2,
    -down / 2,
    across,
    down,
  );
  return write(how.keepsTransparency ? 'image/png' : 'image/jpeg', how.quality);
}

/** The whole photo as a data URL that is small enough to store. */
export function shrinkPhoto(photo: Photo, { longestEdge, ...how }: Redrawing): string {
  return cutOut(photo, WHOLE, sizeWithin(longestEdge, photo.width, photo.height), how);
}

/** A smaller version of a picture. Transparent areas stay transparent, so that logos get no black box. */
export async function redrawDataUrl(
  dataUrl: string,
  { longestEdge, quality }: Omit<Redrawing, 'keepsTransparency'>,
): Promise<string> {
  const element = await loadPicture(dataUrl);
  const { width, height } = sizeOf(element);
  const size = sizeWithin(longestEdge, width, height);
  const mayHaveHoles = /^data:image\/(png|webp)/i.test(dataUrl);
  const { pen, write } = drawingSurface(...size, mayHaveHoles);
  if (document.body.classList.contains('android-perf')) pen.imageSmoothingQuality = 'medium';
  pen.drawImage(element, 0, 0, ...size);
  const hasHoles = mayHaveHoles && isSeenThrough(pen.getImageData(0, 0, ...size));
  return write(hasHoles ? 'image/png' : 'image/jpeg', quality);
}

/** Whether any pixel is transparent. Many photos are stored as PNG without being so. */
function isSeenThrough({ data }: ImageData): boolean {
  for (let alpha = 3; alpha < data.length; alpha += 4) if (data[alpha]! < 250) return true;
  return false;
}

/** Throws if the picture doesn't exist or the page may not use it. */
export async function loadPicture(address: string): Promise<HTMLImageElement> {
  const drawable = await drawableAddress(address);
  const element = new Image();
  // Without this, a canvas that shows the picture can't be exported.
  element.crossOrigin = 'anonymous';
  element.src = drawable;
  try {
    await element.decode();
  } finally {
    if (drawable !== address) URL.revokeObjectURL(drawable);
  }
  return element;
}

/** The size after shrinking, so that the longer edge keeps to the limit. */
export function sizeWithin(longestEdge: number, width: number, height: number): [number, number] {
  const scale = Math.min(1, longestEdge / Math.max(width, height));
  return [Math.max(1, Math.round(width * scale)), Math.max(1, Math.round(height * scale))];
}

function sizeOf({ naturalWidth, naturalHeight }: HTMLImageElement): { width: number; height: number } {
  if (!naturalWidth || !naturalHeight) throw new Error('The picture has no size');
  return { width: naturalWidth, height: naturalHeight };
}

/** A canvas that isn't shown. `write` returns its picture as a data URL and frees the memory. */
export function drawingSurface(width: number, height: number, isTransparent = false) {
  const surface = document.createElement('canvas');
  [surface.width, surface.height] = [width, height];
  const pen = surface.getContext('2d', { alpha: isTransparent });
  if (!pen) throw new Error('No surface to draw on');
  pen.imageSmoothingQuality = 'high';
  return {
    pen,
    write(type: 'image/png' | 'image/jpeg', quality?: number): string {
      try {
        if (!isDrawingReadable()) throw new DrawingHidden();
        const dataUrl = surface.toDataURL(type, quality);
        if (!dataUrl.startsWith(`data:${type}`)) throw new Error('The picture could not be written');
        return dataUrl;
      } finally {
        surface.width = surface.height = 1;
      }
    },
  };
}
