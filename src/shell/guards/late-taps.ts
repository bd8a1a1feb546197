/** The classes from `ui/pieces.css` that protect new buttons from being pressed too early. */
const RESTS = ['rests-first', 'tap-shield'];

interface Rest {
  element: HTMLElement;
  ends: number;
}

/**
 * A busy phone delivers taps late, when the protection of a new button has already ended. This drops taps whose finger
 * came down before that.
 */
export function dropLateTaps(page: EventTarget): void {
  let rests: Rest[] = [];
  page.addEventListener('animationstart', (event) => {
    const { animationName: name, target } = event as AnimationEvent;
    if (!RESTS.includes(name)) return;
    const element = target as HTMLElement;
    rests = rests.filter((rest) => rest.element.isConnected && rest.element !== element);
    // Use the animation's own start time, because this event can arrive late, too.
    for (const { animationName, startTime, effect } of element.getAnimations() as CSSAnimation[])
      if (animationName === name)
        rests.push({ element, ends: Number(startTime) + Number(effect?.getTiming().delay) });
  });
  page.addEventListener(
    'click',
    (event) => {
      const isEarly = ({ element, ends }: Rest) =>
        event.timeStamp < ends && covers(element, event as MouseEvent);
      if (!rests.some(isEarly)) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    { capture: true },
  );
}

/** Whether the tap would have hit this element while it was protected. */
function covers(element: HTMLElement, { target, clientX, clientY }: MouseEvent): boolean {
  if (element.contains(target as Node)) return true;
  element.style.setProperty('pointer-events', 'auto', 'important');
  const isInFront = element.ownerDocument.elementFromPoint(clientX, clientY) === element;
  element.style.removeProperty('pointer-events');
  return isInFront;
}
