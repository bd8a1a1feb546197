/**
 * For the `touchmove` of whatever a finger can fling. Even where `touch-action` forbids scrolling, the browser believes
 * that the page glides on after a quick swipe, and the next tap would only stop it.
 */
export function holdPage(event: TouchEvent): void {
  if (event.cancelable && event.touches.length === 1) event.preventDefault();
}
