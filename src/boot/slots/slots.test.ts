/*
 * Tests the ways of leaving the running career: opening another slot, restarting after an update,
 * going back to the menu, deleting it and starting a new life. Each test plays careers on a
 * simulated phone over a store in memory, then makes some writes slow, refused or too large. It
 * checks what the player is told, which slot is opened next and what remains stored. Timers are
 * fake, so whatever waits goes on only while a test moves the clock.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career } from '../../../testing/careers';
import { memoryStore } from '../../../testing/memory-store';
import { openPhone, type Phone, settled } from '../../../testing/phone';
import type { ChartArtist } from '../../core/record/chart';

/**
 * Takes the place of location.reload, so that tests can count the reloads or look at the store at
 * the moment of one.
 */
const reload = vi.fn();
const replaceAddress = vi.fn();

beforeEach(() => {
  vi.useFakeTimers();
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  // The address has a hash so that the deletion test can see it go: replaceState must then be
  // called with the bare path.
  vi.stubGlobal('location', { pathname: '/game', search: '', hash: '#cvt-native-recovery', reload });
  vi.stubGlobal('history', { replaceState: replaceAddress });
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
  vi.resetAllMocks();
});

const picture = `data:image/jpeg;base64,${'/9j/4AAQ'.repeat(60)}`;

/**
 * Plays the careers in the given order, and the last one stays open. With (2, 1), slot 1 is
 * running and slot 2 is there to switch to.
 */
async function phoneWithCareers(...slots: number[]) {
  const phone = await openPhone(memoryStore());
  for (const slot of slots) await phone.play(slot, career({ name: `Artist ${slot}`, avatar: picture }));
  const { confirmDeleteArtist } = await import('./delete-career');
  const { switchSlot } = await import('./switch-slot');
  const { answer, question } = await import('../../shell/overlays/question');
  // The question is looked up when agree is called, so switchSlot must have asked one by then.
  const agree = () => settled(answer(question.value!, true));
  return { phone, confirmDeleteArtist, switchSlot, question, agree };
}

/** From now on, the running artist has a new portrait for which there is no room. */
function fillWithPortrait({ state, store }: Phone) {
  // 3 characters repeated 20,000 times make 60,000, so the portrait alone is larger than the limit
  // of 50,000 set below.
  state.avatar = `${picture}${'new'.repeat(20_000)}`;
  store.limit(50_000);
}

const MISSING = ['pictures', 'charts'] as const;

/** From now on, the running career is stored without these. */
async function refuse(missing: (typeof MISSING)[number], phone: Phone) {
  phone.session.hasChartWorld = true;
  if (missing === 'pictures') return fillWithPortrait(phone);
  const { CHART_DATA } = await import('../../core/chart-world');
  CHART_DATA.artists.push({ name: 'Ada' } as ChartArtist);
  // Only keys that contain chartData are refused, so the record with the week itself can still be
  // stored.
  phone.store.writes(/chartData/).refuse();
}

test.each(MISSING)(
  'whoever opens another slot is asked first if new %s found no room, and stays if the week did not',
  async (missing) => {
    const { phone, switchSlot, agree } = await phoneWithCareers(2, 1);
    const { flushSaveNow, saveOnceSettled } = await import('../../core/saving/save-game');
    const { modal } = await import('../../shell/overlays/modal');
    await refuse(missing, phone);
    for (let failures = 0; failures < 2; failures++) {
      // Each round changes the cash, so that each of the two saves has something new to store.
      phone.state.cash += 1;
      await settled(flushSaveNow());
      await vi.advanceTimersByTimeAsync(20_000);
    }
    const open = async () => {
      switchSlot(2);
      // The answer isn't awaited, because restartIn may itself be waiting for the next dialog. The
      // clock is moved on by a minute instead.
      void agree();
      await vi.advanceTimersByTimeAsync(60_000);
      return [modal.value?.title, phone.toasts.at(-1), phone.appState.currentSlot];
    };
    const { saveSerialized } = phone.store;
    // Now the week can't be stored either. That loss can't be accepted, so no dialog opens and
    // slot 1 stays current.
    phone.store.saveSerialized = async () => false;
    phone.state.week += 1;
    expect(await open()).toEqual([undefined, 'Save Failed', 1]);

    // The week gets through again and only the pictures or charts are missing, so the player is
    // asked. The Save Failed expected here is still the toast of the first attempt, as the list
    // keeps old ones.
    phone.store.saveSerialized = saveSerialized;
    expect(await open()).toEqual(['Not Saved', 'Save Failed', 1]);
    expect(modal.value?.props).toMatchObject({ trouble: { missing } });
    // Every tap may have changed the career.
    saveOnceSettled();
    (modal.value!.props as { onAnswer(mayBeLost: boolean): void }).onAnswer(true);
    // restartIn waits 500 ms between its toast and the reload, and one second covers that.
    await vi.advanceTimersByTimeAsync(1_000);
    expect(phone.appState.currentSlot).toBe(2);
    expect(reload).toHaveBeenCalledOnce();
  },
);

