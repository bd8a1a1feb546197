import { landGrid, type Place } from '../../../data/land';
import { type LandDot, landByRegion } from '../../evolution/fans/lit-land';

/** A point on a sphere with radius 1. */
export interface Point {
  /** Towards longitude 0. `y` points to longitude 90, `z` to the north. */
  x: number;
  y: number;
  z: number;
}

const RADIANS = Math.PI / 180;

export function onBall([longitude, latitude]: Place): Point {
  const around = Math.cos(latitude * RADIANS);
  return {
    x: around * Math.cos(longitude * RADIANS),
    y: around * Math.sin(longitude * RADIANS),
    z: Math.sin(latitude * RADIANS),
  };
}

/** All points on land. They are worked out once, and only rotated later. */
export const DOTS: readonly (LandDot & Point)[] = landByRegion(
  landGrid(3.2, { west: -179, east: 179, south: -79, north: 82 }),
).map((dot) => ({ ...dot, ...onBall(dot.at) }));
