import type { PictureShape } from '../../core/page';
import type { PhotoPart } from '../../platform/pictures';

/**
 * How the player has laid a photo into the frame. Nothing here is in pixels, so that it holds on every screen: places
 * on the photo are parts of its width and height, and so are ways across the frame.
 */
export interface Framing {
  /** What of the photo lies in the middle of the frame. */
  x: number;
  y: number;
  /** At 1 the photo just covers the frame. */
  zoom: number;
  /** Quarters, clockwise. */
  turns: number;
}

/** In parts of the frame. */
export type Way = readonly [across: number, down: number];

export const UNTOUCHED: Framing = { x: 0.5, y: 0.5, zoom: 1, turns: 0 };
export const CLOSEST = 4;

/** Width by height. */
export const ASPECTS: Record<PictureShape, number> = {
  '1:1': 1,
  '4:5': 4 / 5,
  '16:9': 16 / 9,
  '9:16': 9 / 16,
  round: 1,
};

/** The button for the shape goes round these. A round picture stays round. */
export function nextShape(shape: PictureShape): PictureShape {
  const next: Partial<Record<PictureShape, PictureShape>> = { '1:1': '4:5', '4:5': '16:9', round: 'round' };
  return next[shape] ?? '1:1';
}

/** How much of the photo's width and height the frame shows. */
export function shownSize({ zoom, turns }: Framing, photo: number, frame: number): Way {
  // To a photo on its side the frame lies on its side.
  const seen = turns % 2 ? 1 / frame : frame;
  return photo > seen ? [seen / photo / zoom, 1 / zoom] : [1 / zoom, photo / seen / zoom];
}

/** What the frame shows, to be cut out. */
export function shownPart(framing: Framing, photo: number, frame: number): PhotoPart {
  const [width, height] = shownSize(framing, photo, frame);
  return { x: framing.x - width / 2, y: framing.y - height / 2, width, height, turns: framing.turns };
}

/** The photo follows the finger, as far as it still covers the frame. */
export function moved(framing: Framing, way: Way, photo: number, frame: number): Framing {
  return covering(shifted(framing, way, photo, frame), photo, frame);
}

/** What lies under the fingers stays there. */
export function zoomed(framing: Framing, zoom: number, under: Way, photo: number, frame: number): Framing {
  const [across, down] = under;
  const centred = shifted(framing, [-across, -down], photo, frame);
  const nearer = { ...centred, zoom: Math.min(CLOSEST, Math.max(1, zoom)) };
  return moved(nearer, under, photo, frame);
}

function shifted(framing: Framing, [across, down]: Way, photo: number, frame: number): Framing {
  const [width, height] = shownSize(framing, photo, frame);
  const [right, below] = (
    [
      [across, down],
      [down, -across],
      [-across, -down],
      [-down, across],
    ] as const
  )[framing.turns]!;
  return { ...framing, x: framing.x - right * width, y: framing.y - below * height };
}

function covering(framing: Framing, photo: number, frame: number): Framing {
  const [width, height] = shownSize(framing, photo, frame);
  const within = (at: number, size: number) => Math.min(1 - size / 2, Math.max(size / 2, at));
  return { ...framing, x: within(framing.x, width), y: within(framing.y, height) };
}
