/** The point in the middle of the visible side, in degrees. */
export interface View {
  longitude: number;
  latitude: number;
}

const STEEPEST = 55;
/** Degrees for each pixel of a drag. */
const EAST = 0.55;
const NORTH = 0.22;
/** The speed that is left after each frame. Below `SLOWEST`, the globe stops. */
const FRICTION = 0.93;
const SLOWEST = 0.08;

/** The same longitude between -180 and 180. */
const wrap = (longitude: number): number => ((longitude + 540) % 360) - 180;

const tilted = (latitude: number): number => Math.min(STEEPEST, Math.max(-STEEPEST, latitude));

/** The view after a drag. The land follows the finger. */
export function drag({ longitude, latitude }: View, right: number, down: number): View {
  return { longitude: wrap(longitude - EAST * right), latitude: tilted(latitude + NORTH * down) };
}

/** The speed after the finger has left the globe, in degrees for each frame. */
export const speedOf = (right: number): number => -EAST * right;

export const isGliding = (speed: number): boolean => Math.abs(speed) >= SLOWEST;

export function glide(view: View, speed: number): { view: View; speed: number } {
  return { view: { ...view, longitude: wrap(view.longitude + speed) }, speed: speed * FRICTION };
}

const KEYS: Record<string, View> = {
  ArrowLeft: { longitude: -12, latitude: 0 },
  ArrowRight: { longitude: 12, latitude: 0 },
  ArrowUp: { longitude: 0, latitude: 10 },
  ArrowDown: { longitude: 0, latitude: -10 },
};

export function turnByKey({ longitude, latitude }: View, key: string): View | undefined {
  const by = KEYS[key];
  return by && { longitude: wrap(longitude + by.longitude), latitude: tilted(latitude + by.latitude) };
}
