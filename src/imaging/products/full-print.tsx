import { useEffect, useState } from 'preact/hooks';
import type { ApparelFullPrint } from '../../core/record/merch';
import { loadPicture } from '../../platform/pictures';
import { shownPicture } from '../../ui/shown-pictures';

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

/** The width and height of the whole drawing. */
const ALL = 100;

/**
 * Where the picture lies on the product, and in which directions it can be moved. On posters and older clothes, a zoomed
 * picture grows from the middle of the product.
 */
export function usePrintPlace({ src, x = 50, y = 50, zoom = 1, fit }: ApparelFullPrint, isStudio: boolean) {
  const proportions = useProportions(shownPicture(src)) ?? 1;
  const across = (fit === 'contain' ? Math.min : Math.max)(ALL, ALL * proportions);
  const size = Math.min(2.5, Math.max(1, zoom || 1));
  const [before, after] = isStudio ? [size, 1] : [1, size];
  const [width, height] = [across * before, (across * before) / proportions];
  const start = (length: number, percent: number) =>
    ALL / 2 + (((ALL - length) * percent) / 100 - ALL / 2) * after;
  const isOther = (one: number, other: number) => Math.abs(one - other) > 0.5;
  return {
    place: { x: start(width, x), y: start(height, y), width: width * after, height: height * after },
    moves: { across: isOther(width, ALL), down: isOther(height, ALL) },
  };
}

/** A picture on the whole side of a garment. */
export function FullPrint({ print, isStudio }: { print: ApparelFullPrint; isStudio: boolean }) {
  const { place } = usePrintPlace(print, isStudio);
  return (
    <image
      href={shownPicture(print.src)}
      {...place}
      preserveAspectRatio={print.fit === 'contain' ? 'xMidYMid meet' : 'xMidYMid slice'}
    />
  );
}