test('after an update, the last week and what came after it are there when the page comes back', async () => {
  const { phone } = await phoneWithCareers(1);
  const { mogulCaptureTimelineSnapshot } = await import('../timeline/capture');
  const { copyCareer } = await import('../../core/career-copy');
  const { saveGame } = await import('../../core/saving/save-game');
  vi.stubGlobal('fetch', async () => new Response('boot-logo'));
  phone.session.hasChartWorld = true;
  // This write takes 700 ms and the cash changes after 300 ms, so the change falls while the
  // restart is still under way.
  phone.store.writes(/timeline/).delay(700);
  let left = phone.store;
  reload.mockImplementation(() => {
    // Keeps the store as it is when the page reloads. A write that came too late would be missing
    // from the career loaded below.
    left = phone.store.crash();
  });
  mogulCaptureTimelineSnapshot(copyCareer());
  phone.state.week += 1;
  void (await import('./switch-slot')).restart();
  await vi.advanceTimersByTimeAsync(300);
  phone.state.cash = 77;
  saveGame();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(reload).toHaveBeenCalledOnce();
  const later = await openPhone(left);
  expect(await later.load(1)).toMatchObject({ week: 2, cash: 77 });
  const { timelineOf } = await import('../../core/saving/timeline');
  expect(timelineOf(1)).toHaveLength(1);
});

test.each(
  (['openCareer', 'createCareer', 'returnToMainMenu'] as const).flatMap((leave) =>
    MISSING.map((missing) => [leave, missing] as const),
  ),
)('%s takes a career as stored if only its new %s find no room', async (leave, missing) => {
  const { phone } = await phoneWithCareers(2, 1);
  const { modal } = await import('../../shell/overlays/modal');
  const { isLauncherShown } = await import('../launcher/launcher');
  await refuse(missing, phone);
  phone.state.week = 30;
  // openCareer needs slot 2, which holds a career, while slot 3 is empty and so free for
  // createCareer.
  void (await import('../switch-career'))[leave](leave === 'openCareer' ? 2 : 3);
  await vi.advanceTimersByTimeAsync(5_000);
  const props = modal.value?.props as { trouble: object } | undefined;
  expect(phone.toasts).toEqual([]);
  if (leave === 'returnToMainMenu') expect(isLauncherShown()).toBe(true);
  else expect(props?.trouble).toMatchObject({ since: 30, missing });
});

test('whoever opens another career hears that this one is lost, however long the store takes to refuse it', async () => {
  const { phone } = await phoneWithCareers(2, 1);
  const { flushSaveNow } = await import('../../core/saving/save-game');
  const { modal } = await import('../../shell/overlays/modal');
  fillWithPortrait(phone);
  for (let failures = 0; failures < 2; failures++) await settled(flushSaveNow());
  // Each write takes 4 seconds to report its failure, so the answer comes long after the player
  // has tapped.
  phone.store.saveSerialized = () => new Promise((resolve) => setTimeout(resolve, 4_000, false));
  phone.state.week = 30;
  void (await import('../switch-career')).openCareer(2);
  await vi.advanceTimersByTimeAsync(20_000);
  // The week itself was refused, so since stays at 1, the last week stored, although the state has
  // reached 30. The missing part is now the whole career and no longer just its pictures.
  expect(modal.value?.props).toMatchObject({ trouble: { since: 1, missing: 'career' } });
});

