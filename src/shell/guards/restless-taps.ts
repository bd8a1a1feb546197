import { state } from '../../core/state';

/** Two taps on the same button that are further apart in time are both meant. */
const DOUBLE_TAP_MS = 350;
/** Whoever taps again sooner than this hasn't looked at what is there by now. */
const RESTLESS_MS = 700;
/** Both only hold for taps that are fewer pixels apart. */
const SAME_PLACE = 24;

const BUTTONS = ':is(button, a)';
/** Marks a part of a screen where players tap many times in a row, such as for a training, and mean each tap. */
const EACH_TAP = '[data-each-tap]';
/** Lies over each new screen, card or step (`ui/pieces.css`). */
const SHIELD = '.tap-shield';
const DECISION = 'until-calm';
const CARD = '.overlay-card';

/**
 * When a phone seems to hang, people go on tapping, and by then something else may lie below their finger. So a finger that
 * goes on tapping at one place presses the same button again, such as a plus, but another one only 0.7 seconds after that.
 * If the first has paid, or the other costs something or decides something, the finger has to rest or to scroll before.
 */
export function ignoreRestlessTaps(
  page: Pick<Document, 'addEventListener' | 'querySelectorAll'>,
  window: Pick<Window, 'addEventListener'>,
): void {
  let last = { at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
  /** By the last tap that counted. */
  let pressed = { ...pressedAt(null), at: last.at };
  /** What could be pressed then. Another row of a list may have the same name, such as a second night in a city. */
  let choices = new Set<Element | null>();
  /** What the finger may have seen before it began to tap here. */
  let seen = new Set<Element>();
  let purse = { cash: 0, energy: 0, week: 0 };
  /** Until the finger rests. */
  let hasPaid = false;
  /** When the finger has begun to scroll. What that brings below it is meant. */
  let scrolledAt = Number.POSITIVE_INFINITY;
  // A finger that scrolls ends its touch in this way.
  for (const scroll of ['pointercancel', 'wheel'])
    page.addEventListener(scroll, ({ timeStamp }) => {
      scrolledAt = Math.min(scrolledAt, timeStamp);
    });
  // Whoever comes back so soon goes on tapping, and has only slipped.
  page.addEventListener('pointerdown', ({ timeStamp }) => {
    if (timeStamp - scrolledAt < DOUBLE_TAP_MS) scrolledAt = Number.POSITIVE_INFINITY;
  });
  // The page never hears of the taps that `late-taps.ts` drops, and they belong to the same finger.
  window.addEventListener(
    'click',
    (event) => {
      const tap = { at: event.timeStamp, ...placeOf(event) };
      const pause = tap.at - last.at;
      // A wheel may still turn within a double click.
      const isBrought = tap.at - scrolledAt >= DOUBLE_TAP_MS;
      const goesOn =
        pause < RESTLESS_MS && !isBrought && Math.hypot(tap.x - last.x, tap.y - last.y) < SAME_PLACE;
      last = tap;
      scrolledAt = Number.POSITIVE_INFINITY;
      const { cash, energy, week } = state;
      // A week costs money, too, but not by a tap on a price.
      const isPoorer = week === purse.week && (cash < purse.cash || energy < purse.energy);
      purse = { cash, energy, week };
      hasPaid = goesOn && (hasPaid || isPoorer);
      const shields = [...page.querySelectorAll(SHIELD)];
      if (!goesOn) seen = new Set(shields);
      const added = shields.filter((shield) => !seen.has(shield));
      const now = { ...pressedAt(event.target as Element | null), at: tap.at };
      const isQuick = pause < DOUBLE_TAP_MS;

      function isMeant(): boolean {
        if (!goesOn || (now.part && now.part === pressed.part)) return true;
        if (added.length > 0 && (now.costs || added.some(({ classList }) => classList.contains(DECISION))))
          return false;
        const isSame =
          now.button === pressed.button
            ? !isQuick || now.name === pressed.name
            : now.name === pressed.name && (added.length > 0 || !choices.has(now.button));
        if (isSame || !now.button) return !(isQuick && hasPaid);
        if (hasPaid) return false;
        // Keys hit only what has the focus. A label clicks what it names, and whoever has missed a button tries again.
        const isSure = event.detail === 0 || !pressed.button;
        return tap.at - pressed.at >= RESTLESS_MS || (added.length === 0 && (isSure || !isQuick));
      }
      if (isMeant()) {
        // While something new rests, a tap presses nothing, and the next one still belongs to the same finger.
        if (goesOn && !now.button && (isQuick || added.length > 0)) return;
        pressed = now;
        choices = new Set(page.querySelectorAll(BUTTONS));
        return;
      }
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
  /** It or its card names a price. Rows of a list name other sums, and a cross only closes. */
  costs: boolean;
  /** Where each tap is meant. */
  part: Element | null;
}

function pressedAt(target: Element | null): Pressed {
  const button = target?.closest?.(BUTTONS) ?? null;
  const words = button?.querySelector('.button-text > span') ?? button;
  const name = button?.getAttribute('aria-label') ?? words?.textContent ?? '';
  const part = target?.closest?.(EACH_TAP) ?? null;
  const priced = button?.closest(CARD) ?? (button?.matches('.row-button') ? null : button);
  const isCross = button?.matches('.round-button');
  const costs = !isCross && /\$\d/.test(priced?.textContent ?? '');
  return { button, name: name.replace(/\$[\d.,]+[KMBT]?/g, ''), costs, part };
}

/** Keys press the middle of a button. */
function placeOf({ detail, clientX, clientY, target }: MouseEvent): { x: number; y: number } {
  if (detail !== 0) return { x: clientX, y: clientY };
  const { x, y, width, height } = (target as Element).getBoundingClientRect();
  return { x: x + width / 2, y: y + height / 2 };
}
