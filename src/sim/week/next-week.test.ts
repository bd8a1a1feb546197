/*
 * Plays weeks through `nextWeek` as a tap would, and checks what surrounds the simulation: one
 * week at a time, saving, undoing a failed week, waiting for the rules to load, and stopping when
 * the career changes. `begun` is hooked in before the week and counts how many really start.
 * Timers are faked, so a started week only moves on when a test advances them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { memoryStore } from '../../../testing/memory-store';
import { setChance } from '../../core/chance';
import { CHART_DATA, replaceChartWorld } from '../../core/chart-world';
import { providePassingTime } from '../../core/passing-time';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { CareerLeft } from '../../core/this-career';
import { setStore } from '../../platform/store/store';
import { provideFeatures } from '../../shell/features';
import { currentView, goBack } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';
import { week } from './feature';
import { setNeighbours } from './neighbours';
import { nextWeek } from './next-week';
import { beforeNextWeek } from './play-week';

vi.useFakeTimers();
provideFeatures([week]);

const begun = vi.fn();

// Hooks, neighbours, career, store and view are shared by all tests, so each test starts with
// fresh ones.
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  begun.mockClear();
  beforeNextWeek.set([['counted', begun]]);
  setNeighbours({});
  useCareer(career({ songs: [song()], cash: 100 }));
  setStore(memoryStore());
  switchView('dashboard');
});

test('two quick taps play one week, and the player cannot leave it', async () => {
  const page = recordPage();
  // Not awaited, because the week needs the timers that are advanced further down. The second tap
  // therefore comes while the first week is still pending.
  void nextWeek();
  void nextWeek();
  // Evaluated from left to right: the view before going back, the answer of `goBack`, and the view
  // after it.
  expect([currentView.value, goBack(), currentView.value]).toEqual(['loading', true, 'loading']);
  expect(page.toasts[0]?.title).toBe('Not Yet');
  await vi.runAllTimersAsync();
  expect(begun).toHaveBeenCalledTimes(1);
  expect([session.isWeekRunning, currentView.value === 'loading']).toEqual([false, false]);
  // A third tap after the end must play again, which shows that the lock is released.
  void nextWeek();
  await vi.runAllTimersAsync();
  expect(begun).toHaveBeenCalledTimes(2);
});

test('a week is on its way to the store before the player reads about it', async () => {
  const store = memoryStore();
  setStore(store);
  const page = recordPage();
  void nextWeek();
  // Goes one timer at a time and stops as soon as a page opens. Running all timers would also let
  // a save pass that began after the summary.
  while (page.opened.length === 0) await vi.advanceTimersToNextTimerAsync();
  expect(page.opened).toEqual([['summary']]);
  expect(store.requests[0]).toMatchObject({ operation: 'save', key: 'gameState_slot_1' });
  expect(store.requests[0]!.json).toContain('"week":2');
  await vi.runAllTimersAsync();
});

test('a week that fails half-way has never happened; the player hears of it and may try again', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const page = recordPage();
  const industry = { songs: [{ id: 'npc_1', weeklyStreams: 5 }] as never, albums: [], artists: [] };
  // The chart world gets a copy, so the damage done below can't reach `industry`, which is
  // compared at the end.
  replaceChartWorld(structuredClone(industry));
  // Spoils a plain figure, lists at two depths and the chart world before it throws, so that
  // restoring only the top level of the state would not be enough.
  const outOfLuck = () => {
    state.fans = Number.NaN;
    state.posts.push({} as never);
    state.chartHistory.hot100.push([]);
    CHART_DATA.songs.length = 0;
    throw new TypeError('out of luck');
  };
  // The first hook succeeds and spends 10, so that has to be undone as well. The second only sets
  // the trap, which springs once the week asks for luck.
  beforeNextWeek.set([
    ['money is spent before the week', () => (state.cash -= 10)],
    ['and so is luck', () => setChance(outOfLuck)],
  ]);
  const before = structuredClone(state);

  void nextWeek();
  await vi.runAllTimersAsync();
  // Put back at once, or the following tests would run out of luck too.
  setChance(Math.random);
  expect(state).toEqual(before);
  expect(CHART_DATA).toEqual(industry);
  expect([session.isWeekRunning, currentView.value]).toEqual([false, 'dashboard']);
  expect(page.toasts).toEqual([
    {
      title: 'Week Error',
      message: 'Something went wrong advancing the week. Check console.',
      kind: 'error',
    },
  ]);
  // The second argument is the error. It names the step that failed and keeps the original error
  // as its cause.
  const [, fault] = error.mock.calls[0]!;
  expect([fault.message, fault.cause.message]).toEqual([
    '"every released song is played" failed',
    'out of luck',
  ]);
});

test('a week waits for its rules; if they cannot be loaded, nothing has happened and the player may try again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const page = recordPage();
  const before = structuredClone(state);
  // Fails before any hook has run, so `begun` stays at 0 and there is nothing to undo.
  providePassingTime(() => Promise.reject(new Error('offline')));
  void nextWeek();
  await vi.runAllTimersAsync();
  expect([begun.mock.calls.length, session.isWeekRunning, currentView.value]).toEqual([
    0,
    false,
    'dashboard',
  ]);
  expect(page.toasts[0]?.title).toBe('Load Failed');
  expect(state).toEqual(before);

  // Replaced by the promise's own `resolve` once loading starts, so the test decides when the
  // rules arrive.
  let arrive = () => {};
  providePassingTime(
    () =>
      new Promise<void>((resolve) => {
        arrive = resolve;
      }),
  );
  void nextWeek();
  // Five seconds pass and the week still has not begun: it waits for the rules themselves, not for
  // a fixed time.
  await vi.advanceTimersByTimeAsync(5_000);
  expect([begun.mock.calls.length, currentView.value]).toEqual([0, 'loading']);
  arrive();
  await vi.runAllTimersAsync();
  expect(begun).toHaveBeenCalledOnce();
});

test('a week ends with its career', async () => {
  // The expectation is attached before the timers run, or the rejection would count as unhandled.
  const ended = expect(nextWeek()).rejects.toThrow(CareerLeft);
  useCareer(career({ name: 'Bo Lind' }));
  switchView('songs');
  await vi.runAllTimersAsync();
  await ended;
  expect(begun).not.toHaveBeenCalled();
  // The view chosen in the new career stays; the abandoned week doesn't send the player back to
  // the dashboard.
  expect([session.isWeekRunning, currentView.value]).toEqual([false, 'songs']);
});
