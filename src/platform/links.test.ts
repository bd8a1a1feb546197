/*
 * Sends links through stubbed globals and looks at which way out they take: the Android shell, a
 * new window or the page's own address. The stubs work although the module is imported only once,
 * because it looks up the shells on `globalThis` at each call.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { isIOS, openExternalLink, openStoreReview, STORE_LISTING } from './links';

const page = { href: 'https://game.example/' };
const openWindow = vi.fn((): object | null => ({}));
const openUrl = vi.fn();

function device(userAgent: string, { touch = false } = {}): void {
  vi.stubGlobal('navigator', { userAgent });
  // `isIOS` only asks whether the key `ontouchend` exists, so null counts as a touch screen.
  vi.stubGlobal('document', touch ? { ontouchend: null } : {});
}

beforeEach(() => {
  // The tests share this object and may move it, so the address is put back before each one.
  page.href = 'https://game.example/';
  vi.stubGlobal('location', page);
  vi.stubGlobal('window', { open: openWindow });
  device('Linux; Android 15');
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.clearAllMocks();
});

it.each([
  ['iPhone', false, true],
  ['Macintosh', true, true],
  ['Macintosh', false, false],
  ['Linux; Android 15', true, false],
])('%s with touch %s runs iOS: %s', (userAgent, touch, expected) => {
  device(userAgent, { touch });
  expect(isIOS()).toBe(expected);
});

it('moves the page where no window may be opened', () => {
  openWindow.mockReturnValueOnce(null);
  openExternalLink('https://example.com/a');
  expect(page.href).toBe('https://example.com/a');
});

it('hands links and the rating page to the Android shell', () => {
  vi.stubGlobal('Android', { openUrl });
  openExternalLink('https://example.com/a');
  openStoreReview();
  expect(openUrl.mock.calls).toEqual([['https://example.com/a'], [STORE_LISTING.android]]);
});

// URL parsing ignores case in the scheme, trims leading spaces and drops line breaks, so the
// spellings with a script all come out as `javascript:`.
it.each(['', 'javascript:alert(1)', ' JavaScript:alert(1)', 'java\nscript:alert(1)'])(
  'opens nothing for %j',
  (url) => {
    openExternalLink(url);
    expect(openWindow).not.toHaveBeenCalled();
    expect(page.href).toBe('https://game.example/');
  },
);
