/*
 * Runs the code of a living page against a store in memory with fake timers: ways back, flushes
 * for a native shell, automatic saves, warnings about room, and giving way to another tab. The
 * tests share the store, the session and the game's state, so the setup before each test restores
 * what they rely on. Saves are counted by the requests that reach the store, which makes the
 * moment of a save visible by moving the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { memoryStore } from '../../../testing/memory-store';
import { lastStored, markChanged } from '../../core/saving/changes';
import { readyForWeek, saveOnceSettled } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { saveTrouble } from '../../core/saving/trouble';
import { state } from '../../core/state';
import { setStore } from '../../platform/store/store';
import { modal, showModal } from '../../shell/overlays/modal';
import { openSheet, sheet } from '../../shell/overlays/sheet';
import { currentView } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import * as services from '../game-services';
import { hideLauncher, isLauncherShown, showLauncher } from '../launcher/launcher';
import { launcherSheet, openSaveTools } from '../launcher/sheets';
import { game } from '../the-game';
import { flushSaveForNative, handleAndroidBack } from './native-calls';
import { becomeTheOnlyPage } from './one-page';
import { mayBeLost, saveNowAndThen } from './save-triggers';

const store = memoryStore();

beforeEach(() => {
  vi.useFakeTimers();
  setStore(store);
  useCareer(career({ name: 'Bo Lind', week: 5 }));
  lastStored.week = 5;
  // Both flags are needed: with a career that is ready but not rendered, the way Home does
  // nothing.
  Object.assign(session, { isReady: true, isRendered: true });
  // The functions for native shells reach the game through this value. Without it, they would skip
  // the flush and the step Home.
  game.set(services);
  hideLauncher();
  switchView('dashboard');
  // Comes last, so that requests made by the setup don't count as saves of the test.
  store.requests.length = 0;
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/**
 * Lists what is open from front to back. The current view comes last, as it stays beneath
 * everything else.
 */
const shown = () =>
  [
    modal.value && 'modal',
    launcherSheet.value && 'launcher sheet',
    isLauncherShown() && 'launcher',
    sheet.value && 'sheet',
    currentView.value,
  ].filter(Boolean);

test('the back button takes one thing away at a time, and ends at the launcher', () => {
  switchView('songs');
  openSheet('', '');
  showLauncher();
  openSaveTools();
  showModal('', '');
  const steps: unknown[] = [];
  for (let step = 0; step < 6; step++) {
    expect(handleAndroidBack()).toBe(true);
    steps.push(shown());
  }
  expect(steps).toEqual([
    ['launcher sheet', 'launcher', 'sheet', 'songs'],
    ['launcher', 'sheet', 'songs'],
    // The game restarts on its dashboard, without the sheet.
    ['dashboard'],
    ['launcher', 'dashboard'],
    ['dashboard'],
    ['launcher', 'dashboard'],
  ]);
});

test('the back button of the phone leads Home from every screen', () => {
  switchView('songs');
  switchView('catalog');
  handleAndroidBack();
  expect(shown()).toEqual(['dashboard']);
});

// Without a career, the way Home can only show the launcher. While one is loading, it does
// nothing, because the next screen opens by itself. The launcher stays in both cases.
test.each([
  ['no career is open', { isReady: false, isRendered: false }],
  ['a career is still being loaded', { isReady: true, isRendered: false }],
])('the back button stays in the launcher while %s', (_when, flags) => {
  Object.assign(session, flags);
  showLauncher();
  handleAndroidBack();
  expect(isLauncherShown()).toBe(true);
});

test('the shell hears of the end of a flush, whatever became of it', async () => {
  const nativeSaveFlushComplete = vi.fn();
  vi.stubGlobal('Android', { nativeSaveFlushComplete });
  session.isReady = false;
  useCareer(career({ name: 'Player' }));
  // Without a token, the shell still gets its report, with an empty text in place of the token.
  expect(await flushSaveForNative()).toBe(true);
  expect(await flushSaveForNative('t1')).toBe(true);
  expect(nativeSaveFlushComplete.mock.calls).toEqual([[''], ['t1']]);
});

const saves = () => store.requests.filter(({ key }) => key === 'gameState_slot_1').length;

// Each use starts the wait again. The save is still missing 4,400 ms after the last of the three
// uses, and is there at 4,600 ms.
test('a control that was used leads to a save once the hands have settled', async () => {
  for (let tap = 0; tap < 3; tap++) {
    saveOnceSettled();
    await vi.advanceTimersByTimeAsync(2_000);
  }
  await vi.advanceTimersByTimeAsync(2_400);
  expect(saves()).toBe(0);
  await vi.advanceTimersByTimeAsync(200);
  expect(saves()).toBe(1);

  saveNowAndThen();
  await vi.advanceTimersByTimeAsync(1_000);
  expect(saves(), 'nothing has changed since').toBe(1);
});

