import { useEffect, useState } from 'preact/hooks';
import type { ApparelFullPrint } from '../../core/record/merch';
import { loadPicture } from '../../platform/pictures';
import { shownPicture } from '../../ui/shown-pictures';
import { type Area, POSTER } from './print-area';

const boundsOf = (type: string): Area => (type === 'poster' ? POSTER : [0, 0, 100, 100]);

/** Width divided by height. Null until the picture has loaded. */
function useProportions(src: string): number | null {
  const [known, setKnown] = useState<{ src: string; proportions: number } | null>(null);
  useEffect(() => {
    let isWanted = true;
    loadPicture(src).then(
      ({ naturalWidth, naturalHeight }) =>
        isWanted && setKnown({ src, proportions: naturalWidth / Math.max(1, naturalHeight) }),
      // A broken picture shows nothing, whatever its proportions.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [src]);
  return known?.src === src ? known.proportions : null;
}

/** Where the picture lies on the product, and in which directions it can be moved. */
export function usePrintPlace({ src, x = 50, y = 50, zoom = 1, fit }: ApparelFullPrint, type: string) {
  const [, , wide, high] = boundsOf(type);
  const proportions = useProportions(shownPicture(src)) ?? wide / high;
  const across = (fit === 'contain' ? Math.min : Math.max)(wide, high * proportions);
  const size = Math.min(2.5, Math.max(1, zoom || 1));
  const [width, height] = [across * size, (across * size) / proportions];
  const isOther = (one: number, other: number) => Math.abs(one - other) > 0.5;
  return {
    place: { x: ((wide - width) * x) / 100, y: ((high - height) * y) / 100, width, height },
    moves: { across: isOther(width, wide), down: isOther(height, high) },
  };
}

/** A picture on the whole side of a garment. */
export function FullPrint({ print, type }: { print: ApparelFullPrint; type: string }) {
  const [x, y, width, height] = boundsOf(type);
  const { place } = usePrintPlace(print, type);
  return (
    <svg aria-hidden="true" x={x} y={y} width={width} height={height}>
      <image
        href={shownPicture(print.src)}
        {...place}
        preserveAspectRatio={print.fit === 'contain' ? 'xMidYMid meet' : 'xMidYMid slice'}
      />
    </svg>
  );
}
