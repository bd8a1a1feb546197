/*
 * Plays the life of a slot's pictures against a store in memory: they are noted with a career,
 * moved into their records, read again and removed. Time is faked, so pauses and slow writes pass
 * only when a test advances them, and a test can look at the store between two writes. `update`
 * starts a move and leaves it running, while `save` lets it finish. `reopen` keeps just what the
 * career carried, and `forgetSlotPictures` alone leaves nothing but the store to read from.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { setStore } from '../../platform/store/store';
import { appState } from '../slots/app-state';
import { type ImageStore, isSharedKey, pictureUnder, sharedKey, shareEqualPictures } from './picture';
import { rehydrateImages } from './put-pictures-back';
import { loadImageStore } from './read-pictures';
import {
  avatarRecord,
  bringAlong,
  bucketOf,
  bucketRecord,
  forgetSlotPictures,
  imageRecords,
  slotPictures,
} from './stored-pictures';
import { movePictures, notePictures, picturesMoved, removeImageStore } from './write-pictures';

/**
 * One-letter names give pictures of equal length that differ in content, so length alone can't
 * tell them apart.
 */
const picture = (name: string) => `data:image/jpeg;base64,${name.repeat(300)}`;
const [a, b, c] = [picture('a'), picture('b'), picture('c')];

