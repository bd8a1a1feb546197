import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

/** For the main text field of a screen: puts the cursor after the text that is already there. */
export function useCaret(): RefObject<HTMLTextAreaElement | null> {
  const field = useRef<HTMLTextAreaElement>(null);
  useLayoutEffect(() => {
    const { current } = field;
    current!.focus({ preventScroll: true });
    current!.setSelectionRange(current!.value.length, current!.value.length);
  }, []);
  return field;
}
