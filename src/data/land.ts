import { LAND, type Outline } from './land.data';

/** A point on the map, in degrees. */
export type Place = readonly [east: number, north: number];

interface Frame {
  west: number;
  east: number;
  south: number;
  north: number;
}

/** A grid of points on land, from south-west to north-east. */
export const landGrid = (step: number, { west, east, south, north }: Frame): readonly Place[] =>
  gridOf(south, north, step).flatMap((latitude) =>
    gridOf(west, east, step)
      .map((longitude): Place => [longitude, latitude])
      .filter((place) => LAND.some((outline) => isInside(outline, place))),
  );

const gridOf = (first: number, last: number, step: number): number[] =>
  Array.from({ length: Math.floor((last - first) / step) + 1 }, (_, place) => first + place * step);

/** Whether a point lies inside an outline. Counts the edges to the east of it. */
function isInside(outline: Outline, [longitude, latitude]: Place): boolean {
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
