import { dotsOnLand } from './dots';
import type { View } from './turning';

const RADIANS = Math.PI / 180;

/** Draws the globe into a square with this many pixels. */
export function drawGlobe(canvas: CanvasRenderingContext2D, size: number, view: View): void {
  const centre = size / 2;
  const radius = 0.36 * size;
  canvas.clearRect(0, 0, size, size);
  drawBall(canvas, centre, radius);
  canvas.save();
  circle(canvas, centre, centre, radius - 1);
  canvas.clip();
  drawDots(canvas, size, view);
  canvas.restore();
}

function circle(canvas: CanvasRenderingContext2D, x: number, y: number, radius: number): void {
  canvas.beginPath();
  canvas.arc(x, y, radius, 0, 2 * Math.PI);
}

/** A white ball, lit from the upper left, with a faint shadow on the floor. */
function drawBall(canvas: CanvasRenderingContext2D, centre: number, radius: number): void {
  canvas.fillStyle = 'rgb(255 255 255 / 0.12)';
  canvas.beginPath();
  canvas.ellipse(centre, centre + 0.94 * radius, 0.67 * radius, 0.055 * radius, 0, 0, 2 * Math.PI);
  canvas.fill();
  const light = canvas.createRadialGradient(
    centre - 0.3 * radius,
    centre - 0.35 * radius,
    0.08 * radius,
    centre,
    centre,
    1.1 * radius,
  );
  light.addColorStop(0, '#fff');
  light.addColorStop(0.67, '#fff');
  light.addColorStop(0.9, '#f0f0f2');
  light.addColorStop(1, '#d2d2d8');
  circle(canvas, centre, centre, radius);
  canvas.fillStyle = light;
  canvas.fill();
  canvas.strokeStyle = '#dcdce0';
  canvas.lineWidth = 1;
  canvas.stroke();
}

/** Dots that face the player are larger and darker than those at the edge. */
function drawDots(canvas: CanvasRenderingContext2D, size: number, { longitude, latitude }: View): void {
  const centre = size / 2;
  const radius = 0.36 * size;
  const sine = Math.sin(latitude * RADIANS);
  const cosine = Math.cos(latitude * RADIANS);
  canvas.fillStyle = '#0b0b0d';
  for (const dot of dotsOnLand()) {
    const angle = (dot.longitude - longitude) * RADIANS;
    const toward = dot.cosine * Math.cos(angle);
    // 1 in the middle of the globe, 0 at its edge, and negative on the far side.
    const depth = sine * dot.sine + cosine * toward;
    if (depth <= 0) continue;
    const x = centre + radius * dot.cosine * Math.sin(angle);
    const y = centre - radius * (cosine * dot.sine - sine * toward);
    canvas.globalAlpha = Math.min(0.82, 0.19 + 0.63 * depth);
    circle(canvas, x, y, Math.max(0.45, (size / 430) * (1.05 + 0.48 * depth)));
    canvas.fill();
  }
}
