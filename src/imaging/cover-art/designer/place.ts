import type { CoverDesign, ImageLayer, ShapeLayer, TextLayer } from './design';
import { BEGINS } from './paint/text-line';
import type { Chosen } from './selection';

/**
 * The layer that takes a touch at this point: texts come first, then pictures, then shapes. Fingers are less exact than
 * eyes, so texts and shapes take a little more than their own space.
 */
export function layerAt({ texts, images, shapes }: CoverDesign, x: number, y: number): Chosen | null {
  const text = texts.findLast((layer) => isOnText(layer, x, y));
  if (text) return { kind: 'texts', id: text.id };
  const image = images.findLast((layer) => isOnImage(layer, x, y));
  if (image) return { kind: 'images', id: image.id };
  const shape = shapes.findLast((layer) => isOnShape(layer, x, y));
  return shape ? { kind: 'shapes', id: shape.id } : null;
}

function isOnText({ text, fontSize, align, x, y }: TextLayer, pointX: number, pointY: number): boolean {
  const width = text.length * fontSize * 0.55;
  const left = x - BEGINS[align] * width;
  return (
    pointX >= left - 10 && pointX <= left + width + 10 && Math.abs(pointY - y) <= (1.2 * fontSize) / 2 + 6
  );
}

const isOnImage = ({ x, y, w, h }: ImageLayer, pointX: number, pointY: number): boolean =>
  Math.abs(pointX - x) <= w / 2 && Math.abs(pointY - y) <= h / 2;

const isOnShape = ({ x, y, size }: ShapeLayer, pointX: number, pointY: number): boolean =>
  Math.hypot(pointX - x, pointY - y) <= size / 2 + 12;
