import type { RefObject } from 'preact';
import { useEffect, useLayoutEffect, useRef } from 'preact/hooks';
import { enterArea, type Spot, whereFocusIs } from './focus';

/**
 * When `place` changes and the focused button disappears, moves the focus into the element: to its title, or to where the
 * player was before they left it. The element needs `tabIndex={-1}`.
 */
export function useFocusInside<Element extends HTMLElement>(place: unknown): RefObject<Element | null> {
  const ref = useRef<Element>(null);
  const { current: left } = useRef(new WeakMap<Element, Spot>());
  useLayoutEffect(() => {
    const area = ref.current;
    if (area && place !== undefined) return () => void left.set(area, whereFocusIs());
  }, [place]);
  useEffect(() => {
    const area = ref.current;
    if (area && place !== undefined) enterArea(area, left.get(area));
  }, [place]);
  return ref;
}
