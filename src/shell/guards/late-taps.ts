/** Those of `ui/pieces.css` that keep new things from being pressed at once. */
const RESTS = ['rests-first', 'tap-shield'];

/**
 * A phone that is busy hands its taps over late, when the rest of what they would press is already over. What counts is
 * when the finger came down.
 */
export function dropLateTaps(page: EventTarget): void {
  let restEnds = 0;
  page.addEventListener('animationstart', (event) => {
    const { animationName: name, target } = event as AnimationEvent;
    if (!RESTS.includes(name)) return;
    // The event itself is late on such a phone, too.
    for (const rest of (target as Element).getAnimations())
      if ((rest as CSSAnimation).animationName === name)
        restEnds = Number(rest.startTime) + Number(rest.effect?.getTiming().delay);
  });
  page.addEventListener(
    'click',
    (event) => {
      if (event.timeStamp >= restEnds) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    { capture: true },
  );
}
