import { showToast } from '../../core/page';
import { answerTap } from '../../core/refusal';

/** Nobody has seen what is there for a shorter time. */
const SEEN_MS = 350;
/** Nor read it, if their finger was already tapping there. */
const READ_MS = 1_400;
/** A finger that pauses for longer has stopped tapping. */
const REST_MS = 700;
/** In pixels. What pays expects less of a finger, which may wander. */
const SAME_PLACE = 24;
const SAME_PAYMENT = 80;

const BUTTON = ':is(button, a)';
/** Marks where each button decides something, such as an answer to an offer. What pays needs no mark. */
const BINDS = '[data-binds=true]';
const DELETES_CAREER = '[data-deletes=true]';
/** Marks a part of a screen where players tap many times in a row, such as for a training, and mean each tap. */
const EACH_TAP = '[data-each-tap]';

/**
 * What has just appeared answers after 0.35 seconds. What pays, publishes or signs also ignores a finger that was tapping
 * there before, until it has been there for 1.4 seconds, and what deletes a career until all fingers have rested for as long.
 */
export function ignoreUnseenTaps(page: Document): void {
  let finger = { began: 0, at: Number.NEGATIVE_INFINITY, x: 0, y: 0 };
  /** When a finger was last on the screen, and how long none had been there before. Swipes count, too. */
  let touch = { at: Number.NEGATIVE_INFINITY, rest: Number.POSITIVE_INFINITY };
  /** The last button that has answered, and the rows beside its own, which may take its place and have the same buttons. */
  let pressed = { name: '', at: 0, hasPaid: false, beside: [] as (Element | null | undefined)[] };

  function look(event: MouseEvent) {
    const at = event.timeStamp;
    const { x, y } = placeOf(event);
    const target = event.target as Element;
    const button = target.closest(BUTTON);
    const name = button && nameOf(button);
    // The same button is meant, but a double tap pays once.
    const isHalf = pressed.hasPaid && at - finger.at < SEEN_MS;
    const distance = Math.hypot(x - finger.x, y - finger.y);
    const isNear = distance < SAME_PAYMENT && at - finger.at < REST_MS;
    const goesOn = isNear && (isHalf || distance < SAME_PLACE);
    const began = isNear ? finger.began : at;
    const appeared = appearedAt(x, y, event);
    // A question may name its answer like the button before. Frames begin a little earlier than what they draw.
    const isNew = appeared.some((since) => pressed.at - SEEN_MS < since);
    const isBeside = pressed.beside.some((row) => row?.contains(target));
    const isOther = name !== pressed.name || (name !== EACH_TAP && (isHalf || isNew || isBeside));
    // No shield tells that the next row of a list has moved up, for example.
    if (goesOn && isOther && at - pressed.at < READ_MS) appeared.push(pressed.at);
    const isUnread = isOther && appeared.some((since) => began <= since);
    // Keys and screen readers press without a touch, so an old one says nothing.
    const rested = Math.min(at - finger.at, at - touch.at < READ_MS ? touch.rest : READ_MS);
    const isUnseen =
      appeared.some((since) => at - since < SEEN_MS) ||
      (isUnread && Boolean(button?.closest(BINDS))) ||
      (rested < READ_MS && Boolean(button?.closest(DELETES_CAREER)));
    return { finger: { began, at, x, y }, button, name, isUnseen, isUnread };
  }

  const noteTouch = ({ type, timeStamp: at }: Event) => {
    touch = { at, rest: type === 'pointerdown' ? at - touch.at : touch.rest };
  };
  for (const type of ['pointerdown', 'pointerup', 'touchend']) page.addEventListener(type, noteTouch, true);
  // A key that is held down presses once.
  page.addEventListener(
    'keydown',
    (event) => {
      const isHeld = event.repeat && event.key === 'Enter';
      if (isHeld && (event.target as Element).matches(BUTTON)) event.preventDefault();
    },
    true,
  );
  // A tap that is ignored must not take the focus, either.
  page.addEventListener('mousedown', (event) => look(event).isUnseen && event.preventDefault(), true);
  page.addEventListener(
    'click',
    (event) => {
      // The game opens file choosers and saves files by a click of its own.
      if (!event.isTrusted) return;
      const { button, name, isUnseen, isUnread, ...now } = look(event);
      finger = now.finger;
      // The player sees that the tap was heard, and taps again.
      const blink = () => button?.animate({ opacity: [0.4, 1] }, SEEN_MS);
      if (isUnseen) {
        event.preventDefault();
        event.stopImmediatePropagation();
        blink();
        // Whoever taps once a second would only ever see it blink.
        if (button?.closest(DELETES_CAREER) && name !== pressed.name)
          showToast('One moment', 'Wait two seconds, then tap again.');
        return;
      }
      const before = pressed;
      const row = button?.closest('li, article, section');
      const beside = [row?.previousElementSibling, row?.nextElementSibling];
      const press = { name: name ?? '', at: performance.now(), hasPaid: false, beside };
      if (name !== null) pressed = press;
      answerTap((costs) => {
        if (isUnread) {
          pressed = before;
          blink();
        } else pressed.hasPaid ||= costs;
        return !isUnread;
      });
      setTimeout(() => {
        // What is paid later isn't paid by this tap.
        answerTap();
        // On a busy phone, what has changed can be seen much later.
        press.at = performance.now();
      });
    },
    true,
  );

  /** Since when what lies at this place has been there, unless it has been read by now. See `ui/pieces.css`. */
  function appearedAt(x: number, y: number, { target, timeStamp }: MouseEvent): number[] {
    return (page.getAnimations() as CSSAnimation[]).flatMap(({ animationName, startTime, effect }) => {
      const since = Number(startTime ?? performance.now());
      if (animationName !== 'appears' || timeStamp - since > READ_MS) return [];
      const shield = (effect as KeyframeEffect).target as HTMLElement;
      return shield.contains(target as Node) || liesInFront(shield, x, y) ? since : [];
    });
  }
}

function liesInFront(shield: HTMLElement, x: number, y: number): boolean {
  shield.style.setProperty('pointer-events', 'auto', 'important');
  const isInFront = shield.ownerDocument.elementFromPoint(x, y) === shield;
  shield.style.removeProperty('pointer-events');
  return isInFront;
}

/** What it says, without prices and levels, which may rise each time. Many buttons are drawn anew once they are pressed. */
const nameOf = (button: Element): string =>
  button.closest(EACH_TAP)
    ? EACH_TAP
    : (button.ariaLabel ?? button.textContent).replace(/\d[\d.,\s]*[KMBT]?/g, '');

/** Keys press the middle of a button. */
function placeOf({ detail, clientX, clientY, target }: MouseEvent): { x: number; y: number } {
  if (detail !== 0) return { x: clientX, y: clientY };
  const { x, y, width, height } = (target as Element).getBoundingClientRect();
  return { x: x + width / 2, y: y + height / 2 };
}
