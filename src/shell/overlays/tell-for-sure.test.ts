/*
 * Follows unread cards from the moment they are told until they are closed and forgotten, with
 * fake timers in place of real waiting. The features registered here supply small screens that
 * open at once, late or not at all, steered by flags that the tests switch. Those flags outlive a
 * test, so whichever test sets one also puts it back. Most of the waiting times follow from
 * `PATIENCE_MS`: the queue looks every 400 ms whether it can go on.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { setPage } from '../../core/page';
import { newest } from '../../core/record/list';
import { orRefuse } from '../../core/refusal';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { fetched, openByItself } from '../../core/this-career';
import { provideFeatures } from '../features';
import { open } from '../router/switch-view';
import { closeModal, isFree, modal, readInPeace, showModal, whenFree } from './modal';
import { tellForSure, tellInside, tellUnread } from './tell-for-sure';

let isInPrison = false;
let isOffline = false;

provideFeatures([
  { views: { jail: { draw: () => null, confines: () => isInPrison } } },
  { screens: { netwatchAnswer: ({ title }) => showModal(title, 'They have decided.') } },
  {
    screens: {
      async awardInvitation() {
        await orRefuse(isOffline ? Promise.reject(new TypeError('Failed to fetch')) : Promise.resolve());
        showModal('Invitation', 'You are nominated.');
      },
    },
  },
  { screens: { meetingVerdict: () => showModal('The label', 'They have listened.') } },
  // The script of these cards is loaded first.
  {
    screens: {
      // The opener returns before its card is there. `untilRead` therefore can't take an uncovered
      // game for a card that was closed, and allows for `OPEN_MS` first.
      radioVerdict: ({ title }) =>
        setTimeout(() => whenFree(() => showModal(title, 'The station has listened.')), 100),
    },
  },
]);

let arrive = () => {};
/**
 * Stays resolved once `arrive` was called, so only the first film card of the test below really
 * waits for it.
 */
const script = new Promise<void>((resolve) => {
  arrive = resolve;
});
provideFeatures([
  {
    screens: {
      async filmResults() {
        await fetched(script);
        showModal('The film', 'A hit');
      },
    },
  },
]);

let isReading = false;
readInPeace(() => isReading);

beforeEach(() => {
  vi.useFakeTimers();
  // `tell` opens its cards through the `open` of the page, which has to lead to the router.
  setPage({ open });
  useCareer(career({ week: 9 }));
});
afterEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

const answer = () => tellForSure('netwatchAnswer', { title: 'Tide', isLicensed: true });
const comeBack = () => {
  // A copy, as if read from a save: the returning career shares no objects with the one that was
  // left.
  useCareer(structuredClone(state));
  tellUnread();
  vi.advanceTimersByTime(5_000);
};

test('a card waits until nothing lies on top, and is told once', () => {
  showModal('Something else', 'First');
  answer();
  vi.advanceTimersByTime(5_000);
  expect(modal.value?.title).toBe('Something else');
  closeModal();
  vi.advanceTimersByTime(5_000);
  expect(modal.value?.title).toBe('Tide');
  closeModal();
  vi.advanceTimersByTime(5_000);
  comeBack();
  expect(modal.value).toBeNull();
});

test('whoever closes it and leaves at once has read it', () => {
  answer();
  vi.advanceTimersByTime(900);
  closeModal();
  // The queue looks at 400, 800 and 1,200 ms. The card is closed at 900, so the look at 1,200
  // forgets it, just before the return at 1,300.
  vi.advanceTimersByTime(400);
  comeBack();
  expect(modal.value).toBeNull();
});

test('whoever leaves before it opens, or while it is open, sees it when they come back', () => {
  showModal('The launcher', 'In front');
  answer();
  tellForSure('meetingVerdict', { id: 1, isLiked: false });
  comeBack();
  expect(modal.value?.title).toBe('Tide');
  // The card was still open when the player left, so it was never forgotten and comes before the
  // second one again.
  comeBack();
  expect(modal.value?.title).toBe('Tide');
  closeModal();
  vi.advanceTimersByTime(400);
  expect(modal.value?.title).toBe('The label');
});

test('a card that waited for another one is not read before it has opened', () => {
  for (const title of ['Tide', 'Salt']) tellForSure('radioVerdict', { stationId: 'one', title, level: null });
  vi.advanceTimersByTime(5_000);
  expect(modal.value?.title).toBe('Tide');
  closeModal();
  // Up to 400 ms until the closed card is noticed, then 100 ms until the opener of the next one
  // shows it.
  vi.advanceTimersByTime(1_000);
  expect(modal.value?.title).toBe('Salt');
  comeBack();
  expect(modal.value?.title).toBe('Salt');
});

