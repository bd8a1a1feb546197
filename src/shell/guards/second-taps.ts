import { state } from '../../core/state';

/** A finger that means it twice takes longer. */
const DOUBLE_TAP_MS = 350;
/** In pixels. */
const SAME_PLACE = 24;

/** Some buttons can be pressed again and again. The second half of a double tap pays nothing a second time. */
export function payOnceForDoubleTaps(page: EventTarget): void {
  let last = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0, cash: 0, energy: 0 };
  page.addEventListener(
    'click',
    (event) => {
      const { timeStamp: at, clientX: x, clientY: y } = event as MouseEvent;
      const { cash, energy } = state;
      const isSecond = at - last.at < DOUBLE_TAP_MS && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
      if (isSecond && (cash < last.cash || energy < last.energy)) {
        event.preventDefault();
        event.stopImmediatePropagation();
      } else last = { at, x, y, cash, energy };
    },
    { capture: true },
  );
}
