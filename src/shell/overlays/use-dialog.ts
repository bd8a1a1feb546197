import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';

interface Dialog {
  element: HTMLElement;
  level: number;
}

const open: Dialog[] = [];

/**
 * For anything on top of the game that needs an answer. While `shown` is set, the keyboard focus stays inside the
 * element; afterwards it returns to where it was. Use `liesInFront` to let the back button close it.
 */
export function useDialog<Element extends HTMLElement>(
  shown: unknown,
  level: number,
): RefObject<Element | null> {
  const ref = useRef<Element>(null);
  useLayoutEffect(() => {
    if (shown && ref.current) return enter({ element: ref.current, level });
  }, [shown]);
  return ref;
}

function enter(dialog: Dialog): () => void {
  const { element } = dialog;
  const page = element.ownerDocument;
  const opener = page.activeElement;
  const onKey = (event: KeyboardEvent) => {
    if (event.key !== 'Tab' || event.defaultPrevented || dialog !== frontmost()) return;
    event.preventDefault();
    nextStop(element, event.shiftKey ? -1 : 1)?.focus();
  };
  open.push(dialog);
  page.addEventListener('keydown', onKey);
  // The browser lays the page out to move the focus, so wait until the screen behind is complete, too.
  queueMicrotask(() => dialog === frontmost() && element.focus({ preventScroll: true }));

  return () => {
    open.splice(open.indexOf(dialog), 1);
    page.removeEventListener('keydown', onKey);
    const isFocusLost = page.activeElement === page.body || element.contains(page.activeElement);
    if (isFocusLost && opener instanceof HTMLElement) opener.focus({ preventScroll: true });
  };
}

function frontmost(): Dialog | undefined {
  return open.reduce((front, dialog) => (dialog.level >= front.level ? dialog : front), open[0]!);
}

function nextStop(element: HTMLElement, direction: 1 | -1): HTMLElement | undefined {
  const stops = [
    ...element.querySelectorAll<HTMLElement>('a, button, input, select, textarea, [tabindex]'),
  ].filter((stop) => stop.tabIndex >= 0 && !stop.matches(':disabled') && stop.getClientRects().length > 0);
  const focused = stops.indexOf(element.ownerDocument.activeElement as HTMLElement);
  if (focused < 0) return stops.at(direction > 0 ? 0 : -1);
  return stops[(focused + direction + stops.length) % stops.length];
}
