export interface Drag {
  x: number;
  y: number;
  opacity: number;
}

/** Where a card that is held stands after the finger moved by this many pixels; null where it does not follow. */
export function followFinger(dx: number, dy: number): Drag | null {
  if (Math.abs(dx) > Math.abs(dy) && Math.abs(dx) > 6) {
    return { x: dx, y: 0, opacity: Math.max(0, 1 - Math.abs(dx) / 220) };
  }
  return dy < 0 ? { x: 0, y: dy, opacity: Math.max(0, 1 + dy / 110) } : null;
}

export function isSwipedAway(dx: number, dy: number): boolean {
  return dy < -32 || Math.abs(dx) > 80;
}
