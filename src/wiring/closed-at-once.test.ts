/*
 * Plays the whole game on a pretend phone, closes it abruptly and checks what a second start finds
 * in the store. `play` opens a phone, loads the wiring and, without a given store, starts a rich
 * career. The tests act on that career, take the store as a crash leaves it and pass it to `play`
 * again. `picturesIn` lists pictures with their places, so that careers can be compared before and
 * after. Timers are faked, so saves have to be flushed and awaited through `settled`.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type MemoryStore, memoryStore } from '../../testing/memory-store';
import { openPhone, settled } from '../../testing/phone';
import { picture } from '../../testing/picture';
import { isDataImage } from '../core/images/picture';
import type { JsonRecord } from '../platform/store/json';

beforeEach(() => {
  vi.useFakeTimers({ now: new Date(2030, 0, 1) });
  for (const level of ['info', 'warn', 'error'] as const)
    vi.spyOn(console, level).mockImplementation(() => {});
});
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

/** The whole game, with a career in which there is something to do with everything. */
async function play(store?: MemoryStore) {
  const phone = await openPhone(store);
  // Loaded only after the phone was opened, not at the top of the file, so that the wiring meets
  // the phone's environment.
  await Promise.all(
    ['./features', './load', './lost-songs', './release', './save', './week'].map((name) => import(name)),
  );
  const { setPage } = await import('../core/page');
  const { flushSaveNow, saveGame } = await import('../core/saving/save-game');
  const { seeded, setChance } = await import('../core/chance');
  // Every request for a redraw becomes a request for a save, and choosing a picture answers at
  // once with a made-up one.
  setPage({ saveGame, updateUI: saveGame, pickImages: async () => [picture()] });
  setChance(seeded('an evening'));
  // With a given store nothing is played here. The test itself loads or creates the career.
  if (!store) {
    const { richCareer } = await import('../../testing/showcase');
    const { RICHLY_SIGNED } = await import('../../testing/showcase/label');
    const { ownLabelDefaults } = await import('../core/record/own-label');
    // Spread last, these two replace whatever the showcase put there, so the player starts without
    // a label or community.
    const still = { ownedLabel: ownLabelDefaults(), myCommunity: null };
    await phone.play(1, { ...richCareer(), ...RICHLY_SIGNED, ...still });
  }
  return { phone, flushSaveNow, ...(await import('../../testing/choices')) };
}

/** The picture of a sleeve is that of its design, and no screen shows those of campaigns. */
const NEVER_STORED = / vinylData coverArt$| snippetCampaigns | albumAnnouncements /;

/** Each picture of the player's own, with the place where it stands. */
function picturesIn(value: unknown, place = ''): string[] {
  // Forty characters are enough to recognise a picture and keep a failed comparison readable.
  if (isDataImage(value)) return NEVER_STORED.test(place) ? [] : [`${place}: ${value.slice(0, 40)}`];
  if (typeof value !== 'object' || value === null) return [];
  // Each step adds a space and a field name or index, so a place reads like ` songs 0 coverArt`.
  // The spaces in `NEVER_STORED` depend on this form.
  return Object.entries(value).flatMap(([field, part]) => picturesIn(part, `${place} ${field}`));
}

/** Most choices need some luck, such as a song that is still in the vault. */
const TRIES = 3;

