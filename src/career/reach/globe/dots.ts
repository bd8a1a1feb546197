import { LAND, type Outline } from './land.data';

/** A point on land, on a sphere with radius 1. */
export interface Dot {
  /** Towards longitude 0. `y` points to longitude 90, `z` to the north. */
  x: number;
  y: number;
  z: number;
}

const STEP = 3.2;
const RADIANS = Math.PI / 180;

export function onBall(longitude: number, latitude: number): Dot {
  const around = Math.cos(latitude * RADIANS);
  return {
    x: around * Math.cos(longitude * RADIANS),
    y: around * Math.sin(longitude * RADIANS),
    z: Math.sin(latitude * RADIANS),
  };
}

/** All points on land. They are worked out once, and only rotated later. */
export const DOTS: readonly Dot[] = gridOf(-79, 82).flatMap((latitude) =>
  gridOf(-179, 179)
    .filter((longitude) => LAND.some((outline) => isInside(outline, longitude, latitude)))
    .map((longitude) => onBall(longitude, latitude)),
);

function gridOf(first: number, last: number): number[] {
  return Array.from({ length: Math.floor((last - first) / STEP) + 1 }, (_, place) => first + place * STEP);
}

/** Whether a point lies inside an outline. Counts the edges to the east of it. */
export function isInside(outline: Outline, longitude: number, latitude: number): boolean {
  let inside = false;
  let [fromEast, fromNorth] = outline.at(-1)!;
  for (const [east, north] of outline) {
    const crosses = north > latitude !== fromNorth > latitude;
    const at = ((fromEast - east) * (latitude - north)) / (fromNorth - north) + east;
    if (crosses && longitude < at) inside = !inside;
    [fromEast, fromNorth] = [east, north];
  }
  return inside;
}
