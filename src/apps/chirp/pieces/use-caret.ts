import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/** For the field that a screen is about: the player writes on behind what stands there already. */
export function useCaret(): RefObject<HTMLTextAreaElement | null> {
  const field = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => {
    const { current } = field;
    current!.focus({ preventScroll: true });
    current!.setSelectionRange(current!.value.length, current!.value.length);
  }, []);
  return field;
}