test('what the player makes with a picture comes back with it: after the game was closed at once, in a past week and from a backup', async () => {
  const { phone, flushSaveNow, IDEAS, doIt } = await play();
  // The store turns down writes to some picture records, so the save also has to cope with
  // pictures that couldn't go where they belong.
  phone.store.writes(/gameImages_slot_1_c|avatar/).refuse();
  for (const name of Object.keys(IDEAS).flatMap((name) => Array(TRIES).fill(name))) {
    // Refilled before each choice, so that an earlier one can't make a later one too expensive or
    // tiring.
    Object.assign(phone.state, { cash: 1e9, energy: 100 });
    await doIt(name);
  }
  // The one that the player had signed for stood in the way.
  phone.state.activeProduction = null;
  await doIt('produce a film');
  const { finalizeCinemaProduction } = await import('../life/cinema/release');
  finalizeCinemaProduction();
  await settled(flushSaveNow());
  // Taken from the running career before the crash. A restored career may hold more pictures, but
  // none of these may be gone.
  const pictures = expect.arrayContaining(picturesIn(phone.state));
  // Without this, a career with hardly any pictures would pass all comparisons below.
  expect(picturesIn(phone.state).length).toBeGreaterThan(50);

  const next = await play(phone.store.crash());
  expect(picturesIn(await next.phone.load(1))).toEqual(pictures);

  const file = (await next.phone.exportSlot(1))!;
  const { mogulCaptureNow } = await import('../boot/timeline/capture');
  const { mogulConfirmRestore } = await import('../boot/timeline/go-back');
  const { timelineOf } = await import('../core/saving/timeline');
  await settled(mogulCaptureNow());
  // The capture was made in the week before this one, so going back really changes the week.
  next.phone.state.week += 1;
  await settled(mogulConfirmRestore(timelineOf(1)[0]!.key));
  // The week of the last rewind equals the current one, which shows that the restore took place.
  expect(next.phone.state.mogulLastRewindWeek).toBe(next.phone.state.week);
  expect(picturesIn(next.phone.state)).toEqual(pictures);

  // This phone starts with an empty store, so the pictures can only come from the exported file.
  const other = await play(memoryStore());
  await other.phone.restore(file, 1);
  expect(picturesIn(other.phone.state)).toEqual(pictures);
});

test.each([
  ['finish the session', 'songCreationDraft'],
  ['compile a short one', 'projectCreationDraft'],
  ['launch a tour', 'tourDraft'],
])('to %s leaves nothing that would have to be finished again', async (name, half) => {
  const { phone, flushSaveNow, doIt, thinkOf } = await play();
  // Saves first and then reads the store itself. A draft that is absent and one that is null both
  // count as none.
  const stored = async () => {
    await settled(flushSaveNow());
    return (phone.store.stored('gameState_slot_1') as { state: JsonRecord }).state[half] ?? null;
  };
  Object.assign(phone.state, { cash: 1e9, energy: 100 });
  await doIt('open the studio');
  const choice = thinkOf(name)!;
  // Thinking of the choice has already filled the draft. This makes sure that there was something
  // to clear before the tap.
  expect(await stored()).not.toBeNull();
  await choice.tap();
  expect(await stored()).toBeNull();
});

test('a new career has its own industry and nothing of an old one, even if the page is closed right at its launch', async () => {
  const { bucketOf, bucketRecord } = await import('../core/images/stored-pictures');
  const background = 'homeBackground';
  // The deletion of the last career in this slot was cut off.
  const store = memoryStore({
    [bucketRecord(1, bucketOf(background))]: { [background]: picture() },
    chartData_slot_1: { songs: [{ id: 'old', title: 'Old' }], albums: [], artists: [] },
  });
  const { phone, flushSaveNow } = await play(store);
  await import('./first-week');
  const { createNewSlot } = await import('../boot/switch-career');
  const { finishCreation } = await import('../boot/new-career/launch');
  // Imported at each call, so that the second look asks for the chart world anew and doesn't hold
  // on to the first one.
  const songs = async () => (await import('../core/chart-world')).CHART_DATA.songs.map(({ title }) => title);
  createNewSlot(1);
  // The player describes the artist.
  await vi.advanceTimersByTimeAsync(2_000);
  finishCreation();
  // The save is started but not awaited, because the page closes while it may still be under way.
  void flushSaveNow();
  const launched = { name: phone.state.name, songs: await songs() };

  const next = await play(store.crash());
  const { name, settings } = await next.phone.load(1);
  expect({ name, songs: await songs() }).toEqual(launched);
  // The picture left in the slot by the deleted career must not turn up as the new one's
  // background.
  expect(settings.homeBgImage).toBeNull();
});
