/*
 * Follows campaigns and blueprints from the player's tap to the figures of the songs, the cash and
 * the ledger. Each test begins with a fresh career in week 10 with 10,000 in cash, starts
 * campaigns through the same function as the form and lets weeks pass with weekEnds. A campaign
 * runs once in the week it is started, so the first weekEnds after a start brings nothing new;
 * many of the expected numbers rest on that.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { mogulApplyBlueprint, mogulSaveBlueprint } from './blueprints';
import { type CampaignPlan, mogulActivateBlueprint, mogulToggleBlueprint } from './campaigns';
import { campaigns } from './feature';
import { gainOf } from './gain';
import { mogulRunBlueprintCampaigns } from './run-campaigns';
import { targetOf, type Work } from './target';

let page: PageRecord;
const hit = song({ id: 1, title: 'Night Bus', quality: 80 });
beforeEach(() => {
  page = recordPage();
  begin({});
});

/**
 * The song is cloned because campaigns write streams and demand into it, and the shared one must
 * stay at its first values.
 */
const begin = (fields: Partial<Career>) =>
  useCareer(career({ cash: 10_000, week: 10, songs: [structuredClone(hit)], ...fields }));

/**
 * Reads the current list at each call, so repeated starts count as separate plans unless a test
 * passes its own list.
 */
const start = (work: Work, plan: Partial<CampaignPlan> = {}) =>
  mogulActivateBlueprint({
    target: targetOf(work),
    intensity: 'Major',
    platform: 'All platforms',
    weeklyBudget: 1_000,
    weeks: 3,
    beside: state.mogulBlueprintCampaigns,
    ...plan,
  });

/** The player lets the week pass. Returns what they are told. */
function weekEnds() {
  // Emptied in place, so that only the messages of this week are returned.
  page.toasts.length = 0;
  // Runs before the week moves on, so the campaigns see the week that is ending.
  mogulRunBlueprintCampaigns();
  state.week += 1;
  return page.toasts.map(({ message }) => message);
}

/** (14 x 1,000 + 0 + 1,100 x 80) x 1.18 x 1.3 */
const STREAMS = 156_468;

test('a campaign helps its song each week until it is over, and every dollar is in the ledger', () => {
  const [helped] = state.songs;
  // Both starts get the list from before the first one, as with a double tap. The second finds
  // that the list has been replaced and does nothing.
  const shown = state.mogulBlueprintCampaigns;
  start(helped!, { beside: shown });
  start(helped!, { beside: shown });
  expect(state.mogulBlueprintCampaigns).toHaveLength(1);
  expect(helped!.streams).toBe(STREAMS);
  expect(Object.values(helped!.platStreams).reduce((sum, part) => sum + part, 0)).toBe(STREAMS);

  // Week 10 was already played at the start, weeks 11 and 12 use up the other two, and in week 13
  // nothing is left: three runs in all.
  for (let week = 0; week < 4; week++) expect(weekEnds()).toEqual([]);
  expect(helped!.streams).toBe(3 * STREAMS);
  // Three weeks cost 3,000 and the streams pay 0.004 each, about 1,877.62 in all, which leaves
  // roughly 8,877.62.
  expect(state.cash).toBeCloseTo(10_000 - 3_000 + 3 * 0.004 * STREAMS);
  const booked = state.transactions.reduce((sum, { amount }) => sum + amount, 0);
  expect(state.cash - 10_000).toBeCloseTo(booked);
});

test('the songs of an album share the streams, and the last one gets the rest', () => {
  const album = project({ status: 'released', title: 'Atlas' });
  const songs = [1, 2, 3].map((id) => song({ id, project: album.id, quality: 80 }));
  begin({ projects: [album], songs });
  start(album);
  // That is 52,156 for each song. The last share is worked out as the remainder, so the parts add
  // up to the total whatever the division leaves.
  const third = Math.floor(STREAMS / 3);
  expect(state.songs.map(({ streams }) => streams)).toEqual([third, third, STREAMS - 2 * third]);
  expect(album.mogulCampaignStreams).toBe(STREAMS);
});

test('before the release, people begin to wait', () => {
  const ahead = song({ status: 'unreleased', quality: 80 });
  const album = project();
  begin({ songs: [ahead], projects: [album], fans: 1_000 });
  start(ahead, { weeklyBudget: 0 });
  // (780 x 80 + 0.006 x 1,000) x 1.18 x 1.3
  expect(ahead).toMatchObject({
    preReleaseDemand: 95_730,
    preReleasePreSaves: 13_549,
    promotionBudget: 1_250,
  });
  start(album, { weeklyBudget: 0 });
  expect(album).toMatchObject({ promoHype: 300, albumSocialDemand: 9 });
  // Each start is rounded down by itself: 35 + 8 = 43. Dividing the sum of 1,550 at once would
  // give 44.
  expect(state.buzz).toBe(Math.floor(1_250 / 35) + Math.floor(300 / 35));
});

