/*
 * Plays career breaks and comebacks from start to end on a real career record. Most tests set up a
 * career in week 10, call the same functions as the pages do, and let weeks pass through
 * cvtProcessCareerEvolutionWeek. They then read the shared state, which each test replaces with a
 * career of its own. The figures in the tables pin down the balance of the game, so a change to a
 * formula shows up here.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { CAREER_BREAKS } from '../../../common/career-breaks.data';
import type { Career } from '../../../core/record/career';
import type { BreakType } from '../../../core/record/career-evolution';
import { state } from '../../../core/state';
import type { WeeklyEventLog } from '../../../sim/week/week';
import { cvtLaunchComebackPlan } from '../comeback';
import { cvtProcessCareerEvolutionWeek } from '../evolution-week';
import { cvtEnsureCareerEvolution } from '../record';
import { ce3ConfirmEarlyReturn, cvtConfirmCareerBreak } from './break';
import { breakChecklist } from './commitments';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
});

/**
 * Week 10 is the base of the dates below: a short break of 4 weeks ends in week 14, one of 26
 * weeks in week 36.
 */
const begin = (fields: Partial<Career> = {}) =>
  useCareer(career({ week: 10, buzz: 1_234, settings: { mogulInfiniteEnergy: false }, ...fields }));
/**
 * Looks the break up anew each time, because starting one replaces the whole object. A reference
 * kept from before would show the old break.
 */
const pause = () => cvtEnsureCareerEvolution().break;

/**
 * Plays only the career evolution part of a week, so nothing else in the game moves the figures.
 */
function live(weeks: number): WeeklyEventLog {
  const log: WeeklyEventLog = [];
  for (let week = 0; week < weeks; week++) {
    state.week += 1;
    // Disturbs the buzz on purpose. If a test then reads 1,234, the weekly step has put the frozen
    // value back.
    state.buzz = 900;
    cvtProcessCareerEvolutionWeek(log);
  }
  return log;
}

test('a break stops the world for its weeks, and a comeback waits at its end', () => {
  begin({ energy: 200 });
  cvtConfirmCareerBreak('short', 'private');
  // The private statement has no post and no reaction, so the feed stays empty.
  expect(state.posts).toEqual([]);
  expect(pause()).toMatchObject({ active: true, startWeek: 10, endWeek: 14, remainingWeeks: 4 });
  expect(pause().events[0]).toMatchObject({ detail: 'Private Reset · buzz frozen at 1.2K' });

  // A second break is refused without an error while the first one runs, so the type stays short.
  cvtConfirmCareerBreak('full');
  expect(pause().type).toBe('short');
  live(3);
  expect([state.buzz, state.energy, pause().remainingWeeks]).toEqual([1_234, 224, 1]);
  live(1);
  expect(pause()).toMatchObject({ active: false, comebackReady: true, totalWeeks: 4 });
  // The newest entry comes first. The last of the four weeks reports the completion instead of a
  // recovery week, which leaves three of those.
  expect(pause().events.map(({ title }) => title)).toEqual([
    'Break completed',
    ...Array(3).fill('Recovery week completed'),
    'Short Reset started',
  ]);
  expect(cvtEnsureCareerEvolution().history.map(({ title }) => title)).toEqual([
    'Short Reset completed',
    'Short Reset started',
  ]);

  // The break is over, but its comeback hasn't been launched yet, and that alone rules out a new
  // break.
  cvtConfirmCareerBreak('full');
  expect(pause().active).toBe(false);
});

test('the world hears of it in the words of the artist', () => {
  begin();
  cvtConfirmCareerBreak('aggressive');
  // The artist posts first and the observer reacts after that, so the reaction is on top of the
  // feed.
  const [reaction, post] = state.posts;
  expect([post?.isPlayer, post?.text]).toEqual([
    true,
    expect.stringMatching(/^I am shutting everything down/),
  ]);
  expect([reaction?.isPlayer, reaction?.user]).toEqual([false, 'Pop Scope']);
  expect(page.toasts.at(-1)).toMatchObject({
    title: 'Career break started',
    message: '26 game weeks · ends Week 36.',
  });
});

// The last column tells whether the break starts: a tour or a production stops it, a dated release
// doesn't.
test.each<[string, Partial<Career>, boolean]>([
  ['on tour', { tour: { active: true } as never }, false],
  ['before a camera', { activeProduction: {} as Career['activeProduction'] }, false],
  ['with a release ahead', { songs: [song({ status: 'scheduled' })] }, true],
])('an artist who is %s can leave: %s', (_where, fields, leaves) => {
  begin(fields);
  cvtConfirmCareerBreak('short');
  expect(pause().active).toBe(leaves);
});

test('dates and award entries are named, and hold nobody back', () => {
  const activeNominations = [
    { awardId: 'grammy', year: 2024 },
    { awardId: 'ihart', year: 2023 },
  ] as never;
  begin({ activeNominations, songs: [song({ status: 'scheduled' })] });
  // In the order of the checklist: tour, production, releases, awards. Neither nomination has a
  // status, and only rejected ones are left out, so both count.
  expect(breakChecklist().map(({ waits }) => waits)).toEqual([null, null, '1 scheduled', '2 active']);
});

