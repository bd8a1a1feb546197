import { useEffect, useRef } from 'preact/hooks';
import { later } from '../../../core/this-career';
import { useLive } from '../../../ui/use-live';
import type { CoverDesign } from './design';
import { type Painter, painterFor } from './paint/painter';
import { pictureOf, picturesReady } from './paint/pictures';

/** In real pixels: sharp at 64 pixels on most phones. */
const SIZE = 168;
/** A slider changes the design many times a second. Small covers follow when it rests. */
const REST_MS = 90;

let painter: Painter | null = null;

interface SmallCoverProps {
  /** A function is only called when the cover is drawn, not for every move of a slider. */
  design: CoverDesign | (() => CoverDesign);
}

export function SmallCover({ design }: SmallCoverProps) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const isDrawn = useRef(false);
  const ready = useLive(picturesReady);
  useEffect(() => {
    const draw = () => {
      const pen = canvas.current?.getContext('2d', { alpha: false });
      if (!pen) return;
      painter ??= painterFor(SIZE);
      painter.paint(pen, typeof design === 'function' ? design() : design, pictureOf);
      isDrawn.current = true;
    };
    return later(isDrawn.current ? REST_MS : 0, draw);
  }, [design, ready]);
  return <canvas ref={canvas} width={SIZE} height={SIZE} class="block size-[64px] shrink-0 rounded-[8px]" />;
}
