import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'preact/hooks';
import { followFingers, followTurn, type Placed } from '../../../ui/follow-fingers';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { type CoverDesign, EDGE } from './design';
import css from './designer.module.css';
import {
  type Chosen,
  changeLayer,
  choose,
  chosen,
  chosenOf,
  type Layer,
  removeLayer,
  withLayer,
} from './edit';
import { fontsFor } from './paint/faces';
import { painterFor } from './paint/painter';
import { pictureOf, picturesReady } from './paint/pictures';
import { type Box, boxOf, isInBox, layerAt, putAt } from './place';

/** In real pixels, as large as the finished cover. */
const SIZE = 900;
const SIZE_ON_WEAK_PHONES = 600;
/** A finger that moves less than this, as a share of the cover, only taps. */
const STILL = 0.012;

const percent = (length: number): string => `${(length / EDGE) * 100}%`;

const placeOf = ({ x, y, rotation }: Box): Placed => ({ x: x / EDGE, y: y / EDGE, scale: 1, rot: rotation });

const isMoved = (from: Placed, to: Placed): boolean =>
  Math.hypot(to.x - from.x, to.y - from.y) > STILL ||
  Math.abs(to.scale - 1) > 0.02 ||
  Math.abs(to.rot - from.rot) > 1;

/**
 * The cover under the player's fingers. While they move a layer, only this is drawn again; the design changes when they
 * let go.
 */
export function CoverStage({ design }: { design: CoverDesign }) {
  const stage = useRef<HTMLDivElement>(null);
  const frame = useRef<HTMLDivElement>(null);
  const now = useLive(chosen);
  const [held, hold] = useState<Partial<Layer> | null>(null);
  const shown = now && held ? withLayer(design, now, held) : design;
  const layer = now && chosenOf(shown, now.kind);
  const box = now && layer && boxOf(now.kind, layer);

  const drop = (which: Chosen, fields: Partial<Layer> | null) => {
    hold(null);
    if (fields) changeLayer(which, fields);
  };

  const pointOf = ({ clientX, clientY }: PointerEvent) => {
    const { left, top, width, height } = frame.current!.getBoundingClientRect();
    return [((clientX - left) / width) * EDGE, ((clientY - top) / height) * EDGE] as const;
  };

  const press = (event: PointerEvent) => {
    if (!event.isPrimary) return;
    const point = pointOf(event);
    const seen = layerAt(design, ...point);
    // What is chosen stays under the finger, even if something lies above it.
    const isHeld = Boolean(box && isInBox(box, ...point, 10)) || seen !== null;
    const which = box && isInBox(box, ...point, 10) ? now : (seen ?? now);
    if (!which) return;
    const whole = (design[which.kind] as Layer[]).find(({ id }) => id === which.id);
    if (!whole) return chosen.set(null);
    if (which !== now) choose(which.kind, which.id);
    const from = placeOf(boxOf(which.kind, whole));
    let fields: Partial<Layer> | null = null;
    followFingers(event, {
      frame: frame.current!,
      stage: stage.current!,
      from,
      sizes: [0.02, 50],
      isHeld,
      beyond: 1,
      onMove(placed) {
        if (!fields && !isMoved(from, placed)) return;
        fields = putAt(which.kind, whole, placed);
        hold(fields);
      },
      onEnd() {
        drop(which, fields);
        if (fields) return;
        if (isHeld && seen) choose(seen.kind, seen.id);
        else if (!isHeld) chosen.set(null);
      },
    });
  };

  const turn = (event: PointerEvent) => {
    if (!event.isPrimary || !now || !layer || !box) return;
    event.stopPropagation();
    let fields: Partial<Layer> | null = null;
    followTurn(event, {
      stage: stage.current!,
      layer: (event.currentTarget as Element).parentElement!,
      from: box.rotation,
      onMove(rot, scale) {
        fields = putAt(now.kind, layer, { ...placeOf(box), rot, scale });
        hold(fields);
      },
      onEnd: () => drop(now, fields),
    });
  };

  return (
    <div ref={stage} class={css.work} onPointerDown={press}>
      <div ref={frame} class={css.cover}>
        <Canvas design={shown} />
        {held && box?.x === EDGE / 2 && <i class={css.middleDown} />}
        {held && box?.y === EDGE / 2 && <i class={css.middleAcross} />}
        {now && box && <Handles key={now.id} layer={now} box={box} isHeld={held !== null} onTurn={turn} />}
      </div>
    </div>
  );
}

interface HandlesProps {
  layer: Chosen;
  box: Box;
  isHeld: boolean;
  onTurn: (event: PointerEvent) => void;
}

/** The frame around the chosen layer, with the handles to turn, size and remove it. */
const Handles = ({ layer, box, isHeld, onTurn }: HandlesProps) => (
  <div
    class={css.chosen}
    style={{
      left: percent(box.x),
      top: percent(box.y),
      width: percent(box.width),
      height: percent(box.height),
      rotate: `${box.rotation}deg`,
    }}
  >
    {!isHeld && (
      <button
        type="button"
        aria-label="Remove from the cover"
        class={`${css.drop} rests-first`}
        onPointerDown={(event) => event.stopPropagation()}
        onClick={() => removeLayer(layer)}
      >
        <Icon name="xmark" />
      </button>
    )}
    <i class={css.turn} onPointerDown={onTurn}>
      <Icon name="up-right-and-down-left-from-center" />
    </i>
  </div>
);

/** Draws the cover once a frame at most. */
function Canvas({ design }: { design: CoverDesign }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const size = useMemo(
    () => (document.body.classList.contains('android-perf') ? SIZE_ON_WEAK_PHONES : SIZE),
    [],
  );
  const painter = useMemo(() => painterFor(size), []);
  useEffect(() => {
    const surface = canvas.current!;
    return () => {
      painter.release();
      surface.width = surface.height = 1;
    };
  }, []);
  const ready = useLive(picturesReady);
  const [fonts, setFonts] = useState(0);
  useEffect(() => {
    let isThere = true;
    void fontsFor(design.texts).then(() => isThere && setFonts((count) => count + 1));
    return () => {
      isThere = false;
    };
  }, [design.texts.map(({ font, bold, italic }) => `${font} ${bold} ${italic}`).join()]);
  useLayoutEffect(() => {
    const next = requestAnimationFrame(() => {
      const pen = canvas.current?.getContext('2d', { alpha: false });
      if (pen) painter.paint(pen, design, pictureOf);
    });
    return () => cancelAnimationFrame(next);
  }, [design, ready, fonts]);
  return <canvas ref={canvas} id="cd-canvas" width={size} height={size} role="img" aria-label="Your cover" />;
}
