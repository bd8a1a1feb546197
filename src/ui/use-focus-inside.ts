import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

/**
 * When `page` changes and takes the button away that held the focus, the element takes it, so that a keyboard or a
 * screen reader goes on where the player is.
 */
export function useFocusInside<Element extends HTMLElement>(page: unknown): RefObject<Element | null> {
  const ref = useRef<Element>(null);
  useEffect(() => {
    const element = ref.current;
    if (element?.ownerDocument.activeElement === element?.ownerDocument.body)
      element?.focus({ preventScroll: true });
  }, [page]);
  return ref;
}
