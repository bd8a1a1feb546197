/** Pixels that a finger moves in a tap. Some phones drop a tap if such a small movement is held back. */
const STILL = 8;

/**
 * For the `touchmove` of whatever a finger can fling. `from` is where the finger came down. Even where `touch-action`
 * forbids scrolling, the browser believes that the page glides on after a quick swipe, and the next tap would only stop
 * it.
 */
export function holdPage(event: TouchEvent, from: { x: number; y: number }): void {
  const [finger, other] = event.touches;
  if (!finger || other || !event.cancelable) return;
  if (Math.hypot(finger.clientX - from.x, finger.clientY - from.y) > STILL) event.preventDefault();
}
