/*
 * Opens, moves, restores, creates and deletes careers against an in-memory store, a recorded page
 * and a fake clock. Saves and registry rows are written separately, so a test can set up a career
 * without a card and watch how the two are brought together. The modules under test keep their
 * state between calls, which is why the setup puts the store, the session, the current slot and
 * the launcher back before each test. Since time stands still on its own, work with pauses in it
 * has to be started first and then carried along by advancing the clock.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { type MemoryStore, memoryStore } from '../../../testing/memory-store';
import { aliasOf } from '../../core/images/picture';
import { blankCareer } from '../../core/record/career';
import { session } from '../../core/saving/session';
import { mirrorMeta, registryRow, slotRegistry, updateRegistry } from '../../core/saving/slot-registry';
import { appState } from '../../core/slots/app-state';
import { state } from '../../core/state';
import { setStore } from '../../platform/store/store';
import { currentView } from '../../shell/router/path';
import * as services from '../game-services';
import { game } from '../the-game';
import { auditLauncherCores } from './audit';
import { pressCard, tapCard } from './card-gestures';
import { type CareerCard, compareCards, launcherCards, moveCareer } from './cards';
import { tapDelete } from './delete-career';
import { hideLauncher, isLauncherShown, showLauncher } from './launcher';
import { loadingSlot, pickCareer, startNewCareer } from './open-career';
import { launcherSheet, openSlotMenu } from './sheets';

let store: MemoryStore;
let page: PageRecord;

beforeEach(async () => {
  vi.useFakeTimers();
  // Several tests provoke failures on purpose, so the console is silenced here. The spies are
  // removed again by restoreAllMocks.
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
  store = memoryStore();
  setStore(store);
  page = recordPage();
  mirrorMeta(null);
  // Slot 1 counts as current from the start, which also affects the order of the cards in tests
  // that never call play.
  appState.currentSlot = 1;
  session.isReady = false;
  game.set(services);
  useCareer(blankCareer());
  hideLauncher();
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const names = () => launcherCards().map(({ name }) => name);
const toasts = () => page.toasts.map(({ title }) => title);

/**
 * Writes only the save and no registry row, so the career has no card yet. The slot number doubles
 * as the time of saving, which makes a higher slot the more recent one.
 */
async function keep(slot: number, name: string, pictures?: object): Promise<void> {
  const saved = career({ name, week: 5, saveSlot: slot });
  await store.save(`gameState_slot_${slot}`, { saveVersion: 2, savedAt: slot, state: saved, pictures });
}
/**
 * Gives each career a row as well, one after the other. As in keep, the slot number is the time of
 * the last update.
 */
async function keepWithRow(...careers: [slot: number, name: string][]): Promise<void> {
  for (const [slot, name] of careers) {
    await keep(slot, name);
    await updateRegistry((rows) => {
      rows[slot] = registryRow(slot, { name, week: 5 }, undefined, { updated: slot });
    });
  }
}
/**
 * Puts a career in memory as the running one. It is in week 6 while keep writes week 5, so a test
 * can tell unsaved progress from the stored copy.
 */
function play(slot: number, name: string): void {
  appState.currentSlot = slot;
  useCareer(career({ name, week: 6, saveSlot: slot }));
  session.isReady = true;
}
/** Runs the timers for pauses between attempts to load. */
async function settle(work: Promise<unknown>): Promise<void> {
  // The clock must move before the work is awaited. With fake timers, awaiting first would never
  // return if the work is waiting for a pause.
  await vi.advanceTimersByTimeAsync(15_000);
  await work;
}

// Each rule gives the second card an advantage in a weaker rule where it can. For example, a
// pinned card has to beat the current career even though that one was also updated at 9.
test.each<[rule: string, first: Partial<CareerCard>, second: Partial<CareerCard>]>([
  ["the player's order", { launcherOrder: 0 }, { launcherOrder: 1, pinned: true, isCurrent: true }],
  ['any place in it', { launcherOrder: 7 }, { pinned: true }],
  ['a pin', { pinned: true }, { isCurrent: true, updated: 9 }],
  ['the current career', { isCurrent: true }, { updated: 9 }],
  ['played last', { updated: 9, slot: 5 }, { updated: 3, slot: 1 }],
  ['never saved goes last', { updated: 1, slot: 5 }, { slot: 1 }],
  ['the lower slot', { slot: 2 }, { slot: 3 }],
])('cards go by %s', (_, first, second) => {
  const [a, b] = [first, second].map((card) => ({ slot: 1, ...card }) as CareerCard) as [
    CareerCard,
    CareerCard,
  ];
  // Both directions are checked, because a comparison that answers the same either way would still
  // pass one of them but sort unpredictably.
  expect(compareCards(a, b)).toBeLessThan(0);
  expect(compareCards(b, a)).toBeGreaterThan(0);
});

