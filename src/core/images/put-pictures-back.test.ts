/*
 * Checks that pictures stored apart from a career return to their places, and only there. Most
 * tests put pictures into a fresh memory store, make a career without them the running one, let
 * `rehydrateImages` fill it in place and then compare. Time is faked, so whatever waits for a
 * timer moves only when a test advances the clock. The slot's remembered pictures and the current
 * slot outlive a test and are set anew before each one.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { illustratedCareer } from '../../../testing/illustrated';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { picture } from '../../../testing/picture';
import { type JsonRecord, wholeText } from '../../platform/store/json';
import { setStore } from '../../platform/store/store';
import type { Career } from '../record/career';
import { rehydrate } from '../saving/rehydrate';
import { appState } from '../slots/app-state';
import { CURRENT_VERSION } from '../slots/envelope';
import type { ImageStore } from './picture';
import { imagesRestored, rehydrateImages } from './put-pictures-back';
import { forgetSlotPictures } from './stored-pictures';
import { splitStateForSave } from './take-pictures-out';
import { movePictures, notePictures, removeImageStore } from './write-pictures';
import '../../wiring/features';

const [a, b] = [picture(), picture()];

let store: MemoryStore;
async function putIntoBuckets(images: ImageStore): Promise<void> {
  notePictures(1, images);
  await movePictures(1, images, async () => true);
}
beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'info').mockImplementation(() => {});
  store = memoryStore();
  setStore(store);
  forgetSlotPictures(1);
  appState.currentSlot = 1;
});
afterEach(async () => {
  // Work that is still waiting must end under the fake clock, or it would be left over when the
  // real one returns.
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

/**
 * The clock has to run before the promise is awaited: with time standing still, a promise that
 * depends on a timer would never settle.
 */
const settled = async <T>(promise: Promise<T>): Promise<T> => {
  await vi.runAllTimersAsync();
  return promise;
};

/** The career as it was read from the store, without its pictures. */
const read = (fields: JsonRecord) => useCareer(career({ ...fields, saveSlot: 1 } as Partial<Career>));

async function rehydrated(fields: JsonRecord, images: ImageStore): Promise<JsonRecord> {
  // This is the single record in which all pictures once stood together. Tests can thus choose any
  // keys and aliases without sorting them into buckets.
  await store.save('gameImages_slot_1', images);
  const running = read(fields);
  expect(await settled(rehydrateImages(1))).toBe(true);
  return running as Career & JsonRecord;
}

test('a career with a picture in every place comes back whole, also if it was stored again before it had them', async () => {
  const live = illustratedCareer({ saveSlot: 1 });
  const { slim, images } = splitStateForSave(live);
  await settled(putIntoBuckets(images));

  store = store.crash();
  setStore(store);
  // With nothing remembered about the slot, the pictures can come only from the store.
  forgetSlotPictures(1);
  const restored = vi.fn();
  imagesRestored.set([['edited artists', restored]]);
  const readAgain = (json: string) => useCareer(rehydrate(CURRENT_VERSION, JSON.parse(json)));
  // The career is split a second time while its pictures are still absent. Their places must
  // survive this, or the pictures would have nowhere to return to.
  const { text } = splitStateForSave(readAgain(JSON.stringify(slim)));
  const reopened = readAgain(wholeText(text!));
  expect(await settled(rehydrateImages(1))).toBe(true);
  // `date` is left out of the comparison: set to undefined, it disappears when the career is
  // written as text.
  expect(reopened).toMatchObject(JSON.parse(JSON.stringify({ ...live, date: undefined })));
  expect(restored).toHaveBeenCalledWith({ npcEdits: true });
});

