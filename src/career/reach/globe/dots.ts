import { LAND, type Outline } from './land.data';

/** A point of land on a ball of radius 1. */
export interface Dot {
  /** Toward longitude 0, toward longitude 90 and toward the north. */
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

/** All land, worked out once: whoever turns the globe only turns these. */
export const DOTS: readonly Dot[] = gridOf(-79, 82).flatMap((latitude) =>
  gridOf(-179, 179)
    .filter((longitude) => LAND.some((outline) => isInside(outline, longitude, latitude)))
    .map((longitude) => onBall(longitude, latitude)),
);

function gridOf(first: number, last: number): number[] {
  return Array.from({ length: Math.floor((last - first) / STEP) + 1 }, (_, place) => first + place * STEP);
}

/** Walks the outline and counts the edges that lie to the east of the point. */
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
