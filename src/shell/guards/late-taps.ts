/** Those of `ui/pieces.css` that keep new things from being pressed at once. */
const RESTS = ['rests-first', 'tap-shield'];

interface Rest {
  element: HTMLElement;
  ends: number;
}

/**
 * A phone that is busy hands its taps over late, when the rest of what they would press is already over. What counts is
 * when the finger came down.
 */
export function dropLateTaps(page: EventTarget): void {
  let rests: Rest[] = [];
  page.addEventListener('animationstart', (event) => {
    const { animationName: name, target } = event as AnimationEvent;
    if (!RESTS.includes(name)) return;
    const element = target as HTMLElement;
    rests = rests.filter((rest) => rest.element.isConnected && rest.element !== element);
    // The event itself is late on such a phone, too.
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

/** Whether the tap would have ended there during the rest. */
function covers(element: HTMLElement, { target, clientX, clientY }: MouseEvent): boolean {
  if (element.contains(target as Node)) return true;
  element.style.setProperty('pointer-events', 'auto', 'important');
  const isInFront = element.ownerDocument.elementFromPoint(clientX, clientY) === element;
  element.style.removeProperty('pointer-events');
  return isInFront;
}
