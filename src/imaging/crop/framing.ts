import type { PictureShape } from '../../core/page';
import type { PhotoPart } from '../../platform/pictures';

/**
 * How the player has positioned a photo in the frame. All values are relative, so that they work on every screen:
 * positions are shares of the photo, and distances are shares of the frame.
 */
export interface Framing {
  /** The point of the photo in the middle of the frame. */
  x: number;
  y: number;
  /** At 1, the photo just covers the frame. */
  zoom: number;
  /** Clockwise quarter turns. */
  turns: number;
}

/** A distance in shares of the frame. */
export type Way = readonly [across: number, down: number];

export const UNTOUCHED: Framing = { x: 0.5, y: 0.5, zoom: 1, turns: 0 };
export const CLOSEST = 4;

/** Width divided by height. */
export const ASPECTS: Record<PictureShape, number> = {
  '1:1': 1,
  '4:5': 4 / 5,
  '16:9': 16 / 9,
  '9:16': 9 / 16,
  round: 1,
};

/** The next shape when the player taps the button. Round pictures stay round. */
export function nextShape(shape: PictureShape): PictureShape {
  const next: Partial<Record<PictureShape, PictureShape>> = { '1:1': '4:5', '4:5': '16:9', round: 'round' };
  return next[shape] ?? '1:1';
}

/** The visible share of the photo's width and height. */
export function shownSize({ zoom, turns }: Framing, photo: number, frame: number): Way {
  // If the photo is turned, its width and height change places.
  const seen = turns % 2 ? 1 / frame : frame;
  return photo > seen ? [seen / photo / zoom, 1 / zoom] : [1 / zoom, photo / seen / zoom];
}

/** The visible part of the photo, for cropping. */
export function shownPart(framing: Framing, photo: number, frame: number): PhotoPart {
  const [width, height] = shownSize(framing, photo, frame);
  return { x: framing.x - width / 2, y: framing.y - height / 2, width, height, turns: framing.turns };
}

/** Moves the photo with the finger, but never so far that the frame shows its edge. */
export function moved(framing: Framing, way: Way, photo: number, frame: number): Framing {
  return covering(shifted(framing, way, photo, frame), photo, frame);
}

/** Zooms. The photo keeps its distance from the middle of the frame, as it is seen on the screen. */
export function zoomed(framing: Framing, wanted: number, photo: number, frame: number): Framing {
  const zoom = Math.min(CLOSEST, Math.max(1, wanted));
  const from = (at: number) => 0.5 + ((at - 0.5) * framing.zoom) / zoom;
  return covering({ ...framing, x: from(framing.x), y: from(framing.y), zoom }, photo, frame);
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
