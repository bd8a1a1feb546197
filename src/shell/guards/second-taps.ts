import { state } from '../../core/state';

/** Two taps that are further apart in time are both meant. */
const DOUBLE_TAP_MS = 350;
/** The same for taps that are more pixels apart. */
const SAME_PLACE = 24;

/** Marks a part of a screen where players tap many times in a row, such as for a training, and mean each tap. */
const EACH_TAP = '[data-each-tap]';

/**
 * Ignores the second half of a double tap on buttons that pay. Some of them can be pressed repeatedly, so they would
 * pay twice.
 */
export function payOnceForDoubleTaps(page: EventTarget): void {
  let last = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0, cash: 0, energy: 0 };
  page.addEventListener(
    'click',
    (event) => {
      const { timeStamp: at, clientX: x, clientY: y } = event as MouseEvent;
      const { cash, energy } = state;
      const isSecond = at - last.at < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
      const isMeant = (event.target as Element).closest?.(EACH_TAP);
      if (isSecond && !isMeant && (cash < last.cash || energy < last.energy)) {
        event.preventDefault();
        event.stopImmediatePropagation();
      } else last = { at, x, y, cash, energy };
    },
    { capture: true },
  );
}
