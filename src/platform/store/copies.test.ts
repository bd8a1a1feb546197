/*
 * Runs the saving rules against the in-memory store: which older copy is kept, how a patch is
 * merged, which keys give a slot row, and what a crash leaves behind. These tests go through the
 * store's own methods. The last one calls `patched` directly, because it checks the exact text and
 * not just the value.
 */
import { expect, test } from 'vitest';
import { memoryStore } from '../../../testing/memory-store';
import { patched } from './copies';

/**
 * The quotes, the backslash and the song with its own name and week would spoil a row if the
 * summary misread an escape or the depth of a field.
 */
const career = (week: number, more = {}) => ({
  saveVersion: 2,
  savedAt: 1000 + week,
  state: { name: 'Nova "N" \\', genre: 'Pop', week, songs: [{ name: 'not me', week: 99 }], cash: 5, ...more },
});

test('the older copy is the last good one, whatever rubbish was saved after it', async () => {
  const store = memoryStore();
  await store.save('gameState_slot_1', career(1));
  expect(await store.loadRecovery('gameState_slot_1')).toBeNull();
  await store.save('gameState_slot_1', career(2));
  expect(await store.loadRecovery('gameState_slot_1')).toEqual(career(1));

  // By the rule in `entryAfter`, the first rubbish takes the place of week 1, and each later one
  // overwrites the rubbish before it. So week 2 is never touched.
  for (const rubbish of [null, 'text', {}, { state: { name: 'Player', week: 1 } }]) {
    await store.save('gameState_slot_1', rubbish);
    expect(await store.load('gameState_slot_1')).toEqual(rubbish);
    expect(await store.loadRecovery('gameState_slot_1')).toEqual(career(2));
  }
  await store.saveSerialized('gameState_slot_1', JSON.stringify(career(3)).slice(0, 90));
  expect(await store.load('gameState_slot_1')).toEqual(career(2));

  await store.remove('gameState_slot_1');
  expect(await store.loadRecovery('gameState_slot_1')).toBeNull();
});

test('a patch keeps other fields, stores null as null, and refuses to replace what is no record', async () => {
  const store = memoryStore({ text: 'kept' });
  await store.merge('gameImages_slot_1_c0', { a: 'A', b: 'B' });
  await store.merge('gameImages_slot_1_c0', { a: null, c: undefined });
  // A patch that changes nothing must not push out the older copy, which still has 'A' in `a`.
  await store.merge('gameImages_slot_1_c0', { a: null });
  expect(await store.load('gameImages_slot_1_c0')).toEqual({ a: null, b: 'B' });
  expect(await store.loadRecovery('gameImages_slot_1_c0')).toEqual({ a: 'A', b: 'B' });

  expect(await store.merge('text', { a: 1 })).toBe(false);
  expect(await store.load('text')).toBe('kept');
});

test('a row for each slot that holds a career', async () => {
  const store = memoryStore({
    gameState_slot_1: career(7, { avatar: null, date: '2024-02-12T00:00:00.000Z' }),
    gameState_slot_3: { songs: [], name: 'From before envelopes', week: 3 },
    gameState_slot_4: { saveVersion: 2, savedAt: 1, state: { name: 'Player', week: 1 } },
    gameState_slot_5: [1, 2],
    cvt_global_app_state: { name: 'Nova', week: 1 },
  });
  expect(await store.listSlots()).toEqual({
    1: {
      slot: 1,
      name: 'Nova "N" \\',
      genre: 'Pop',
      week: 7,
      cash: 5,
      avatar: null,
      date: '2024-02-12T00:00:00.000Z',
      updated: 1007,
    },
    3: { slot: 3, name: 'From before envelopes', week: 3, updated: 0 },
  });
});

test('trouble on demand: what was confirmed survives a crash, what was not is gone', async () => {
  const store = memoryStore({ a: 1 });
  store.writes('a').refuse(1);
  expect(await store.save('a', 2)).toBe(false);
  expect(await store.save('a', 3)).toBe(true);
  store.writes(/./).delay(20);
  void store.save('a', 4);
  const after = store.crash();
  // Longer than the delay of 20 ms, so the unconfirmed 4 has had its time to arrive and still must
  // not show up.
  await new Promise((resolve) => setTimeout(resolve, 30));
  expect(await after.load('a')).toBe(3);
});

test.each([
  ['{}', '{"a":1}', { a: 1 }],
  ['{"a":"}"}', '{"b":null,"c":"\\""}', { a: '}', b: null, c: '"' }],
  ['{"a":1,"b":2}', '{"a":null,"c":3}', { a: null, b: 2, c: 3 }],
  ['{"a":1}', '{}', { a: 1 }],
])('%s patched with %s', (stored, patch, expected) => {
  // In the second case both fields are new, so the stored text loses its last brace and the patch
  // follows after a comma. The third case repeats `a`, so the whole record is merged and written
  // anew.
  const json = patched(stored, patch)!;
  expect(JSON.parse(json)).toEqual(expected);
  // If the same field were written twice, the record would grow with every patch.
  expect(JSON.stringify(JSON.parse(json))).toBe(json);
});
