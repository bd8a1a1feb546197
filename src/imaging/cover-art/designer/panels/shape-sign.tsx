/*
 * Draws a shape's sign in the current text colour: a polygon if the type has corners, a path for
 * the crescent, otherwise a circle or ring.
 */
import type { ShapeKind } from '../design';
import { CORNERS } from '../paint/shapes';

/** A shape as a small sign for its button. */
export const ShapeSign = ({ type }: { type: ShapeKind }) => (
  <svg viewBox="-54 -54 108 108" width="100%" fill="currentColor" aria-hidden="true">
    {CORNERS[type] ? (
      <polygon points={CORNERS[type](50).join(' ')} />
    ) : type === 'crescent' ? (
      <path d="M40.5 29.4A50 50 0 1 1 40.5-29.4L50.6-13.2A40 40 0 1 0 50.6 23.2Z" />
    ) : (
      <circle r={type === 'ring' ? 41 : 50} {...(type === 'ring' && RING)} stroke="currentColor" />
    )}
  </svg>
);

/**
 * Reaches from 41 - 9 = 32 to 41 + 9 = 50, level with the disc.
 */
const RING = { fill: 'none', 'stroke-width': 18 };