test("a card doesn't disturb whoever reads the week's review", () => {
  isReading = true;
  answer();
  vi.advanceTimersByTime(5_000);
  expect(modal.value).toBeNull();
  isReading = false;
  vi.advanceTimersByTime(400);
  expect(modal.value?.title).toBe('Tide');
});

test('somebody in prison hears what happens there, and the rest when they are free', () => {
  isInPrison = true;
  answer();
  vi.advanceTimersByTime(5_000);
  expect(modal.value).toBeNull();
  // The first card has already set `isTelling`, so this one only joins the list. The look that is
  // repeated every 400 ms finds it, because its `inside` matches the confining view.
  tellInside('meetingVerdict', { id: 1, isLiked: false });
  vi.advanceTimersByTime(400);
  expect(modal.value?.title).toBe('The label');
  comeBack();
  expect(modal.value?.title).toBe('The label');
  closeModal();
  // A card told inside is forgotten through `whenUncovered`, which ignores prison. `whenFree`
  // would hold it, and the queue, until the release.
  vi.advanceTimersByTime(5_000);
  expect(modal.value).toBeNull();
  isInPrison = false;
  vi.advanceTimersByTime(400);
  expect(modal.value?.title).toBe('Tide');
});

test('a card whose script did not arrive lets others pass, and comes as soon as it does', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  isOffline = true;
  tellForSure('awardInvitation', { showId: 'gramophones' });
  await vi.advanceTimersByTimeAsync(20_000);
  // The card is kept because its fault counts as `NotLoaded`. After another fault, `untilRead`
  // would have forgotten it within these 20 seconds.
  expect([modal.value, state.unreadCards.length]).toEqual([null, 1]);
  // Gives both cards the same rank, as a late script also sets `isOfWeek`. Now only their order
  // decides: the invitation is tried first, fails once more and moves to the end, and then comes
  // the other.
  session.isWeekRunning = true;
  answer();
  session.isWeekRunning = false;
  await vi.advanceTimersByTimeAsync(11_000);
  expect(modal.value?.title).toBe('Tide');
  closeModal();
  isOffline = false;
  await vi.advanceTimersByTimeAsync(6_000);
  expect(modal.value?.title).toBe('Invitation');
});

test('cards whose script comes late open one by one, and never over what the player has opened since', async () => {
  const again = vi.fn();
  const openOther = () => openByItself(() => open('filmResults', { id: '2' }), isFree, again);
  tellForSure('filmResults', { id: '1' });
  openOther();
  arrive();
  await vi.advanceTimersByTimeAsync(1_000);
  // Both were waiting for the same script. The first to open covers the game, so the second gives
  // way and calls `again`.
  expect([modal.value?.title, again.mock.calls.length]).toEqual(['The film', 1]);
  closeModal();
  await vi.advanceTimersByTimeAsync(1_000);
  tellForSure('filmResults', { id: '3' });
  openOther();
  // The script is there by now, but its `await` still yields, so this card opens before either
  // film can.
  showModal('A form', 'Half written');
  await vi.advanceTimersByTimeAsync(1_000);
  expect([modal.value?.title, again.mock.calls.length]).toEqual(['A form', 2]);
});

test('what answers a tap is told before what the week has brought', () => {
  // Keeps the game covered while the list fills. Otherwise the first verdict would open at once.
  showModal('The police', 'At the door');
  session.isWeekRunning = true;
  for (let id = 0; id < 10; id++) tellForSure('meetingVerdict', { id, isLiked: false });
  session.isWeekRunning = false;
  // Told after the flag is off, so it is the only card without `isOfWeek`. `nextCard` picks it
  // although it stands last.
  answer();
  // Cuts eleven cards to ten, the limit the career sets for this list. The card told last has to
  // survive that.
  state.unreadCards = newest(state.unreadCards, 10, { oldestFirst: true });
  closeModal();
  vi.advanceTimersByTime(400);
  expect(modal.value?.title).toBe('Tide');
});

test('a card that the game no longer has is forgotten', () => {
  // No feature opens this screen, so `tellUnread` drops the card before the queue starts.
  state.unreadCards = [{ id: 1, screen: 'from an older game', props: {} }];
  comeBack();
  expect(state.unreadCards).toEqual([]);
});
