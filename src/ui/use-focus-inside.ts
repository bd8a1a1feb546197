import type { RefObject } from 'preact';
import { useEffect, useRef } from 'preact/hooks';

/**
 * When `place` changes and takes the button away that held the focus, the element takes it, so that a keyboard or a
 * screen reader goes on where the player is.
 */
export function useFocusInside<Element extends HTMLElement>(place: unknown): RefObject<Element | null> {
  const ref = useRef<Element>(null);
  useEffect(() => {
    const element = ref.current;
    const page = element?.ownerDocument;
    const focused = page?.activeElement;
    // The browser itself lets go of what can no longer be reached only with its next frame.
    const isLost = focused === page?.body || focused?.closest('[inert]') || !focused?.checkVisibility();
    if (isLost) element?.focus({ preventScroll: true });
  }, [place]);
  return ref;
}