test('what is done while a save is under way is still sent when the page closes', async () => {
  store.writes('gameState_slot_1').delay(500, 1);
  void services.flushSaveNow();
  expect(saves()).toBe(1);
  // The first write is still held up for 500 ms. The clock doesn't move before the second count,
  // so the new change must be sent at once and not after the first save has ended.
  markChanged();
  void services.flushSaveNow();
  expect(saves()).toBe(2);
  await vi.advanceTimersByTimeAsync(1_000);
});

// A career counts as large from 60 songs. With 59 it is saved even right after another save, but
// with 60 only when the last one is at least 90 seconds old.
test('the safety net saves a large career less often', async () => {
  const change = async (songs: number) => {
    useCareer(career({ name: 'Bo Lind', songs: Array.from({ length: songs }, (_, id) => song({ id })) }));
    saveOnceSettled();
    const before = saves();
    saveNowAndThen();
    await vi.advanceTimersByTimeAsync(1_000);
    return saves() - before;
  };
  expect(await change(59)).toBe(1);
  expect(await change(60)).toBe(0);
  // The save still waiting from the second career goes out about 4.5 seconds after it was asked
  // for. Some 96 seconds have passed since then, which is more than the 90 required.
  await vi.advanceTimersByTimeAsync(100_000);
  expect(await change(60)).toBe(1);
});

test('a device that is nearly full says so once, while everything can still be saved', async () => {
  const room = vi.spyOn(store, 'room').mockResolvedValue(300_000_000);
  const lookAgain = async () => {
    saveNowAndThen();
    // The check for room isn't awaited by its caller, so pending promises get a chance to finish
    // before the test looks.
    await vi.advanceTimersByTimeAsync(0);
  };
  await lookAgain();
  expect(modal.value).toBeNull();
  room.mockResolvedValue(2_000_000);
  await lookAgain();
  expect(modal.value?.title).toBe('Almost Full');
  // The notice is closed, but the room stays at 2,000,000. Only the memory of having told the
  // player keeps it from opening again.
  modal.set(null);
  await lookAgain();
  expect(modal.value).toBeNull();
  room.mockRestore();
});

// With no save trouble, the question needs both little room and unsaved changes. The flush takes
// away the changes, and the later figure of 300,000,000 takes away the lack of room.
test('on a device that is nearly full, a week that was just played is asked about before the page closes', async () => {
  const room = vi.spyOn(store, 'room').mockResolvedValue(2_000_000);
  await readyForWeek();
  markChanged();
  expect(mayBeLost()).toBe(true);
  await services.flushSaveNow();
  expect(mayBeLost()).toBe(false);

  room.mockResolvedValue(300_000_000);
  await readyForWeek();
  markChanged();
  expect(mayBeLost()).toBe(false);
  room.mockRestore();
});

// A browser may name more room than there is.
test.each([
  ['the career has', 10_000, null],
  ['the career has no room for', 200_000, { since: 5, missing: 'pictures', reason: 'unknown' }],
])(
  'a page that gives way to another tab says if new pictures are missing there: one that %s',
  async (...row) => {
    const [_what, size, said] = row;
    const channel = { onmessage: async (_message: object) => {}, postMessage() {}, close() {} };
    // A function that returns an object hands it out even when called with `new`, which an arrow
    // function wouldn't allow. So the page puts its handler on `channel`, where the test can call
    // it.
    vi.stubGlobal('BroadcastChannel', function open() {
      return channel;
    });
    void becomeTheOnlyPage();
    await vi.advanceTimersByTimeAsync(1_000);
    // Giving way sets `isTakenOver`, and the setup doesn't reset it, so the second row would start
    // with it still set.
    Object.assign(session, { hasImages: true, hasChartWorld: true, isTakenOver: false });
    // No week is missing there without its charts.
    store.writes(/chartData/).refuse();
    // The text 'new' has three letters: 10,000 repeats make about 30,000 characters, which fit the
    // limit of 40,000 below, while 200,000 make about 600,000, which don't.
    state.avatar = `data:image/jpeg;base64,${'new'.repeat(size)}`;
    const room = vi.spyOn(store, 'room').mockResolvedValue(300_000_000);
    store.limit(40_000);
    void channel.onmessage({ data: { kind: 'opened', page: 2 } });
    await vi.advanceTimersByTimeAsync(10_000);
    // Week 5 is the last stored week from the setup. The career itself was saved, so only its
    // pictures are reported.
    expect(saveTrouble.value).toEqual(said);
    room.mockRestore();
  },
);
