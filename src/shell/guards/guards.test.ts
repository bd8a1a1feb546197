import { expect, test } from 'vitest';
import { isAndroidShell } from './android-shell';
import { dropLateTaps } from './late-taps';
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
