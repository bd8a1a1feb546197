/** The moments of the page at which a game must act without being asked. */

export function onVisibilityChange(react: (isHidden: boolean) => void): void {
  document.addEventListener('visibilitychange', () => react(document.hidden));
}

/** The page may be gone right after this. Losing the focus is not leaving: pickers and keyboards take it too. */
export function onLeaving(react: () => void): void {
  addEventListener('pagehide', react);
  addEventListener('beforeunload', react);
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

export function onTouch(react: (isTouched: boolean) => void): void {
  const fingers = new Set<number>();
  const follow = (event: PointerEvent) => {
    if (event.type === 'pointerdown') fingers.add(event.pointerId);
    else fingers.delete(event.pointerId);
    react(fingers.size > 0);
  };
  for (const type of ['pointerdown', 'pointerup', 'pointercancel'] as const) {
    addEventListener(type, follow, { capture: true, passive: true });
  }
}

/** A class on the page's body, by which style rules know the state of the device. */
export function markPage(name: string, isSet: boolean): void {
  document.body.classList.toggle(name, isSet);
}

/** Hidden drawing surfaces hold megabytes that nobody looks at. */
export function shrinkHiddenCanvases(): void {
  for (const canvas of document.querySelectorAll('canvas')) {
    if (canvas.getClientRects().length === 0) canvas.width = canvas.height = 1;
  }
}
