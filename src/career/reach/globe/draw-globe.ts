import { DOTS, type Dot, onBall } from './dots';
import type { View } from './turning';

/** Fans in one place. */
export interface Light extends View {
  /** From 0 for no fans to 1. */
  strength: number;
  isChosen: boolean;
}

const LAND = '#0c0b10';
const VIOLET = '168 85 247';

/**
 * Draws the dots and lights into a square with this many pixels. The sphere behind them is a separate element, because
 * it never changes.
 */
export function drawGlobe(
  canvas: CanvasRenderingContext2D,
  size: number,
  view: View,
  lights: readonly Light[],
): void {
  const radius = 0.36 * size;
  const look = lookFrom(view, size / 2, radius);
  canvas.clearRect(0, 0, size, size);
  canvas.save();
  circle(canvas, size / 2, size / 2, radius - 1);
  canvas.clip();
  for (const light of lights) drawGlow(canvas, light, radius, look);
  drawDots(canvas, size, look);
  canvas.restore();
  for (const light of lights) if (light.isChosen) drawMark(canvas, light, look);
}

interface Seen {
  x: number;
  y: number;
  /** 1 in the middle of the globe, 0 at its edge, and negative on the far side. */
  depth: number;
}

type Look = (point: Dot) => Seen;

function lookFrom({ longitude, latitude }: View, centre: number, radius: number): Look {
  const east = onBall(longitude, 0);
  const { x: flat, z: tilt } = onBall(0, latitude);
  return ({ x, y, z }) => {
    const toward = x * east.x + y * east.y;
    return {
      x: centre + radius * (y * east.x - x * east.y),
      y: centre - radius * (flat * z - tilt * toward),
      depth: tilt * z + flat * toward,
    };
  };
}

function circle(canvas: CanvasRenderingContext2D, x: number, y: number, radius: number): void {
  canvas.beginPath();
  canvas.arc(x, y, radius, 0, 2 * Math.PI);
}

/** A coloured glow around places with fans. */
function drawGlow(canvas: CanvasRenderingContext2D, light: Light, radius: number, look: Look): void {
  const { x, y, depth } = look(onBall(light.longitude, light.latitude));
  if (depth <= 0 || light.strength === 0) return;
  const reach = radius * (0.14 + 0.34 * light.strength);
  const glow = canvas.createRadialGradient(x, y, 0, x, y, reach);
  const power = (0.25 + 0.55 * light.strength) * Math.min(1, 1.4 * depth);
  glow.addColorStop(0, `rgb(${VIOLET} / ${power})`);
  glow.addColorStop(0.5, `rgb(${VIOLET} / ${0.3 * power})`);
  glow.addColorStop(1, `rgb(${VIOLET} / 0)`);
  canvas.fillStyle = glow;
  circle(canvas, x, y, reach);
  canvas.fill();
}

/** The number of shades. More make no visible difference. */
const SHADES = 12;

/**
 * Dots in the middle are larger and darker than those at the edge. All dots of one shade are drawn together, because
 * there are hundreds and the globe keeps turning.
 */
function drawDots(canvas: CanvasRenderingContext2D, size: number, look: Look): void {
  const shades = Array.from({ length: SHADES }, () => new Path2D());
  for (const dot of DOTS) {
    const { x, y, depth } = look(dot);
    if (depth <= 0) continue;
    const shade = shades[Math.min(SHADES - 1, Math.floor(depth * SHADES))]!;
    const radius = Math.max(0.45, (size / 430) * (1.05 + 0.48 * depth));
    shade.moveTo(x + radius, y);
    shade.arc(x, y, radius, 0, 2 * Math.PI);
  }
  canvas.fillStyle = LAND;
  for (const [place, shade] of shades.entries()) {
    canvas.globalAlpha = Math.min(0.82, 0.19 + (0.63 * (place + 0.5)) / SHADES);
    canvas.fill(shade);
  }
  canvas.globalAlpha = 1;
}

function drawMark(canvas: CanvasRenderingContext2D, light: Light, look: Look): void {
  const { x, y, depth } = look(onBall(light.longitude, light.latitude));
  if (depth <= 0.05) return;
  canvas.fillStyle = `rgb(${VIOLET})`;
  circle(canvas, x, y, 3);
  canvas.fill();
  canvas.strokeStyle = `rgb(${VIOLET} / ${0.75 * depth})`;
  canvas.lineWidth = 1.5;
  circle(canvas, x, y, 8);
  canvas.stroke();
}
