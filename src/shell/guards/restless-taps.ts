import { nextFrame } from '../../platform/frames';

/** Words are pressed once in this time, and signs, such as a plus, as often as the finger likes. */
const DOUBLE_TAP_MS = 350;
/** Whoever presses something new sooner than this hasn't seen it. */
const UNSEEN_MS = 500;
/** And whoever pays, publishes or answers sooner than this hasn't read for what. */
const UNREAD_MS = 700;
/** What comes later than this is no answer to the last tap. */
const ANSWERED_MS = 2_000;
/** Taps that are fewer pixels apart hit the same place. */
const SAME_PLACE = 24;

const BUTTON = ':is(button, a)';
/** Marks a part of a screen where players tap many times in a row, such as for a training, and mean each tap. */
const EACH_TAP = '[data-each-tap]';
/**
 * What must be read first: whatever is marked so, and what finishes a sheet. A finger has to rest before it, and after it,
 * too. So it has for all that names a price.
 */
const BINDING = '[data-binding="true"], .sheet-dock';

/** What has come by itself, and may lie below a finger that was meant for something else. */
let arrived = { where: 'html', since: Number.NEGATIVE_INFINITY, isBinding: false };

/** Gives the player a moment to see what has come by itself. Until then, nothing there can be pressed. */
export function restTaps(where: string, isBinding = false): void {
  const news = { where, since: performance.now(), isBinding };
  arrived = news;
  nextFrame(() => {
    news.since = performance.now();
  });
}

/** The last tap that was answered, and what lies in its place. */
interface Answered {
  x: number;
  y: number;
  button: Element | null;
  pressed: string;
  isBinding: boolean;
  area: Element | null;
  below: string;
  /** When the player could see it. */
  since: number;
}

/**
 * When a phone seems to hang, people go on tapping, and by then something else may lie below their finger. So whoever taps
 * the same place again presses only what they could have read. The second half of a double tap never pays twice, skips a
 * step or removes the next row of a list.
 */
export function ignoreRestlessTaps(page: Document): void {
  let last: Answered | null = null;
  let lastAt = 0;

  const look = (tap: Answered) => {
    const below = nameOf(page.elementFromPoint(tap.x, tap.y));
    if (below === tap.below && tap.since < Number.POSITIVE_INFINITY) return;
    tap.below = below;
    tap.since = performance.now();
  };
  const watch = (tap: Answered, end: number) =>
    nextFrame(() => {
      if (tap !== last) return;
      look(tap);
      if (performance.now() < end) watch(tap, end);
    });

  /** Returns what the player can't have read yet, although they would press it. */
  const unread = (event: MouseEvent) => {
    const { timeStamp: at } = event;
    const button = event.target as Element;
    const isNews = at < arrived.since + (arrived.isBinding ? UNREAD_MS : DOUBLE_TAP_MS);
    if (isNews && button.closest(arrived.where)) return arrived;
    const { x, y } = placeOf(event);
    if (!last || at - lastAt > ANSWERED_MS || Math.hypot(x - last.x, y - last.y) > SAME_PLACE) return null;
    if (last.area && last.area === button.closest(EACH_TAP)) return null;
    look(last);
    if (last.below !== last.pressed) {
      const mustBeRead = last.isBinding || isBinding(button);
      // The same button leads to the next step, or one arrow back after the other out of an app.
      const isKnown = last.button === button.closest(BUTTON) || !(hasWords(last.button) || hasWords(button));
      const least = mustBeRead ? UNREAD_MS : isKnown ? DOUBLE_TAP_MS : UNSEEN_MS;
      return at < Math.max(last.since + least, lastAt + DOUBLE_TAP_MS) ? last : null;
    }
    // Another button beside the one that was pressed has been there all the time.
    const isAgain = nameOf(button) === last.pressed && hasWords(button);
    return isAgain && at < last.since + DOUBLE_TAP_MS ? last : null;
  };

  const capture = { capture: true };
  // The focus stays where it was, too, and no keyboard opens.
  page.addEventListener('mousedown', (event) => unread(event) && event.preventDefault(), capture);
  page.addEventListener(
    'click',
    (event) => {
      const { timeStamp: at, target } = event;
      const button = target as Element;
      const early = unread(event);
      lastAt = at;
      if (early) {
        // It begins to rest anew.
        if (early.isBinding || (early === last && isBinding(button))) early.since = Math.max(early.since, at);
        event.preventDefault();
        event.stopImmediatePropagation();
        return;
      }
      const pressed = nameOf(button);
      last = {
        ...placeOf(event),
        button: button.closest(BUTTON),
        pressed,
        isBinding: isBinding(button),
        area: button.closest(EACH_TAP),
        below: pressed,
        since: Number.POSITIVE_INFINITY,
      };
      watch(last, performance.now() + ANSWERED_MS);
    },
    capture,
  );
  // Whoever scrolls looks for something new.
  for (const move of ['pointercancel', 'wheel'])
    page.addEventListener(
      move,
      () => {
        last = null;
      },
      { capture: true, passive: true },
    );
}

/** Keys press a button without a place. */
function placeOf({ detail, clientX, clientY, target }: MouseEvent): { x: number; y: number } {
  if (detail > 0) return { x: clientX, y: clientY };
  const { x, y, width, height } = (target as Element).getBoundingClientRect();
  return { x: x + width / 2, y: y + height / 2 };
}

const isBinding = (target: Element): boolean =>
  Boolean(target.closest(BINDING) ?? target.closest(BUTTON)?.querySelector('.button-text > small'));

const FIGURES = /[\d.,]+[KMBT]?/g;

/** What the button says, without its price, which may rise each time. A list draws its buttons anew. */
function nameOf(target: Element | null): string {
  const button = target?.closest(BUTTON);
  const words = button?.querySelector('.button-text > span') ?? button;
  return (button?.getAttribute('aria-label') ?? words?.textContent ?? '').replace(FIGURES, '');
}

/** Whether eyes see words on the button, not only a sign. */
function hasWords(target: Element | null): boolean {
  const button = target?.closest(BUTTON);
  const heard = button?.querySelector('.sr-only')?.textContent ?? '';
  return /\p{L}/u.test(button?.textContent?.replace(heard, '').replace(FIGURES, '') ?? '');
}
