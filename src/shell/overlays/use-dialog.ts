import type { RefObject } from 'preact';
import { useLayoutEffect, useRef } from 'preact/hooks';
import { returnFocus, whereFocusIs } from '../../ui/focus';

interface Dialog {
  element: HTMLElement;
  level: number;
  /** The player can still use what lies behind it. */
  isBeside?: boolean;
}

const open: Dialog[] = [];

/**
 * For anything on top of the game that needs an answer. While `shown` is set, the keyboard focus stays inside the
 * element; afterwards it returns to where it was. Use `liesInFront` to let the back button close it.
 */
export function useDialog<Element extends HTMLElement>(
  shown: unknown,
  level: number,
  isBeside?: boolean,
): RefObject<Element | null> {
  const ref = useRef<Element>(null);
  useLayoutEffect(() => {
    if (shown && ref.current) return enter({ element: ref.current, level, isBeside });
  }, [shown]);
  return ref;
}

function enter(dialog: Dialog): () => void {
  const { element } = dialog;
  const page = element.ownerDocument;
  const opener = whereFocusIs();
  const onKey = (event: KeyboardEvent) => {
    if (event.key !== 'Tab' || event.defaultPrevented || dialog !== frontmost()) return;
    event.preventDefault();
    nextStop(element, event.shiftKey ? -1 : 1)?.focus();
  };
  open.push(dialog);
  page.addEventListener('keydown', onKey);
  // The browser lays the page out to move the focus, so wait until the screen behind is complete, too.
  queueMicrotask(() => {
    if (dialog === frontmost()) element.focus({ preventScroll: true });
    silenceBehind();
  });

  return () => {
    open.splice(open.indexOf(dialog), 1);
    page.removeEventListener('keydown', onKey);
    const isFocusLost = page.activeElement === page.body || element.contains(page.activeElement);
    silenceBehind();
    if (isFocusLost) returnFocus(opener, page);
  };
}

/** What lies behind the dialog in front. Not every screen reader keeps to `aria-modal`. */
let silent: readonly Element[] = [];

function silenceBehind(): void {
  for (const each of silent) each.removeAttribute('aria-hidden');
  const front = frontmost();
  silent = front && !front.isBeside ? behind(front.element) : [];
  for (const each of silent) each.setAttribute('aria-hidden', 'true');
}

/** Notices can still be heard, and what closes the dialog by a tap beside it still be found. */
const HEARD = '[aria-hidden=true], [role=status], button[tabindex="-1"]';

function behind(dialog: Element): readonly Element[] {
  const found: Element[] = [];
  for (let at = dialog; at.id !== 'phone' && at.parentElement; at = at.parentElement)
    for (const beside of at.parentElement.children)
      if (beside !== at && !beside.matches(HEARD)) found.push(beside);
  return found;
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