// A short break left after 1 of its 4 weeks has 3 to go: 1 - 3/4 * 0.45 = 0.6625. The long one
// left a week early would keep 0.983, but the upper limit is 0.98. Leaving at once gives the lower
// end, 0.55.
test.each<[BreakType, number, number]>([
  ['full', 3, 0.66],
  ['aggressive', 25, 0.98],
  ['short', 1, 0.66],
  // In the week in which it began.
  ['full', 0, 0.55],
])('whoever leaves a %s break after %i weeks keeps a share of %f', (type, weeks, kept) => {
  begin();
  cvtConfirmCareerBreak(type);
  live(weeks);
  ce3ConfirmEarlyReturn();
  // A break that ends in its first week still counts as one week.
  const totalWeeks = Math.max(1, weeks);
  expect(pause()).toMatchObject({ active: false, comebackReady: true, totalWeeks, remainingWeeks: 0 });
  expect(pause().earlyReturnMultiplier).toBeCloseTo(kept, 2);
  expect(CAREER_BREAKS[type].weeks).toBe(pause().plannedWeeks);
});

/**
 * Jumps to the end of a break without playing its weeks. The break and the evolution each have
 * their own flag for a waiting comeback, so both are set.
 */
const afterBreak = (totalWeeks: number, fields: Partial<Career>) => {
  begin(fields);
  const evolution = cvtEnsureCareerEvolution();
  Object.assign(evolution.break, { totalWeeks, comebackReady: true });
  evolution.comebackReady = true;
  return evolution;
};

// The last two rows differ only in the lead song: one of quality 0.4 earns less than having none.
test.each([
  ['focused', 80, 12, 100_000, { buzz: 97, fans: 5_760 }],
  ['event', 80, 12, 100_000, { buzz: 150, fans: 8_928 }],
  ['quiet', null, 1, 0, { buzz: 20, fans: 1_428 }],
  ['quiet', 0.4, 1, 0, { buzz: 12, fans: 105 }],
] as const)('a %s comeback with a lead of %s after %i weeks', (tier, quality, weeks, fans, gain) => {
  const lead = song({ status: 'unreleased', quality: quality ?? 0 });
  const evolution = afterBreak(weeks, { fans, cash: 100_000, buzz: 0, songs: [lead, song()] });
  // A quality of null means no lead song, so the id is empty although the song exists in the
  // career.
  const wish = { tier, leadSongId: quality ? String(lead.id) : '', rolloutWeeks: weeks > 1 ? 4 : 2 };
  expect(cvtLaunchComebackPlan(wish)).toEqual(gain);
  // The first launch uses the comeback up, so the same wish does nothing the second time.
  expect(cvtLaunchComebackPlan(wish)).toBeUndefined();
  expect([state.buzz, state.fans]).toEqual([gain.buzz, fans + gain.fans]);
  expect(evolution.comebackPlan).toEqual({ ...wish, launchedWeek: 10 });

  // A second comeback counts as much.
  Object.assign(state, { fans, buzz: 0, cash: 100_000 });
  // Fans, buzz and cash are back at their start, so an equal gain shows that the first comeback
  // leaves no bonus or penalty behind.
  evolution.comebackReady = true;
  expect(cvtLaunchComebackPlan(wish)).toEqual(gain);
});

test('who can not pay for the campaign keeps the comeback', () => {
  // One dollar less than the focused campaign costs. The refusal must come before anything is
  // spent or used up.
  const evolution = afterBreak(4, { cash: 24_999 });
  const wish = { tier: 'focused', leadSongId: '', rolloutWeeks: 4 } as const;
  expect(() => cvtLaunchComebackPlan(wish)).toThrow('This comeback needs $25.0K.');
  expect([evolution.comebackReady, state.cash]).toEqual([true, 24_999]);
});

test('the songs after it arrive with listeners and buzz, one each week', () => {
  const fields = { releasedWeek: 10, weeklyStreams: 10_000, recentWeeks: [10_000] };
  // The third song came out in week 9, before the comeback of week 10, so it never gets the boost.
  const songs = [{}, {}, { releasedWeek: 9 }].map((each) => song({ ...fields, ...each }));
  const evolution = afterBreak(4, { songs, fans: 0 });
  evolution.trend.genre = 'Rock';
  cvtLaunchComebackPlan({ tier: 'quiet', leadSongId: '', rolloutWeeks: 2 });
  // Removes the buzz of the launch itself, so the 150 at the end comes from the weeks after it.
  state.buzz = 0;
  const streams = [1, 2, 3].map(() => {
    state.week += 1;
    cvtProcessCareerEvolutionWeek([]);
    return state.songs.map(({ weeklyStreams }) => weeklyStreams);
  });
  // One row for each week. A boosted song goes from 10,000 to 13,500 once and isn't raised again;
  // the second has to wait a week for its turn.
  expect(streams).toEqual([
    [13_500, 10_000, 10_000],
    [13_500, 13_500, 10_000],
    [13_500, 13_500, 10_000],
  ]);
  expect([songs[0]!.isComeback, songs[2]!.isComeback, state.buzz]).toEqual([true, undefined, 150]);
});
