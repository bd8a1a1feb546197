/*
 * Shows the cover and turns touches and arrow keys into moves of its layers. A press finds the
 * topmost layer and remembers where it was grabbed, and moves then go through `dragLayer`, whose
 * new design comes back as a prop. `Canvas` repaints when the design, the chosen layer, the
 * pictures or the fonts change. Positions are in pixels of the design, whatever size the canvas
 * has on the screen.
 */
import type { ComponentChildren } from 'preact';
import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { showToast } from '../../../core/page';
import { sentence } from '../../../i18n/sentence';
import { useLive } from '../../../ui/use-live';
import { type CoverDesign, EDGE } from './design';
import css from './designer.module.css';
import { dragLayer } from './edit';
import { recordStep } from './history';
import { layerName } from './layer-name';
import { fontsFor } from './paint/faces';
import { painterFor } from './paint/painter';
import { pictureOf, picturesReady } from './paint/pictures';
import { layerAt } from './place';
import { type Chosen, choose, chosen, type Layer } from './selection';

/** In real pixels, as large as the finished cover. */
const SIZE = 900;
const SIZE_ON_WEAK_PHONES = 600;

/** A fiftieth of the cover for each press. */
const NUDGE = EDGE / 50;
const NUDGES: Readonly<Record<string, readonly [across: number, down: number]>> = {
  ArrowLeft: [-NUDGE, 0],
  ArrowRight: [NUDGE, 0],
  ArrowUp: [0, -NUDGE],
  ArrowDown: [0, NUDGE],
};

/**
 * Undefined if the chosen layer is no longer in the design.
 */
const layerOf = (design: CoverDesign, { kind, id }: Chosen): Layer | undefined =>
  (design[kind] as Layer[]).find((each) => each.id === id);

/** Where the finger is on the cover. */
function pointOf({ clientX, clientY, currentTarget }: PointerEvent) {
  // On a cover shown 300 wide, a finger 75 from its left edge is at 75 / 300 × 600 = 150. A cover
  // without a size counts as 1, to avoid dividing by zero.
  const { left, top, width, height } = (currentTarget as Element).getBoundingClientRect();
  return [((clientX - left) / (width || 1)) * EDGE, ((clientY - top) / (height || 1)) * EDGE] as const;
}

/** The cover under the player's finger, which chooses a layer and moves it. Arrow keys move the chosen layer, too. */
export function CoverStage({ design }: { design: CoverDesign }) {
  // A ref, because grabbing a layer alone needs no new drawing.
  const held = useRef<{ which: Chosen; across: number; down: number } | null>(null);
  const [said, setSaid] = useState<ComponentChildren>(null);

  const press = (event: PointerEvent) => {
    if (!event.isPrimary) return;
    event.preventDefault();
    // Recorded before anything moves, and not again in `move`, so that a whole drag is one step.
    recordStep();
    const [x, y] = pointOf(event);
    const which = layerAt(design, x, y);
    if (!which) return chosen.set(null);
    choose(which.kind, which.id);
    const layer = layerOf(design, which)!;
    // The distance between finger and layer. If a layer at 300 is grabbed at 320, a finger at 350
    // puts it at 330, so it doesn't jump under the finger.
    held.current = { which, across: x - layer.x, down: y - layer.y };
    // The moves keep coming even when the finger leaves the cover.
    (event.currentTarget as Element).setPointerCapture(event.pointerId);
  };
  const move = (event: PointerEvent) => {
    if (!held.current || !event.isPrimary) return;
    const { which, across, down } = held.current;
    const [x, y] = pointOf(event);
    dragLayer(which, x - across, y - down);
  };
  const lift = ({ isPrimary }: PointerEvent) => {
    if (isPrimary) held.current = null;
  };
  const nudge = (event: KeyboardEvent) => {
    const way = NUDGES[event.key];
    const which = chosen.value;
    const layer = which && layerOf(design, which);
    // Other keys keep their usual effect, and so do the arrows while no layer is chosen.
    if (!way || !layer) return;
    event.preventDefault();
    recordStep();
    // Worked out here, because `design` still holds the old position after the drag.
    const [x, y] = [layer.x + way[0], layer.y + way[1]];
    dragLayer(which, x, y);
    setSaid(whereabouts(layerName(design, which.kind, layer), x, y));
  };

  return (
    <div class={css.work}>
      <Canvas
        design={design}
        onPointerDown={press}
        onPointerMove={move}
        onPointerUp={lift}
        onPointerCancel={lift}
        onKeyDown={nudge}
      />
      <p role="status" class="sr-only">
        {said}
      </p>
    </div>
  );
}

/** Eyes see where the arrow keys have moved a layer, and this says it. */
function whereabouts(name: string, x: number, y: number): ComponentChildren {
  // One press moves a layer by 12, which is two percent: from 300 to 312 is from 50% to 52%.
  const percent = (at: number) => Math.round((100 * at) / EDGE);
  return sentence`${<bdi key="name">{name}</bdi>}: ${percent(x)}% from the left, ${percent(y)}% from the top`;
}

interface Controls
  extends Record<
    'onPointerDown' | 'onPointerMove' | 'onPointerUp' | 'onPointerCancel',
    (event: PointerEvent) => void
  > {
  onKeyDown: (event: KeyboardEvent) => void;
}

/** Draws the cover once a frame at most. */
function Canvas({ design, ...controls }: { design: CoverDesign } & Controls) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const size = useMemo(
    () => (document.body.classList.contains('android-perf') ? SIZE_ON_WEAK_PHONES : SIZE),
    [],
  );
  // One painter for the whole life of the canvas. The effect below releases it at the end.
  const painter = useMemo(() => painterFor(size), []);
  useEffect(() => {
    const surface = canvas.current!;
    return () => {
      painter.release();
      // Shrinking the canvas lets go of its pixel memory without waiting for the garbage
      // collector.
      surface.width = surface.height = 1;
    };
  }, []);
  const now = useLive(chosen);
  const ready = useLive(picturesReady);
  // The number itself means nothing. A change of it causes a repaint once the fonts have been
  // tried, even if one failed.
  const [fonts, setFonts] = useState(0);
  useEffect(() => {
    // Keeps an outdated answer from counting, after the fonts have changed again or the stage is
    // gone.
    let isThere = true;
    void fontsFor(design.texts).then((areThere) => {
      if (!isThere) return;
      setFonts((count) => count + 1);
      if (!areThere)
        showToast('Load Failed', "The font didn't load, so your cover has another one.", 'error');
    });
    return () => {
      isThere = false;
    };
  }, [design.texts.map(({ font, bold, italic }) => `${font} ${bold} ${italic}`).join()]);
  // Several changes before the next frame lead to one painting, since each cancels the request of
  // the one before.
  useLayoutEffect(() => {
    const next = requestAnimationFrame(() => {
      const pen = canvas.current?.getContext('2d', { alpha: false });
      if (pen) painter.paint(pen, design, pictureOf, now);
    });
    return () => cancelAnimationFrame(next);
  }, [design, now, ready, fonts]);
  return (
    <canvas
      ref={canvas}
      id="cd-canvas"
      width={size}
      height={size}
      role="img"
      tabIndex={0}
      aria-label="Your cover"
      aria-description={design.texts.map(({ text }) => text).join(', ')}
      {...controls}
    />
  );
}