test('a deleted career is gone with everything that was kept of it, and saves no more', async () => {
  const { phone, confirmDeleteArtist } = await phoneWithCareers(4, 2, 1);
  await phone.store.save('chartArtists_slot_1', [{ name: 'Known only here' }]);
  // Holds back a save of slot 1, so that it is still running when the deletion starts. If the
  // deletion didn't wait for it, the record would reappear afterwards.
  phone.store.writes('gameState_slot_1').delay(900, 1);
  const { flushSaveNow, saveGame } = await import('../../core/saving/save-game');
  phone.state.cash = 7;
  void flushSaveNow();

  const deleted = confirmDeleteArtist();
  // This save and the flush after the deletion must both come to nothing, because
  // session.isDeleting is never reset.
  saveGame();
  await settled(deleted);
  void flushSaveNow();
  await vi.advanceTimersByTimeAsync(20_000);

  for (const record of ['gameState', 'avatar', 'chartData', 'chartArtists', 'gameImages']) {
    expect(phone.store.stored(`${record}_slot_1`), record).toBeNull();
  }
  expect(Object.keys(phone.store.stored('corvanta_slots_meta') as object)).toEqual(['2', '4']);
  // Slots 2 and 4 are left, and the lower one is opened next.
  expect(phone.store.stored('cvt_global_app_state')).toMatchObject({ currentSlot: 2 });
  expect(replaceAddress).toHaveBeenCalledWith(null, '', '/game');
  expect(reload).toHaveBeenCalledOnce();

  const later = await openPhone(phone.store);
  expect(Object.keys(later.slotRegistry())).toEqual(['2', '4']);
  expect((await later.load(2)).avatar).toBe(picture);
});

test('a life only ends for good when it is certain that its grave has been stored', async () => {
  const { phone } = await phoneWithCareers(2, 1);
  const { mourned } = await import('../../life/death/death');
  const { startNewLife } = await import('./next-life');
  mourned.set({ name: 'Artist 1' } as typeof mourned.value);
  // After a timeout it is uncertain whether the grave was stored. startNewLife tries twice, then
  // shows its toast and deletes nothing.
  phone.store.writes('cvt_global_app_state').timeOut();
  await settled(startNewLife());
  expect(phone.toasts).toEqual(['Not Saved']);
  expect(phone.store.stored('gameState_slot_1')).not.toBeNull();

  phone.store.heal();
  await settled(startNewLife());
  expect(phone.store.stored('gameState_slot_1')).toBeNull();
});

test('after an update, the game only leaves its page for a new one that is there', async () => {
  const { phone } = await phoneWithCareers(1);
  const { restart } = await import('./switch-slot');
  // The failed fetch ends restart at its first step, before anything is saved or reloaded, and the
  // caller gets the error.
  vi.stubGlobal('fetch', () => Promise.reject(new TypeError('Failed to fetch')));
  await expect(settled(restart())).rejects.toThrow("The game didn't load. Please try again.");
  vi.stubGlobal('fetch', async () => new Response('boot-logo'));
  // The new page is there now, but the career can't be stored, so secureToLeave refuses and the
  // game stays where it is.
  phone.store.writes('gameState_slot_1').refuse();
  await settled(restart());
  expect([phone.toasts, reload.mock.calls.length]).toEqual([['Save Failed'], 0]);

  phone.store.heal();
  await settled(restart());
  expect(reload).toHaveBeenCalledOnce();
});

test('the game starts in another slot only when the player agrees and the running career is safe', async () => {
  const { phone, switchSlot, question, agree } = await phoneWithCareers(2, 1);
  // Slot 1 is already open, so there is nothing to confirm.
  switchSlot(1);
  expect(question.value).toBeNull();

  switchSlot(2);
  expect(question.value?.message).toBe('Switch to Slot 2? Current game will be saved.');
  phone.store.writes('gameState_slot_1').refuse();
  await agree();
  expect(phone.appState.currentSlot).toBe(1);
  expect(reload).not.toHaveBeenCalled();

  phone.store.heal();
  switchSlot(2);
  await agree();
  expect(phone.store.stored('cvt_global_app_state')).toMatchObject({ currentSlot: 2 });
  expect(reload).toHaveBeenCalledOnce();
  expect(phone.toasts).toEqual(['Save Failed', 'Switching...']);
});