let store: MemoryStore;
const slot = 1;
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  store = memoryStore();
  setStore(store);
  // What the page knows of a slot outlives a test, so it has to be dropped along with the old
  // store.
  forgetSlotPictures(slot);
  appState.currentSlot = slot;
  useCareer(career({ saveSlot: slot }));
});
afterEach(async () => {
  // Lets moves that are still running finish here, so that they don't reach into the next test.
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

/**
 * The promise is already under way when it is passed in. Awaiting it without running the timers
 * would hang at its first pause.
 */
const settled = async <T>(promise: Promise<T>): Promise<T> => {
  await vi.runAllTimersAsync();
  return promise;
};
const load = () => settled(loadImageStore(slot));
/** As if a career with these pictures had been stored. Returns what came along with it. */
const update = (images: ImageStore, mayTake = async () => true): ImageStore => {
  notePictures(slot, images);
  // Copied after `notePictures`, so that it holds what is still owed at this moment. Later
  // confirmations shrink `owed`, but not this copy.
  const carried = Object.fromEntries(slotPictures(slot).owed);
  slotPictures(slot).carried = carried;
  // Not awaited, so that a test can change pictures or look at the store while the move runs.
  void movePictures(slot, carried, mayTake);
  return carried;
};
const save = async (images: ImageStore, mayTake?: () => Promise<boolean>) => {
  update(images, mayTake);
  await vi.runAllTimersAsync();
};
/** A new page only knows what the stored career has. */
const reopen = () => {
  // Has to be taken out before the slot is forgotten, as it is kept in the same record.
  const { carried } = slotPictures(slot);
  forgetSlotPictures(slot);
  bringAlong(slot, carried);
};
const records = () => JSON.stringify(imageRecords(slot).map(store.stored));
const merged = () =>
  store.requests.flatMap(({ operation, json }) =>
    operation === 'merge' ? Object.keys(JSON.parse(json!)) : [],
  );

test('the bucket of a key is part of the stored format', () => {
  // The number decides in which record a key is looked for. If it changed, pictures stored earlier
  // would no longer be found under their keys.
  expect(['avatar', 'homeBackground', 'abc'].map(bucketOf)).toEqual([7, 1, 6]);
});

test('when the player leaves, all pictures are written without a pause', async () => {
  vi.stubGlobal('document', { body: { classList: { contains: () => true } } });
  const images = Object.fromEntries([1, 2, 3, 4].map((id) => [`song:${id}`, picture(String(id))]));
  update(images);
  // No timer is advanced here: a single pause between two of the writes would keep this from ever
  // resolving.
  await picturesMoved(slot);
  expect(slotPictures(slot).owed.size).toBe(0);
  expect(vi.getTimerCount()).toBe(0);
  vi.unstubAllGlobals();
});

test('only what changed is written', async () => {
  const images = { 'song:1': a, 'song:2': '@cvt-image-ref:song:1', 'song:3': b };
  await save(images);
  expect(await load()).toEqual(images);

  store.requests.length = 0;
  await save({ ...images, 'song:2': c });
  expect(merged()).toEqual(['song:2']);

  // Covers of one plain colour are as long as each other, and nearly the same.
  const plain = (colour: string) =>
    `data:image/jpeg;base64,${'A'.repeat(1_683)}${colour}${'A'.repeat(9_000)}`;
  // Both are 10,709 characters long and differ in three of them, so a signature that skips those
  // would take one for the other.
  const [red, sky] = [plain('red'), plain('sky')];
  // Each step turns a shared cover into two separate ones or back, so aliases and real pictures
  // replace each other under the same keys.
  for (const covers of [
    [red, red],
    [sky, red],
    [sky, sky],
    [sky, red],
  ]) {
    const songs = { 'song:1': covers[0]!, 'song:2': covers[1]! };
    shareEqualPictures(songs);
    await save(songs);
    const stored = (await load())!;
    // Sharing may have added a key of its own to `songs`. The two songs were there first, so the
    // slice leaves it out.
    expect(
      Object.keys(songs)
        .slice(0, 2)
        .map((key) => pictureUnder(stored, key)),
    ).toEqual(covers);
  }
});

test('a small picture under a key from an older version is not written again', async () => {
  await save({ 'song:1': '@cvt-image-ref:shared:1', 'song:2': '@cvt-image-ref:shared:1', 'shared:1': a });
  store.requests.length = 0;
  // First a third song joins the two, then only one is left. Neither may send the picture again
  // under a newer key.
  for (const ids of [[1, 2, 3], [2]]) {
    const images = Object.fromEntries(ids.map((id) => [`song:${id}`, a]));
    shareEqualPictures(images);
    await save(images);
    const stored = (await load())!;
    expect(ids.map((id) => pictureUnder(stored, `song:${id}`) === a)).not.toContain(false);
  }
  expect(store.requests.filter(({ json }) => json?.includes(a))).toEqual([]);
});

test.each<[what: string, trouble: () => void, mayTake?: () => Promise<boolean>]>([
  ['whose bucket is refused', () => store.writes(/gameImages/).refuse()],
  ['whose bucket would take the room of the next save', () => {}, async () => false],
])('a picture %s stays with the career, and moves later', async (_what, trouble, mayTake) => {
  trouble();
  await save({ 'song:1': a, 'song:2': b }, mayTake);
  expect(records()).not.toContain(a);
  // From here on the pictures can only come from what the career carried, as the buckets didn't
  // take them.
  reopen();
  expect(await load()).toEqual({ 'song:1': a, 'song:2': b });

  store.heal();
  await save({ 'song:1': a, 'song:2': b });
  expect([records().includes(a), slotPictures(slot).owed.size]).toEqual([true, 0]);
});

// In the first case `song:1` is to become an alias of a shared key that can't be written, so its
// own copy has to stay. In the second it is still an alias, because its new cover is refused, so
// the shared picture must not be removed although the career no longer uses it.
test.each<[what: string, before: ImageStore, after: ImageStore, refused: string]>([
  ['an album takes it, too', { 'song:1': a }, { 'song:1': a, 'project:2': a }, sharedKey(a)],
  ['another one shall take its place', { 'song:1': a, 'song:2': a }, { 'song:1': b, 'song:2': c }, 'song:1'],
])('a cover only leaves its bucket once the next one has its own: %s', async (_what, before, after, key) => {
  for (const covers of [before, after]) shareEqualPictures(covers);
  await save(before);
  store.writes(bucketRecord(slot, bucketOf(key))).refuse();
  await save(after);
  // The career may have no room for it either.
  forgetSlotPictures(slot);
  expect(pictureUnder((await load())!, 'song:1')).toBe(a);
});

test('a picture changed back while its replacement is on the way is written again', async () => {
  await save({ 'song:1': a });
  store.writes(/./).delay(50);
  update({ 'song:1': b });
  // After 10 of 50 ms the write of `b` is still open. `c` is then staged and replaced by `a`
  // before time goes on, so it is never sent. `a` has to be, although it was the last one
  // confirmed, because `b` may land over it.
  await vi.advanceTimersByTimeAsync(10);
  update({ 'song:1': c });
  await save({ 'song:1': a });
  expect(await load()).toEqual({ 'song:1': a });
  expect(store.requests.some(({ json }) => json?.includes(c))).toBe(false);
});

test('whenever the game is killed, the pictures are those of the stored career', async () => {
  const sets: ImageStore[] = [
    { 'project:9': a, 'song:5': a, 'song:6': b },
    { 'project:9': b, 'song:5': a, 'song:6': b },
    { 'project:9': b, 'song:5': c, 'song:6': a, 'song:7': a },
  ];
  for (const set of sets) {
    // Sharing changes the object, while `set` has to keep the real pictures for the comparison.
    const images: ImageStore = { ...set };
    shareEqualPictures(images);
    const brought = update(images);
    for (let time = 0; time < 600; time += 10) {
      await vi.advanceTimersByTimeAsync(10);
      // What a kill at this moment would leave: the records as they are, overlaid with what the
      // stored career carries.
      const found = Object.assign({}, ...imageRecords(slot).map((record) => store.stored(record)), brought);
      for (const key of Object.keys(set)) expect(pictureUnder(found, key)).toBe(set[key]);
    }
  }
  // One for two songs, and one that only the album still shows, so that it isn't written again.
  expect(Object.keys((await load()) ?? {}).filter(isSharedKey)).toHaveLength(2);
});

// The avatar is written to a record of its own and to a bucket. Each of them fails once while the
// other takes the new picture.
test.each([avatarRecord(slot), bucketRecord(slot, bucketOf('avatar'))])(
  'an avatar that %s refuses stays with the career, and the launcher finds it alone later',
  async (record) => {
    await save({ avatar: a });
    store.writes(record).refuse();
    await save({ avatar: b });
    reopen();
    expect(await load()).toEqual({ avatar: b });
    store.heal();
    await save({ avatar: b });
    forgetSlotPictures(slot);
    expect([await load(), store.stored(avatarRecord(slot))]).toEqual([{ avatar: b }, b]);
  },
);

test('what the career no longer shows leaves the store, also the last picture', async () => {
  // The path is only an alias of the shared picture, so dropping it has to take `c` out of the
  // store as well.
  const [path, shared] = ['generic:["posts",{"id":1},"pfp"]', 'shared:1'];
  await save({ avatar: a, 'song:1': b, [path]: '@cvt-image-ref:shared:1', [shared]: c });
  await save({ avatar: a, 'song:1': b });
  expect([await load(), records().includes(c)]).toEqual([{ avatar: a, 'song:1': b }, false]);
  await save({});
  expect([await load(), store.stored(avatarRecord(slot))]).toEqual([null, null]);
});

test('what could not be read stays, whoever else reads it meanwhile', async () => {
  await save({ 'song:1': a, 'song:2': b });
  forgetSlotPictures(slot);
  store.reads(/gameImages/).refuse();
  await settled(rehydrateImages(slot));
  store.heal();
  await load();
  // Saving `song:3` alone looks as if the other songs had been dropped. They stay because the
  // refused read left `isWhole` false, and the complete load after it can't make it true again:
  // `loadImageStore` only narrows it with `&&=`.
  await save({ 'song:3': c });
  expect(await load()).toEqual({ 'song:1': a, 'song:2': b, 'song:3': c });
});

test('a removed picture stays removed, wherever an older copy lies', async () => {
  const running = career({ songs: [song({ id: 1 })] });
  await store.save(`gameImages_slot_${slot}`, { 'song:1': a, homeBackground: a });
  await save({ 'song:1': b, homeBackground: b });
  slotPictures(slot).owed.set('homeBackground', null);
  await save({});
  // The song still lacks a cover, so its key is expected. A key that is present with null counts
  // as known, though: it is neither lost nor filled from an older copy.
  expect(await settled(loadImageStore(slot, running))).toBe(null);
});

test('missing artwork of the career in play comes back from older copies, but only if it is really missing', async () => {
  const bucket = bucketRecord(slot, bucketOf('song:1'));
  await store.save(bucket, { 'song:1': a });
  // Replaces the whole record, which turns the one with `song:1` into the older copy.
  await store.save(bucket, { other: b });
  const running = career({ songs: [song({ id: 1 })] });
  expect(await settled(loadImageStore(slot, running))).toEqual({ other: b, 'song:1': a });
  // An unreadable bucket doesn't prove that the cover is gone, so the older copy isn't used.
  store.reads(bucket).refuse();
  expect(await settled(loadImageStore(slot, running))).toBeNull();
});

test.each([0, 30])(
  'a new career has its own pictures alone, when a removal takes %i ms a record',
  async (delay) => {
    await save({ 'song:1': a, 'song:2': a });
    if (delay > 0) store.writes(/./).delay(delay);
    update({ 'song:1': b, 'song:2': b });
    // Not awaited: the new career saves its avatar while `b` may still be on its way and the old
    // records are being removed.
    void removeImageStore(slot);
    await save({ avatar: c });
    forgetSlotPictures(slot);
    expect(await load()).toEqual({ avatar: c });
  },
);
