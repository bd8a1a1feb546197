import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { isAndroidShell } from './android-shell';
import { dropLateTaps } from './late-taps';
import { ignoreRestlessTaps } from './restless-taps';
import { describeError } from './survive-errors';

const PHONE = 'Mozilla/5.0 (Linux; Android 14; Pixel 8';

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
  const error = { message: 'x is undefined', filename: 'week.js', lineno: 12, colno: 0, error: undefined };
  expect(describeError(error as ErrorEvent)).toBe('Game Error Caught: x is undefined\nat: week.js:12:?');
});

test('a tap from before the rest was over presses nothing, however late it arrives', () => {
  const rest = { animationName: 'tap-shield', startTime: 100, effect: { getTiming: () => ({ delay: 350 }) } };
  const page = Object.assign(new EventTarget(), {
    getAnimations: () => [rest],
    isConnected: true,
    contains: () => true,
  });
  dropLateTaps(page);
  const pressed: number[] = [];
  page.addEventListener('click', ({ timeStamp }) => pressed.push(timeStamp));
  const happens = (type: string, timeStamp: number, animationName?: string) =>
    page.dispatchEvent(
      Object.defineProperties(new Event(type), {
        timeStamp: { value: timeStamp },
        animationName: { value: animationName },
      }),
    );
  happens('click', 100);
  happens('animationstart', 700, 'tap-shield');
  happens('click', 230);
  happens('animationstart', 900, 'fades-in');
  happens('click', 460);
  expect(pressed).toEqual([100, 460]);
});

interface Below {
  says?: string;
  costs?: number;
  tires?: number;
  /** It opens another screen or card, with a shield of this class. */
  opens?: string;
  /** Each tap is meant there. */
  isLab?: boolean;
  /** It has been on the screen all the time, and isn't drawn anew. */
  isListed?: boolean;
  /** It comes from before the rest was over, so the page never hears of it. */
  isLate?: boolean;
  /** What the card around it says. */
  card?: string;
  isCross?: boolean;
  y?: number;
}

const SCROLL = 'pointercancel';
const WHEEL = 'wheel';
/** It only stops a page that still rolls. */
const TOUCH = 'pointerdown';
const BESIDE: Below = {};
const PLUS = { says: 'Plus' };
const SWITCH = { says: 'Only you can post' };
const OSLO = { says: 'Remove Oslo' };
const ROME = { says: 'Remove Rome' };
const NIGHT = { says: 'Remove Rome', isListed: true };
const NEXT_NIGHT = { ...NIGHT };
const MERCH = { says: 'Launch merch', costs: 5_750 };
const MERCH_BELOW = { ...MERCH, y: 200 };
const SHIRT = { says: 'T-Shirt' };
const RESTOCK = { says: 'Restock', costs: 6_720 };
const VOICE = { says: 'Train Performance', costs: 1_000, isLab: true };
const CHARM = { says: 'Train Charisma', costs: 1_000, isLab: true };
const LESSON = { says: 'Vocal Lesson', tires: 20 };
const SEARCH = { says: 'Search · $1,000', costs: 1_000 };
const DEARER_SEARCH = { says: 'Search · $1,200', costs: 1_200 };
const WORLD = { says: 'World', opens: 'until-seen' };
const BANK = { says: 'Bank' };
const OFFER = { says: 'Mail', opens: 'until-calm' };
const SELL = { says: 'Sell label' };
const SELL_BELOW = { ...SELL, y: 200 };
const TOUR = { says: 'Record this tour', opens: 'until-seen' };
const FILM = { says: 'Record the album · $15,000', costs: 15_000 };
const CLUB = { says: 'Confirm purchase', card: 'Nightclub $250,000' };
const CROSS = { says: 'Close', card: 'Level 2: have $10,000', isCross: true };
const BACK = { says: 'Back', isListed: true, opens: 'until-seen' };
const NEXT_BACK = { ...BACK };

