/*
 * Draws the photo in its frame and turns pointer and wheel events into moves and zooms. It keeps
 * only the fingers that are down and the start of a pinch. The framing belongs to the parent,
 * which gets each change through onMove or onZoom and passes the new framing back. Positions are
 * measured in shares of the frame, so a gesture means the same at any screen size.
 */
import { useRef } from 'preact/hooks';
import type { Photo } from '../../platform/pictures';
import { Icon } from '../../ui/icon';
import css from './crop.module.css';
import { type Framing, shownSize, type Way } from './framing';

interface PhotoStageProps {
  photo: Photo | null;
  isRound: boolean;
  /** What is transparent stays so. */
  keepsTransparency?: boolean;
  /** The width of the frame divided by its height. */
  frame: number;
  framing: Framing;
  /**
   * Gets the distance since the last event, not since the finger came down.
   */
  onMove: (way: Way) => void;
  /**
   * Gets a function because the wheel multiplies the zoom of the moment, which may be newer than
   * the one last rendered.
   */
  onZoom: (change: (now: number) => number) => void;
}

/** The photo behind its frame. The player moves it with one finger, and zooms with two or with the mouse. */
export function PhotoStage(props: PhotoStageProps) {
  const { photo, isRound, keepsTransparency, frame: aspect, framing, onMove, onZoom } = props;
  const frame = useRef<HTMLDivElement>(null);
  const fingers = useRef(new Map<number, Way>());
  /** How far apart the two fingers were when they came down, and the zoom at that moment. */
  const pinch = useRef({ apart: 1, zoom: 1 });

  // The middle of the frame is 0 and its edges are ±0.5: with the left edge at 100 and a width of
  // 400, a pointer at 300 gives 0.
  const inFrame = ({ clientX, clientY }: MouseEvent): Way => {
    const { left, top, width, height } = frame.current!.getBoundingClientRect();
    return [(clientX - left) / width - 0.5, (clientY - top) / height - 0.5];
  };
  const onPointerDown = (event: PointerEvent) => {
    if (!photo) return;
    // Capturing keeps the events coming when a finger slides off the stage. Otherwise its end
    // could be missed, and it would stay in the map as if still down.
    (event.currentTarget as HTMLElement).setPointerCapture(event.pointerId);
    const down = fingers.current.set(event.pointerId, inFrame(event));
    if (down.size === 2) pinch.current = { apart: distance([...down.values()], aspect), zoom: framing.zoom };
  };
  const onPointerMove = (event: PointerEvent) => {
    const down = fingers.current;
    const from = down.get(event.pointerId);
    // A mouse also moves without a button pressed, and then has no entry here.
    if (!from) return;
    const to = inFrame(event);
    // Stored before the distance is measured below. It also means that when one of two fingers
    // lifts, the other goes on from where it is and the photo doesn't jump.
    down.set(event.pointerId, to);
    if (down.size === 1) onMove([to[0] - from[0], to[1] - from[1]]);
    if (down.size !== 2) return;
    const { apart, zoom } = pinch.current;
    // Measured against the start of the pinch, so small errors don't add up. Fingers that go from
    // 0.2 to 0.4 apart at zoom 1.5 ask for 3.
    const next = (zoom * distance([...down.values()], aspect)) / apart;
    onZoom(() => next);
  };
  const onPointerEnd = (event: PointerEvent) => fingers.current.delete(event.pointerId);
  const onWheel = (event: WheelEvent) => {
    event.preventDefault();
    // A deltaY of -400 doubles the zoom and 400 halves it. As a power of two, the same way back
    // undoes a scroll within the limits.
    onZoom((now) => now * 2 ** (-event.deltaY / 400));
  };

  return (
    <div
      class={css.work}
      onPointerDown={onPointerDown}
      onPointerMove={onPointerMove}
      onPointerUp={onPointerEnd}
      onPointerCancel={onPointerEnd}
      onWheel={onWheel}
    >
      <div ref={frame} id="crop-frame" class={css.frame} style={{ '--aspect': aspect }}>
        {photo ? (
          <img
            src={photo.address}
            alt=""
            draggable={false}
            class={`${css.photo} ${keepsTransparency ? css.clear : ''}`}
            style={placeOf(photo, aspect, framing)}
          />
        ) : (
          <p role="status" class={`${css.wait} label`}>
            <Icon name="circle-notch" class="animate-spin text-[28px] text-violet" />
            PREPARING PHOTO
          </p>
        )}
        <div class={`${css.mask} ${isRound ? css.circle : ''}`} />
        <div class={css.corners} />
      </div>
    </div>
  );
}

/** The position of the photo on the screen, so that the frame shows exactly what will be kept. */
function placeOf({ width, height }: Photo, frame: number, { x, y, zoom, turns }: Framing) {
  // Measured at zoom 1, because the transform below scales by the zoom already.
  const [shown] = shownSize({ x, y, zoom: 1, turns }, width / height, frame);
  // The CSS width is a share of the frame's width, but a turned photo lies with its width along
  // the frame's height. A 16:9 photo turned in a 9:16 frame is shown whole, so its width is 16/9
  // of the frame's, about 178%. In the transform the last step applies first, so the photo shifts
  // along its own axes before it turns.
  const along = turns % 2 ? 1 / frame : 1;
  return {
    width: `${(100 * along) / shown}%`,
    transform: `translate(-50%, -50%) scale(${zoom}) rotate(${turns * 90}deg) translate(${(0.5 - x) * 100}%, ${(0.5 - y) * 100}%)`,
  };
}

/**
 * Multiplying by the aspect brings both axes to shares of the frame's height. The floor of 0.02
 * keeps the pinch from dividing by zero when two fingers meet.
 */
function distance([a, b]: readonly Way[], frame: number): number {
  return Math.max(0.02, Math.hypot((a![0] - b![0]) * frame, a![1] - b![1]));
}
