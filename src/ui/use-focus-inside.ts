import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

/**
 * When `place` changes and the focused button disappears, moves the focus to the element. A keyboard or screen reader
 * then continues where the player is.
 */
export function useFocusInside<Element extends HTMLElement>(place: unknown): RefObject<Element | null> {
  const ref = useRef<Element>(null);
  useEffect(() => {
    const element = ref.current;
    const page = element?.ownerDocument;
    const focused = page?.activeElement;
    // The browser only drops the focus in the next frame, so check whether the focused element can still be reached.
    const isLost = focused === page?.body || focused?.closest('[inert]') || !focused?.checkVisibility();
    if (isLost) element?.focus({ preventScroll: true });
  }, [place]);
  return ref;
}
