/*
 * Tests the search for missing card portraits against a store that can refuse single records and
 * be reopened after a crash. Both tests play a career in slot 1, break part of the storage, run
 * `findPortraits` and compare picture strings. One expects the search to fill a card, the other
 * that it leaves an open career's covers alone.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song } from '../../testing/careers';
import { openPhone, settled } from '../../testing/phone';
import { picture } from '../../testing/picture';
import { sharedKey } from '../core/images/picture';
import { bucketOf, bucketRecord } from '../core/images/stored-pictures';

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
});

// Refused writes leave the new portrait only in the career itself. After the crash, slot 2 is made
// current so that slot 1 is searched, and its card is emptied because rows with an avatar are
// skipped.
test('a portrait that a full device has only with its career is found for the card', async () => {
  const phone = await openPhone();
  await phone.play(1, career({ name: 'Ada', avatar: null }));
  phone.store.writes(/gameImages|avatar/).refuse();
  const face = picture();
  await phone.play(1, { ...phone.state, avatar: face });
  const later = await openPhone(phone.store.crash());
  later.appState.currentSlot = 2;
  await later.updateRegistry(({ 1: row }) => Object.assign(row!, { avatar: null }));
  await settled((await import('./find-portraits')).findPortraits());
  expect(later.slotRegistry()[1]?.avatar).toBe(face);
});

// Slot 1 has no avatar, so only being open keeps it out of the search. Reading it again after
// `heal` would make its pictures count as whole, and the three later saves could then drop the
// covers that songs 1 and 2 share.
test('covers that could not be read survive a look at the main menu', async () => {
  const before = await openPhone();
  const cover = picture();
  const songs = [1, 2].map((id) => song({ id, coverArt: cover }));
  for (const cash of [1, 2, 3]) await before.play(1, career({ name: 'Ada', avatar: null, songs, cash }));

  const store = before.store.crash();
  store.reads(bucketRecord(1, bucketOf(sharedKey(cover)))).refuse();
  const phone = await openPhone(store);
  await phone.load(1);
  store.heal();
  await settled((await import('./find-portraits')).findPortraits());
  phone.state.songs.push(song({ id: 3, coverArt: picture() }));
  for (const week of [2, 3, 4]) await phone.play(1, { ...phone.state, week });
  const { songs: again } = await (await openPhone(store.crash())).load(1);
  expect(again.slice(0, 2).map(({ coverArt }) => coverArt === cover)).toEqual([true, true]);
});