test('a moved career takes the place of another, and pins no longer matter', async () => {
  await keepWithRow([1, 'A'], [4, 'D'], [3, 'C'], [2, 'B']);
  // A leads because slot 1 is current. The others follow by their update times 4, 3 and 2.
  expect(names()).toEqual(['A', 'D', 'C', 'B']);
  // A takes the index that C had, which is 2, and D and C move up. The next move goes the other
  // way: B takes index 0 from D, and the rest move down.
  moveCareer(1, 3);
  expect(names()).toEqual(['D', 'C', 'A', 'B']);
  moveCareer(2, 4);
  expect(names()).toEqual(['B', 'D', 'C', 'A']);
  // No career has slot 9, so the order must stay as it was.
  moveCareer(2, 9);
  expect(names()).toEqual(['B', 'D', 'C', 'A']);
});

test('a career whose row was lost gets it back; what is no career does not', async () => {
  // The portrait was still on its way when the game was closed.
  const portrait = `data:image/jpeg;base64,${'A'.repeat(300)}`;
  // The avatar is only an alias of another picture in the same save. The restored row must hold
  // the picture itself, as the last check shows.
  await keep(2, 'Lost', { avatar: aliasOf('song:1'), 'song:1': portrait });
  await keep(3, 'Player');
  await updateRegistry((rows) => {
    rows[5] = registryRow(5, { name: 'New Career' });
  });
  // The row in slot 5 exists but gives no card, so having a row is not enough to be listed.
  expect(names()).toEqual([]);
  expect(await auditLauncherCores()).toBe(true);
  expect(names()).toEqual(['Lost']);
  expect(store.stored('corvanta_slots_meta')).toMatchObject({
    2: { name: 'Lost', week: 5, updated: 2, avatar: portrait },
  });
});

describe('opening a career', () => {
  beforeEach(() => keepWithRow([1, 'Ida'], [2, 'Bo']));

  test('leaves the running one only when it is safe', async () => {
    play(1, 'Ida');
    state.avatar = 'assets/avatar.svg';
    showLauncher();
    // The running career can't be saved now, so opening the other one has to stop and bring the
    // player back to Ida.
    store.writes(/gameState/).refuse();
    await settle(pickCareer(2));
    expect(toasts()).toEqual(['Load Failed']);
    expect([appState.currentSlot, state.name, isLauncherShown()]).toEqual([1, 'Ida', false]);

    store.heal();
    showLauncher();
    await settle(pickCareer(2));
    expect([appState.currentSlot, state.name, isLauncherShown()]).toEqual([2, 'Bo', false]);
    // Week 6 proves that the running career was saved on leaving, because the store held week 5
    // before.
    expect(store.stored('gameState_slot_1')).toMatchObject({ state: { name: 'Ida', week: 6 } });
    expect(launcherCards().map(({ avatar }) => avatar)).toContain('assets/avatar.svg');
  });

  test('keeps the launcher when nothing could be loaded, and the other career can be picked again', async () => {
    play(1, 'Ida');
    showLauncher();
    store.reads(/gameState_slot_2/).refuse();
    const pick = pickCareer(2);
    await vi.advanceTimersByTimeAsync(3_000);
    // Three seconds in, the attempts are still going on and the slot is still marked as loading.
    // Only the end of the work clears it.
    expect(loadingSlot.value).toBe(2);
    await settle(pick);
    expect([loadingSlot.value, isLauncherShown(), toasts()]).toEqual([null, true, ['Still Loading']]);
    await settle(pickCareer(1));
    // Ida must come back in week 6. Week 5 would mean that the older save had replaced her
    // progress.
    expect([state.name, state.week, isLauncherShown()]).toEqual(['Ida', 6, false]);
  });

  test('waits until a restore is over', async () => {
    showLauncher();
    session.isRestoring = true;
    // Both calls return at once during a restore and are not queued, so the career has to be
    // picked again afterwards.
    await settle(Promise.all([pickCareer(2), startNewCareer()]));
    expect([appState.currentSlot, isLauncherShown()]).toEqual([1, true]);
    session.isRestoring = false;
    await settle(pickCareer(2));
    expect(state.name).toBe('Bo');
  });

  test('waits for a second and third tap, which open its menu instead', async () => {
    showLauncher();
    // The taps are 250 ms apart, and each has to arrive before the previous one opens the career.
    // The full second after them shows that no opening is still pending.
    for (let tap = 0; tap < 3; tap++) {
      tapCard(2);
      await vi.advanceTimersByTimeAsync(250);
    }
    await vi.advanceTimersByTimeAsync(1_000);
    expect([launcherSheet.value, session.isReady]).toEqual([{ kind: 'career', slot: 2 }, false]);
  });
});

