import { state } from '../../core/state';

/** Whoever taps again sooner than this hasn't looked at what is there by now. */
const RESTLESS_MS = 700;
/** The same for taps that are fewer pixels apart. */
const SAME_PLACE = 24;

/**
 * When a phone seems to hang, people go on tapping. Once they have paid, something else may lie below their finger, such
 * as another button that pays. So until the finger has rested, it only presses the button that it has paid with.
 */
export function pressOnlyWhatWasPaid(page: EventTarget): void {
  let last = {
    at: Number.NEGATIVE_INFINITY,
    x: 0,
    y: 0,
    pressed: pressedAt(null),
    cash: 0,
    energy: 0,
    week: 0,
  };
  let paid: Pressed | null = null;
  page.addEventListener(
    'click',
    (event) => {
      const { timeStamp: at, clientX: x, clientY: y, target } = event as MouseEvent;
      const { cash, energy, week } = state;
      const isRestless = at - last.at < RESTLESS_MS && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
      // A week costs money, too, but not by a tap on a price.
      const hasPaid = week === last.week && (cash < last.cash || energy < last.energy);
      if (!isRestless) paid = null;
      else if (hasPaid) paid = last.pressed;
      const pressed = pressedAt(target as Element | null);
      last = { at, x, y, pressed, cash, energy, week };
      if (!paid || paid.button === pressed.button || paid.name === pressed.name) return;
      event.preventDefault();
      event.stopImmediatePropagation();
    },
    { capture: true },
  );
}

interface Pressed {
  button: Element | null;
  /** What it says, without its price, which may rise each time. A list draws its buttons anew. */
  name: string;
}

function pressedAt(target: Element | null): Pressed {
  const button = target?.closest?.('button, a, label') ?? null;
  const words = button?.querySelector('.button-text > span') ?? button;
  const name = button?.getAttribute('aria-label') ?? words?.textContent ?? '';
  return { button, name: name.replace(/[\d.,]+[KMBT]?/g, '') };
}