// A picture goes only where its place still exists and waits for one. Under `["posts",0,"pfp"]` a
// field that holds 'path' is taken, and with an empty list position 0 is missing. In the circle,
// song:1 leads to song:2 and back to song:1, which was already passed, so the result is null.
test.each<[what: string, fields: JsonRecord, images: ImageStore]>([
  ['a newer cover', { songs: [{ id: 1, coverArt: 'path', cover: null }] }, { 'song:1': a }],
  ['a motion that was turned off', { platformMotions: { x: false } }, { 'platformMotion:x': a }],
  ['the default avatar', { avatar: 'path' }, { avatar: a }],
  [
    'a record that has moved into the place',
    { posts: [{ pfp: 'path' }] },
    { 'generic:["posts",0,"pfp"]': a },
  ],
  ['a list that has become shorter', { posts: [] }, { 'generic:["posts",0,"pfp"]': a }],
  ['a path that is none', { songs: [] }, { 'generic:[': a, 'generic:[]': a, 'generic:7': a }],
  [
    'aliases in a circle',
    { avatar: 'path', songs: [{ id: 1, coverArt: null }] },
    { 'song:1': '@cvt-image-ref:song:2', 'song:2': '@cvt-image-ref:song:1' },
  ],
])('a stored picture leaves alone: %s', async (_, fields, images) => {
  // Kept as text because both careers are made from the same `fields` and may share nested
  // records; a picture put into one would otherwise show in the other too.
  const before = JSON.stringify(read(fields));
  expect(JSON.stringify(await rehydrated(fields, images))).toBe(before);
});

test('a path from a file cannot lead out of the career', async () => {
  // Parsing makes `__proto__` an ordinary own field, whereas an object literal would set the
  // prototype. The check for own fields therefore lets both names pass, and only the list of
  // forbidden names stops them.
  const fields = JSON.parse('{"label": {"__proto__": {"x": null}, "constructor": {"x": null}}}');
  const steps = ['__proto__', 'constructor'];
  const running = await rehydrated(
    fields,
    Object.fromEntries(steps.map((step) => [`generic:${JSON.stringify(['label', step, 'x'])}`, a])),
  );
  expect(JSON.stringify(running)).not.toContain(a);
});

test('a chain of aliases leads to its picture', async () => {
  const { songs } = await rehydrated(
    { songs: [1, 2, 3].map((id) => ({ id, coverArt: null })) },
    { 'song:1': '@cvt-image-ref:song:2', 'song:2': '@cvt-image-ref:song:3', 'song:3': a },
  );
  expect(songs).toEqual([1, 2, 3].map((id) => ({ id, coverArt: a })));
});

// The first week's row has its own picture, found by week position and row id. It must be put back
// before the releases' covers, which fill every player row that is still null. In the second week
// song 1 gets its cover, and song 2 stays null because nothing is stored for it.
test('chart rows get their own picture back, or else the one of the release', async () => {
  const row = (id: number) => ({ id, isPlayer: true, cover: null });
  const { chartHistory } = await rehydrated(
    {
      songs: [{ id: 1, coverArt: null }],
      chartHistory: { hot100: [[row(1)], [row(1), row(2)]], top200: [], artists: [] },
    },
    { 'song:1': a, 'generic:["chartHistory","hot100",0,{"id":1},"cover"]': b },
  );
  const { hot100 } = chartHistory as Career['chartHistory'];
  expect(hot100.map((rows) => rows.map(({ cover }) => cover))).toEqual([[b], [a, null]]);
});

test('a career without pictures is complete as it is', async () => {
  read({});
  expect(await settled(rehydrateImages(1))).toBe(true);
});

test('a career that took the place of another gets none of its pictures', async () => {
  await store.save('avatar_slot_1', a);
  await store.save('gameImages_slot_1', { 'song:1': a });
  // Each call makes new records, so a picture written into one career cannot show up in the other
  // or in the expected value.
  const songs = () => [{ id: 1, coverArt: null }];
  const first = read({ songs: songs() });
  const restoring = rehydrateImages(1);
  // Lets the restoring begin but not finish, so that the career is replaced in the middle of it.
  // Both use slot 1, so the slot number alone cannot tell them apart.
  await vi.advanceTimersByTimeAsync(5);
  const second = read({ songs: songs() });
  expect(await settled(restoring)).toBe(false);
  expect([first.songs, second.songs]).toEqual([songs(), songs()]);
  expect(second.avatar).toBe(null);
});

test('the avatar of a removed career does not come back', async () => {
  await store.save('avatar_slot_1', a);
  // A second write follows the first so that, after the removal, neither the latest avatar nor the
  // one before it may appear.
  await store.save('avatar_slot_1', b);
  await settled(removeImageStore(1));
  expect((await rehydrated({}, {})).avatar).toBe(null);
});
