import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/** Scrolls to the top when `shown` changes. */
export function useBackToTop(scroller: RefObject<HTMLElement | null> | null, shown: unknown): void {
  const isNew = useRef(true);
  useLayoutEffect(() => {
    // A new page is at the top anyway. Setting its position now would make the browser lay it out twice.
    if (!isNew.current && scroller?.current) scroller.current.scrollTop = 0;
    isNew.current = false;
  }, [shown]);
}
