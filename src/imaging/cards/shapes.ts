import { loadPicture } from '../../platform/pictures';
import { shownPicture } from '../../ui/shown-pictures';

type Pen = CanvasRenderingContext2D;
type Box = readonly [x: number, y: number, width: number, height: number];

export function roundRect(pen: Pen, [x, y, width, height]: Box, radius: number, fill: string): void {
  const r = Math.min(radius, width / 2, height / 2);
  pen.beginPath();
  pen.moveTo(x + r, y);
  pen.arcTo(x + width, y, x + width, y + height, r);
  pen.arcTo(x + width, y + height, x, y + height, r);
  pen.arcTo(x, y + height, x, y, r);
  pen.arcTo(x, y, x + width, y, r);
  pen.closePath();
  pen.fillStyle = fill;
  pen.fill();
}

/**
 * Fills the box with a picture, or with a dark gradient if there is none. Pictures that are too wide stick out on both
 * sides.
 */
export function coverCrop(pen: Pen, picture: HTMLImageElement | null, [x, y, width, height]: Box): void {
  if (!picture) {
    const ground = pen.createLinearGradient(x, y, x + width, y + height);
    ground.addColorStop(0, '#29242e');
    ground.addColorStop(1, '#08070a');
    pen.fillStyle = ground;
    pen.fillRect(x, y, width, height);
    return;
  }
  const { naturalWidth, naturalHeight } = picture;
  const scale = Math.max(width / naturalWidth, height / naturalHeight);
  const [wide, high] = [naturalWidth * scale, naturalHeight * scale];
  pen.drawImage(picture, x + (width - wide) / 2, y + (height - high) / 2, wide, high);
}

/** Null if the cover is missing, damaged, or can't be used in an exported picture. */
export async function imageFrom(source: string): Promise<HTMLImageElement | null> {
  try {
    return source ? await loadPicture(shownPicture(source)) : null;
  } catch {
    return null;
  }
}
