/*
 * Follows a weekly review from the moment a week is played until it is read, across a restart of
 * the game and across changes of view. Every test starts with one unread review, made by
 * processNextWeek in beforeEach. From there the tests either store and reload the career through
 * openAgain, or move between views and look at weekSummary, unreadReview and the views that the
 * page opened.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import { splitStateForSave } from '../../core/images/take-pictures-out';
import { rehydrate } from '../../core/saving/rehydrate';
import { CURRENT_VERSION } from '../../core/slots/envelope';
import { replaceState, state } from '../../core/state';
import { afterViewChange, switchView } from '../../shell/router/switch-view';
import {
  closeSummary,
  goOnReading,
  interruptReview,
  noticeLeftReview,
  onSummaryClosed,
  weekSummary,
} from './end-of-week';
import { setNeighbours } from './neighbours';
import { nextWeek } from './next-week';
import { processNextWeek } from './play-week';
import { unreadReview } from './unread-review';

const COVER = `data:image/jpeg;base64,${'/9j/4AAQ'.repeat(60)}`;

/** Closes the game and opens the career again. Pictures are stored elsewhere, so the cover is put back here. */
function openAgain(damage: (stored: never) => void = () => {}): void {
  // The trip through JSON does what storage does: dates become text and functions vanish. It also
  // makes a separate copy, which damage can spoil without touching the running career.
  const stored = JSON.parse(JSON.stringify(splitStateForSave(state).slim));
  damage(stored as never);
  replaceState(rehydrate(CURRENT_VERSION, stored));
  // The stored review has no cover, and unreadReview takes it from the song with the same id. The
  // songs therefore need their covers before goOnReading.
  for (const each of state.songs) each.coverArt = COVER;
  goOnReading();
}

/**
 * A reviver for JSON.parse that turns the text under the key `date` back into a Date, so that the
 * expected review has the same types as the reopened one.
 */
const dates = (name: string, value: unknown) => (name === 'date' ? new Date(String(value)) : value);

let page: PageRecord;
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  page = recordPage();
  setNeighbours({});
  useCareer(career({ songs: [song({ id: 7, coverArt: COVER })], cash: 100 }));
  processNextWeek();
});

test('a review that the phone has closed opens again as it was', () => {
  const before = weekSummary.value!;
  expect(before.top).toMatchObject({ id: 7, coverArt: COVER });
  openAgain();
  // The expected side goes through JSON too, which drops any leadsTo function, just as the stored
  // lines have none.
  expect(weekSummary.value).toMatchObject(JSON.parse(JSON.stringify(before), dates));
});

test('a review that was read, or that was damaged, does not come back', () => {
  openAgain(({ unfinished }: { unfinished: { weekReview: { events: unknown }[] } }) => {
    // The parts of a line must be an array. With text instead, the check on loading sets the
    // review's week to 0, which doesn't match the current week, so nothing opens.
    unfinished.weekReview[0]!.events = [{ parts: 'x' }];
  });
  expect(weekSummary.value).toBeNull();

  // A new week makes a new, undamaged review, so that closing it is the only reason why it stays
  // away after the restart.
  processNextWeek();
  closeSummary();
  openAgain();
  expect(weekSummary.value).toBeNull();
});

test('what waits for the end of the review comes once, however the player leaves it', async () => {
  let come = 0;
  onSummaryClosed.set([['something waits', () => (come += 1)]]);
  afterViewChange.set([['the review may be over', noticeLeftReview]]);
  // Gives work that was started by a change of view, and that nobody awaits, time to finish before
  // the checks.
  const settled = () => new Promise((resume) => setTimeout(resume, 5));

  switchView('summary');
  // A notice leads to an invitation, from which the way back still leads to the review.
  switchView('events');
  await settled();
  // The review counts as unfinished while the player can still go back to it, so nothing has come
  // yet.
  expect([come, unreadReview() !== null]).toEqual([0, true]);
  switchView('dashboard');
  await settled();
  expect([come, unreadReview()]).toEqual([1, null]);

  processNextWeek();
  switchView('summary');
  closeSummary();
  await settled();
  // Closing by the button raises the count from 1 to 2, which shows that this way out also runs
  // the waiting step exactly once.
  expect([come, unreadReview()]).toEqual([2, null]);
});

test('whoever goes from the review to an award night reads it when they come home or go on to the next week', async () => {
  onSummaryClosed.set([]);
  afterViewChange.set([['the review may be over', noticeLeftReview]]);
  const settled = () => new Promise((resume) => setTimeout(resume, 5));
  switchView('summary');
  // Called before the view changes, so that going to the world doesn't count as having read the
  // review.
  interruptReview();
  switchView('world');
  await settled();
  expect(unreadReview()).not.toBeNull();
  page.opened.length = 0;
  // A tour has a button for the next week, too.
  const { week } = state;
  // The first press opens the waiting review instead of playing on, so the week number stays the
  // same.
  await nextWeek();
  expect([page.opened, state.week]).toEqual([[['summary']], week]);

  // Interrupted a second time to test the other way back, in which coming home to the dashboard
  // opens the review.
  interruptReview();
  page.opened.length = 0;
  switchView('dashboard');
  await settled();
  expect(page.opened).toEqual([['summary']]);
  switchView('summary');
  closeSummary();
  await settled();
  // Still the one opening from before: once closed, the review isn't offered again.
  expect([page.opened.length, unreadReview()]).toEqual([1, null]);
});
