/** The moments of the page at which a game must act without being asked. */

export function onVisibilityChange(react: (isHidden: boolean) => void): void {
  document.addEventListener('visibilitychange', () => react(document.hidden));
}

/** The page may be gone right after this. Losing the focus is not leaving: pickers and keyboards take it too. */
export function onLeaving(react: () => void): void {
  addEventListener('pagehide', react);
  addEventListener('beforeunload', react);
}

/** Lets the browser ask whether the player really wants to close the page, while closing it would cost them something. */
export function askBeforeLeaving(isNeeded: () => boolean): void {
  addEventListener('beforeunload', (event) => {
    if (isNeeded()) event.preventDefault();
  });
}

const CONTROL = 'button, [role="button"], input, select, textarea';

/** Every use of a control, seen before the control itself acts. */
export function onControlUse(react: () => void): void {
  for (const event of ['click', 'change']) {
    document.addEventListener(event, ({ target }) => findControl(target) && react(), { capture: true });
  }
}

const findControl = (target: EventTarget | null): Element | null =>
  target instanceof Element ? target.closest(CONTROL) : null;

/** The moment a finger comes down on a control, with what the control says. */
export function onControlPress(react: (label: string) => void): void {
  const press = ({ target }: PointerEvent) => {
    const control = findControl(target);
    if (control) react(control.textContent);
  };
  document.addEventListener('pointerdown', press, { capture: true, passive: true });
}

const LOST_TOUCH_MS = 5_000;

/**
 * Whether a finger is on the screen, also while it scrolls: pointer events end there, touches don't. The end of a touch
 * never arrives when what it began on has left the page, so one that no longer moves is forgotten.
 */
export function onTouch(react: (isTouched: boolean) => void): void {
  let forgetting: ReturnType<typeof setTimeout> | undefined;
  const follow = ({ touches }: TouchEvent) => {
    clearTimeout(forgetting);
    if (touches.length > 0) forgetting = setTimeout(react, LOST_TOUCH_MS, false);
    react(touches.length > 0);
  };
  for (const type of ['touchstart', 'touchmove', 'touchend', 'touchcancel'] as const) {
    addEventListener(type, follow, { capture: true, passive: true });
  }
}

/** A class on the page's body, by which style rules know the state of the device. */
export function markPage(name: string, isSet: boolean): void {
  if (typeof document !== 'undefined') document.body.classList.toggle(name, isSet);
}

export const hasMark = (name: string): boolean =>
  typeof document !== 'undefined' && document.body.classList.contains(name);

/** The player looks at something else. */
export const isInBackground = (): boolean => hasMark('cvt-backgrounded');

/** Nothing may move by itself: the player's phone says so, or it has no strength for it. */
export const isMotionless = (): boolean =>
  matchMedia('(prefers-reduced-motion: reduce)').matches || hasMark('perf-mode') || hasMark('perf-lite');

/** Hidden drawing surfaces hold megabytes that nobody looks at. */
export function shrinkHiddenCanvases(): void {
  if (typeof document === 'undefined') return;
  for (const canvas of document.querySelectorAll('canvas')) {
    if (canvas.getClientRects().length === 0) canvas.width = canvas.height = 1;
  }
}
