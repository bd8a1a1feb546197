/*
 * Checks the three answers to a leak and the borders between the outcomes of a release. Chance is
 * replaced by a fixed roll for the second part and restored after each test.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { state } from '../../core/state';
import { determineReleaseEvent, handleLeakResponse } from './leaked-song';

beforeEach(() => void recordPage());
afterEach(() => setChance(Math.random));

it('comes out in a panic, is deleted, or waits', () => {
  const [out, gone, kept] = [1, 2, 3].map((id) => song({ id, status: 'unreleased', quality: 75 }));
  useCareer(career({ week: 9, songs: [out!, gone!, kept!] }));
  handleLeakResponse(1, 'panic');
  handleLeakResponse(2, 'scrap');
  handleLeakResponse(3, 'ignore');
  // The panic costs a fifth of the quality: 75 × 0.8 = 60.
  expect(out).toMatchObject({ status: 'released', releasedWeek: 9, releaseEvent: 'flop', quality: 60 });
  expect(state.songs).toEqual([out, kept]);
  expect(kept).toMatchObject({ status: 'unreleased', quality: 75 });
});

// Normal difficulty without buzz gives a flop below 75. With no relief or extras, a fifth of the
// remaining 25 points are hits, so those start at 95.
test.each([
  [0.749, 'flop'],
  [0.75, 'normal'],
  [0.949, 'normal'],
  [0.95, 'hit'],
])('an unknown artist with a middling song and a roll of %f has a %s', (roll, event) => {
  useCareer(career({ difficulty: 'normal', buzz: 0 }));
  setChance(() => roll);
  expect(determineReleaseEvent(song({ quality: 50 }))).toBe(event);
});
