/*
 * Checks when `titleWithGuests` adds guests to a title and when it leaves the title alone.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../testing/careers';
import { titleWithGuests } from './credits';

beforeEach(() => useCareer(career()));

const zed = { collabArtist: { name: 'Zed' } };
const several = { collabs: ['Nico Hale', 'Odette'].map((name) => ({ name, price: 0 })) };

// A partner goes before `collabs`, so Zed stands alone in the third case. A first name after
// "feat." is enough to count as named: "Nico" matches Nico Hale, and Odette isn't added either.
it.each([
  ['Salt', {}, 'Salt'],
  ['Salt', { isFeature: true, ...zed }, 'Salt (feat. Zed)'],
  ['Salt', { ...zed, ...several }, 'Salt (feat. Zed)'],
  ['Salt', { jointAlbum: true, ...several }, 'Salt (feat. Nico Hale, Odette)'],
  ['Salt', several, 'Salt (feat. Nico Hale, Odette)'],
  ['Salt (feat. Nico)', several, 'Salt (feat. Nico)'],
  ['Salt w/ Zed', { isFeature: true, ...zed }, 'Salt w/ Zed'],
  ['Salt — Zed Edition', { ...zed }, 'Salt — Zed Edition'],
  ['Salt (feat. Vera Lune)', { guestFeature: true, ...zed }, 'Salt (feat. Vera Lune)'],
])('%s with %j is shown as %s', (title, fields, shown) => {
  expect(titleWithGuests(song({ title, ...fields }))).toBe(shown);
});
