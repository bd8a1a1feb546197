/*
 * Tests how an Android web view is recognised, how an uncaught error is worded and which taps
 * count. The first two only pass values in and compare the result. The last lets the guard
 * register its listeners on a hand-made page, then sends it each touch of a case at a mocked time.
 * A click that the guard doesn't stop presses what lies below, which may refuse or make something
 * new appear for the touches after it.
 */
import { expect, test, vi } from 'vitest';
import { answerTap, answerThrown, refuseUnread } from '../../core/refusal';
import { isAndroidShell } from './android-shell';
import { describeError } from './survive-errors';
import { ignoreUnseenTaps } from './unseen-taps';

/**
 * The bracket stays open, so that each case can end it with `; wv)` or with `)`.
 */
const PHONE = 'Mozilla/5.0 (Linux; Android 14; Pixel 8';

// User agent, bridge, expected answer. The first case names Chrome and still counts, because `wv`
// is enough; the second counts because it says Android and names no other browser.
test.each([
  ['a web view', `${PHONE}; wv) Version/4.0 Chrome/126.0 Mobile`, false, true],
  ['the game on its own engine', `${PHONE}) AppleWebKit/537.36`, false, true],
  ['any page with the bridge', 'Mozilla/5.0 (X11; Linux x86_64) Chrome/126.0', true, true],
  ['a browser on Android', `${PHONE}) Chrome/126.0 Mobile`, false, false],
  ['a desktop browser', 'Mozilla/5.0 (X11; Linux x86_64) Chrome/126.0', false, false],
])('%s', (_name, userAgent, hasBridge, isShell) => {
  expect(isAndroidShell(userAgent, hasBridge)).toBe(isShell);
});

test('an uncaught error is described as far as it is known', () => {
  // A column of 0 counts as unknown and becomes the `?` at the end.
  const error = { message: 'x is undefined', filename: 'week.js', lineno: 12, colno: 0, error: undefined };
  expect(describeError(error as ErrorEvent)).toBe('Game Error Caught: x is undefined\nat: week.js:12:?');
});

interface Below {
  says?: string;
  pays?: boolean;
  /** Something appears with this tap, so many milliseconds later. */
  opens?: number;
  /** `data-binds`, for example. */
  mark?: string;
  /** The next row has a button of the same name. */
  next?: Below;
  y?: number;
  /** Such as a swipe. */
  isNoTap?: true;
  isNoTouch?: true;
}

/**
 * Without a name or a mark, `closest` finds no button here.
 */
const BESIDE: Below = {};
const SWIPE: Below = { isNoTap: true };
const PLUS = { says: 'Plus' };
const SWITCH = { says: 'Only you can post' };
const OSLO = { says: 'Remove Oslo' };
const ROME = { says: 'Remove Rome' };
/**
 * Reads the same as `ROME` but is an object of its own, because the row below looks for its
 * neighbour by identity.
 */
const NEXT_NIGHT = { says: 'Remove Rome' };
const NIGHT = { ...NEXT_NIGHT, next: NEXT_NIGHT };
const MERCH = { says: 'Launch merch', pays: true };
const MERCH_EDGE = { ...MERCH, y: 80 };
const MERCH_BELOW = { ...MERCH, y: 200 };
const RESTOCK = { says: 'Restock', pays: true };
const RESTOCK_BELOW = { ...RESTOCK, y: 80 };
const VOICE = { says: 'Train Performance', pays: true, mark: 'each-tap' };
const CHARM = { ...VOICE, says: 'Train Charisma' };
const SEARCH = { says: 'Search · $1,000', pays: true };
const NEXT_SEARCH = { ...SEARCH, opens: 0 };
const DEARER_SEARCH = { says: 'Search · $1,200', pays: true };
const WORLD = { says: 'World', opens: 0 };
const BANK = { says: 'Bank' };
/**
 * What it opens is there only at 300. So a tap on `BANK` at 450 comes 150 ms after that and is
 * dropped, while one at 900 counts.
 */
