import type { Place } from '../../../data/land';
import { isLit, type Lights } from '../../evolution/fans/lit-land';
import { CE_REGIONS } from '../../evolution/regions.data';
import { DOTS, onBall, type Point } from './dots';
import type { View } from './turning';

/** What the globe shows. */
export interface Shown {
  lights: Lights;
  /** The place with a ring around it. */
  chosen: Place;
}

/**
 * Draws the dots into a square with this many pixels. The sphere behind them is a separate element, because it never
 * changes.
 */
export function drawGlobe(canvas: CanvasRenderingContext2D, size: number, view: View, shown: Shown): void {
  const look = lookFrom(view, size / 2, 0.36 * size);
  canvas.clearRect(0, 0, size, size);
  drawDots(canvas, size, shown.lights, look);
  drawMark(canvas, look(onBall(shown.chosen)));
}

interface Seen {
  x: number;
  y: number;
  /** 1 in the middle of the globe, 0 at its edge, and negative on the far side. */
  depth: number;
}

type Look = (point: Point) => Seen;

function lookFrom({ longitude, latitude }: View, centre: number, radius: number): Look {
  const east = onBall([longitude, 0]);
  const { x: flat, z: tilt } = onBall([0, latitude]);
  return ({ x, y, z }) => {
    const toward = x * east.x + y * east.y;
    return {
      x: centre + radius * (y * east.x - x * east.y),
      y: centre - radius * (flat * z - tilt * toward),
      depth: tilt * z + flat * toward,
    };
  };
}

const COLOURS = Object.fromEntries(CE_REGIONS.map(({ id, colour }) => [id, colour]));

/** The number of shades. More make no visible difference. */
const SHADES = 6;

/**
 * Dots in the middle are larger and brighter than those at the edge. All dots of one look are drawn together, because
 * there are hundreds and the globe keeps turning.
 */
function drawDots(canvas: CanvasRenderingContext2D, size: number, lights: Lights, look: Look): void {
  const looks = new Map<string, { colour: string; power: number; path: Path2D }>();
  for (const dot of DOTS) {
    const { x, y, depth } = look(dot);
    if (depth <= 0) continue;
    const shade = Math.min(SHADES - 1, Math.floor(depth * SHADES));
    const lit = isLit(dot, lights);
    const name = `${dot.region} ${shade} ${lit}`;
    let drawn = looks.get(name);
    if (!drawn) {
      const power = (lit ? 1 : 0.26) * (0.35 + (0.65 * (shade + 1)) / SHADES);
      drawn = { colour: COLOURS[dot.region]!, power, path: new Path2D() };
      looks.set(name, drawn);
    }
    const radius = Math.max(0.5, (size / 430) * (1.15 + 0.7 * depth));
    drawn.path.moveTo(x + radius, y);
    drawn.path.arc(x, y, radius, 0, 2 * Math.PI);
  }
  for (const { colour, power, path } of looks.values()) {
    canvas.globalAlpha = power;
    canvas.fillStyle = colour;
    canvas.fill(path);
  }
  canvas.globalAlpha = 1;
}

function drawMark(canvas: CanvasRenderingContext2D, { x, y, depth }: Seen): void {
  if (depth <= 0.05) return;
  canvas.strokeStyle = '#fff';
  canvas.lineWidth = 1.5;
  canvas.beginPath();
  canvas.arc(x, y, 7, 0, 2 * Math.PI);
  canvas.stroke();
}
