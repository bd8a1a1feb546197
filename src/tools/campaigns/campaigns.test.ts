import { beforeEach, expect, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../testing/careers';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { mogulApplyBlueprint, mogulSaveBlueprint } from './blueprints';
import {
  type CampaignPlan,
  mogulActivateBlueprint,
  mogulDeleteBlueprint,
  mogulToggleBlueprint,
} from './campaigns';
import { gainOf } from './gain';
import { mogulRunBlueprintCampaigns } from './run-campaigns';
import { targetOf, type Work } from './target';

let page: PageRecord;
const hit = song({ id: 1, title: 'Night Bus', quality: 80 });
beforeEach(() => {
  page = recordPage();
  begin({});
});

const begin = (fields: Partial<Career>) =>
  useCareer(career({ cash: 10_000, week: 10, songs: [structuredClone(hit)], ...fields }));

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
  page.toasts.length = 0;
  mogulRunBlueprintCampaigns();
  state.week += 1;
  return page.toasts.map(({ message }) => message);
}

/** (14 x 1,000 + 0 + 1,100 x 80) x 1.18 x 1.3 */
const STREAMS = 156_468;

test('a campaign helps its song each week until it is over, and every dollar is in the ledger', () => {
  const [helped] = state.songs;
  const shown = state.mogulBlueprintCampaigns;
  start(helped!, { beside: shown });
  start(helped!, { beside: shown });
  expect(state.mogulBlueprintCampaigns).toHaveLength(1);
  expect(helped!.streams).toBe(STREAMS);
  expect(Object.values(helped!.platStreams).reduce((sum, part) => sum + part, 0)).toBe(STREAMS);

  for (let week = 0; week < 4; week++) expect(weekEnds()).toEqual([]);
  expect(helped!.streams).toBe(3 * STREAMS);
  expect(state.cash).toBeCloseTo(10_000 - 3_000 + 3 * 0.004 * STREAMS);
  const booked = state.transactions.reduce((sum, { amount }) => sum + amount, 0);
  expect(state.cash - 10_000).toBeCloseTo(booked);
});

test('the songs of an album share the streams, and the last one gets the rest', () => {
  const album = project({ status: 'released', title: 'Atlas' });
  const songs = [1, 2, 3].map((id) => song({ id, project: album.id, quality: 80 }));
  begin({ projects: [album], songs });
  start(album);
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
  expect(state.buzz).toBe(Math.floor(1_250 / 35) + Math.floor(300 / 35));
});

test('money that is missing pauses the older campaign, with all of its weeks', () => {
  start(state.songs[0]!, { weeklyBudget: 5_000 });
  start(state.songs[0]!, { weeklyBudget: 4_000 });
  weekEnds();
  state.cash = 4_000;
  expect(weekEnds()).toEqual(['Night Bus needs more campaign cash.']);
  const [, older] = state.mogulBlueprintCampaigns;
  expect(older).toMatchObject({ active: false, weeksRemaining: 2 });
  state.cash = 10_000;
  mogulToggleBlueprint(older!.id, true);
  weekEnds();
  expect(older!.weeksRemaining).toBe(1);
});

test('five campaigns run in a week, however often one is deleted', () => {
  for (let each = 0; each < 5; each++) {
    start(state.songs[0]!, { weeklyBudget: 0 });
    if (each < 3) mogulDeleteBlueprint(state.mogulBlueprintCampaigns[0]!.id);
  }
  expect(() => start(state.songs[0]!, { weeklyBudget: 0 })).toThrow('Only 5 campaigns');
  weekEnds();
  // Two of them will run this week.
  for (let each = 0; each < 3; each++) start(state.songs[0]!, { weeklyBudget: 0 });
  expect(() => start(state.songs[0]!, { weeklyBudget: 0 })).toThrow('Only 5 campaigns');
});

test('in debt, not even a free campaign runs', () => {
  state.cash = -1;
  start(state.songs[0]!, { weeklyBudget: 900 });
  expect(page.toasts.map(({ title }) => title)).toEqual(['Blueprint Paused']);
  expect(state.mogulBlueprintCampaigns[0]).toMatchObject({
    active: false,
    weeksRemaining: 3,
    weeklyBudget: 0,
  });
  expect(state.cash).toBe(-1);
});

test('a song that was taken down gets no promotion', () => {
  begin({});
  const [helped] = state.songs;
  start(helped!);
  weekEnds();
  helped!.status = 'delisted';
  expect(weekEnds()).toEqual([]);
  expect(state.mogulBlueprintCampaigns[0]!.active).toBe(false);
  expect(() => start(helped!)).toThrow('Select a song or album first.');
});

test('former labels keep their part of what a campaign brings', () => {
  const push = { intensity: 'Major', platform: 'All platforms', weeklyBudget: 1_000 } as const;
  const lost = { ...hit, rightsLost: true };
  expect(gainOf(hit, push)).toMatchObject({ streams: STREAMS, income: 0.004 * STREAMS });
  expect(gainOf(lost, push)).toMatchObject({ streams: STREAMS, income: 0 });
});

test('only the first blueprint of a song brings people and hype', () => {
  const ahead = song({ status: 'unreleased' });
  begin({ songs: [ahead], projects: [project()] });
  mogulSaveBlueprint({ name: ' ', intensity: 'Major', budget: 50_000, steps: ['Pre-saves', 'Press'] });
  const [{ id, name, budget } = { id: '', name: '', budget: 0 }] = state.mogulBlueprints;
  expect([name, budget]).toEqual(['Campaign', 10_000]);
  for (let tap = 0; tap < 3; tap++) mogulApplyBlueprint(id, targetOf(ahead));
  expect(ahead).toMatchObject({ preReleaseDemand: 1_800, promotionBudget: 10_480, socialViralScore: 82 });
  const [album] = state.projects;
  mogulApplyBlueprint(id, targetOf(album!));
  expect(album).toMatchObject({ albumSocialDemand: 1_800, promoHype: 480 });
  expect(album!.promoSettings).toMatchObject({ presaves: true, press: true, teaser: false });
});