test('money that is missing pauses the older campaign, with all of its weeks', () => {
  start(state.songs[0]!, { weeklyBudget: 5_000 });
  start(state.songs[0]!, { weeklyBudget: 4_000 });
  weekEnds();
  // Enough for the campaign of 4,000 but not for the one of 5,000 as well.
  state.cash = 4_000;
  expect(weekEnds()).toEqual(['Night Bus needs more campaign cash.']);
  // The newest campaign comes first in the list, so the older one is second. It has 2 weeks left
  // because only its first was played; the week it could not pay for is not taken off.
  const [, older] = state.mogulBlueprintCampaigns;
  expect(older).toMatchObject({ active: false, weeksRemaining: 2 });
  state.cash = 10_000;
  // Switching it on runs nothing yet. The next end of the week does, and takes the weeks from 2 to
  // 1.
  mogulToggleBlueprint(older!.id, true);
  weekEnds();
  expect(older!.weeksRemaining).toBe(1);
});

test('any number of campaigns run, each once a week', () => {
  for (let each = 0; each < 9; each++) start(state.songs[0]!, { weeklyBudget: 0 });
  const before = state.songs[0]!.streams;
  // All nine have already run in week 10, so the streams stay as they are. In week 11 each runs
  // once more and the total doubles.
  weekEnds();
  expect(state.songs[0]!.streams).toBe(before);
  weekEnds();
  expect(state.songs[0]!.streams).toBe(2 * before);
});

test('a campaign that is over is not said to run when it is switched on again', () => {
  const [entry] = campaigns.tools as unknown as [{ line: () => string }];
  start(state.songs[0]!, { weeks: 2 });
  expect(entry.line()).toBe('1 campaign is running.');
  // Week 10 is used up by the start, so the second and last run needs a new week.
  state.week += 1;
  weekEnds();
  // This sets the switch again with no weeks left, and the line on the hub must still not count
  // the campaign.
  mogulToggleBlueprint(state.mogulBlueprintCampaigns[0]!.id, true);
  expect(entry.line()).toBe('Promote your music, week after week.');
});

test('a budget above the cash pauses a new campaign with all of its weeks', () => {
  // One dollar more than there is. The campaign is stored all the same, but its first week is
  // neither paid nor counted.
  start(state.songs[0]!, { weeklyBudget: 10_001 });
  expect(page.toasts.map(({ title }) => title)).toEqual(['Blueprint Paused']);
  expect(state.mogulBlueprintCampaigns[0]).toMatchObject({
    active: false,
    weeksRemaining: 3,
    weeklyBudget: 10_001,
  });
  expect(state.cash).toBe(10_000);
});

// 0 and NaN fall back to 4, while -3 is a number to be limited and is raised to 1. 13 is cut to
// the most that is allowed, 12.
test.each([
  [0, 4],
  [13, 12],
  [-3, 1],
  [Number.NaN, 4],
])('%s weeks are %s', (weeks, runs) => {
  // The debt keeps the first week from running, so the weeks can be read just as they were stored.
  state.cash = -1;
  start(state.songs[0]!, { weeks, weeklyBudget: 0 });
  // In debt, not even a free campaign runs.
  expect(state.mogulBlueprintCampaigns[0]).toMatchObject({ active: false, weeksRemaining: runs });
});

// Multiplying fractions in another order can land just below a whole number, and rounding down
// would then lose a stream.
test('the order of the factors counts for the last stream', () => {
  const push = { intensity: 'Organic', platform: 'ClipTok', weeklyBudget: 0 } as const;
  expect(gainOf({ ...hit, quality: 25 }, push)).toMatchObject({ streams: 23_364 });
});

test('each blueprint adds people and hype, also to music that is out', () => {
  const [out] = state.songs;
  const album = project();
  begin({ songs: [out!], projects: [album] });
  // Two steps add 2 x 900 demand and 2 x 240 hype with each use. The blank name is replaced when
  // the blueprint is saved.
  const draft = { name: ' ', intensity: 'Major', budget: 50_000, steps: ['Pre-saves', 'Press'] };
  mogulSaveBlueprint(draft);
  mogulSaveBlueprint(draft);
  expect(state.mogulBlueprints.map(({ name, budget }) => [name, budget])).toEqual([
    ['Campaign', 50_000],
    ['Campaign', 50_000],
  ]);
  const [{ id } = { id: '' }] = state.mogulBlueprints;
  // The song is promoted twice, so its demand and hype double to 3,600 and 960. The budget is only
  // raised to at least 50,000 and does not add up.
  for (const work of [out!, out!, album]) mogulApplyBlueprint(id, targetOf(work));
  expect(out).toMatchObject({ preReleaseDemand: 3_600, promoHype: 960, promotionBudget: 50_000 });
  expect(album).toMatchObject({ preReleaseDemand: 1_800, promoHype: 480, socialViralScore: 82 });
  // The names of the steps become flags in lower case with letters only, so 'Pre-saves' sets
  // presaves. A step that the recipe lacks keeps its former flag.
  expect(album.promoSettings).toMatchObject({ presaves: true, press: true, teaser: false });
});
