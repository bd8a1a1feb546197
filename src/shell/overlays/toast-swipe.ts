export interface Drag {
  x: number;
  y: number;
  opacity: number;
}

/**
 * The position of a dragged notice after the finger has moved by this many pixels. Null in directions in which it
 * doesn't follow.
 */
export function followFinger(dx: number, dy: number): Drag | null {
  if (Math.abs(dx) > Math.abs(dy) && Math.abs(dx) > 6) {
    return { x: dx, y: 0, opacity: Math.max(0, 1 - Math.abs(dx) / 220) };
  }
  return dy < 0 ? { x: 0, y: dy, opacity: Math.max(0, 1 + dy / 110) } : null;
}

export function isSwipedAway(dx: number, dy: number): boolean {
  return dy < -32 || Math.abs(dx) > 80;
}
