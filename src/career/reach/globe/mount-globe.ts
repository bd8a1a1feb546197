import { nextFrame } from '../../../platform/frames';
import { isMotionless } from '../../../platform/page-life';
import { drawGlobe, type Shown } from './draw-globe';
import { approach, drag, glide, isGliding, speedOf, turnByKey, type View, viewOn } from './turning';

export interface Globe {
  /** Shows other lights or another place. The globe turns to a new place. */
  show(next: Shown): void;
  /** Removes all listeners. */
  leave(): void;
}

const SMALLEST = 220;
/** The highest pixel density. More would be too slow on weak phones. */
const SHARPEST = 2;

/** Lets the player turn the globe with a finger or with the arrow keys. It keeps turning for a moment afterwards. */
export function mountGlobe(canvas: HTMLCanvasElement, first: Shown): Globe | undefined {
  const context = canvas.getContext('2d');
  if (!context) return undefined;

  let shown = first;
  let view = viewOn(first.chosen);
  let speed = 0;
  let heading: View | null = null;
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
    drawGlobe(context, size, view, shown);
  };

  const step = () => {
    isMoving = false;
    if (!canvas.isConnected || held) return;
    if (heading) {
      view = approach(view, heading);
      if (view === heading) heading = null;
    } else if (isGliding(speed)) ({ view, speed } = glide(view, speed));
    else return;
    draw();
    move();
  };
  const move = () => {
    if (isMoving) return;
    isMoving = true;
    nextFrame(step);
  };
  const stop = () => {
    heading = null;
    speed = 0;
  };

  canvas.onpointerdown = ({ clientX: x, clientY: y, pointerId }) => {
    stop();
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
    stop();
    view = turned;
    draw();
  };

  addEventListener('resize', draw, { passive: true });
  // The observer reports the size before the page is drawn, so the first picture is drawn then.
  let isSized = false;
  const sizes = new ResizeObserver(() => {
    isSized = true;
    draw();
  });
  sizes.observe(canvas);

  return {
    show(next) {
      const isElsewhere = next.chosen !== shown.chosen;
      shown = next;
      if (isElsewhere) {
        stop();
        if (isMotionless()) view = viewOn(next.chosen);
        else {
          heading = viewOn(next.chosen);
          move();
        }
      }
      if (isSized) draw();
    },
    leave() {
      removeEventListener('resize', draw);
      sizes.disconnect();
    },
  };
}
