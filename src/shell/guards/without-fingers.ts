import { pageAround, rowAround, showInMiddle } from '../../ui/scrollers';

/** On a computer, nobody can swipe. So the wheel moves rows sideways, and keys scroll the page wherever the focus is. */
export function scrollWithoutFingers(page: Document): void {
  turnWheelSideways(page);
  keepChoicesInView(page);
  switchTabsByKeys(page);
  scrollByKeys(page);
}

/** After a longer pause, the wheel is turned anew. */
const PAUSE_MS = 250;

/** The page isn't held up by rows that pass below the pointer, and it goes on where a row ends. */
function turnWheelSideways(page: Document): void {
  let row: Element | null = null;
  let last = Number.NEGATIVE_INFINITY;
  const turn = (event: WheelEvent) => {
    const { target, timeStamp, deltaX, deltaY, ctrlKey, shiftKey } = event;
    if (timeStamp - last > PAUSE_MS) row = isWheel(event) ? rowAround(target as Element) : null;
    last = timeStamp;
    if (!row || deltaX || ctrlKey || shiftKey) return;
    const before = row.scrollLeft;
    row.scrollBy({ left: event.deltaMode ? NOTCH * Math.sign(deltaY) : deltaY, behavior: 'instant' });
    if (row.scrollLeft !== before) event.preventDefault();
  };
  page.addEventListener('wheel', turn, { passive: false });
}

/** How far a notch of the wheel moves a row if the browser counts in lines. */
const NOTCH = 100;

/**
 * Touch pads, which can scroll sideways themselves, don't move in notches. A notch counts 120 pixels of the screen, of which
 * the page may have fewer, and they are rounded.
 */
function isWheel(event: WheelEvent): boolean {
  if (event.deltaMode !== 0) return true;
  const { wheelDeltaY } = event as WheelEvent & { wheelDeltaY: number };
  const notches = Math.abs(wheelDeltaY * devicePixelRatio) / 120;
  return Math.round(notches) > 0 && Math.abs(notches - Math.round(notches)) < 0.02;
}

const CHOICE = '[aria-pressed], [aria-selected], [aria-current], [role="tab"], [role="radio"]';

/** A chosen tab comes to the middle of its row, so that the next one can be seen, too. */
function keepChoicesInView(page: Document): void {
  page.addEventListener('click', ({ target }) => {
    const choice = (target as Element).closest(CHOICE);
    const row = rowAround(choice);
    if (choice?.parentElement === row && row) showInMiddle(choice!, row, 'smooth');
  });
}

/** Somebody else has used the key already, or the browser needs it. */
const isTaken = ({ defaultPrevented, altKey, ctrlKey, metaKey }: KeyboardEvent): boolean =>
  defaultPrevented || altKey || ctrlKey || metaKey;

/** Arrow keys lead from one tab to the next, and from the last one to the first. */
function switchTabsByKeys(page: Document): void {
  page.addEventListener('keydown', (event) => {
    const by = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
    const tab = (event.target as Element).closest('[role="tab"]');
    if (!by || !tab || isTaken(event)) return;
    event.preventDefault();
    const tabs = [...tab.closest('[role="tablist"]')!.querySelectorAll<HTMLElement>('[role="tab"]')];
    const next = tabs[(tabs.indexOf(tab as HTMLElement) + by + tabs.length) % tabs.length]!;
    next.focus();
    next.click();
  });
}

/** How far each key scrolls, in pages. */
const STEPS: Readonly<Record<string, number>> = {
  ArrowDown: 0.08,
  ArrowUp: -0.08,
  PageDown: 0.85,
  PageUp: -0.85,
  ' ': 0.85,
  End: Number.POSITIVE_INFINITY,
  Home: Number.NEGATIVE_INFINITY,
};

const TAKES_KEYS =
  'input, textarea, select, [contenteditable], [role="slider"], [role="listbox"], [role="menu"]';

/** Browsers only scroll what is around the focus, and that may be on a tab or on the frame of a screen. */
function scrollByKeys(page: Document): void {
  page.addEventListener('keydown', (event) => {
    const focused = event.target as Element;
    const step = STEPS[event.key];
    if (!step || isTaken(event) || focused.closest(TAKES_KEYS) || pageAround(focused)) return;
    if (event.key === ' ' && focused.closest('a, button, summary, [role="button"]')) return;
    const shown = pageInFront(page);
    if (!shown) return;
    event.preventDefault();
    const most = shown.scrollHeight;
    const way = Math.max(-most, Math.min(most, step * shown.clientHeight));
    shown.scrollBy({ top: event.shiftKey ? -way : way, behavior: 'smooth' });
  });
}

/** What scrolls in the middle of the phone, also if a button floats there. */
function pageInFront(page: Document): Element | null {
  const { left, top, width, height } = page.getElementById('phone')!.getBoundingClientRect();
  for (const share of [0.5, 0.3, 0.7]) {
    const found = pageAround(page.elementFromPoint(left + width / 2, top + share * height));
    if (found) return found;
  }
  return null;
}
