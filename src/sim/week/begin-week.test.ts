/*
 * Checks the opening phases of a week: repairing lists and counters, stopping for jail or death,
 * weighing what multiplies the streams, and pruning long lists. Each test installs a career, runs
 * a phase on a new week, then reads the shared state and the week's figures. Chance stays at 0.5
 * and outside actions are replaced through setNeighbours, so a test can tell which of them was
 * called.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { career, project, song, useCareer, video } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { CHART_DATA, replaceChartWorld } from '../../core/chart-world';
import type { Career } from '../../core/record/career';
import type { ChartSong } from '../../core/record/chart';
import type { Email } from '../../core/record/mail';
import type { FanReview, Review } from '../../core/record/press';
import type { Song } from '../../core/record/song';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { startTotals, stopForJailOrDeath, weighWeek } from './begin-week';
import { setNeighbours } from './neighbours';
import { pruneLists } from './prune-lists';
import { newWeek } from './week';

const WEEK = 40;

beforeEach(() => {
  setChance(() => 0.5);
  setNeighbours({});
});

function weigh(fields: Partial<Career>) {
  useCareer(career({ week: WEEK, ...fields }));
  const week = newWeek();
  weighWeek(week);
  return week;
}

test.each([
  ['easy', 1.8],
  ['normal', 1],
  ['hard', 0.25],
  ['extreme', 0.12],
  [undefined, 1],
])('on %s streams count %d times', (difficulty, expected) => {
  expect(weigh({ difficulty: difficulty as never }).diffMod).toBe(expected);
});

// Age 3 still counts as recent and age 4 does not. Two recent singles halve the streams, and from
// three on 0.02 of them is left.
test.each<[what: string, ages: number[], penalty: number]>([
  ['one single', [0], 1],
  ['a single this week and one three weeks ago', [0, 3], 0.5],
  ['a single this week and one four weeks ago', [0, 4], 1],
  ['three singles in a month', [0, 1, 3], 0.02],
])('%s: streams count %d times', (_what, ages, penalty) => {
  const singles = ages.map((age) => song({ releasedWeek: WEEK - age }));
  // Both songs come out this week yet must not count: one belongs to a project, the other is
  // unreleased. If either did, the first case would give 0.5 instead of 1.
  const others = [{ project: 7 }, { status: 'unreleased' as const }].map((fields) =>
    song({ releasedWeek: WEEK, ...fields }),
  );
  expect(weigh({ songs: [...singles, ...others] }).spamPenalty).toBe(penalty);
});

test('how a release went over moves the buzz once, before the buzz counts for the week', () => {
  const songs = (['hit', 'normal', 'flop'] as const).map((releaseEvent) =>
    song({ title: '<3', releaseEvent, project: 7, releasedWeek: WEEK - 5 }),
  );
  // The hit adds 1,800 and the flop takes 200, so 100 becomes 1,700, while the normal release
  // moves nothing. The multiplier already uses 1,700, which proves that the songs are handled
  // before it is worked out.
  const week = weigh({ buzz: 100, songs });
  expect(state.buzz).toBe(1_700);
  expect(week.buzzMult).toBeCloseTo(1 + Math.log10(1_701) * 0.18);
  expect(week.weeklyEventsLog).toMatchObject([
    { kind: 'hype', parts: ['🔥 "<3" is generating major buzz! +1.8K Buzz'] },
  ]);

  // A release without effect isn't marked as done, so this song can still turn into a flop and
  // take its 200. The hit and the first flop are marked and stay out of the sum, and the third
  // weighing finds nothing left to do.
  songs[1]!.releaseEvent = 'flop';
  weighWeek(week);
  expect(state.buzz).toBe(1_500);
  weighWeek(week);
  expect(state.buzz).toBe(1_500);
  // Uncapped, this would be 1 + 12 × 0.18 = 3.16. In the next line the flop would take the buzz to
  // -100, but it stops at 0, where the multiplier is 1.
  expect(weigh({ buzz: 1e12 }).buzzMult).toBe(2.5);
  expect(weigh({ buzz: 100, songs: [song({ releaseEvent: 'flop' })] }).buzzMult).toBe(1);
});

test('lists and counters that are none become some, and it is said which lists', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  // The text '12' becomes 0 and is not parsed, because a counter has to be a number already. The 9
  // subscribers are valid and pass through to the week's own figure.
  useCareer(career({ cash: Number.NaN, fans: '12' as never, posts: {} as never, ytSubscribers: 9 }));
  const week = newWeek();
  startTotals(week);
  expect(state).toMatchObject({ cash: 0, fans: 0, posts: [] });
  expect(week.calcVidTubeSubs).toBe(9);
  // Repaired counters are not reported, so the list is the one entry in the log.
  expect(log.mock.calls).toEqual([['[the week] "posts" held what is no record']]);
});

describe('the first word', () => {
  const illegal = { name: 'Courier', isIllegal: true, risk: 60 } as Career['job'];

  function firstWord(fields: Partial<Career>) {
    const called = { processJailWeek: vi.fn(), triggerDeathSequence: vi.fn() };
    setNeighbours(called);
    // Months count from 0, so this is May 2031, and the death months below are on the same scale.
    useCareer(career({ date: new Date(2031, 4, 8), ...fields }));
    // The flag is raised by hand so that the test can see whether the week was called off:
    // stopping clears it, and otherwise it stays true.
    session.isWeekRunning = true;
    const week = newWeek();
    const answer = stopForJailOrDeath(week);
    const names = Object.entries(called).flatMap(([name, call]) => (call.mock.calls.length ? name : []));
    return { answer, names, isRunning: session.isWeekRunning, job: week.copEncounter };
  }

  // The jail case also has a death date in the past, to show that jail goes first and death isn't
  // even asked. The mocks return undefined, which counts as ending the week, since false alone
  // lets it go on. December 2030 and January 2032 catch a comparison of months that forgets the
  // year.
  test.each<[what: string, fields: Partial<Career>, call: string | undefined]>([
    [
      'jail',
      { jail: { active: true, sentence: 3 } as never, deathDate: { year: 2030, month: 1 } },
      'processJailWeek',
    ],
    ['death in this month', { deathDate: { year: 2031, month: 4 } }, 'triggerDeathSequence'],
    ['death in an earlier year', { deathDate: { year: 2030, month: 11 } }, 'triggerDeathSequence'],
    ['death next month', { deathDate: { year: 2031, month: 5 } }, undefined],
    ['death in January of the next year', { deathDate: { year: 2032, month: 0 } }, undefined],
  ])('%s', (_what, fields, call) => {
    const { answer, names, isRunning } = firstWord(fields);
    expect([answer, names, isRunning]).toEqual(call ? ['stopped', [call], false] : [undefined, [], true]);
  });

  test('the police come for an illegal job, and remember which it was', () => {
    // The draw is 50 and must be below the risk: 60 brings the police, while 50 does not.
    expect(firstWord({ job: illegal }).job).toEqual(illegal);
    expect(firstWord({ job: { ...illegal!, risk: 50 } }).job).toBeNull();
    expect(firstWord({ job: { ...illegal!, isIllegal: false } }).job).toBeNull();
  });
});

describe('long lists', () => {
  test('keep their newest entries, but nothing that the artist has made is ever dropped', () => {
    const many = <Entry>(make: () => Entry) => Array.from({ length: 2_500 }, make);
    const works = { songs: many(song), projects: many(project), videos: many(video) };
    const others = { reviews: many(() => ({}) as Review), emails: many(() => ({}) as Email) };
    useCareer(career({ ...works, ...others }));
    pruneLists();
    for (const name of ['songs', 'projects', 'videos', 'reviews'] as const)
      expect(state[name], name).toHaveLength(2_500);
    expect(state.emails).toHaveLength(100);
  });

  test('of fan reviews keep one for every song', () => {
    const songs: Song[] = [song(), song(), song(), song({ status: 'unreleased' })];
    // The place modulo 4 picks the song, so 1,000, 1,001 and 1,002 belong to the three released
    // songs and are kept. Place 1,003, the first to go, belongs to the unreleased one.
    const review = (place: number) => ({ id: place, songId: songs[place % 4]!.id }) as FanReview;
    useCareer(career({ songs, fanReviews: Array.from({ length: 2_500 }, (_, place) => review(place)) }));
    pruneLists();
    expect(state.fanReviews.map(({ id }) => id)).toEqual(Array.from({ length: 1_003 }, (_, place) => place));
  });

  // By default a song has 200,000 weekly streams, which makes it weak unless it is the player's or
  // owned by the label.
  const chartSongs = (count: number, fields: Partial<ChartSong>) =>
    Array.from({ length: count }, () => ({ weeklyStreams: 200_000, ...fields }) as ChartSong);

  // Pruning starts above 300 songs. Of 400, all weak ones go, even if just 40 remain, and 390
  // strong ones are then cut to 300. In the last row there are exactly 300, so the 270 weak songs
  // stay.
  test.each([
    [150, 250, 250],
    [360, 40, 40],
    [10, 390, 300],
    [270, 30, 300],
  ])('of %i weak and %i strong chart songs keep %i', (weak, strong, left) => {
    // Weak songs come first so that slicing them off gives the expected list. The 20 songs of the
    // player and the label are part of the strong count, hence the subtraction.
    const songs = [
      ...chartSongs(weak, {}),
      ...chartSongs(10, { isPlayer: true }),
      ...chartSongs(10, { labelOwned: true }),
      ...chartSongs(strong - 20, { weeklyStreams: 250_001 }),
    ];
    replaceChartWorld({ songs, albums: [], artists: [] });
    pruneLists();
    expect(CHART_DATA.songs).toEqual((songs.length > 300 ? songs.slice(weak) : songs).slice(0, left));
  });
});
