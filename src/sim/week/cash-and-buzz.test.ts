/*
 * Checks how a week ends for cash, energy and buzz. Whole weeks run through settle, which installs
 * a career and settles a week with the given figures. The formulas for the floor, the heat of
 * streams and the easing are also tested alone, so that a wrong buzz can be traced to one of them.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import { buzzFloor, easeBuzz, settleCashAndBuzz, streamHeat } from './cash-and-buzz';
import { setNeighbours } from './neighbours';
import { newWeek, type Week } from './week';

const WEEK = 300;

beforeEach(() => setNeighbours({}));

function settle(fields: Partial<Career>, figures: Partial<Week> = {}) {
  useCareer(career({ week: WEEK, ...fields }));
  const week = { ...newWeek(), ...figures };
  settleCashAndBuzz(week);
  return week;
}

test('what came in and went out is settled in whole dollars, and remembered for a year', () => {
  const year = Array.from({ length: 52 }, (_, week) => week);
  const earned = { weeklyEarnings: 1_000, jobIncome: 200, socialEarnings: 34.2, totalDeductions: 235 };
  // Income is 1,000 + 200 + 34.2, rounded up to 1,235, and less 235 it adds 1,000 to the cash. The
  // history is full at 52 entries, so the oldest drops off the front as the new one joins the end.
  settle({ cash: 10, financialHistory: year }, earned);
  expect(state.cash).toBe(1_010);
  expect(state.financialHistory).toEqual([...year.slice(1), 1_235]);
  expect(state.expenseHistory).toEqual([235]);
});

test('the figures of a month are cleared when the next one has begun', () => {
  const streams = { ...noStreams(), spotify: 9 };
  // A function, so that each run gets its own song and the first can't affect the second.
  const fields = () => ({ songs: [song({ monthlyPlatStreams: { ...streams } })], monthlyVidTubeRevenue: 5 });
  settle(fields(), { currentMonth: 3, newMonth: 3 });
  expect([state.songs[0]!.monthlyPlatStreams, state.monthlyVidTubeRevenue]).toEqual([streams, 5]);
  // From December to January the month number falls, so the check has to be for a difference and
  // not for a higher number.
  settle(fields(), { currentMonth: 11, newMonth: 0 });
  expect([state.songs[0]!.monthlyPlatStreams, state.monthlyVidTubeRevenue]).toEqual([noStreams(), 0]);
});

// Energy is first lifted to the floor, 100 if none is set, and then gains 100. Energy above the
// floor is kept: 250 becomes 350.
test.each([
  [30, undefined, 200],
  [250, undefined, 350],
  [30, 400, 500],
])(
  'of %i energy and a floor of %s a week makes %i, which a tour can spend',
  (energy, premiumEnergyFloor, full) => {
    let found = 0;
    setNeighbours({
      cvtTourAutoWeek: () => {
        // Read at the moment of the tour, which proves that the energy is refilled before the tour
        // can spend it.
        found = state.energy;
      },
    });
    settle({ energy, premiumEnergyFloor });
    expect(found).toBe(full);
  },
);

// For 10,000 fans, 10,000 to the power of 0.42 is about 47.86, times 8 and rounded down 382. The
// 101 songs would give 808 but stop at 800, and hits and awards share one limit of 6,000.
test.each<[what: string, fame: Partial<Parameters<typeof buzzFloor>[0]>, floor: number]>([
  ['nobody', {}, 0],
  ['10,000 fans', { fans: 10_000 }, 382],
  ['a large catalogue', { released: 101 }, 800],
  ['hits and awards', { hits: 2, awards: 1 }, 390],
  ['a legend', { hits: 60, awards: 60 }, 6_000],
])('the buzz of %s does not fall below a floor', (_what, fame, floor) => {
  expect(buzzFloor({ fans: 0, released: 0, hits: 0, awards: 0, ...fame })).toBe(floor);
});

test.each([
  [1_000_000, 474],
  [1e12, 15_000],
  [0, 0],
])('%i streams heat it by %i', (streams, heat) => {
  expect(streamHeat(streams)).toBe(heat);
});

// Rising covers a quarter of the gap, 400 × 0.25 = 100, and falling a twentieth, 500 × 0.05 = 25.
// Holding stops the fall and nothing else.
test.each([
  [100, 500, false, 200],
  [1_000, 500, false, 975],
  [1_000, 500, true, 1_000],
  [-5, 0, false, 0],
])('buzz of %i on its way to %i (held: %s) becomes %i', (buzz, target, isHeld, next) => {
  expect(easeBuzz(buzz, target, isHeld)).toBe(next);
});

// Streams hold the buzz from 2,500 on, or from 65% of the benchmark if that is more: 4,000 asks
// for exactly 2,600, and 4,001 for slightly more. Streams that are too few still heat the target a
// little, which is why the buzz ends at 9,501 and not 9,500.
test.each<[what: string, fields: Partial<Career>, figures: Partial<Week>, buzz: number]>([
  ['falls when nothing holds it', {}, {}, 9_500],
  ['is held by a new song', { songs: [song({ releasedWeek: WEEK - 6 })] }, {}, 10_000],
  ['is not held by an older one', { songs: [song({ releasedWeek: WEEK - 7 })] }, {}, 9_500],
  ['is held by a sign of life', {}, { artistActivityThisWeek: true }, 10_000],
  ['is held by streams', { _buzzStreamBenchmark: 4_000 }, { totalWeeklyStreams: 2_600 }, 10_000],
  ['is not held by too few streams', {}, { totalWeeklyStreams: 2_499 }, 9_501],
  [
    'is not held by a fraction of what it is used to',
    { _buzzStreamBenchmark: 4_001 },
    { totalWeeklyStreams: 2_600 },
    9_501,
  ],
])('high buzz %s', (_what, fields, figures, buzz) => {
  settle({ buzz: 10_000, ...fields }, figures);
  expect(state.buzz).toBe(buzz);
});
