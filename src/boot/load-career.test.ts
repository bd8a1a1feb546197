/*
 * Tests how a career is loaded when the store is late, damaged, newer than the game or asked for
 * two slots in turn. The setup plays two careers on one phone and opens a second phone on the same
 * store, so that loading has to read what was stored. The tests then make chosen reads fail or
 * wait, run `loadSavedGame` on fake time and compare its outcome with the state, the toasts and
 * the store.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career } from '../../testing/careers';
import { openPhone, type Phone, settled } from '../../testing/phone';
import { CURRENT_VERSION } from '../core/slots/envelope';

let phone: Phone;
/**
 * The type import loads nothing. The module itself is imported in the setup, after the second
 * phone has opened.
 */
let loadSavedGame: typeof import('./load-career').loadSavedGame;

beforeEach(async () => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  const before = await openPhone();
  // Slot 1 is played last, and it is the slot that the tests load unless they change
  // `currentSlot`.
  for (const slot of [2, 1]) await before.play(slot, career({ name: `Artist ${slot}`, week: 9 }));
  // The single song marks this industry, so a test can tell it from an empty one.
  await before.store.save('chartData_slot_1', { songs: [{ id: 'npc_1' }], albums: [], artists: [] });
  phone = await openPhone(before.store);
  ({ loadSavedGame } = await import('./load-career'));
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

test('a store that wakes up late gives the career with its industry', async () => {
  // The pattern covers both the career and its chart world, as both keys end in `slot_1`.
  phone.store.reads(/slot_1$/).refuse();
  const outcome = loadSavedGame();
  // The waits between attempts are 600 ms, then 1,200 ms, so the store heals between two attempts.
  // The next one must read the chart world again as well, or the song would be missing.
  await vi.advanceTimersByTimeAsync(1_000);
  phone.store.heal();
  expect(await settled(outcome)).toBe('ready');
  const { CHART_DATA } = await import('../core/chart-world');
  expect(CHART_DATA.songs).toMatchObject([{ id: 'npc_1' }]);
});

test('an industry that cannot be read for a moment stays, and a damaged one begins anew with its artists', async () => {
  const KEY = 'chartData_slot_1';
  await phone.store.save('chartArtists_slot_1', [{ name: 'Edited' }]);
  const industry = await import('../core/chart-world');
  // A limited number of refusals: the load has to outlast them and still find the stored song.
  phone.store.reads(KEY).refuse(5);
  expect(await settled(loadSavedGame())).toBe('ready');
  expect(industry.CHART_DATA.songs).toMatchObject([{ id: 'npc_1' }]);

  // Without a number the refusals go on. The load still ends as 'ready', and the next save stores
  // an industry without songs whose artists come from the separate list.
  phone.store.reads(KEY).refuse();
  expect(await settled(loadSavedGame())).toBe('ready');
  const { flushSaveNow } = await import('../core/saving/save-game');
  expect(await settled(flushSaveNow())).toBe(true);
  expect(phone.store.stored(KEY)).toMatchObject({ songs: [], artists: [{ name: 'Edited' }] });
});

test.each([
  ['the world, which is newer', { songs: [], albums: [], artists: [{ name: 'New' }] }, 'New'],
  ['the list, when the world is lost', null, 'Old'],
])('the artists of an old list beside the world come from %s', async (_where, world, name) => {
  // The second row stores null here, which stands for the lost world. Only the old list can give
  // the artists then.
  await phone.store.save('chartData_slot_1', world);
  await phone.store.save('chartArtists_slot_1', [{ name: 'Old' }]);
  expect(await settled(loadSavedGame())).toBe('ready');
  const { CHART_DATA } = await import('../core/chart-world');
  expect(CHART_DATA.artists).toEqual([{ name }]);
});

test('nothing that never existed is asked for twice', async () => {
  // Drops the requests of the setup, so that only those of this load are counted.
  phone.store.requests.length = 0;
  expect(await settled(loadSavedGame())).toBe('ready');
  const reads = phone.store.requests.filter(({ operation }) => operation === 'load').map(({ key }) => key);
  // A set keeps one of each key, so the lengths differ as soon as a key is read twice.
  expect(reads.length).toBe(new Set(reads).size);
});

test('a known career that cannot be read stays where it is, and no older one takes its place', async () => {
  const stored = phone.store.stored('gameState_slot_1');
  phone.store.reads('gameState_slot_1').refuse();
  // Offers an older career, at week 3 instead of 9. Taking it would lose six weeks, so the load
  // must refuse it.
  phone.store.loadRecovery = async () => ({ name: 'Artist 1', week: 3 });
  const started = Date.now();
  expect(await settled(loadSavedGame())).toBe('unreadable');
  // The four waits of 600, 1,200, 1,800 and 2,400 ms make 6,000 ms. `Date.now` follows the fake
  // clock, so the test doesn't really wait.
  expect(Date.now() - started).toBeGreaterThan(6_000);
  expect(phone.toasts).toEqual(['Still Loading']);
  expect(phone.state.name).toBe('Player');
  expect(phone.session.isReady).toBe(false);
  expect(phone.store.stored('gameState_slot_1')).toEqual(stored);
});

test('a career that a newer game has stored stays closed', async () => {
  // One version above the current one is enough to be refused. The stored value must stay as it
  // is, for the newer game to open.
  const stored = { ...(phone.store.stored('gameState_slot_1') as object), saveVersion: CURRENT_VERSION + 1 };
  await phone.store.save('gameState_slot_1', stored);
  expect(await settled(loadSavedGame())).toBe('unreadable');
  expect([phone.toasts, phone.session.isReady]).toEqual([['Load Failed'], false]);
  expect(phone.store.stored('gameState_slot_1')).toEqual(stored);
});

test('the career that was asked for last is the one that opens', async () => {
  // Holds the first load in its read while the second one starts. The second raises the load
  // counter and has another slot, so the first finds itself out of date and must leave the state
  // alone.
  phone.store.reads('gameState_slot_1').delay(3_000);
  const first = loadSavedGame();
  await vi.advanceTimersByTimeAsync(100);
  phone.appState.currentSlot = 2;
  const second = loadSavedGame();
  expect(await settled(Promise.all([first, second]))).toEqual(['overtaken', 'ready']);
  expect(phone.state).toMatchObject({ name: 'Artist 2', saveSlot: 2 });
});

test('an artist in jail never faces an empty page', async () => {
  await phone.play(
    1,
    career({
      name: 'Artist 1',
      week: 9,
      jail: { ...career().jail, active: true, sentence: 3, health: 80 },
    }),
  );
  const [{ currentView }, { provideFeatures }, { jail }] = await Promise.all([
    import('../shell/router/path'),
    import('../shell/features'),
    import('../life/jail/feature'),
  ]);
  // The jail has to be provided before loading, because the load ends by switching the view. It
  // asks for the dashboard, and the cell must appear instead.
  provideFeatures([jail]);
  expect(await settled(loadSavedGame())).toBe('ready');
  expect(currentView.value).toBe('jail');
  expect(phone.toasts).not.toContain('Welcome Back');
});
