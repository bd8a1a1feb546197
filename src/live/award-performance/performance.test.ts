/*
 * Checks who is asked to perform, what the score is made of and what a performance costs and
 * brings. Before each test, begin sets up an unknown artist without money who has exactly the
 * energy for one performance, so the fields a test adds decide its outcome. Luck is set by hand
 * and time is moved by fake timers, which carry a performance through its phases without waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import { setChance } from '../../core/chance';
import type { Career } from '../../core/record/career';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { acceptAwardPerformance, isBooked, run, scoreOf, slotAt, tierOf } from './performance';

/**
 * The nomination and the answer key below are written for the id 'grammy', so the first show in
 * the list has to be that one.
 */
const gramophones = AWARD_SHOWS[0]!;
const begin = (fields: Partial<Career> = {}) =>
  useCareer(
    career({
      date: new Date(2031, 11, 23),
      week: 400,
      energy: 30,
      fans: 0,
      buzz: 0,
      cash: 0,
      settings: { mogulInfiniteEnergy: false },
      ...fields,
    }),
  );

beforeEach(() => {
  vi.useFakeTimers();
  recordPage();
  begin();
});
// Luck and clock are shared by the whole module, so both go back to normal before the next test.
afterEach(() => {
  setChance(Math.random);
  vi.useRealTimers();
});

const NOMINATION = { key: 'k', awardId: 'grammy', year: 2031, status: 'nominated' };

// Each row sits beside a limit. Buzz of 499 and 9,999 fans are both one short, even with perfect
// luck; 0.39 and 0.41 lie on either side of the 0.4 chance. A nomination makes luck irrelevant,
// but not one from another year, and not once the offer is answered.
test.each<[career: object, luck: number, isAsked: boolean]>([
  [{ buzz: 499, fans: 9_999 }, 0, false],
  [{ buzz: 500 }, 0.39, true],
  [{ fans: 10_000 }, 0.41, false],
  [{ activeNominations: [NOMINATION] }, 0.99, true],
  [{ activeNominations: [{ ...NOMINATION, year: 2030 }] }, 0, false],
  [{ activeNominations: [NOMINATION], awardPerformances: { perf_grammy_2031: true } }, 0, false],
])('with %o and luck %f the show asks: %s', (fields, luck, isAsked) => {
  begin(fields);
  setChance(() => luck);
  expect(isBooked(gramophones)).toBe(isAsked);
});

test.each<[career: object, slot: string]>([
  [{ buzz: 999 }, 'Opening performance'],
  [{ buzz: 1_000 }, 'Main-stage showcase'],
  [{ buzz: 2_000 }, 'Headline performance'],
  [{ buzz: 90_000 }, 'Headline performance'],
])('%o is worth an %s', (fields, slot) => {
  begin(fields);
  expect(slotAt()[0]).toBe(slot);
});

test.each([
  [100, 'Moment of the night'],
  [80, 'Moment of the night'],
  [79.9, 'You owned the stage'],
  [60, 'You owned the stage'],
  [59.9, 'A difficult night'],
])('a score of %f is called "%s"', (score, verdict) => {
  expect(tierOf(score).verdict).toBe(verdict);
});

test('music, voice and luck make the score', () => {
  state.skills.performance = 40;
  // A quality of 0 counts as 50, so the songs average (70 + 50) / 2 = 60. Half of the skill of 40
  // adds 20, and luck adds 5.
  expect(scoreOf([{ quality: 70 }, { quality: 0 }], 5)).toBe(60 + 20 + 5);
  // Without songs the quality is 0, not 50, which leaves 20 + 5.
  expect(scoreOf([], 5)).toBe(25);
  // 99 + 20 + 19 would be 138, so this row meets the cap.
  expect(scoreOf([{ quality: 99 }], 19)).toBe(100);
});

test('it is paid in energy and brings what its tier says, once', () => {
  setChance(() => 0);
  // The song of week 390 is the newer one. It opens the set and receives the extra streams,
  // although it stands second here.
  const songs = [
    song({ releasedWeek: 380, quality: 90, streams: 0 }),
    song({ releasedWeek: 390, quality: 90, streams: 7 }),
  ];
  begin({ songs, fans: 10_000, skills: { ...state.skills, performance: 0 } });
  acceptAwardPerformance(gramophones);
  // Returns at the mark left by the first call. If it got as far as paying, it would be refused,
  // since the energy is already 0.
  acceptAwardPerformance(gramophones);
  expect([state.energy, state.buzz, run.value?.phase]).toEqual([0, 0, 'intro']);
  vi.advanceTimersByTime(1_350);
  expect(run.value?.phase).toBe('stage');
  // The result is due 1,350 + 1,800 + 650 = 3,800 ms after the start, so this goes well past it.
  vi.advanceTimersByTime(5_000);
  expect(run.value?.phase).toBe('result');
  // A score of at least 90 earns the top tier: 10,000 + 80,000 fans and a fee of 50,000. The fee
  // is booked nowhere, so the transactions stay empty.
  expect(state).toMatchObject({ buzz: 3_000, fans: 90_000, cash: 50_000, transactions: [] });
  expect(state.songs.map(({ streams }) => streams)).toEqual([0, 2_000_007]);
  const text = `${state.name} just delivered the performance of the night at The Gramophones.`;
  expect(state.posts).toMatchObject([{ user: 'Pop Zone', text }]);
});

test('whoever is tired stays off the stage', () => {
  state.energy = 29;
  expect(() => acceptAwardPerformance(gramophones)).toThrow(Refusal);
  // Payment comes before the mark, so a refusal leaves the offer unanswered and the energy
  // untouched.
  expect([state.energy, state.awardPerformances]).toEqual([29, {}]);
});
