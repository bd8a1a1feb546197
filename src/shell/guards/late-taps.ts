/** Those of `ui/pieces.css` that keep new things from being pressed at once. */
const RESTS = ['rests-first', 'tap-shield'];

/**
 * A phone that is busy hands its taps over late, when the rest of what they would press is already over. What counts is
 * when the finger came down.
 */
export function dropLateTaps(page: EventTarget): void {
  let restEnded = 0;
  page.addEventListener('animationstart', (event) => {
    if (RESTS.includes((event as AnimationEvent).animationName)) restEnded = event.timeStamp;
  });
  page.addEventListener(
    'click',
    (event) => {
      if (event.timeStamp >= restEnded) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    { capture: true },
  );
}
