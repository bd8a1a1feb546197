import { afterEach, expect, it, vi } from 'vitest';
import { isInSafariTab } from './device';

afterEach(() => vi.unstubAllGlobals());

const iPhone = (browser: string) =>
  `Mozilla/5.0 (iPhone; CPU iPhone OS 18_5 like Mac OS X) AppleWebKit/605.1.15 (KHTML, like Gecko) ${browser}`;
const SAFARI = iPhone('Version/18.5 Mobile/15E148 Safari/604.1');
const ON_A_MAC =
  'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit/605.1.15 (KHTML, like Gecko) Version/18.5 Safari/605.1.15';

it.each([
  ['Safari on an iPhone', SAFARI, false, true],
  ['Safari on an iPad, which says it is a Mac', ON_A_MAC, false, true],
  ['Safari on a Mac, which has no home screen', ON_A_MAC, undefined, false],
  ['the page on the home screen', SAFARI, true, false],
  ['the browser of another maker', iPhone('CriOS/137.0.7151.79 Mobile/15E148 Safari/604.1'), false, false],
  [
    'one that names Safari first',
    iPhone('Version/18.0 EdgiOS/137.0 Mobile/15E148 Safari/604.1'),
    false,
    false,
  ],
  ['a page inside an app', iPhone('Mobile/15E148'), false, false],
])('knows a tab of Safari: %s', (_, userAgent, standalone, expected) => {
  vi.stubGlobal('navigator', { userAgent, standalone });
  expect(isInSafariTab()).toBe(expected);
});

it('leaves the page of another site alone', () => {
  vi.stubGlobal('navigator', { userAgent: SAFARI, standalone: false });
  vi.stubGlobal('parent', {});
  expect(isInSafariTab()).toBe(false);
});
