import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { trackRangeOf } from '../../music/catalog/track-range';
import { onSongRecorded } from '../../music/release/moments';
import { type CommandPlan, mogulExecuteCommand, mogulPlanCommand, pending, readCommand } from './command';
import { mogulCreateControlledBatch } from './create-batch';
import { guestFees } from './credits';
import { type BatchPlan, beginPlan, changePlan, freshPlan, plan, priceOf, whatStops } from './plan';
import { roomLeft } from './quota';

beforeEach(() => {
  recordPage();
  useCareer(career({ cash: 1_000_000, genre: 'Jazz' }));
  beginPlan();
});
afterEach(() => replaceChartWorld(emptyChartWorld()));

function make(change: Partial<BatchPlan> = {}): void {
  changePlan(change);
  mogulCreateControlledBatch(plan.value!);
}

test('an album is ready with one tap, and a second tap makes nothing', () => {
  const recorded = vi.fn();
  onSongRecorded.set([['counted', recorded]]);
  const shown = plan.value!;
  mogulCreateControlledBatch(shown);
  mogulCreateControlledBatch(shown);
  onSongRecorded.set([]);
  expect(recorded).toHaveBeenCalledTimes(10);

  const [album, ...others] = state.projects;
  expect(others).toEqual([]);
  expect(album).toMatchObject({
    type: 'Studio Album',
    genre: 'Jazz',
    albumStatus: 'Ready',
    promoHype: 5_000,
  });
  expect(album!.songs).toEqual(state.songs.map(({ id }) => id));
  expect(new Set(state.songs.map(({ title }) => title)).size).toBe(10);
  for (const [place, track] of state.songs.entries()) {
    expect(track).toMatchObject({ project: album!.id, trackNumber: place + 1, coverArt: album!.coverArt });
    expect(track.quality).toBeGreaterThanOrEqual(65);
    expect(track.quality).toBeLessThanOrEqual(90);
    expect(track.preReleaseDemand).toBe(260 * track.quality);
  }
  expect(state.buzz).toBeGreaterThan(0);
  expect(state.cash).toBe(1_000_000);
});

test('twenty tracks and two albums fill four weeks, whatever is deleted', () => {
  make();
  make();
  state.songs = [];
  state.projects = [];
  expect(roomLeft()).toEqual({ tracks: 0, albums: 0, resets: 5 });
  expect(whatStops(plan.value!)).toBe('Again in week 5');
  expect(() => make({ mode: 'songs', songs: 1 })).toThrow('up to 20 tracks and 2 albums');
  mogulPlanCommand('2 songs');
  expect(() => mogulExecuteCommand(pending.value!)).toThrow('up to 20 tracks and 2 albums');
  state.week = 5;
  expect(roomLeft()).toEqual({ tracks: 20, albums: 2, resets: 9 });
});

test('what opens next still fits', () => {
  make({ per: 14 });
  expect(freshPlan()).toMatchObject({ mode: 'songs', songs: 6 });
});

test('tracks follow the format, and no song is better than the best', () => {
  changePlan({ per: 12 });
  changePlan({ type: 'EP' });
  expect(plan.value!.per).toBe(7);
  changePlan({ low: 95 });
  expect(plan.value).toMatchObject({ low: 95, high: 95 });
});

test.each([
  ['None', { promotionBudget: 0, preReleasePreSaves: 0, socialViralScore: 0, preReleaseDemand: 0 }, 0],
  [
    'Organic',
    { promotionBudget: 1_600, preReleasePreSaves: 1_920, socialViralScore: 54, preReleaseDemand: 7_200 },
    20,
  ],
] as const)('%s promotion', (promo, awaited, buzz) => {
  make({ mode: 'songs', songs: 1, low: 80, high: 80, promo });
  expect(state.songs[0]).toMatchObject(awaited);
  expect(state.buzz).toBe(buzz);
});

test('guests want their fee for every song, and are credited on each', () => {
  const star = { name: 'Titan', buzz: 100, pic: '', totalFans: 1, isPlayer: false } as ChartArtist;
  replaceChartWorld({ ...CHART_DATA, artists: [star] });
  const credits = { ...plan.value!.credits, collab: ['Titan'], composer: ['Write Yourself'] };
  expect(guestFees(['Titan'])).toBe(90_000);
  changePlan({ credits });
  expect(priceOf(plan.value!).cash).toBe(900_000);
  make({ promo: 'None' });
  expect(state.cash).toBe(100_000);
  expect(state.songs[9]).toMatchObject({
    artistCredit: 'Vera Lune feat. Titan',
    collabs: [{ name: 'Titan', price: 0, mogul: true }],
    composerCredits: [],
  });
  changePlan({ credits });
  expect(() => make()).toThrow('You need $900,000');
  expect(state.projects).toHaveLength(1);
});

test('a guest who has left the charts costs nothing, and is on no song', () => {
  changePlan({ credits: { ...plan.value!.credits, collab: ['Somebody Gone'] } });
  make();
  expect(state.cash).toBe(1_000_000);
  expect(state.songs[0]!.collabs).toEqual([]);
});

test('a live album needs a stage', () => {
  expect(() => make({ type: 'Live Album' })).toThrow('while on an active tour');
});

test.each<[text: string, read: Partial<CommandPlan>]>([
  ['', { count: 1, genre: 'Jazz', low: 65, high: 90, promote: false, album: false }],
  [
    'Make 12 hip-hop songs, quality 75 to 95, promote them, album from the best 10 songs',
    { count: 12, genre: 'Hip-Hop', low: 75, high: 95, promote: true, album: true, albumCount: 10 },
  ],
  ['make 3 albums with 10 songs', { count: 3, album: false }],
  ['quality 70', { low: 70, high: 70 }],
  ['quality 70–90', { low: 70, high: 90 }],
  ['quality 5 to 8', { low: 10, high: 10 }],
  ['popular rock anthems', { genre: 'Pop' }],
  ['urban songs', { genre: 'R&B' }],
  ['40 songs', { count: 20 }],
])('"%s" is understood', (text, read) => {
  expect(readCommand(text)).toMatchObject(read);
});

test('an order makes the songs that were shown, and the best of them an album', () => {
  mogulPlanCommand('4 songs, an album of the best 3 songs, with a campaign');
  const order = pending.value!;
  mogulExecuteCommand(order);
  mogulExecuteCommand(order);
  expect(state.songs.map(({ title }) => title)).toEqual(order.titles);
  const [album] = state.projects;
  const worst = Math.min(...state.songs.map(({ quality }) => quality));
  expect(album!.songs).toHaveLength(3);
  expect(state.songs.find(({ project }) => project === null)!.quality).toBe(worst);
  expect(trackRangeOf(album!).min).toBe(3);
  expect(state.posts[0]!.text).toContain('4 new records are taking shape');
});

test('what was made by hand leaves the four weeks alone', () => {
  state.songs.push(song({ createdWeek: 1 }));
  state.projects.push(project({ createdWeek: 1, mogulCreated: true }));
  expect(roomLeft()).toMatchObject({ tracks: 20, albums: 1 });
});
