import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { setStore } from '../../platform/store/store';
import { clearingSlot, loadFromSQLite, removeCareerRecord, saveToSQLite, whenIdle } from './career-store';
import { safeStringify } from './career-text';
import { writeEnvelope } from './envelope';
import { room } from './room';

let store: MemoryStore;
beforeEach(() => {
  vi.useFakeTimers({ now: 1_000 });
  for (const level of ['warn', 'error'] as const) vi.spyOn(console, level).mockImplementation(() => {});
  store = memoryStore();
  setStore(store);
});
afterEach(async () => {
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

const career = (name: string, week = 1) => ({ name, week });
const written = () =>
  store.requests.map(({ key, json }) => `${key.at(-1)} ${JSON.parse(json ?? '{}').state?.name}`);
const settled = async <T>(promise: Promise<T>): Promise<T> => {
  await vi.runAllTimersAsync();
  return promise;
};

test('a career is stored as it was when the save was asked for', async () => {
  const ida = career('Ida');
  saveToSQLite(3, ida);
  ida.name = 'Later';
  expect(await settled(whenIdle(3))).toBe(true);
  expect(store.stored('gameState_slot_3')).toEqual({ saveVersion: 2, savedAt: 1_000, state: career('Ida') });
});

test('one write a slot waits, in the order in which the slots first asked', async () => {
  store.writes(/./).delay(50);
  for (const [slot, name] of [
    [5, 'a'],
    [3, 'b'],
    [4, 'c'],
    [3, 'd'],
    [5, 'e'],
  ] as const)
    saveToSQLite(slot, career(name));
  expect(await settled(whenIdle(5))).toBe(true);
  expect(written()).toEqual(['5 a', '3 d', '4 c', '5 e']);
});

test('the last career of a closing page is sent although an earlier write is still under way', async () => {
  store.writes('gameState_slot_1').delay(50, 1);
  saveToSQLite(1, career('Before'));
  saveToSQLite(1, career('Last'), { atOnce: true });
  expect(written()).toEqual(['1 Before', '1 Last']);
  expect(await settled(whenIdle(1))).toBe(true);
});

test('an earlier write that fails is not tried again once the last career has been sent', async () => {
  store.writes('gameState_slot_1').refuse(1);
  saveToSQLite(1, career('Before'));
  saveToSQLite(1, career('Last'), { atOnce: true });
  expect(await settled(whenIdle(1))).toBe(true);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Last' } });
  expect(written()).toEqual(['1 Before', '1 Last']);
});

test('who has waited since an earlier write hears what became of the last career', async () => {
  store.writes('gameState_slot_1').delay(50, 1);
  saveToSQLite(1, career('Before'));
  const isStored = whenIdle(1);
  store.writes('gameState_slot_1').refuse();
  saveToSQLite(1, career('Last'), { atOnce: true });
  expect(await settled(isStored)).toBe(false);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Before' } });
});

describe('new pictures', () => {
  const small = 'x'.repeat(200);
  const large = 'x'.repeat(900);
  /** Saves, and returns the names of the pictures in each record that was sent. */
  const save = async (pictures: Record<string, string> = {}, options = {}) => {
    store.requests.length = 0;
    saveToSQLite(1, career('Ida'), { pictures, ...options });
    expect(await settled(whenIdle(1))).toBe(true);
    return store.requests.map(({ json = '' }) => Object.keys(JSON.parse(json).pictures ?? {}).join('+'));
  };
  const storedPictures = () => (store.stored('gameState_slot_1') as { pictures?: object }).pictures;
  beforeEach(() => save());

  test('without room never keep a career from being stored, and come along again once they are stored apart', async () => {
    store.fill(500);
    expect(await save({ large })).toEqual(['large', '']);
    expect(await save({ large })).toEqual(['']);
    expect(await save()).toEqual(['']);
    expect(await save({ small })).toEqual(['small']);
  });

  test('come behind the week when a page closes on a device that is nearly full', async () => {
    store.fill(500);
    room.isLow = true;
    expect(await save({ large }, { atOnce: true })).toEqual(['', 'large']);
    room.isLow = false;
  });

  test('that the stored career has stay in it when the next one has no room', async () => {
    store.fill(500);
    expect(await save({ small })).toEqual(['small']);
    expect(await save({ small, large })).toEqual(['small+large', 'small']);
    expect(await save({ small, large })).toEqual(['small']);
    expect(storedPictures()).toEqual({ small });
  });

  test('come behind the week when a page closes that has had no room for them', async () => {
    const atOnce = true;
    expect(await save({ small }, { atOnce })).toEqual(['small']);
    store.fill(500);
    await save({ small, large });
    expect(await save({ small, large }, { atOnce })).toEqual(['', 'small', 'small+large']);
    expect(storedPictures()).toEqual({ small });
    store.heal();
    await save({ small, large }, { atOnce });
    expect(storedPictures()).toEqual({ small, large });
  });

  test('are not given up in a shell, which never says why it refuses', async () => {
    store.isNative = () => true;
    store.writes(/./).refuse(1);
    expect(await save({ small })).toEqual(['small', '', 'small']);
    expect(storedPictures()).toEqual({ small });
  });
});

test('each slot has its own outcome', async () => {
  store.writes('gameState_slot_1').refuse();
  saveToSQLite(1, career('Lost'));
  saveToSQLite(2, career('Kept'));
  expect(await settled(whenIdle(1))).toBe(false);
  expect(await whenIdle(2)).toBe(true);
  expect(written()).toEqual(['1 Lost', '1 Lost', '1 Lost', '2 Kept']);
});

test('a write that may still finish is not sent again, and the next one goes through', async () => {
  store.writes('gameState_slot_1').timeOut(1);
  saveToSQLite(1, career('Slow'));
  expect(await settled(whenIdle(1))).toBe(false);
  expect(written()).toEqual(['1 Slow']);
  saveToSQLite(1, career('Next'));
  expect(await settled(whenIdle(1))).toBe(true);
});

test('a career that cannot be written counts as unsaved, also when an older one arrives after it', async () => {
  store.writes(/./).delay(50);
  saveToSQLite(1, career('Older'));
  saveToSQLite(1, { ...career('Newer'), cash: 1n });
  expect(await settled(whenIdle(1))).toBe(false);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Older' } });
});

test('a new career waits until the old one has been removed from its slot', async () => {
  await store.save('gameState_slot_1', career('Old'));
  store.writes('gameState_slot_1').delay(500, 1);
  void removeCareerRecord(1);
  saveToSQLite(1, career('New'));
  expect(await settled(whenIdle(1))).toBe(true);
  expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'New' } });
});

