/*
 * Follows a notice from `showToast` to both places where it ends up: `toast`, which holds the one
 * on the screen, and `state.alerts`, which holds the history. Further tests cover titles in
 * another language, the removal of a replaced card and the arithmetic of a swipe. The career, the
 * card and the unseen flag are shared by the whole module, so they are reset before each test.
 */
import { beforeEach, describe, expect, test } from 'vitest';
import { blankCareer } from '../../core/record/career';
import { replaceState, state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { speak } from '../../i18n/translate';
import { showToast, unseenAlerts } from '../alerts/alert-history';
import { noticeTitle } from './notice-title';
import { removeToast, toast } from './toast';
import { followFinger, isSwipedAway } from './toast-swipe';

beforeEach(() => {
  // Months count from 0, so this is the 7 March that the alerts below show as "Mar 7".
  replaceState({ ...blankCareer(), date: new Date(2026, 2, 7) });
  toast.set(null);
  unseenAlerts.set(false);
});

// A kind that is passed in beats the words of the title, so "Error" can be a warning. Otherwise
// good words are tried before bad ones: "missing files ADDED" has both and is a success. The
// message has no say, so "Tour Completed Successfully" stays info even though it moves up to
// replace the empty title "Notification".
test.each<[args: [string, string?, string?], title: string, message: string, kind: string]>([
  [['✓ You are now verified on Instapic!'], '✓ You are now verified on Instapic!', '', 'info'],
  [['Not enough studio time', 'locked'], 'Not enough studio time', '', 'locked'],
  [['Tired', 'Need 5 Energy'], 'Tired', 'Need 5 Energy', 'error'],
  [['Broke', 'Not enough cash.'], 'Broke', 'Not enough cash.', 'error'],
  [['Declined', 'You passed on the offer.'], 'Declined', 'You passed on the offer.', 'error'],
  [['Viral Moment!', 'The clip is trending.'], 'Viral Moment!', 'The clip is trending.', 'success'],
  [['missing files ADDED', 'All there.'], 'missing files ADDED', 'All there.', 'success'],
  [['Week 12', 'Nothing new.'], 'Week 12', 'Nothing new.', 'info'],
  [['Error', 'Saved anyway.', 'warning'], 'Error', 'Saved anyway.', 'warning'],
  [['Gold', '', 'success'], 'Gold', '', 'success'],
  [['Notification', 'Tour Completed Successfully'], 'Tour Completed Successfully', '', 'info'],
  [['', 'Only a message', 'error'], 'Only a message', '', 'error'],
])('%j', (args, title, message, kind) => {
  showToast(...args);
  expect(toast.value).toEqual({ title, message, kind });
  expect(state.alerts[0]).toMatchObject({ title, msg: message, type: kind, time: 'Mar 7' });
  expect(unseenAlerts.value).toBe(true);
});

describe('the history', () => {
  test('holds the newest 40, newest first', () => {
    // One more than fits: "Notice 1" drops out, which leaves 41 down to 2.
    for (let count = 1; count <= 41; count++) showToast(`Notice ${count}`);
    expect(state.alerts.map(({ title }) => title)).toEqual(
      Array.from({ length: 40 }, (_, place) => `Notice ${41 - place}`),
    );
  });

  test('has every notice of one moment, of which only the last is shown', () => {
    const said = ['Bad Timing', 'Viral Post!', 'Released', 'Viral Post!', 'Won'];
    for (const words of said) showToast(words, 'So it is.', words === 'Bad Timing' ? 'error' : 'info');
    expect(state.alerts.map(({ title }) => title)).toEqual(said.toReversed());
    expect(toast.value?.title).toBe('Won');
  });

  test('goes on while notifications are paused, with no card', () => {
    state.settings = { notificationsOff: true };
    showToast('Quiet');
    expect(toast.value).toBeNull();
    expect(state.alerts).toHaveLength(1);
    expect(unseenAlerts.value).toBe(true);
  });
});

// The history keeps the English title, and `noticeTitle` finds the sense again when it is read.
test('a title with two senses is read in its own, also after a change of language', () => {
  const german = { Sold: 'Verkaufte', 'Sold (a deal)': 'Verkauft' };
  speak(german);
  showToast('Sold', '5 shares');
  speak(null);
  expect(noticeTitle(state.alerts[0]!.title)).toBe('Sold');
  speak(german);
  expect(noticeTitle(state.alerts[0]!.title)).toBe(inSense('Sold', 'a deal'));
  speak(null);
});

// Both notices have equal contents, so only a comparison by identity can tell them apart.
test('a card that was replaced cannot take away the one that replaced it', () => {
  showToast('Same words');
  const first = toast.value!;
  showToast('Same words');
  removeToast(first);
  expect(toast.value?.title).toBe('Same words');
});

// The limits themselves don't count: 32 up or 80 sideways leaves the card in place.
test.each([
  [0, -32, false],
  [0, -33, true],
  [80, 0, false],
  [-81, 0, true],
  [0, 200, false],
])('a swipe by %i, %i takes the card away: %s', (dx, dy, isGone) => {
  expect(isSwipedAway(dx, dy)).toBe(isGone);
});

test('the card follows a finger sideways and up, not down', () => {
  expect(followFinger(6, 0)).toBeNull();
  // Sideways wins because 110 is more than 20. The height is dropped, and the opacity is 1 - 110 /
  // 220.
  expect(followFinger(110, -20)).toEqual({ x: 110, y: 0, opacity: 0.5 });
  expect(followFinger(10, -55)).toEqual({ x: 0, y: -55, opacity: 0.5 });
  expect(followFinger(0, 40)).toBeNull();
});
