/*
 * Checks how a career becomes text and how a slot is read back. Each test gets a new memory store
 * and a faked clock, so the pauses between repeated reads take no real time. The writing tests
 * compare parsed text with what plain JSON would give, while the reading tests put a value under
 * the slot's key and count the requests that the store receives.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { setStore } from '../../platform/store/store';
import { loadFromSQLite } from './career-store';
import { safeStringify } from './career-text';
import { writeEnvelope } from './envelope';

let store: MemoryStore;
beforeEach(() => {
  vi.useFakeTimers({ now: 1_000 });
  store = memoryStore();
  setStore(store);
});
// Timers still pending must run while the clock is faked, or a pause begun in one test would never
// end.
afterEach(async () => {
  await vi.runAllTimersAsync();
  vi.useRealTimers();
});

const career = (name: string, week = 1) => ({ name, week });
/**
 * The promise is already under way when it gets here. Running the timers ends its pauses; awaiting
 * it first would hang.
 */
const settled = async <T>(promise: Promise<T>): Promise<T> => {
  await vi.runAllTimersAsync();
  return promise;
};

test('what is written is the career, letter for letter', () => {
  const long = Array.from({ length: 200 }, (_, id) => ({
    id,
    text: `"${id}" \\ é Ж 🎤 \ud83c`,
    cover: undefined,
  }));
  // JSON drops an undefined field but writes null for undefined in a list, so `gone` vanishes and
  // `mixed` ends in two nulls.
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
  // JSON has no form for a bigint. One at the end of a long list still makes the whole answer
  // null, not a shortened text.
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
  // Reading leaves the record as it was, even one that is turned down.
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
  // Only two more requests, 3 + 2 = 5: an undefined that is passed along counts as a first read
  // that failed.
  expect(reads()).toBe(5);
});

test('a slot without a career is asked for once, unless the store cannot know', async () => {
  expect(await loadFromSQLite(1)).toBeNull();
  expect(store.requests).toHaveLength(1);
  store.knowsWhatIsMissing = () => false;
  expect(await settled(loadFromSQLite(1))).toBeNull();
  // One request from before and three new ones, as a missing career may here be a failed read.
  expect(store.requests).toHaveLength(4);
});