test('a new career is sent at once, even if what the old one left is still being removed', () => {
  clearingSlot(1, new Promise(() => {}));
  saveToSQLite(1, career('New'));
  expect(written()).toEqual(['1 New']);
});

test('what is written is the career, letter for letter', () => {
  const long = Array.from({ length: 200 }, (_, id) => ({
    id,
    text: `"${id}" \\ é Ж 🎤 \ud83c`,
    cover: undefined,
  }));
  const written = {
    ...career('Zoë 🎧'),
    long,
    short: [],
    gone: undefined,
    mixed: [...long, undefined, null],
  };
  const envelope = { saveVersion: 2, savedAt: 7, state: written };
  expect(JSON.parse(writeEnvelope(envelope)!.join(''))).toEqual(JSON.parse(JSON.stringify(envelope)));
  expect(writeEnvelope({ ...envelope, state: {} })?.join('')).toBe(
    '{"saveVersion":2,"savedAt":7,"state":{}}',
  );
  expect(writeEnvelope({ ...envelope, state: { long: [...long, 1n] } })).toBeNull();
});

test('of a cycle only the value that contains itself is lost', () => {
  const shared = { title: 'Shared' };
  const song: Record<string, unknown> = { first: shared, second: shared };
  song.album = { songs: [song], cover: 'c' };
  expect(JSON.parse(safeStringify(song) ?? '')).toEqual({
    first: shared,
    second: shared,
    album: { songs: [null], cover: 'c' },
  });
});

const envelope = { saveVersion: 2, savedAt: 7, state: career('Ida') };

test.each([
  ['an envelope', envelope, { version: 2, savedAt: 7, state: career('Ida') }],
  ['a bare record of the oldest saves', career('Ida'), { version: 1, state: career('Ida') }],
  ['a record that nobody created a career in', { ...envelope, state: career('Player') }, null],
  ['a record without a week', { ...envelope, state: { name: 'Ida' } }, null],
  ['a record of another game', { saveVersion: 4, state: { hero: 'x' } }, null],
  ['text', 'Ida', null],
  ['a list', [career('Ida')], null],
])('reading %s', async (_case, value, expected) => {
  await store.save('gameState_slot_1', value);
  expect(await settled(loadFromSQLite(1))).toEqual(expected);
  expect(store.stored('gameState_slot_1')).toEqual(value);
});

test('what cannot be read is asked for three times, and what the caller has read is the first of them', async () => {
  await store.save('gameState_slot_1', envelope);
  const reads = () => store.requests.filter(({ operation }) => operation === 'load').length;

  expect(await loadFromSQLite(1, envelope)).toMatchObject({ version: 2 });
  expect(reads()).toBe(0);
  store.reads(/./).refuse(2);
  expect(await settled(loadFromSQLite(1))).toMatchObject({ version: 2 });
  expect(reads()).toBe(3);
  store.reads(/./).refuse();
  expect(await settled(loadFromSQLite(1, undefined))).toBeUndefined();
  expect(reads()).toBe(5);
});

test('a slot without a career is asked for once, unless the store cannot know', async () => {
  expect(await loadFromSQLite(1)).toBeNull();
  expect(store.requests).toHaveLength(1);
  store.knowsWhatIsMissing = () => false;
  expect(await settled(loadFromSQLite(1))).toBeNull();
  expect(store.requests).toHaveLength(4);
});
