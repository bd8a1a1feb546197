/*
 * Checks how a social account gets its picture, from tidying the handle and finding its outlet to
 * the initials that are drawn when nothing else fits. The lookups read the chart world and the
 * artist pool, which are shared, so both are set up anew before each test.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { canonicalChirpHandle, chirpAccountAvatar, chirpSpecialAccount } from '../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { isDataImage } from '../../core/images/picture';
import type { ChartArtist } from '../../core/record/chart';
import { chirpAccountImage } from './account-picture';
import { FAKE_ARTISTS, resetArtistPool } from './pool';

beforeEach(() => {
  useCareer(career());
  resetArtistPool();
  // Without artists in the charts, a portrait can only come from the stock pictures, unless a test
  // adds an artist itself.
  replaceChartWorld(emptyChartWorld());
});

it.each([
  ['@Pop Zone', 'PopZone'],
  [' Vera  Lune ', 'VeraLune'],
  [undefined, ''],
])('the handle of "%s" is "%s"', (value, handle) => {
  expect(canonicalChirpHandle(value)).toBe(handle);
});

// "tally" and "Tally 200" are different outlets, so a name has to match as a whole and not just by
// its beginning.
it.each([
  ['Tally 200', SPECIAL_ACCOUNTS.b200],
  ['tally', SPECIAL_ACCOUNTS.billboard],
  ['@hot100charts', SPECIAL_ACCOUNTS.hot100],
  ['PopZone', SPECIAL_ACCOUNTS.popbase],
  ['Nobody', undefined],
  ['', undefined],
])('"%s" is its outlet', (value, outlet) => {
  expect(chirpSpecialAccount(value)).toBe(outlet);
});

it('knows an account by its outlet, then its artist, then the stock portraits, then its initials', () => {
  const [artist, other] = FAKE_ARTISTS as [string, string];
  // Only the first artist is charting and has a picture of their own. The second is known from the
  // pool alone, which leads to a stock portrait.
  replaceChartWorld({ ...emptyChartWorld(), artists: [{ name: artist, pic: 'own.jpg' } as ChartArtist] });

  expect(chirpAccountImage('PopZone')).toBe('assets/pfp/popbase.jpg');
  // The "@" and the capitals must not matter, because handle and artist name are compared by their
  // account keys.
  expect(chirpAccountImage(`@${artist.toUpperCase()}`)).toBe('own.jpg');
  expect(chirpAccountImage('', other)).toMatch(/^assets\/artists\/artist\(\d+\)\.(jpg|webp)$/);
  // The expected handle is in small letters: the same account has to get the same drawing however
  // its handle is typed.
  expect(chirpAccountImage('NobodyAtAll', 'Nobody At All')).toBe(
    chirpAccountAvatar('nobodyatall', 'Nobody At All'),
  );
});

// An empty label gives way to the handle, so "x9" becomes "X9". A label without usable characters
// gives "C", even when the handle has letters, and the accented letter of "Éva" is skipped, which
// leaves "VA".
it.each([
  ['System', 'System', 'SY'],
  ['handle', '!!!', 'C'],
  ['x9', '', 'X9'],
  ['eva', 'Éva', 'VA'],
  ['mika_kikoeru', 'ミカ', 'C'],
])('draws the initials of "%s" named "%s"', (handle, label, initials) => {
  const picture = chirpAccountAvatar(handle, label);
  // The drawing is percent-encoded inside the URL, so the tags around the initials can only be
  // found after decoding.
  expect(decodeURIComponent(picture)).toContain(`>${initials}</text>`);
  // Longer data URLs would be taken for uploaded pictures, and stored.
  expect(isDataImage(picture)).toBe(false);
});
