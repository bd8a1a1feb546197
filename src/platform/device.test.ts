/*
 * Gives each case a user agent and a `standalone` value through a stubbed `navigator`, then
 * reduces the two detection functions to one label: safari, app or null. The same user agent can
 * lead to different labels, because an undefined `standalone` rules out Safari, and false is
 * needed for both iPhone answers.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { isInOtherApp, isInSafariTab } from './device';

afterEach(() => vi.unstubAllGlobals());

const iPhone = (browser: string) =>
  `Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) ${browser}`;
const SAFARI = iPhone('Version/18.5 Mobile/15E148 Safari/604.1');
const ON_A_MAC =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.5 Safari/605.1.15';

/**
 * The bracket stays open so that a row can end it with `)` for a browser or with `; wv)`, the text
 * that `isInOtherApp` looks for.
 */
const ANDROID = 'Mozilla/5.0 (Linux; Android 15; Pixel 9';
const CHROME = 'AppleWebKit/537.36 (KHTML, like Gecko) Chrome/137.0 Mobile Safari/537.36';

it.each([
  ['Safari on an iPhone', SAFARI, false, 'safari'],
  ['Safari on an iPad, which says it is a Mac', ON_A_MAC, false, 'safari'],
  ['Safari on a Mac, which has no home screen', ON_A_MAC, undefined, null],
  ['the page on the home screen', iPhone('Mobile/15E148'), true, null],
  ['the browser of another maker', iPhone('CriOS/137.0.7151.79 Mobile/15E148 Safari/604.1'), false, null],
  [
    'one that names Safari first',
    iPhone('Version/18.0 EdgiOS/137.0 Mobile/15E148 Safari/604.1'),
    false,
    null,
  ],
  ['a page inside an app', iPhone('Mobile/15E148'), false, 'app'],
  ['one that compares itself', iPhone('Mobile/15E148 Chat/13.1 (like Safari/604.1)'), false, 'app'],
  ['a browser on Android', `${ANDROID}) ${CHROME}`, undefined, null],
  ['a page inside an app on Android', `${ANDROID}; wv) ${CHROME}`, undefined, 'app'],
])('knows a tab of Safari, and a page inside an app: %s', (_, userAgent, standalone, expected) => {
  vi.stubGlobal('navigator', { userAgent, standalone });
  expect(isInSafariTab() ? 'safari' : isInOtherApp() ? 'app' : null).toBe(expected);
});

it('leaves the page of another site alone', () => {
  vi.stubGlobal('navigator', { userAgent: SAFARI, standalone: false });
  // `isInFrame` compares `parent` with `window` by identity, so an empty object is enough to count
  // as a frame. The other two conditions for a Safari tab still hold here.
  vi.stubGlobal('parent', {});
  expect(isInSafariTab()).toBe(false);
});