test('cards answer again after a long press, also when the clock of the phone was set back meanwhile', async () => {
  await keepWithRow([1, 'Ida']);
  showLauncher();
  pressCard(1, 0, 0);
  await vi.advanceTimersByTimeAsync(700);
  expect(launcherSheet.value).toMatchObject({ kind: 'career', slot: 1 });
  // This tap comes right after the long press and must be ignored, as its finger may still be the
  // one that pressed.
  tapCard(1);
  // Sets the clock back by 24 hours. A block that compared wall-clock times would then last a day
  // longer, and the next tap would do nothing.
  vi.setSystemTime(Date.now() - 24 * 3_600_000);
  await vi.advanceTimersByTimeAsync(900);
  expect(session.isReady).toBe(false);
  tapCard(1);
  await vi.advanceTimersByTimeAsync(5_000);
  expect([state.name, isLauncherShown()]).toEqual(['Ida', false]);
});

test('a new career never takes a slot that holds one, whatever the registry says', async () => {
  await keepWithRow([1, 'Ida']);
  await keep(2, 'Lost');
  await keep(3, 'Not to be read now');
  store.reads('gameState_slot_3').refuse();
  showLauncher();
  await settle(startNewCareer());
  // Slot 1 has a card, slot 2 turns out to hold a career, and slot 3 can't be read, which leaves
  // slot 4 as the first one known to be free. Checking slot 2 also brings back its card.
  expect([appState.currentSlot, currentView.value, isLauncherShown()]).toEqual([4, 'create', false]);
  expect(slotRegistry()[2]?.name).toBe('Lost');
});

describe('deleting a career', () => {
  beforeEach(() => keepWithRow([1, 'Ida'], [2, 'Bo']));

  test('takes two taps within four seconds, and never the running one', async () => {
    await store.save('chartArtists_slot_2', ['someone']);
    play(1, 'Ida');
    openSlotMenu(1);
    await tapDelete();
    await tapDelete();
    expect(toasts()).toEqual(['Career Running', 'Career Running']);

    openSlotMenu(2);
    await tapDelete();
    // Just over four seconds pass, so the next tap only arms the button again. The one after it
    // deletes.
    await vi.advanceTimersByTimeAsync(4_100);
    await tapDelete();
    expect(names()).toEqual(['Ida', 'Bo']);
    await settle(tapDelete());
    expect(names()).toEqual(['Ida']);
    expect(store.stored('gameState_slot_2')).toBeNull();
    // Other data stored under the same slot has to go too, or a later career there could inherit
    // it.
    expect(store.stored('chartArtists_slot_2')).toBeNull();
    expect(store.stored('corvanta_slots_meta')).not.toHaveProperty('2');
  });

  test('never leaves a card without its career, whenever the game ends', async () => {
    // Slows down each write, so that the states between two writes last long enough to be seen.
    store.writes(/./).delay(10);
    openSlotMenu(2);
    await tapDelete();
    // Not awaited, because the loop below has to look at the store while the deletion is still
    // running.
    void tapDelete();
    // Looks every 5 ms, which is half the delay of a write, 80 times in all. A save without a card
    // is allowed on the way, but a card without a save is not.
    for (let time = 0; time < 400; time += 5) {
      const hasCard = '2' in (store.stored('corvanta_slots_meta') as object);
      expect(hasCard && store.stored('gameState_slot_2') === null, `${time} ms into it`).toBe(false);
      await vi.advanceTimersByTimeAsync(5);
    }
    // Without this, the loop would also pass if the deletion had never got as far as the save.
    expect(store.stored('gameState_slot_2')).toBeNull();
  });

  test('keeps the card when the store keeps the career', async () => {
    store.writes('gameState_slot_2').refuse();
    openSlotMenu(2);
    await tapDelete();
    await settle(tapDelete());
    // The save could not be removed, so the card must still be there to reach it.
    expect(names()).toEqual(['Ida', 'Bo']);
    expect(toasts()).toEqual(['Delete Failed']);
  });
});