const NEXT = { says: 'Continue', opens: 300 };
const SELL = { says: 'Sell label', mark: 'binds' };
const SELL_BELOW = { ...SELL, y: 200 };
const DISMISS = { says: 'Dismiss manager', opens: 0 };
const YES = { says: 'Dismiss manager', mark: 'binds' };
const DELETE = { says: 'Delete', opens: 0 };
const SURE = { says: 'Yes, delete everything', mark: 'deletes' };
/**
 * `as const` is needed because the field allows only `true`, and a plain `true` would widen to
 * `boolean`.
 */
const PRESS = { ...SURE, isNoTouch: true as const };

/** What a finger does, by milliseconds, and which of its taps count. */
test.each<[string, Record<number, Below>, Below[]]>([
  ['a double tap pays once', { 0: MERCH, 130: MERCH, 260: MERCH, 390: MERCH, 520: MERCH }, [MERCH]],
  ['the same button pays again', { 0: MERCH, 400: MERCH, 800: MERCH }, [MERCH, MERCH, MERCH]],
  ['also when its price has risen', { 0: SEARCH, 400: DEARER_SEARCH }, [SEARCH, DEARER_SEARCH]],
  ['also if it moves', { 0: MERCH, 130: MERCH_EDGE }, [MERCH]],
  [
    'a new price can be read',
    { 0: SEARCH, 600: NEXT_SEARCH, 1200: SEARCH, 1800: NEXT_SEARCH },
    [SEARCH, NEXT_SEARCH],
  ],
  ['another place answers at once', { 0: MERCH, 80: MERCH_BELOW }, [MERCH, MERCH_BELOW]],
  ['also a payment beside it', { 0: MERCH, 450: RESTOCK_BELOW }, [MERCH, RESTOCK_BELOW]],
  ['a plus counts each tap', { 0: PLUS, 130: PLUS, 260: PLUS }, [PLUS, PLUS, PLUS]],
  ['each training, too', { 0: VOICE, 150: VOICE, 300: CHARM }, [VOICE, VOICE, CHARM]],
  ['but not after another payment', { 0: MERCH, 400: VOICE, 600: VOICE }, [MERCH]],
  ['a label clicks what it names', { 0: BESIDE, 1: SWITCH }, [BESIDE, SWITCH]],
  ['whoever has missed a button tries again', { 0: OSLO, 500: BESIDE, 630: ROME }, [OSLO, BESIDE, ROME]],

  ['the next row waits', { 0: OSLO, 130: ROME, 260: ROME, 390: ROME }, [OSLO, ROME]],
  ['also one with the same name', { 0: NIGHT, 130: NEXT_NIGHT }, [NIGHT]],
  ['so does another screen', { 0: WORLD, 340: BANK, 680: BANK }, [WORLD, BANK]],
  ['from when it is there', { 0: NEXT, 450: BANK, 900: BANK }, [NEXT, BANK]],
  ['on a busy phone, a tap may be older than that', { 0: NEXT, 200: BANK }, [NEXT]],

  [
    'what pays can be read before',
    { 0: MERCH, 600: RESTOCK, 1200: RESTOCK, 1800: RESTOCK },
    [MERCH, RESTOCK],
  ],
  ['on another screen, too', { 0: NEXT, 600: MERCH, 1200: MERCH, 1800: MERCH }, [NEXT, MERCH]],
  [
    'by a finger that wanders',
    { 0: NEXT, 600: MERCH_EDGE, 1200: MERCH, 1800: MERCH_EDGE },
    [NEXT, MERCH_EDGE],
  ],
  ['and what decides', { 0: NEXT, 600: SELL, 1200: SELL, 1800: SELL }, [NEXT, SELL]],
  ['also by the same words', { 0: DISMISS, 600: YES, 1200: YES, 1800: YES }, [DISMISS, YES]],
  ['a finger that rests has read it', { 0: NEXT, 1000: SELL }, [NEXT, SELL]],
  ['or that comes from elsewhere', { 0: WORLD, 400: SELL_BELOW }, [WORLD, SELL_BELOW]],
  ['what deletes a career waits for a rest', { 0: DELETE, 1000: SURE, 2000: SURE, 3000: SURE }, [DELETE]],
  ['a swipe is none', { 0: DELETE, 1000: SWIPE, 2000: SURE, 3000: SWIPE, 4000: SURE }, [DELETE]],
  ['but a screen reader has no touches', { 0: DELETE, 60: SWIPE, 90: SWIPE, 3000: PRESS }, [DELETE, PRESS]],
  ['which ends', { 0: DELETE, 600: SURE, 2100: SURE }, [DELETE, SURE]],
])('taps: %s', (_name, touches, counted) => {
  // Each click gets a new object, even for the same `Below`, so the guard can't know a button
  // again by identity.
  const draw = (below: Below) => {
    const { says, mark, next } = below;
    const row = { nextElementSibling: { contains: (target: { below: Below }) => target.below === next } };
    const button = {
      below,
      textContent: says,
      // Selectors are matched by parts of their text: `binds` fits any selector that contains it.
      // If the guard's selectors are reworded, these parts have to fit them still.
      closest: (places: string) => {
        if (places.startsWith('li')) return row;
        return (says && places.includes('button')) || (mark && places.includes(mark)) ? button : null;
      },
      animate() {},
    };
    return button;
  };
  // Until a press opens something, all that is on the screen has been there forever.
  let appeared = Number.NEGATIVE_INFINITY;
  const screen = { contains: () => true };
  // Keeps one listener for each event type; a second one for the same type would replace the
  // first.
  const guard: Record<string, (event: object) => void> = {};
  const page = {
    addEventListener: (type: string, listen: (event: object) => void) => {
      guard[type] = listen;
    },
    // Reads `appeared` at each call, so the guard gets the time set by the latest press.
    getAnimations: () => [{ animationName: 'appears', startTime: appeared, effect: { target: screen } }],
  };
  ignoreUnseenTaps(page as never);
  const pressed: Below[] = [];
  // Keys that are whole numbers come in ascending order, however a case is written, so the touches
  // run in time.
  for (const [time, below] of Object.entries(touches)) {
    const now = 5_000 + Number(time);
    // The clock shows the same time as the events below, so they arrive without delay.
    vi.spyOn(performance, 'now').mockReturnValue(now);
    const press = () => {
      // Has to come first: if it throws, the press is neither recorded nor opens anything.
      if (below.pays) refuseUnread();
      pressed.push(below);
      // 0 is a real delay, so only `undefined` means that nothing opens.
      if (below.opens !== undefined) appeared = now + below.opens;
    };
    if (!below.isNoTouch)
      for (const type of ['pointerdown', 'touchend']) guard[type]!({ type, timeStamp: now });
    // The guard has heard of the touch by now, but a swipe ends without a click.
    if (below.isNoTap) continue;
    let isIgnored = false;
    // Without a `y` of its own, a tap lands at 40. So `MERCH_EDGE` at 80 is 40 pixels away from
    // `MERCH`, and `MERCH_BELOW` at 200 is 160 away.
    guard.click!({
      isTrusted: true,
      timeStamp: now,
      detail: 1,
      clientX: 30,
      clientY: below.y ?? 40,
      target: draw(below),
      preventDefault() {},
      stopImmediatePropagation() {
        isIgnored = true;
      },
    });
    try {
      if (!isIgnored) press();
    } catch (unread) {
      // Only what `answerThrown` accepts is a tap that doesn't count. Any other error fails the
      // test.
      if (!answerThrown(unread)) throw unread;
    }
  }
  answerTap();
  // Compares order and content, not identity.
  expect(pressed).toEqual(counted);
});
