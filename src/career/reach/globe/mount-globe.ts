import { nextFrame } from '../../../platform/frames';
import { isMotionless } from '../../../platform/page-life';
import { drawGlobe } from './draw-globe';
import { drag, glide, isGliding, speedOf, turnByKey, type View } from './turning';

const SMALLEST = 220;
/** The highest pixel density. More would be too slow on weak phones. */
const SHARPEST = 2;

/**
 * Lets the player turn the globe with a finger or with the arrow keys. It keeps turning for a moment afterwards. Returns
 * what takes its listeners away.
 */
export function mountGlobe(canvas: HTMLCanvasElement): (() => void) | undefined {
  const context = canvas.getContext('2d');
  if (!context) return undefined;

  let view: View = { longitude: -83, latitude: 11 };
  let speed = 0;
  let held: { x: number; y: number } | null = null;
  let isMoving = false;

  const draw = () => {
    // The canvas is hidden. It will be drawn when it has a size again.
    if (canvas.clientWidth === 0) return;
    const size = Math.max(SMALLEST, Math.round(canvas.clientWidth));
    const scale = Math.min(SHARPEST, devicePixelRatio || 1);
    const pixels = Math.round(size * scale);
    if (canvas.width !== pixels || canvas.height !== pixels)
      Object.assign(canvas, { width: pixels, height: pixels });
    context.setTransform(scale, 0, 0, scale, 0, 0);
    drawGlobe(context, size, view);
  };

  const step = () => {
    isMoving = false;
    if (!canvas.isConnected || held || !isGliding(speed)) return;
    ({ view, speed } = glide(view, speed));
    draw();
    move();
  };
  const move = () => {
    if (isMoving) return;
    isMoving = true;
    nextFrame(step);
  };
  canvas.onpointerdown = ({ clientX: x, clientY: y, pointerId }) => {
    speed = 0;
    held = { x, y };
    canvas.setPointerCapture(pointerId);
  };
  canvas.onpointermove = ({ clientX: x, clientY: y }) => {
    if (!held) return;
    view = drag(view, x - held.x, y - held.y);
    speed = speedOf(x - held.x);
    held = { x, y };
    draw();
  };
  canvas.onpointerup = canvas.onpointercancel = () => {
    held = null;
    if (!isMotionless()) move();
  };
  canvas.onkeydown = (event) => {
    const turned = turnByKey(view, event.key);
    if (!turned) return;
    event.preventDefault();
    speed = 0;
    view = turned;
    draw();
  };

  addEventListener('resize', draw, { passive: true });
  // It also reports the first size, before the page is drawn.
  const sizes = new ResizeObserver(draw);
  sizes.observe(canvas);

  return () => {
    removeEventListener('resize', draw);
    sizes.disconnect();
  };
}
