import { LAND, type Outline } from './land.data';

/** A point on land. */
interface Dot {
  /** In degrees. */
  longitude: number;
  /** The sine and cosine of its latitude, which every picture of the globe needs. */
  sine: number;
  cosine: number;
}

/** The distance between two points, in degrees. */
const STEP = 3.2;

const line = (first: number, last: number): number[] =>
  Array.from({ length: Math.floor((last - first) / STEP) + 1 }, (_, place) => first + place * STEP);

const findDots = (): readonly Dot[] =>
  line(-79, 82).flatMap((latitude) => {
    const angle = (latitude * Math.PI) / 180;
    return line(-179, 179)
      .filter((longitude) => LAND.some((outline) => isInside(outline, [longitude, latitude])))
      .map((longitude) => ({ longitude, sine: Math.sin(angle), cosine: Math.cos(angle) }));
  });

let dots: readonly Dot[] | undefined;

/** All points on land, from south-west to north-east. They are worked out for the first globe, and only projected later. */
export function dotsOnLand(): readonly Dot[] {
  dots ??= findDots();
  return dots;
}

/** Whether a point lies inside an outline. Counts the edges to the east of it. */
function isInside(outline: Outline, [longitude, latitude]: Outline[number]): boolean {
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
