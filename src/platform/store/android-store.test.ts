/*
 * Checks the store that talks to a native shell by handing it small fake shells made of plain
 * functions. Each test builds on a shell with only the blocking calls and overrides or adds what
 * it needs. Results are compared strictly, because false, null, undefined and "timeout" each tell
 * the caller something different.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { androidStore } from './android-store';
import type { AndroidShell } from './shells';

// The 45-second limit on an answer can then pass without real waiting.
beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

/**
 * `saveSlot` returns nothing here, which the store takes as success.
 */
function oldShell(records: Record<string, string> = {}): AndroidShell {
  return {
    saveSlot: (key, json) => {
      records[key] = json;
    },
    loadSlot: (key) => records[key] ?? null,
    deleteSlot: (key) => delete records[key],
  };
}

test('an old shell stores and reads at once, and offers no more than it has', async () => {
  // The getter runs at each call, so `shell` may be declared below and gain methods later.
  const store = androidStore(() => shell);
  const shell = oldShell({ broken: '{"half":' });

  expect(await store.save('avatar_slot_1', 'data:x')).toBe(true);
  expect(await store.load('avatar_slot_1')).toBe('data:x');
  expect(await store.remove('avatar_slot_1')).toBe(true);
  expect(await store.load('avatar_slot_1')).toBeNull();
  expect(await store.load('broken')).toBeUndefined();
  expect(await store.merge('a', { b: 1 })).toBe(false);
  expect(await store.loadRecovery('a')).toBeNull();
  expect(await store.listSlots()).toBeNull();
  // An empty answer means no slots, whereas a missing method gives null: unknown.
  shell.listSlotSummaries = () => '';
  expect(await store.listSlots()).toEqual({});
});

test('a career in pieces reaches the shell on one line', async () => {
  const saveSlot = vi.fn();
  await androidStore(() => ({ ...oldShell(), saveSlot })).saveSerialized('a', [
    '{"songs":[',
    '\n{"streams":5',
    ',"id":1}',
    ']}',
  ]);
  expect(saveSlot).toHaveBeenCalledWith('a', '{"songs":[{"streams":5,"id":1}]}');
});

test.each([
  [false, false],
  ['false', false],
  ['true', true],
  [undefined, true],
])('a shell that answers %j to a write means %j', async (reply, stored) => {
  const store = androidStore(() => ({ ...oldShell(), saveSlot: () => reply, deleteSlot: () => reply }));
  expect(await store.saveSerialized('a', '{}')).toBe(stored);
  expect(await store.remove('a')).toBe(stored);
});

test('what cannot be stored never reaches the shell', async () => {
  const saveSlot = vi.fn();
  // One mock serves both methods, so a single assertion covers saves and merges.
  const store = androidStore(() => ({ ...oldShell(), saveSlot, mergeSlot: saveSlot }));
  const circle: Record<string, unknown> = {};
  circle.self = circle;

  expect(await store.save('a', circle)).toBe(false);
  expect(await store.save('a', undefined)).toBe(false);
  expect(await store.saveSerialized('a', '')).toBe(false);
  expect(await store.merge('a', [1] as never)).toBe(false);
  expect(saveSlot).not.toHaveBeenCalled();
});

test('writes on the worker: each gets its own answer, silence is "timeout", and a late answer means nothing', async () => {
  const asked: string[] = [];
  const shell: AndroidShell = {
    ...oldShell(),
    // Ids arrive in call order, before any await: a, b, d, e.
    saveSlotAsync: (id) => void asked.push(id),
    mergeSlotAsync: (id) => void asked.push(id),
  };
  const store = androidStore(() => shell);

  const saved = store.save('a', 1);
  const merged = store.merge('b', { c: null });
  const refused = store.save('d', 1);
  const silent = store.save('e', 1);
  // Answered out of order, so matching must go by id.
  store.answer(asked[1]!, true);
  store.answer(asked[0]!, true);
  // On the worker only `true` itself counts as success, unlike the blocking calls.
  store.answer(asked[2]!, 'no space');
  expect(await Promise.all([saved, merged, refused])).toEqual([true, true, false]);

  await vi.advanceTimersByTimeAsync(45_000);
  expect(await silent).toBe('timeout');
  // The timeout has already dropped this id, so nothing is called.
  store.answer(asked[3]!, true);

  // A throw settles the write at once, without waiting for the limit.
  shell.saveSlotAsync = () => {
    throw new Error('bridge gone');
  };
  expect(await store.save('a', 1)).toBe(false);
});
