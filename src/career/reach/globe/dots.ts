import { landGrid } from '../../../data/land';

/** A point on land. */
interface Dot {
  /** In degrees. */
  longitude: number;
  /** The sine and cosine of its latitude, which every picture of the globe needs. */
  sine: number;
  cosine: number;
}

/** All points on land. They are worked out once, and only projected later. */
export const DOTS: readonly Dot[] = landGrid(3.2, { west: -179, east: 179, south: -79, north: 82 }).map(
  ([longitude, latitude]) => {
    const angle = (latitude * Math.PI) / 180;
    return { longitude, sine: Math.sin(angle), cosine: Math.cos(angle) };
  },
);
