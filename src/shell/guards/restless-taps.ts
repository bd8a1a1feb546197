import { state } from '../../core/state';

/** Two taps on the same button that are further apart in time are both meant. */
const DOUBLE_TAP_MS = 350;
/** Whoever taps again sooner than this hasn't looked at what is there by now. */
const RESTLESS_MS = 700;
/** Both only hold for taps that are fewer pixels apart. */
const SAME_PLACE = 24;

/** Marks a part of a screen where players tap many times in a row, such as for a training, and mean each tap. */
const EACH_TAP = '[data-each-tap]';

/**
 * When a phone seems to hang, people go on tapping. Once they have paid, the second half of a double tap would pay again,
 * and something else may lie below their finger, such as another button that pays. So a double tap pays once, and until
 * the finger has rested, it only presses the button that it has paid with.
 */
export function ignoreRestlessTaps(page: EventTarget): void {
  let last = {
    at: Number.NEGATIVE_INFINITY,
    x: 0,
    y: 0,
    pressed: pressedAt(null),
    cash: 0,
    energy: 0,
    week: 0,
  };
  /** The tap that has paid, until the finger rests. */
  let paid: typeof last | null = null;
  page.addEventListener(
    'click',
    (event) => {
      const { timeStamp: at, clientX: x, clientY: y } = event as MouseEvent;
      const target = event.target as Element | null;
      const { cash, energy, week } = state;
      const isRestless = at - last.at < RESTLESS_MS && Math.hypot(x - last.x, y - last.y) < SAME_PLACE;
      // A week costs money, too, but not by a tap on a price.
      const hasPaid = week === last.week && (cash < last.cash || energy < last.energy);
      if (!isRestless) paid = null;
      else if (hasPaid) paid = last;
      const pressed = pressedAt(target);
      last = { at, x, y, pressed, cash, energy, week };
      if (!paid) return;
      const isSame = paid.pressed.button === pressed.button || paid.pressed.name === pressed.name;
      const isDouble = at - paid.at < DOUBLE_TAP_MS && !target?.closest?.(EACH_TAP);
      if (isSame && !isDouble) return;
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
