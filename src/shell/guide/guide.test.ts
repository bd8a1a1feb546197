/*
 * Checks the guide in three parts: the steps of the tour and its end, the place of its card, and
 * the shape of the written guide. Fake timers let the first test decide when a card that is still
 * due may come.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { currentView } from '../router/path';
import { cardTop } from './card-place';
import { cvtGuideSections } from './read-guide.data';
import { cvtTour, cvtTourEnd, cvtTourStep, startGuideTour } from './tour';

beforeEach(() => {
  vi.useFakeTimers();
  useCareer(career());
});
// Otherwise the fake clock would stay in place for later tests.
afterEach(() => vi.useRealTimers());

test('a tour that is left before its card has come stays over', () => {
  const { toasts } = recordPage();
  startGuideTour();
  vi.runAllTimers();
  // No timers run in between, so step 3 has changed the view but its card is still due.
  for (let step = 0; step < 3; step++) cvtTourStep(1);
  expect([cvtTour.value, currentView.value]).toEqual([{ step: 3, hasCard: false }, 'songs']);
  cvtTourStep(-1);
  expect(currentView.value).toBe('dashboard');

  cvtTourStep(1);
  cvtTourEnd();
  // The second call must do nothing: one toast is expected, not two.
  cvtTourEnd();
  // Runs what was still due, which must not bring the tour back.
  vi.runAllTimers();
  expect([cvtTour.value, currentView.value]).toEqual([null, 'dashboard']);
  expect(toasts).toHaveLength(1);
});

test.each([
  ['below, as it prefers', { top: 80, height: 200 }, 200, 'bottom', 294],
  ['above, where below has no room', { top: 370, height: 74 }, 190, 'bottom', 166],
  ['below, where above has no room', { top: 200, height: 74 }, 190, 'top', 288],
  ['never so low that it is overlooked', { top: 0, height: 640 }, 100, 'bottom', 440],
  ['whole on the screen, if need be over its target', { top: 0, height: 640 }, 270, 'bottom', 358],
  ['never under the top bar', { top: 0, height: 640 }, 190, 'top', 60],
] as const)('the card of the tour stands %s', (_, target, card, prefers, top) => {
  // The screen is 640 high. In the second row, below would be 370 + 74 + 14 = 458, past the limit
  // of 640 - 200 = 440, so the card goes to 370 - 14 - 190 = 166.
  expect(cardTop(target, card, 640, prefers)).toBe(top);
});

test('the written guide has its topics, each with a heading of two to four words', () => {
  expect(cvtGuideSections.map(({ content }) => content.length)).toEqual([3, 3, 4, 4, 4, 4, 4, 3, 4, 3]);
  const headings = cvtGuideSections.flatMap(({ content }) => content.map(({ h }) => h));
  // Collects the headings that break the rule, so a failure names them.
  expect(headings.filter((heading) => !/^\S+( \S+){1,3}$/.test(heading))).toEqual([]);
});
