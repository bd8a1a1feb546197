/*
 * Tests the career levels by filling the state with a career and reading back the level, the
 * figures and the requirement lines. Timers are faked, because each further level is tested by a
 * delayed call. Measured figures are cached until the running script yields, so a test that
 * changes the state between two measurements has to await in between or go through a function that
 * clears the cache.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import type { Difficulty } from '../../core/record/identity';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { CAREER_LEVELS } from './career-levels.data';
import { evaluateCareerLevel } from './evaluate';
import { celebratedLevel, checkCareerLevelUp, nextLevel } from './level-up';
import { levelProgress, overallShare, requirementLines, taskLines } from './requirement-lines';

let page: PageRecord;

beforeEach(() => {
  vi.useFakeTimers();
  page = recordPage();
  // A climb leaves its last card open, so it is cleared here before the next test.
  celebratedLevel.set(null);
});
afterEach(() => vi.useRealTimers());

test('three levels at once are climbed one after another, each with its card and its save', async () => {
  useCareer(
    career({
      fans: 40_000,
      buzz: 700,
      cash: 500,
      songs: [song({ streams: 12_000_000, earnings: 30_000 })],
      pastEvents: [{ type: 'concert' }, { type: 'concert' }] as never,
    }),
  );
  const cards: (string | undefined)[] = [];
  // Every change of the card is recorded, so a level that was skipped or shown twice would appear
  // in the list.
  const stop = celebratedLevel.subscribe(() => cards.push(celebratedLevel.value?.name));

  // The first rise happens within this call; only the later ones wait for the timer.
  checkCareerLevelUp();
  expect(cards).toEqual(['Finding Your Sound']);
  // The next test is due 500 ms after the first rise, so one millisecond earlier there is still a
  // single card.
  await vi.advanceTimersByTimeAsync(499);
  expect(cards).toHaveLength(1);
  // Long enough for the two remaining rises, and for the test after them that finds a requirement
  // unmet and ends the climb.
  await vi.advanceTimersByTimeAsync(5_000);
  expect(cards).toEqual(['Finding Your Sound', 'Local Buzz', 'Upcoming Talent']);
  expect([state.careerLevel, page.saves]).toEqual([3, 3]);
  stop();
});

// The levels here are indexes from 0, so 14 is the last one and no amount of cash leads beyond it.
// The index of -3 is first raised to 0 and then climbs to 1.
test.each<[cash: number, careerLevel: number, becomes: number]>([
  [499, 0, 0],
  [500, 0, 1],
  // Values from an edited backup.
  [500, -3, 1],
  [1e12, 14, 14],
])('with $%i on level index %i the career stands at %i', (cash, careerLevel, becomes) => {
  // Fans and buzz stand exactly at what the second level asks for, so cash alone decides: $499 is
  // too little, $500 is enough.
  useCareer(career({ fans: 2_500, buzz: 100, cash, careerLevel }));
  checkCareerLevelUp();
  expect(state.careerLevel).toBe(becomes);
  expect(celebratedLevel.value === null).toBe(careerLevel === becomes);
});

const REMASTER = { originalId: 7, isRemasteredTrack: true } as const;

// Four million streams are 40 for each of 100,000 fans, but only 20 for each of 200,000. The rows
// with a billion fans rule out that way to a hit, so that the other reasons are tested alone.
test.each<[what: string, fans: number, fields: Partial<Song>, hits: number]>([
  ['a song that many more than the fans play', 100_000, { streams: 4_000_000 }, 1],
  ['one that the fans alone could have played', 200_000, { streams: 4_000_000 }, 0],
  ['ten million streams', 1e9, { streams: 10_000_000 }, 1],
  ['a place in the top ten', 1e9, { peakRank: 10 }, 1],
  ['a place below it', 1e9, { peakRank: 11 }, 0],
  ['a release that went over as a hit', 1e9, { releaseEvent: 'mega_hit' }, 1],
  ['a hit that is not out', 0, { streams: 1e8, status: 'unreleased' }, 0],
  ['a hit that came out once more', 1e9, { ...REMASTER, releaseEvent: 'hit' }, 1],
])('%s', (_what, fans, fields, hits) => {
  useCareer(career({ fans, songs: [song(fields)] }));
  expect(evaluateCareerLevel().hits).toBe(hits);
});

// The second song has an `originalId`, so it adds a hit but no song. The first peaks at 7 through
// its chart run, although its `peakRank` says 60. Week 519 gives 9, because only whole years
// count.
test('a version can be another hit but not another song, and old peaks outlive the charts', () => {
  useCareer(
    career({
      week: 519,
      // The first one came back later, and lower.
      songs: [song({ peakRank: 60, chartRun: [{ week: 3, rank: 7 }] }), song({ peakRank: 9, originalId: 1 })],
    } as Partial<Career>),
  );
  expect(evaluateCareerLevel()).toMatchObject({ songs: 1, hits: 2, chartPeak: 7, age: 9 });
});

test('the way to the next level, in full and in short', () => {
  useCareer(career({ fans: 3_000, buzz: 150, cash: 200 }));
  const [, second] = CAREER_LEVELS;
  const lines = requirementLines(second!);
  expect(lines.map(({ label, isMet, value }) => [label, isMet, value])).toEqual([
    ['Fans', true, '3.0K / 2.5K'],
    ['Buzz', true, '150 / 100'],
    ['Cash', false, '$200 / $500'],
  ]);
  // Fans and buzz count as 1 each, however far they exceed the threshold, and cash as 200 / 500 =
  // 0.4. The mean of the three is 0.8.
  expect(overallShare(lines)).toBe(80);
  expect(taskLines(second!).map(({ label }) => label)).toEqual(['Fans', 'Buzz']);
});

test('a debt undoes nothing of the way to the next level', () => {
  useCareer(career({ fans: 3_000, buzz: 150, cash: -5_300 }));
  const [, second] = CAREER_LEVELS;
  // The negative cash counts as 0, so the mean is 2 / 3. Unbounded, it would be -10.6 and pull the
  // total below zero.
  expect(overallShare(requirementLines(second!))).toBe(67);
});

test('a chart peak counts by its distance, and is named by the best place there was', async () => {
  useCareer(career({ careerLevel: 6, songs: [song({ peakRank: 50 })] }));
  const peak = () => requirementLines(CAREER_LEVELS[7]!).find(({ label }) => label === 'Chart Peak');
  expect(peak()).toMatchObject({
    value: '#50 / #20',
    isMet: false,
    share: 20 / 50,
  });
  expect(levelProgress([peak()!])).toBe(0);
  // Lets the cached figures expire. Without this, the next call would still see the song that
  // peaked at 50.
  await Promise.resolve();
  state.songs = [];
  expect(peak()).toMatchObject({ value: 'Unranked / #20', share: 20 / 101 });
});

test.each<Difficulty>(['normal', 'hard', 'extreme'])(
  'on %s, the top levels ask for the top of the charts',
  (difficulty) => {
    // The next level is one index further, so these are the chart peaks asked for at indexes 7 and
    // 9.
    const peaks = [6, 8].map((careerLevel) => {
      useCareer(career({ difficulty, careerLevel }));
      return nextLevel()?.req.chartPeak;
    });
    expect(peaks).toEqual([20, 1]);
  },
);

test('a fixed level stays whatever the career does, and from there each level has to be reached', async () => {
  const { mogulApplyCareerLevel, mogulUseNormalCareerProgression } = await import('./fixed-level');
  useCareer(
    career({
      fans: 40_000,
      buzz: 700,
      careerLevel: 8,
      songs: [song({ earnings: 5_000 })],
      pastEvents: [{}, {}] as never,
    }),
  );
  mogulApplyCareerLevel(0);
  checkCareerLevelUp();
  expect([state.careerLevel, nextLevel()?.level, celebratedLevel.value]).toEqual([0, 2, null]);
  // An index beyond the list is held to the last one, 14.
  mogulApplyCareerLevel(99);
  checkCareerLevelUp();
  expect(state.careerLevel).toBe(14);
  mogulApplyCareerLevel(1);

  // Dropping the fixed level does not bring back the earlier index of 8: the career goes on from
  // 1.
  mogulUseNormalCareerProgression();
  expect([state.careerLevel, 'mogulCareerLevel' in state.settings]).toEqual([1, false]);
  checkCareerLevelUp();
  await vi.advanceTimersByTimeAsync(10_000);
  expect(state.careerLevel).toBe(2);
});
