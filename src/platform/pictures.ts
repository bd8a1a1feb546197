interface Redrawing {
  /** In pixels. A smaller picture keeps its size. */
  longestEdge: number;
  /** Without it transparent areas come out black. */
  keepsTransparency?: boolean;
  quality?: number;
}

type Decoded = ImageBitmap | HTMLImageElement;

/** The picture of a file as a data URL, upright as the camera meant it. Fails when it cannot be decoded. */
export async function redrawFile(file: Blob, how: Redrawing): Promise<string> {
  const picture = await decodeFile(file);
  try {
    return draw(picture, how);
  } finally {
    release(picture);
  }
}

export async function redrawDataUrl(dataUrl: string, how: Redrawing): Promise<string> {
  const picture = await loadElement(dataUrl);
  try {
    return draw(picture, how, document.body.classList.contains('android-perf') ? 'medium' : 'high');
  } finally {
    release(picture);
  }
}

/** Decodes the bytes themselves: a text of them would need twice the memory for a large photo. */
async function decodeFile(file: Blob): Promise<Decoded> {
  for (const options of [{ imageOrientation: 'from-image' }, {}] as const) {
    try {
      return await createImageBitmap(file, options);
    } catch {
      // Older web views lack the option, or bitmaps altogether.
    }
  }
  const address = URL.createObjectURL(file);
  try {
    return await loadElement(address);
  } finally {
    URL.revokeObjectURL(address);
  }
}

async function loadElement(address: string): Promise<HTMLImageElement> {
  const element = new Image();
  element.src = address;
  await element.decode();
  return element;
}

/** The limit holds for whichever edge is longer. */
export function sizeWithin(longestEdge: number, width: number, height: number): [number, number] {
  const scale = Math.min(1, longestEdge / Math.max(width, height));
  return [Math.max(1, Math.round(width * scale)), Math.max(1, Math.round(height * scale))];
}

function draw(
  picture: Decoded,
  { longestEdge, keepsTransparency = false, quality }: Redrawing,
  smoothing: ImageSmoothingQuality = 'high',
): string {
  const width = 'naturalWidth' in picture ? picture.naturalWidth : picture.width;
  const height = 'naturalHeight' in picture ? picture.naturalHeight : picture.height;
  if (!width || !height) throw new Error('The picture has no size');

  const surface = document.createElement('canvas');
  [surface.width, surface.height] = sizeWithin(longestEdge, width, height);
  const pen = surface.getContext('2d', { alpha: keepsTransparency });
  if (!pen) throw new Error('No surface to draw on');
  pen.imageSmoothingEnabled = true;
  pen.imageSmoothingQuality = smoothing;
  pen.drawImage(picture, 0, 0, surface.width, surface.height);
  const dataUrl = surface.toDataURL(keepsTransparency ? 'image/png' : 'image/jpeg', quality);
  surface.width = surface.height = 1;
  if (!dataUrl.startsWith('data:image/')) throw new Error('The picture could not be written');
  return dataUrl;
}

function release(picture: Decoded): void {
  if ('close' in picture) picture.close();
  else picture.removeAttribute('src');
}
