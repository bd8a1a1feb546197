import { within } from '../../../core/numbers';
import { drawingSurface } from '../../../platform/pictures';
import type { Placed } from '../../../ui/follow-fingers';
import { type CoverDesign, EDGE, type ImageLayer, type ShapeLayer, type TextLayer } from './design';
import { type Chosen, type Kind, type Layer, resized } from './edit';
import { outlineOf, ringWidth } from './paint/shapes';
import { BEGINS, measured } from './paint/text-line';
import { FAINT } from './readable';

/** The space that a layer takes on the cover. */
export interface Box {
  /** The middle. */
  x: number;
  y: number;
  width: number;
  height: number;
  rotation: number;
}

export function boxOf(kind: Kind, layer: Layer): Box {
  if (kind === 'texts') {
    const { x, y, align, fontSize } = layer as TextLayer;
    const width = measured(layer as TextLayer);
    return { x: x + (0.5 - BEGINS[align]) * width, y, width, height: 1.2 * fontSize, rotation: 0 };
  }
  const { x, y, rotation } = layer as ImageLayer | ShapeLayer;
  const { w, h } = kind === 'images' ? (layer as ImageLayer) : squareOf(layer as ShapeLayer);
  return { x, y, width: w, height: h, rotation };
}

const squareOf = ({ size }: ShapeLayer) => ({ w: size, h: size });

/** At least this much of a layer stays on the cover, so that it can be taken hold of again. */
const KEPT = 24;
/** A layer that comes this near to the middle of the cover jumps there. */
const PULL = 6;

/** What changes in a layer when fingers put it there. */
export function putAt(kind: Kind, layer: Layer, { x, y, scale, rot }: Placed): Partial<Layer> {
  const turned = kind === 'texts' ? {} : { rotation: inRange(kind, Math.round(rot)) };
  const fields = { ...(scale === 1 ? {} : resized(kind, layer, scale)), ...turned };
  const { width, height } = boxOf(kind, { ...layer, ...fields } as Layer);
  const middle = { x: settled(x * EDGE, width), y: settled(y * EDGE, height) };
  const anchor = kind === 'texts' ? (0.5 - BEGINS[(layer as TextLayer).align]) * width : 0;
  return { ...fields, x: middle.x - anchor, y: middle.y };
}

function settled(at: number, size: number): number {
  if (Math.abs(at - EDGE / 2) < PULL) return EDGE / 2;
  const outside = size / 2 - KEPT;
  return Math.round(within(-outside, at, EDGE + outside));
}

/** Images turn from -180 to 180 degrees, and shapes from 0 to 360. */
function inRange(kind: Kind, degrees: number): number {
  const around = ((degrees % 360) + 360) % 360;
  return kind === 'images' && around > 180 ? around - 360 : around;
}

/** Fingers are less exact than eyes. */
const MARGIN = 10;

/** The layer that the player sees at this point, in the order in which they lie. Faint shapes don't take the tap. */
export function layerAt(design: CoverDesign, x: number, y: number): Chosen | null {
  const text = design.texts.findLast((layer) => isInBox(boxOf('texts', layer), x, y, MARGIN));
  if (text) return { kind: 'texts', id: text.id };
  const shape = design.shapes.findLast((layer) => layer.opacity >= FAINT && isOnShape(layer, x, y));
  if (shape) return { kind: 'shapes', id: shape.id };
  const image = design.images.findLast((layer) => isInBox(boxOf('images', layer), x, y, 0));
  return image ? { kind: 'images', id: image.id } : null;
}

export function isInBox(box: Box, x: number, y: number, margin: number): boolean {
  const [across, down] = turnedBack(box, x, y);
  return Math.abs(across) <= box.width / 2 + margin && Math.abs(down) <= box.height / 2 + margin;
}

/** The point as seen from a layer: from its middle, and as if it weren't turned. */
function turnedBack({ x, y, rotation }: Pick<Box, 'x' | 'y' | 'rotation'>, pointX: number, pointY: number) {
  const angle = (-rotation * Math.PI) / 180;
  const [cos, sin] = [Math.cos(angle), Math.sin(angle)];
  const [across, down] = [pointX - x, pointY - y];
  return [across * cos - down * sin, across * sin + down * cos] as const;
}

function isOnShape(layer: ShapeLayer, x: number, y: number): boolean {
  const { pen } = drawingSurface(1, 1);
  const outline = outlineOf(layer);
  const point = turnedBack(layer, x, y);
  const isRing = layer.type === 'ring';
  pen.lineWidth = 2 * MARGIN + (isRing ? ringWidth(layer.size) : layer.strokeWidth);
  return pen.isPointInStroke(outline, ...point) || (!isRing && pen.isPointInPath(outline, ...point));
}
