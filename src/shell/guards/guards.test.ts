import { expect, test } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { path } from '../router/path';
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

test('a finger that goes on tapping presses nothing that has just come below it', () => {
  useCareer(career({ cash: 50_000 }));
  const all: object[] = [];
  const page = Object.assign(new EventTarget(), { querySelectorAll: () => all });
  ignoreRestlessTaps(page as never);
  const pressed: string[] = [];
  const buttonThat = (says: string, cost = 0) => {
    const button = {
      textContent: says,
      closest: (places: string) => (places.includes('button') ? button : null),
      querySelector: () => null,
      getAttribute: () => null,
    };
    return { button, cost };
  };
  let below = buttonThat('');
  page.addEventListener('click', () => {
    pressed.push(below.button.textContent);
    state.cash -= below.cost;
  });
  const tap = (timeStamp: number, on: typeof below) => {
    below = on;
    const values = { timeStamp, clientX: 30, clientY: 40, target: on.button };
    const tapped = new Event('click');
    for (const [field, value] of Object.entries(values)) Object.defineProperty(tapped, field, { value });
    page.dispatchEvent(tapped);
  };
  tap(0, buttonThat('Continue'));
  tap(400, buttonThat('Launch merch', 5_750));
  tap(800, buttonThat('T-Shirt'));
  tap(1_200, buttonThat('Restock'));
  tap(1_600, buttonThat('Confirm Restock', 6_720));
  // After a rest, all buttons answer again, and one can be pressed as often as one likes.
  tap(2_400, buttonThat('Train · $1,000', 1_000));
  tap(2_800, buttonThat('Train · $1,200', 1_200));
  tap(3_200, buttonThat('Train · $1,400', 1_400));
  // A scroll brings something that is meant.
  page.dispatchEvent(new Event('pointercancel'));
  tap(3_600, buttonThat('World'));
  // Another screen has to be seen first.
  path.set([{ key: 'world', view: 'world', props: {} }]);
  tap(4_000, buttonThat('Bank'));
  tap(4_400, buttonThat('Bank'));
  const paid = ['Train · $1,000', 'Train · $1,200', 'Train · $1,400'];
  expect(pressed).toEqual(['Continue', 'Launch merch', ...paid, 'World', 'Bank']);

  // The next row of a list comes below the finger.
  pressed.length = 0;
  tap(5_000, buttonThat('Remove Oslo'));
  page.dispatchEvent(new Event('wheel'));
  tap(5_130, buttonThat('Remove Rome'));
  tap(5_260, buttonThat('Remove Rome'));
  tap(5_700, buttonThat('Remove Rome'));
  // A plus is drawn anew, and a second night in Rome has been there before.
  tap(7_000, buttonThat('Plus'));
  tap(7_130, buttonThat('Plus'));
  const [night, nextNight] = [buttonThat('Remove Rome'), buttonThat('Remove Rome')];
  all.push(night.button, nextNight.button);
  tap(9_000, night);
  tap(9_130, nextNight);
  // A label clicks the switch that it names in the same moment.
  const label = buttonThat('Only you can post.');
  label.button.closest = () => null;
  tap(11_000, label);
  tap(11_000, buttonThat('Switch'));
  const meant = ['Remove Oslo', 'Remove Rome', 'Plus', 'Plus', 'Remove Rome', 'Only you can post.', 'Switch'];
  expect(pressed).toEqual(meant);

  // The second of three quick taps hits the shield over something new, and the third comes when that has gone.
  pressed.length = 0;
  tap(13_000, buttonThat('Open'));
  tap(13_200, label);
  tap(13_400, buttonThat('Pay'));
  expect(pressed).not.toContain('Pay');
});

test('a double tap pays once, except where each tap is meant', () => {
  useCareer(career({ cash: 20_000, energy: 100 }));
  const page = Object.assign(new EventTarget(), { querySelectorAll: () => [] });
  ignoreRestlessTaps(page as never);
  let price = { cash: 5_000, energy: 0 };
  page.addEventListener('click', () => {
    state.cash -= price.cash;
    state.energy -= price.energy;
  });
  const tap = (timeStamp: number, clientY = 40) =>
    page.dispatchEvent(
      Object.defineProperties(new Event('click'), {
        timeStamp: { value: timeStamp },
        clientX: { value: 30 },
        clientY: { value: clientY },
      }),
    );
  for (const time of [1_000, 1_130, 1_260, 1_390, 1_520]) tap(time);
  expect(state.cash).toBe(15_000);
  tap(1_600, 200);
  tap(2_200, 200);
  expect(state.cash).toBe(5_000);
  price = { cash: 0, energy: 10 };
  for (const time of [3_000, 3_150]) tap(time);
  expect(state.energy).toBe(90);
  Object.assign(page, { closest: () => page, querySelector: () => null, getAttribute: () => 'Train' });
  for (const time of [4_000, 4_250, 4_500]) tap(time);
  expect(state.energy).toBe(60);
});
