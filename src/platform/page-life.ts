/** Events of the page that the game must react to, such as being closed. */

export function onVisibilityChange(react: (isHidden: boolean) => void): void {
  document.addEventListener('visibilitychange', () => react(document.hidden));
}

/**
 * The player is leaving, and the page may be gone right after this. Losing the focus doesn't count, because file
 * choosers and keyboards take it too.
 */
export function onLeaving(react: () => void): void {
  addEventListener('pagehide', react);
  addEventListener('beforeunload', react);
}

/** Makes the browser ask before it closes the page, as long as `isNeeded` returns true. */
export function askBeforeLeaving(isNeeded: () => boolean): void {
  addEventListener('beforeunload', (event) => {
    if (isNeeded()) event.preventDefault();
  });
}

const CONTROL = 'button, [role="button"], input, select, textarea';

/** Called for every use of a control, before the control itself reacts. */
export function onControlUse(react: () => void): void {
  for (const event of ['click', 'change']) {
    document.addEventListener(event, ({ target }) => findControl(target) && react(), { capture: true });
  }
}

const findControl = (target: EventTarget | null): Element | null =>
  target instanceof Element ? target.closest(CONTROL) : null;

/** Called when a finger touches a control, with the control's label. */
export function onControlPress(react: (label: string) => void): void {
  const press = ({ target }: PointerEvent) => {
    const control = findControl(target);
    if (control) react(control.textContent);
  };
  document.addEventListener('pointerdown', press, { capture: true, passive: true });
}

const LOST_TOUCH_MS = 5_000;

/**
 * Reports whether a finger is on the screen. It uses touch events, because pointer events end when a scroll begins. If
 * the touched element is removed, the end of the touch is never reported, so a touch that stops moving is dropped.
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

/** Sets a class on the body, so that style rules can depend on the state of the device. */
export function markPage(name: string, isSet: boolean): void {
  if (typeof document !== 'undefined') document.body.classList.toggle(name, isSet);
}

/** Says in which language the page is, for screen readers and line breaks. */
export function markLanguage(code: string): void {
  if (typeof document !== 'undefined') document.documentElement.lang = code;
}

export const hasMark = (name: string): boolean =>
  typeof document !== 'undefined' && document.body.classList.contains(name);

/** The player is in another app or tab. */
export const isInBackground = (): boolean => hasMark('cvt-backgrounded');

/** True if there should be no animations: the player has set this on the phone, or the phone is too weak. */
export const isMotionless = (): boolean =>
  matchMedia('(prefers-reduced-motion: reduce)').matches || hasMark('perf-mode') || hasMark('perf-lite');

/** Hidden canvases can hold many megabytes, so they are shrunk. */
export function shrinkHiddenCanvases(): void {
  if (typeof document === 'undefined') return;
  for (const canvas of document.querySelectorAll('canvas')) {
    if (canvas.getClientRects().length === 0) canvas.width = canvas.height = 1;
  }
}

/** Calls `listener` whenever a picture is picked anywhere on the page, before the control itself reacts. */
export function onPicturePicked(listener: () => void): void {
  document.addEventListener(
    'change',
    ({ target }) => {
      const files = target instanceof HTMLInputElement && target.type === 'file' ? target.files : null;
      if ([...(files ?? [])].some(({ type }) => type.startsWith('image/'))) listener();
    },
    { capture: true },
  );
}
