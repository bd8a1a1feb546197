import type { ShapeKind, ShapeLayer } from '../design';

type Point = readonly [x: number, y: number];

/** Points around the middle, the first one at `from` degrees. 0 is on the right, and -90 on top. */
const around = (count: number, from: number, radius: (place: number) => number): Point[] =>
  Array.from({ length: count }, (_, place) => {
    const angle = ((from + (360 / count) * place) * Math.PI) / 180;
    return [radius(place) * Math.cos(angle), radius(place) * Math.sin(angle)];
  });

const even = (count: number, from: number) => (r: number) => around(count, from, () => r);

/** The corners of each shape, in a square from -r to r. */
export const CORNERS: Partial<Record<ShapeKind, (r: number) => readonly Point[]>> = {
  square: (r) => [
    [-r, -r],
    [r, -r],
    [r, r],
    [-r, r],
  ],
  triangle: (r) => [
    [0, -r],
    [r, r],
    [-r, r],
  ],
  diamond: even(4, -90),
  hexagon: even(6, -30),
  pentagon: even(5, -90),
  octagon: even(8, -22.5),
  star: (r) => around(10, -90, (place) => (place % 2 ? 0.42 * r : r)),
  cross(r) {
    const a = 0.32 * r;
    return [
      [-a, -r],
      [a, -r],
      [a, -a],
      [r, -a],
      [r, a],
      [a, a],
      [a, r],
      [-a, r],
      [-a, a],
      [-r, a],
      [-r, -a],
      [-a, -a],
    ];
  },
  arrow: (r) => [
    [0, -r],
    [0.6 * r, 0],
    [0.25 * r, 0],
    [0.25 * r, r],
    [-0.25 * r, r],
    [-0.25 * r, 0],
    [-0.6 * r, 0],
  ],
};

/** The outline of a shape around the origin. */
export function outlineOf({ type, size }: Pick<ShapeLayer, 'type' | 'size'>): Path2D {
  const path = new Path2D();
  const r = size / 2;
  const corners = CORNERS[type]?.(r);
  if (corners) {
    for (const corner of corners) path.lineTo(...(corner as [number, number]));
    path.closePath();
  } else if (type === 'crescent') {
    path.arc(0, 0, r, 0.2 * Math.PI, 1.8 * Math.PI);
    path.arc(0.3 * r, 0.1 * r, 0.8 * r, 1.85 * Math.PI, 0.15 * Math.PI, true);
    path.closePath();
  } else path.arc(0, 0, r, 0, 2 * Math.PI);
  return path;
}

/** The width of the line that draws a ring. */
export const ringWidth = (size: number): number => Math.max(8, 0.18 * size);

export const SHAPES: readonly (readonly [type: ShapeKind, name: string])[] = [
  ['circle', 'Circle'],
  ['triangle', 'Triangle'],
  ['square', 'Square'],
  ['diamond', 'Diamond'],
  ['hexagon', 'Hexagon'],
  ['star', 'Star'],
  ['pentagon', 'Pentagon'],
  ['ring', 'Ring'],
  ['cross', 'Cross'],
  ['arrow', 'Arrow'],
  ['crescent', 'Crescent'],
  ['octagon', 'Octagon'],
];
