/*
 * Checks the launcher's rows, the app state and the ids against a store in memory that can be told
 * to delay, refuse or lose requests. The tests change rows or state through the real functions,
 * then compare what is held in memory with what the store has received. Both live in their modules
 * and outlast a test, so the rows are emptied before each one and the app state is set within the
 * tests that need it.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { settled } from '../../../testing/phone';
import { setStore } from '../../platform/store/store';
import { nextId } from '../ids';
import { blankCareer } from '../record/career';
import { adoptAppState, appState, saveGlobalAppState } from '../slots/app-state';
import {
  isCareerRow,
  mirrorMeta,
  publishRow,
  registryRow,
  slotRegistry,
  updateRegistry,
} from './slot-registry';

const KEY = 'corvanta_slots_meta';
let store: MemoryStore;
beforeEach(() => {
  store = memoryStore();
  setStore(store);
  mirrorMeta(null);
});

const career = { ...blankCareer(), name: 'Ida', week: 9, cash: 50 };
const row = (slot: number, name: string) => registryRow(slot, { name, week: 1 });

test('a row made anew keeps what the player arranged', () => {
  const old = { pinned: true, launcherOrder: 3, avatar: 'old.png' };
  // Facts come from the career and `updated` from the last argument, while pin, order and picture
  // come from the old row.
  expect(registryRow(2, career, old, { updated: 5 })).toEqual({
    slot: 2,
    name: 'Ida',
    genre: 'Pop',
    fans: 0,
    cash: 50,
    netWorth: 0,
    week: 9,
    updated: 5,
    date: '2024-01-01T11:30:00.000Z',
    pinned: true,
    launcherOrder: 3,
    avatar: 'old.png',
  });
  expect(registryRow(2, career, old, { avatar: 'new.png' }).avatar).toBe('new.png');
  // Without `cash`, the net worth of 30 is shown instead.
  expect(registryRow(2, { name: 'Ida', netWorth: 30 }).cash).toBe(30);
  expect(registryRow(2, { ...career, genre: 'x'.repeat(9_999) }).genre).toHaveLength(120);
  expect(registryRow(2, career, { launcherOrder: 'first' })).not.toHaveProperty('launcherOrder');
});

test('rows come back from the store under their slot, and what is no row does not', () => {
  // The text has to go through `JSON.parse`: there `__proto__` becomes an ordinary key, while in
  // an object literal it would set the prototype and test nothing.
  mirrorMeta(
    JSON.parse(
      '{"3":{"name":"Ida","week":"4","cash":{"valueOf":1}},"7":{"name":"New Career"},"8":{"name":"Player"},"9":5,"__proto__":{"name":"X"}}',
    ),
  );
  expect(Object.keys(slotRegistry())).toEqual(['3', '7', '8']);
  expect(slotRegistry()[3]).toMatchObject({ slot: 3, week: 4, cash: 0, pinned: false, avatar: null });
  // Slots 7 and 8 keep their rows, but their placeholder names don't count as careers.
  expect([3, 7, 8, 9].filter((slot) => isCareerRow(slotRegistry()[slot]))).toEqual([3]);
});

test('changes hold at once and share a write while the store is busy', async () => {
  store.writes(KEY).delay(5);
  const first = updateRegistry((rows) => {
    rows[1] = row(1, 'Ida');
  });
  // Lets the first write begin. The two changes after it then share the second, so three changes
  // make two requests.
  await Promise.resolve();
  const others = [2, 3].map((slot) =>
    updateRegistry((rows) => {
      rows[slot] = row(slot, 'Bo');
    }),
  );
  expect(Object.keys(slotRegistry())).toEqual(['1', '2', '3']);
  expect(await Promise.all([first, ...others])).toEqual([true, true, true]);
  expect(store.requests).toHaveLength(2);
  expect(store.stored(KEY)).toEqual(slotRegistry());
});

test('a published row is stored for certain, and undoes nothing that happened meanwhile', async () => {
  await updateRegistry((rows) => {
    rows[1] = row(1, 'Ida');
    rows[2] = row(2, 'Bo');
  });
  store.writes(KEY).refuse(2);
  const published = publishRow(1, career, { pause: 1 });
  // Not awaited, so it falls between the refused tries. The row must be stored with the new cash
  // of 50 and this pin, and row 2 must stay deleted.
  updateRegistry((rows) => {
    delete rows[2];
    rows[1]!.pinned = true;
  });
  expect(await published).toBe(true);
  expect(store.stored(KEY)).toEqual({ 1: expect.objectContaining({ cash: 50, pinned: true }) });

  // A lost write gives false at once, though two refused ones were overcome above.
  store.writes(KEY).lose(1);
  expect(await publishRow(1, { ...career, cash: 70 })).toBe(false);
  store.writes(KEY).refuse();
  expect(await publishRow(1, career, { pause: 1 })).toBe(false);
});

test('the stored app state is laid over the defaults', async () => {
  adoptAppState(
    JSON.parse(
      '{"currentSlot":"x","graveyard":null,"pendingTransfers":{"2":{"cash":5}},"loginStreak":4,"__proto__":{"a":1}}',
    ),
  );
  expect(appState).toEqual({
    currentSlot: 1,
    graveyard: [],
    pendingTransfers: { 2: { cash: 5 } },
    wired: {},
    wiredAway: {},
    loginStreak: 4,
  });
  expect(Object.getPrototypeOf(appState)).toBe(Object.prototype);
  expect(await saveGlobalAppState()).toBe(true);
  expect(store.stored('cvt_global_app_state')).toEqual(appState);
});

test('graves and money on its way are never overwritten unread, unless they are damaged', async () => {
  vi.useFakeTimers();
  const KEY = 'cvt_global_app_state';
  const stored = {
    currentSlot: 3,
    graveyard: [{ name: 'Ada' }],
    pendingTransfers: { 2: { cash: 5_000_000 } },
  };
  await store.save(KEY, stored);
  const begin = async () => {
    // Puts memory back to a fresh start, with nothing read, while the store keeps its graves and
    // transfers.
    Object.assign(appState, { currentSlot: 1, graveyard: [], pendingTransfers: {} });
    adoptAppState(undefined);
    await vi.advanceTimersByTimeAsync(61_000);
  };
  await begin();
  store.reads(KEY).refuse(5);
  const saves = [saveGlobalAppState(), saveGlobalAppState()];
  // Added after both saves were requested, yet it must be stored, ahead of the grave that is read
  // later.
  appState.graveyard.unshift({ name: 'Bo' });
  expect(await settled(Promise.all(saves))).toEqual([true, true]);
  const graveyard = [{ name: 'Bo' }, { name: 'Ada' }];
  // A career that has begun meanwhile stays in its own slot.
  expect(store.stored(KEY)).toMatchObject({ ...stored, currentSlot: 1, graveyard });

  await begin();
  // Now no read succeeds. The save must still end, and the empty graveyard replaces the stored
  // one.
  store.reads(KEY).refuse();
  expect(await settled(saveGlobalAppState())).toBe(true);
  expect(store.stored(KEY)).toMatchObject({ graveyard: [] });
  vi.useRealTimers();
});

// A killed game may have used more ids than the stored counter says.
test.each([undefined, 'x', 0, 5, Number.MAX_SAFE_INTEGER])(
  'ids go on rising when the counter was %s',
  (counter) => {
    vi.spyOn(Date, 'now').mockReturnValue(8_000);
    // A counter of 5 lies below the clock, and the largest safe integer leaves no room to count
    // up, so both must give 8001 and 8002.
    Object.assign(appState, { __nextId: counter });
    expect([nextId(), nextId()]).toEqual([8_001, 8_002]);
  },
);
