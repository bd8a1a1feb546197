import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import type { JsonRecord } from '../../platform/store/json';
import { setStore } from '../../platform/store/store';
import type { Song } from '../record/song';
import { appState } from '../slots/app-state';
import { saveToSQLite } from '../slots/career-store';
import { forgettingPictures } from './forget-pictures';
import { type ImageStore, isSharedKey, pictureUnder, shareEqualPictures } from './picture';
import { rehydrateImages } from './put-pictures-back';
import { loadImageStore } from './read-pictures';
import { bucketOf, forgetSlotPictures, imageRecords, slotPictures } from './stored-pictures';
import {
  imagesSaved,
  mergeImageStore,
  notePictures,
  queueImageSave,
  removeImageStore,
  saveImageStore,
} from './write-pictures';

const picture = (name: string) => `data:image/jpeg;base64,${name.repeat(300)}`;
const [a, b, c] = [picture('a'), picture('b'), picture('c')];

let store: MemoryStore;
let slot = 10;
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  store = memoryStore();
  setStore(store);
  // Every test takes another slot, because the page remembers what it knows of each slot.
  slot = (slot % 10) + 1;
  void removeImageStore(slot);
  appState.currentSlot = slot;
  useCareer(career({ saveSlot: slot }));
});
afterEach(async () => {
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

const settled = async <T>(promise: Promise<T>): Promise<T> => {
  await vi.runAllTimersAsync();
  return promise;
};
const bucket = (key: string) => `gameImages_slot_${slot}_c${bucketOf(key)}`;
const stored = (key: string) => (store.stored(bucket(key)) as JsonRecord | null)?.[key];
const load = () => settled(loadImageStore(slot));
/** Returns the pictures that a save would store together with the career. */
const update = (slot: number, images: ImageStore): ImageStore => {
  notePictures(slot, images);
  const pictures = Object.fromEntries(slotPictures(slot).owed);
  queueImageSave(slot, pictures);
  return pictures;
};
const save = (images: ImageStore) => {
  update(slot, images);
  return settled(imagesSaved(slot));
};
const writtenKeys = () =>
  store.requests.flatMap(({ operation, json }) =>
    operation === 'merge' ? Object.keys(JSON.parse(json!)) : [],
  );

test('when the player leaves, all pictures are written without a pause', async () => {
  vi.stubGlobal('document', { body: { classList: { contains: () => true } } });
  const images = Object.fromEntries([1, 2, 3, 4].map((id) => [`song:${id}`, picture(String(id))]));
  update(slot, images);
  expect(await imagesSaved(slot)).toBe(true);
  expect(Object.keys(images).map(stored)).toEqual(Object.values(images));
  expect(vi.getTimerCount()).toBe(0);
  vi.unstubAllGlobals();
});

test('the bucket of a key is part of the stored format', () => {
  expect(['avatar', 'homeBackground', 'abc'].map(bucketOf)).toEqual([7, 1, 6]);
});

test('only what changed is written', async () => {
  const images = { 'song:1': a, 'song:2': '@cvt-image-ref:song:1', 'song:3': b };
  expect(await save(images)).toBe(true);
  expect(await load()).toEqual(images);

  store.requests.length = 0;
  expect(await save({ ...images, 'song:2': c })).toBe(true);
  expect(writtenKeys()).toEqual(['song:2']);
});

test('a failed write is reported, remembered and tried again', async () => {
  store.writes(bucket('song:1')).refuse();
  expect(await save({ 'song:1': a, 'song:2': b })).toBe(false);
  expect(await load()).toEqual({ 'song:1': a, 'song:2': b });

  store.heal();
  expect(await save({ 'song:1': a, 'song:2': b })).toBe(true);
  expect(stored('song:1')).toBe(a);
});

test('a picture changed back while its replacement is on the way is written again', async () => {
  await save({ 'song:1': a });
  store.writes(/./).delay(50);
  update(slot, { 'song:1': b });
  await vi.advanceTimersByTimeAsync(10);
  update(slot, { 'song:1': c });
  update(slot, { 'song:1': a });
  expect(await settled(imagesSaved(slot))).toBe(true);
  expect(stored('song:1')).toBe(a);
  expect(store.requests.some(({ json }) => json?.includes(c))).toBe(false);
});

test('pictures of two careers wait side by side', async () => {
  const other = (slot % 10) + 1;
  store.writes(/./).delay(50);
  for (const each of [slot, slot, other]) update(each, { [`song:${each}`]: a });
  expect(await settled(imagesSaved(other))).toBe(true);
  expect(stored(`song:${slot}`)).toBe(a);
  expect(store.stored(`gameImages_slot_${other}_c${bucketOf(`song:${other}`)}`)).toBeTruthy();
  await settled(removeImageStore(other));
});

test('whenever the game is killed, the pictures are those of the stored career', async () => {
  const sets: ImageStore[] = [
    { 'project:9': a, 'song:5': a, 'song:6': b },
    { 'project:9': b, 'song:5': a, 'song:6': b },
    { 'project:9': b, 'song:5': c, 'song:6': a, 'song:7': a },
  ];
  for (const set of sets) {
    const images: ImageStore = { ...set };
    shareEqualPictures(images);
    const brought = update(slot, images);
    for (let time = 0; time < 600; time += 10) {
      await vi.advanceTimersByTimeAsync(10);
      const found = Object.assign({}, ...imageRecords(slot).map((record) => store.stored(record)), brought);
      for (const key of Object.keys(set)) expect(pictureUnder(found, key)).toBe(set[key]);
    }
  }
  // One for two songs, and one that only the album still shows, so that it isn't written again.
  expect(Object.keys((await load()) ?? {}).filter(isSharedKey)).toHaveLength(2);
});

test.each([
  ['its own record', /^avatar/, true],
  ['its bucket', /^gameImages/, true],
  ['both', /./, false],
])(
  'an avatar that is refused by %s: a load shows the last one that was confirmed',
  async (_, refused, isSaved) => {
    await settled(mergeImageStore(slot, { avatar: a }));
    store.writes(refused).refuse();
    expect(await settled(mergeImageStore(slot, { avatar: b }))).toBe(isSaved);

    store = store.crash();
    setStore(store);
    forgetSlotPictures(slot);
    const reopened = useCareer(career({ saveSlot: slot, avatar: null }));
    expect(await settled(rehydrateImages(slot))).toBe(true);
    expect(reopened.avatar).toBe(isSaved ? b : a);
  },
);

test('a removed picture stays removed, wherever an older copy lies', async () => {
  const running = career({ songs: [song({ id: 1 }), song({ id: 2 })] });
  await store.save(`gameImages_slot_${slot}`, { 'song:1': a, homeBackground: a });
  await settled(saveImageStore(slot, { 'song:1': b, homeBackground: b }));
  expect(await settled(mergeImageStore(slot, { 'song:1': null, homeBackground: null }))).toBe(true);
  expect(stored('homeBackground')).toBe(null);
  expect(await settled(loadImageStore(slot, running))).toBe(null);
});

test('missing artwork of the career in play comes back from older copies', async () => {
  await settled(removeImageStore(slot));
  await store.save(bucket('song:1'), { 'song:1': a });
  await store.save(bucket('song:1'), { other: b });
  expect(await load()).toEqual({ other: b });
  const running = career({ songs: [song({ id: 1 })] });
  expect(await settled(loadImageStore(slot, running))).toEqual({ other: b, 'song:1': a });
  expect(stored('song:1')).toBe(a);
});

test.each([0, 30])(
  'a new career has its own pictures alone, when a removal takes %i ms a record',
  async (delay) => {
    await save({ 'song:1': a, 'song:2': a });
    if (delay > 0) store.writes(/./).delay(delay);
    update(slot, { 'song:1': b, 'song:2': b });
    void removeImageStore(slot);
    const isSaved = mergeImageStore(slot, { avatar: c });
    expect(await settled(isSaved)).toBe(true);
    expect(await load()).toEqual({ avatar: c });
  },
);

test('what only a split writes goes when it is no longer needed, and the stored career knows', async () => {
  const [path, shared] = ['generic:["posts",{"id":1},"pfp"]', 'shared:1'];
  await save({ avatar: a, 'song:1': a, [path]: '@cvt-image-ref:shared:1', [shared]: b });

  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  store.writes(`gameState_slot_${slot}`).refuse();
  void saveToSQLite(slot, career());
  await save({ avatar: a });
  expect(stored(shared)).toBe(b);
  expect(report).toHaveBeenCalledOnce();
  report.mockRestore();

  store.heal();
  void saveToSQLite(slot, career());
  await save({ avatar: a });
  expect(await load()).toEqual({ avatar: a, 'song:1': a });
});

test('the picture of a record that is gone goes too, also the last one of a career', async () => {
  const [gone, left] = [song({ id: 1, coverArt: a }), song({ id: 2, coverArt: b })];
  const played = useCareer(career({ saveSlot: slot, songs: [gone, left] }));
  await save({ 'song:1': a, 'song:2': b });
  const keep = (...songs: Song[]) => forgettingPictures(() => Object.assign(played, { songs }));
  keep(left);
  await save({ 'song:2': b });
  expect(await load()).toEqual({ 'song:2': b });
  keep();
  await save({});
  expect(await load()).toBeNull();
});
