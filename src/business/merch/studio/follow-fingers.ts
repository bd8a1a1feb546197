import { within } from '../../../core/numbers';
import { holdPage } from '../../../ui/hold-page';

/** The place of a layer on a design. */
export interface Placed {
  /** The middle, as shares of the width and height of the design. */
  x: number;
  y: number;
  scale: number;
  /** Degrees, clockwise. */
  rot: number;
}

interface Gesture {
  /** The area that `x` and `y` refer to. */
  frame: Element;
  /** A second finger counts only inside this element. On other ones, it does what it always does. */
  stage: Element;
  from: Placed;
  sizes: readonly [smallest: number, largest: number];
  /** Whether one finger moves the layer. If it touched the space beside it, only two fingers change it. */
  isHeld?: boolean;
  /** Two fingers leave the layer in its place, and what is left of them doesn't move it any more. */
  isPinned?: boolean;
  onMove: (placed: Placed) => void;
  /** Called when the last finger is lifted, or when the phone takes the touch away. Null if nothing has changed. */
  onEnd?: (placed: Placed | null) => void;
}

/** Moves a layer with one finger, and sizes and turns it with two, as photo apps do. */
export function followFingers(first: PointerEvent, gesture: Gesture): void {
  const { frame, stage, sizes, isHeld = true, isPinned, onMove, onEnd } = gesture;
  let { from } = gesture;
  let placed: Placed | null = null;
  let hadTwo = false;
  whileTouched(first, stage, {
    begin() {
      from = placed ?? from;
    },
    move(now, began) {
      hadTwo ||= now.two;
      if (!now.two && (!isHeld || (isPinned && hadTwo))) return;
      const { width, height } = frame.getBoundingClientRect();
      const stays = isPinned && now.two;
      placed = {
        x: stays ? from.x : within(0, from.x + (now.x - began.x) / width, 1),
        y: stays ? from.y : within(0, from.y + (now.y - began.y) / height, 1),
        scale: now.two ? within(sizes[0], (from.scale * now.apart) / began.apart, sizes[1]) : from.scale,
        rot: now.two ? from.rot + turnBetween(began.angle, now.angle) : from.rot,
      };
      onMove(placed);
    },
    end: () => onEnd?.(placed),
  });
}

interface Turn {
  stage: Element;
  /** The layer, which turns about its middle. */
  layer: Element;
  from: number;
  /** `scale` says how much farther from the middle the finger is than at first. */
  onMove: (rot: number, scale: number) => void;
  onEnd: (rot: number | null) => void;
}

/** Turns a layer by a handle beside it, and can size it as well. */
export function followTurn(first: PointerEvent, { stage, layer, from, onMove, onEnd }: Turn): void {
  const { left, top, width, height } = layer.getBoundingClientRect();
  const fromMiddle = ({ x, y }: Touch) => [x - left - width / 2, y - top - height / 2] as const;
  let rot: number | null = null;
  whileTouched(first, stage, {
    move(now, began) {
      if (now.two) return;
      const [before, after] = [fromMiddle(began), fromMiddle(now)];
      rot = from + turnBetween(degrees(...before), degrees(...after));
      onMove(rot, Math.hypot(...after) / Math.max(1, Math.hypot(...before)));
    },
    end: () => onEnd(rot),
  });
}

const degrees = (x: number, y: number): number => (Math.atan2(y, x) * 180) / Math.PI;

/** The shorter way from one angle to another, so that a layer doesn't jump when an angle passes 180 degrees. */
const turnBetween = (from: number, to: number): number => ((((to - from + 180) % 360) + 360) % 360) - 180;

/** Where the fingers are together. */
interface Touch {
  x: number;
  y: number;
  two: boolean;
  apart: number;
  angle: number;
}

function touchOf(fingers: ReadonlyMap<number, PointerEvent>): Touch {
  const [one, two = one] = [...fingers.values()] as [PointerEvent, PointerEvent?];
  const [across, down] = [two.clientX - one.clientX, two.clientY - one.clientY];
  return {
    x: one.clientX + across / 2,
    y: one.clientY + down / 2,
    two: fingers.size > 1,
    apart: Math.max(1, Math.hypot(across, down)),
    angle: degrees(across, down),
  };
}

interface Steps {
  /** Called whenever a finger joins or leaves. */
  begin?: () => void;
  move: (now: Touch, began: Touch) => void;
  end: () => void;
}

function whileTouched(first: PointerEvent, stage: Element, { begin, move, end }: Steps): void {
  first.preventDefault();
  // The layer may be drawn anew meanwhile, and a mouse may leave the window.
  stage.setPointerCapture(first.pointerId);
  const fingers = new Map([[first.pointerId, first]]);
  let began = touchOf(fingers);
  const beginAgain = () => {
    began = touchOf(fingers);
    begin?.();
  };
  const listening = new AbortController();
  const { signal } = listening;
  const press = (finger: PointerEvent) => {
    if (fingers.size > 1 || !stage.contains(finger.target as Node)) return;
    fingers.set(finger.pointerId, finger);
    beginAgain();
  };
  const follow = (finger: PointerEvent) => {
    if (!fingers.has(finger.pointerId)) return;
    fingers.set(finger.pointerId, finger);
    move(touchOf(fingers), began);
  };
  const lift = ({ pointerId }: PointerEvent) => {
    if (!fingers.delete(pointerId)) return;
    if (fingers.size > 0) {
      beginAgain();
      return;
    }
    listening.abort();
    end();
  };
  addEventListener('pointerdown', press, { signal });
  addEventListener('pointermove', follow, { signal });
  addEventListener('touchmove', (event) => holdPage(event, began), { signal, passive: false });
  addEventListener('pointerup', lift, { signal });
  addEventListener('pointercancel', lift, { signal });
}
