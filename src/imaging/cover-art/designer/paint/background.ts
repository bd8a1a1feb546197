/*
 * Fills the ground of a cover with a photo, one colour or a gradient, then gives it the design's
 * colour changes. One filter text serves two ways: a canvas that can filter gets it before the
 * filling, otherwise the plain ground is read back and its pixels are recalculated. The pen must
 * already be scaled from EDGE units to the surface.
 */
import { type CoverDesign, EDGE } from '../design';
import { canvasFilters, filterPixels } from './colour-filter';

export type Pen = CanvasRenderingContext2D;

/** Returns null while the picture is being loaded. */
export type PictureOf = (src: string) => HTMLImageElement | null;

/** All changes of the background's colours, in their order. */
const filterOf = ({ brightness, bgFilter = '', contrast, saturation, hue }: CoverDesign): string =>
  `brightness(${brightness}%) ${bgFilter} contrast(${contrast}%) saturate(${saturation}%) hue-rotate(${hue}deg)`;

/** Draws the background with its filters. `size` is that of the surface, in real pixels. */
export function drawBackground(pen: Pen, design: CoverDesign, pictureOf: PictureOf, size: number): void {
  const filter = filterOf(design);
  const helps = canvasFilters();
  if (helps) pen.filter = filter;
  fillGround(pen, design, pictureOf);
  if (helps) {
    pen.filter = 'none';
    return;
  }
  // Reading pixels ignores the pen's scale, so this needs `size`, while the filling above works in
  // EDGE units.
  const picture = pen.getImageData(0, 0, size, size);
  filterPixels(picture.data, filter);
  pen.putImageData(picture, 0, 0);
}

function fillGround(pen: Pen, { bgType, bg, bgImage }: CoverDesign, pictureOf: PictureOf): void {
  const isPhoto = bgType === 'image' && bgImage;
  pen.fillStyle = isPhoto ? '#111111' : bgType === 'solid' ? bg : gradientFrom(pen, bg);
  pen.fillRect(0, 0, EDGE, EDGE);
  const photo = isPhoto && pictureOf(bgImage);
  if (photo) pen.drawImage(photo, 0, 0, EDGE, EDGE);
}

/** The angle and the colours of a gradient. */
function readGradient(text: string): { angle: number; colours: string[] } {
  // Without an angle in degrees, as in "to right", 135 is used.
  const angle = Number(/linear-gradient\((-?[\d.]+)deg/i.exec(text)?.[1] ?? 135);
  return { angle, colours: text.match(/#[\da-f]{3,6}|rgba?\([^)]*\)/gi) ?? [] };
}

function gradientFrom(pen: Pen, text: string): CanvasGradient | string {
  const { angle, colours } = readGradient(text);
  if (colours.length === 0) return '#111111';
  const half = EDGE / 2;
  // CSS counts from the top, canvas from the right: 90deg becomes 0, a line from the left edge to
  // the right.
  const towards = ((angle - 90) * Math.PI) / 180;
  const [x, y] = [half * Math.cos(towards), half * Math.sin(towards)];
  const gradient = pen.createLinearGradient(half - x, half - y, half + x, half + y);
  for (const [place, colour] of colours.entries()) {
    // Three colours land at 0, 0.5 and 1. A single one would divide 0 by 0 without the Math.max.
    gradient.addColorStop(place / Math.max(1, colours.length - 1), colour);
  }
  return gradient;
}
