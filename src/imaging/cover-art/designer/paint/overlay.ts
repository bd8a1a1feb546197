/*
 * Draws the overlays that lie between the shapes and the texts of a cover, in EDGE units. The
 * painter looks a kind up in TEXTURES first and draws it on a sheet of its own, which it reuses
 * until kind or colour changes. Kinds found in PATTERNS are cheap enough to be drawn straight onto
 * the cover at each painting.
 */
import { EDGE, type OverlayKind } from '../design';
import type { Pen } from './background';

type Drawing = (pen: Pen, colour: string) => void;

/** The same figures every time, so that a cover looks the same whenever it is drawn. */
function steadyChance(): () => number {
  // Math.imul keeps the product within 32 bits and `>>> 0` makes the sum unsigned, so the result
  // is at least 0 and below 1. Another seed would change existing covers.
  let seed = 9341;
  return () => {
    seed = (Math.imul(seed, 1664525) + 1013904223) >>> 0;
    return seed / 2 ** 32;
  };
}

function dot(pen: Pen, x: number, y: number, radius: number): void {
  // Without this move, arc would join each dot to the previous one by a line, as they share one
  // path.
  pen.moveTo(x + radius, y);
  pen.arc(x, y, radius, 0, 2 * Math.PI);
}

const eachFrom = (first: number, step: number, act: (at: number) => void): void => {
  for (let at = first; at < EDGE; at += step) act(at);
};

/** Thousands of dots. They are drawn once and then kept. */
export const TEXTURES: Partial<Record<OverlayKind, Drawing>> = {
  grain(pen, colour) {
    const chance = steadyChance();
    pen.fillStyle = colour;
    for (let grain = 0; grain < 6_000; grain++) {
      // Between 0.2 and 1. The pen keeps the last value, so the caller has to save and restore it.
      pen.globalAlpha = 0.2 + 0.8 * chance();
      pen.fillRect(EDGE * chance(), EDGE * chance(), 1, 1);
    }
  },
  noise(pen, colour) {
    const chance = steadyChance();
    for (let grain = 0; grain < 3_200; grain++) {
      pen.globalAlpha = 0.2 + 0.7 * chance();
      // The order of the calls to chance decides the picture: opacity, colour, then x and y.
      pen.fillStyle = chance() > 0.5 ? colour : '#000000';
      pen.fillRect(EDGE * chance(), EDGE * chance(), 2, 2);
    }
  },
  halftone(pen, colour) {
    const chance = steadyChance();
    pen.fillStyle = colour;
    pen.beginPath();
    eachFrom(10, 18, (x) => eachFrom(10, 18, (y) => dot(pen, x, y, 2 + 4 * chance())));
    pen.fill();
  },
};

/**
 * These leave globalAlpha alone, because the painter has set it to the overlay's opacity.
 */
export const PATTERNS: Partial<Record<OverlayKind, Drawing>> = {
  vignette(pen) {
    const half = EDGE / 2;
    const shadow = pen.createRadialGradient(half, half, 80, half, half, 420);
    shadow.addColorStop(0, 'rgba(0,0,0,0)');
    shadow.addColorStop(1, 'rgba(0,0,0,0.9)');
    pen.fillStyle = shadow;
    pen.fillRect(0, 0, EDGE, EDGE);
  },
  lines(pen, colour) {
    strokeGrid(pen, colour, 0.7, 6, false);
  },
  dots(pen, colour) {
    pen.fillStyle = colour;
    pen.beginPath();
    eachFrom(8, 12, (x) => eachFrom(8, 12, (y) => dot(pen, x, y, 1.2)));
    pen.fill();
  },
  cross(pen, colour) {
    strokeGrid(pen, colour, 0.5, 20, true);
  },
};

function strokeGrid(pen: Pen, colour: string, width: number, step: number, isCrossed: boolean): void {
  pen.strokeStyle = colour;
  pen.lineWidth = width;
  pen.beginPath();
  eachFrom(0, step, (at) => {
    pen.moveTo(0, at);
    pen.lineTo(EDGE, at);
    if (!isCrossed) return;
    pen.moveTo(at, 0);
    pen.lineTo(at, EDGE);
  });
  pen.stroke();
}
