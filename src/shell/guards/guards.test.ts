import { expect, test, vi } from 'vitest';
import { isAndroidShell } from './android-shell';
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

/** A page with one button, which shows something else 100 ms after it was pressed. */
function pageThat(shows: (presses: number) => string, parts: Partial<Record<string, object>> = {}) {
  const pressed: string[] = [];
  const button = {
    get textContent() {
      return shows(pressed.length);
    },
    closest: (kind: string) => (kind === ':is(button, a)' ? button : (parts[kind] ?? null)),
    querySelector: () => null,
    getAttribute: () => null,
  };
  const page = Object.assign(new EventTarget(), { elementFromPoint: () => button }) as unknown as Document;
  ignoreRestlessTaps(page);
  page.addEventListener('click', () => {
    const words = button.textContent;
    setTimeout(() => pressed.push(words), 100);
  });
  const tap = () => {
    const tapped = new Event('click', { cancelable: true });
    const values = { timeStamp: performance.now(), detail: 1, clientX: 30, clientY: 40, target: button };
    for (const [field, value] of Object.entries(values)) Object.defineProperty(tapped, field, { value });
    page.dispatchEvent(tapped);
  };
  return { tap, pressed };
}

const STEPS = ['Continue', 'Continue', 'Record $5,000', 'Name it', 'Release it'];
const step = (place: number) => STEPS[place]!;
const row = (place: number) => `Remove ${'ABCDE'[place]}`;
const price = (times: number) => `Train $${times + 1}K`;

test.each<[string, { shows: (presses: number) => string; marks?: object; every: number; presses: number }]>([
  ['a double tap presses a word once', { shows: price, every: 160, presses: 2 }],
  ['and a plus each time', { shows: () => '+', every: 160, presses: 5 }],
  ['and a training, too', { shows: price, marks: { '[data-each-tap]': {} }, every: 160, presses: 5 }],
  ['whoever is only quick pays each time', { shows: price, every: 450, presses: 5 }],
  ["a restless finger doesn't remove the next row", { shows: row, every: 160, presses: 1 }],
  [
    'and never pays',
    { shows: step, marks: { '[data-binding="true"], .sheet-dock': {} }, every: 500, presses: 2 },
  ],
  ['whoever looks first presses everything', { shows: step, every: 750, presses: 5 }],
])('%s', (_name, { shows, marks, every, presses }) => {
  vi.useFakeTimers({ toFake: ['performance', 'setTimeout'] });
  const { tap, pressed } = pageThat(shows, marks);
  for (let time = 0; time < 5; time++) {
    tap();
    vi.advanceTimersByTime(every);
  }
  vi.advanceTimersByTime(1_000);
  vi.useRealTimers();
  expect(pressed).toEqual(Array.from({ length: presses }, (_, place) => shows(place)));
});