/** What a finger does, by milliseconds, and which of its taps count. */
test.each<[string, Record<number, Below | typeof SCROLL | typeof WHEEL | typeof TOUCH>, Below[]]>([
  ['a double tap pays once', { 0: MERCH, 130: MERCH, 260: MERCH, 390: MERCH, 520: MERCH }, [MERCH]],
  ['or tires once', { 0: LESSON, 130: LESSON }, [LESSON]],
  ['another place answers at once', { 0: MERCH, 80: MERCH_BELOW }, [MERCH, MERCH_BELOW]],
  ['a plus counts each tap', { 0: PLUS, 130: PLUS, 260: PLUS }, [PLUS, PLUS, PLUS]],
  ['the next row waits', { 0: OSLO, 60: WHEEL, 130: ROME, 260: ROME, 700: ROME }, [OSLO, ROME]],
  ['also one with the same name', { 0: NIGHT, 130: NEXT_NIGHT }, [NIGHT]],
  ['a label clicks what it names', { 0: BESIDE, 1: SWITCH }, [BESIDE, SWITCH]],
  ['whoever has missed a button tries again', { 0: OSLO, 500: BESIDE, 630: ROME }, [OSLO, BESIDE, ROME]],
  ['what comes after a shield waits, too', { 0: OSLO, 200: BESIDE, 400: MERCH }, [OSLO, BESIDE]],

  ['after a payment, nothing else', { 0: MERCH, 400: SHIRT, 800: RESTOCK, 1200: RESTOCK }, [MERCH]],
  ['until the finger rests', { 0: MERCH, 400: SHIRT, 1100: RESTOCK }, [MERCH, RESTOCK]],
  ['the same button pays again', { 0: MERCH, 400: MERCH, 800: MERCH }, [MERCH, MERCH, MERCH]],
  ['also when its price has risen', { 0: SEARCH, 400: DEARER_SEARCH }, [SEARCH, DEARER_SEARCH]],
  ['a scroll brings something else', { 0: MERCH, 200: SCROLL, 600: RESTOCK }, [MERCH, RESTOCK]],
  ['so does a wheel', { 0: MERCH, 100: WHEEL, 300: WHEEL, 500: WHEEL, 550: RESTOCK }, [MERCH, RESTOCK]],
  ['a slip does not', { 0: MERCH, 60: SCROLL, 130: RESTOCK, 260: RESTOCK, 390: RESTOCK }, [MERCH]],
  ['nor a slower one', { 0: MERCH, 160: SCROLL, 400: RESTOCK, 600: RESTOCK, 800: RESTOCK }, [MERCH]],
  ['nor one that rolls on', { 0: MERCH, 160: SCROLL, 400: TOUCH, 600: RESTOCK }, [MERCH]],

  ['each training counts', { 0: VOICE, 150: VOICE, 300: VOICE }, [VOICE, VOICE, VOICE]],
  ['after a swipe, too', { 0: VOICE, 90: SCROLL, 250: CHARM, 450: CHARM }, [VOICE, CHARM, CHARM]],
  ['but not after another payment', { 0: MERCH, 400: VOICE, 600: VOICE }, [MERCH]],

  ['another screen has to be seen first', { 0: WORLD, 450: BANK }, [WORLD]],
  ['but answers whoever taps on', { 0: WORLD, 480: BANK, 960: BANK }, [WORLD, BANK]],
  ['however they tap', { 0: WORLD, 300: BANK, 600: BANK, 900: BANK }, [WORLD, BANK]],
  ['what decides waits for a rest', { 0: OFFER, 480: SELL, 960: SELL, 1440: SELL }, [OFFER]],
  ['also on a busy phone', { 0: OFFER, 570: { ...SELL, isLate: true }, 1140: SELL }, [OFFER]],
  ['which ends', { 0: OFFER, 480: SELL, 1200: SELL }, [OFFER, SELL]],
  [
    'but not for a finger that has just come',
    { 0: OFFER, 480: SELL_BELOW, 960: SELL_BELOW },
    [OFFER, SELL_BELOW, SELL_BELOW],
  ],
  ['what costs money waits, too', { 0: TOUR, 530: FILM, 1060: FILM, 1800: FILM }, [TOUR, FILM]],
  ['also in a card with the price', { 0: TOUR, 530: CLUB, 1060: CLUB, 1800: CLUB }, [TOUR, CLUB]],
  ['but not its cross', { 0: TOUR, 530: CROSS, 1060: CROSS }, [TOUR, CROSS]],
  ['each way back counts', { 0: BACK, 200: NEXT_BACK }, [BACK, NEXT_BACK]],
])('taps: %s', (_name, touches, counted) => {
  useCareer(career({ cash: 50_000, energy: 100 }));
  const draw = ({ says, isLab, card, isCross = false }: Below) => {
    const button = {
      textContent: says,
      closest: (places: string) =>
        (places.includes('button') && says && button) ||
        (places.includes('each-tap') && isLab) ||
        (places.includes('card') && card && { textContent: card }) ||
        null,
      querySelector: () => null,
      matches: (places: string) => isCross && places.includes('round'),
      getAttribute: () => null,
    };
    return button;
  };
  const listed = new Map([NIGHT, NEXT_NIGHT, BACK, NEXT_BACK].map((below) => [below as Below, draw(below)]));
  const shields: object[] = [];
  const page = Object.assign(new EventTarget(), {
    querySelectorAll: (places: string) => (places.includes('button') ? [...listed.values()] : shields),
  });
  const window = new EventTarget();
  ignoreRestlessTaps(page as never, window);
  const pressed: Below[] = [];
  for (const [time, below] of Object.entries(touches)) {
    const isTap = typeof below === 'object';
    const press = () => {
      if (!isTap || below.isLate) return;
      pressed.push(below);
      state.cash -= below.costs ?? 0;
      state.energy -= below.tires ?? 0;
      const { opens } = below;
      if (opens) shields.push({ classList: { contains: (name: string) => name === opens } });
    };
    const values = isTap
      ? { clientX: 30, clientY: below.y ?? 40, target: listed.get(below) ?? draw(below) }
      : {};
    window.addEventListener('click', press);
    for (const type of isTap ? [TOUCH, 'click'] : [below]) {
      const event = new Event(type);
      for (const [field, value] of Object.entries({ ...values, timeStamp: 5_000 + Number(time) }))
        Object.defineProperty(event, field, { value });
      (type === 'click' ? window : page).dispatchEvent(event);
    }
    window.removeEventListener('click', press);
  }
  expect(pressed).toEqual(counted);
});
