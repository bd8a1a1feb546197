/*
 * Tests making music in bulk, both from the form and from orders in words, mostly by what ends up
 * in `state`. Each test begins with a new career and a new plan in the shared `form`. Orders take
 * two steps: `mogulPlanCommand` leaves a plan in `pending`, and `mogulExecuteCommand` carries it
 * out.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { trackRangeOf } from '../../music/catalog/track-range';
import { onSongRecorded } from '../../music/release/moments';
import { type CommandPlan, mogulExecuteCommand, mogulPlanCommand, pending, readCommand } from './command';
import { mogulCreateControlledBatch } from './create-batch';
import { guestPool } from './credits';
import { beginPlan, mogulFormatChanged, planOf } from './plan';
import { roomLeft } from './quota';
import { type BatchForm, form } from './record';

// The career has to be in place before the plan begins, because the plan takes its genre from
// there. With no cash at all, the tests also show that nothing here has to be paid for.
beforeEach(() => {
  recordPage();
  useCareer(career({ cash: 0, genre: 'Jazz' }));
  beginPlan();
});
// Chance and the chart world outlive a test, so both are put back for the next one.
afterEach(() => {
  setChance(Math.random);
  replaceChartWorld(emptyChartWorld());
});

/**
 * The change is laid over the current form, so fields from an earlier call in the same test still
 * apply.
 */
function make(change: Partial<BatchForm> = {}): void {
  form.change(change);
  mogulCreateControlledBatch(form.value!);
}

test('an album is ready with one tap, and a second tap makes nothing', () => {
  const recorded = vi.fn();
  onSongRecorded.set([['counted', recorded]]);
  form.change({ promo: 'Major' });
  // Both calls get this same form, as with a quick double tap.
  const shown = form.value!;
  mogulCreateControlledBatch(shown);
  mogulCreateControlledBatch(shown);
  onSongRecorded.set([]);
  // The player's own label pays for what is made in the studio, and for nothing here.
  expect(recorded).not.toHaveBeenCalled();
  // An empty `others` proves that the second call made no album.
  const [album, ...others] = state.projects;
  expect(others).toEqual([]);
  expect(album).toMatchObject({
    type: 'Studio Album',
    genre: 'Jazz',
    albumStatus: 'Ready',
    promoHype: 5_000,
    coverArt: 'assets/charts/charts(1).jpg',
  });
  // The album lists its songs in the order in which they were made, and the track numbers below
  // follow it from 1.
  expect(album!.songs).toEqual(state.songs.map(({ id }) => id));
  expect(new Set(state.songs.map(({ title }) => title)).size).toBe(10);
  for (const [place, track] of state.songs.entries()) {
    expect(track).toMatchObject({ project: album!.id, trackNumber: place + 1, coverArt: album!.coverArt });
    expect(track.quality).toBeGreaterThanOrEqual(65);
    expect(track.quality).toBeLessThanOrEqual(90);
    // The demand grows with quality: a track of quality 80 gets 20,800.
    expect(track).toMatchObject({ promotionBudget: 5_000, preReleaseDemand: 260 * track.quality });
    for (const name of track.writerCredits) expect(album!.writerCredits).toContain(name);
  }
  expect(state.buzz).toBeGreaterThan(0);
});

// Two albums of ten tracks use up the whole room. Emptying both lists gives none of it back, so
// what was made is remembered apart from the music. The room that was filled in week 1 is free
// again in week 5, and the next four weeks last until week 9.
test('twenty tracks and two albums fill four weeks, whatever is deleted', () => {
  make();
  make();
  state.songs = [];
  state.projects = [];
  expect(roomLeft()).toEqual({ tracks: 0, albums: 0, resets: 5 });
  expect(() => make({ mode: 'songs', songs: 1 })).toThrow('up to 20 tracks and 2 albums');
  // Orders in words are free of it.
  mogulPlanCommand('20 songs');
  mogulExecuteCommand(pending.value!);
  expect(state.songs).toHaveLength(20);
  state.week = 5;
  expect(roomLeft()).toEqual({ tracks: 20, albums: 2, resets: 9 });
});

// Figures beyond a limit are corrected, not refused. A highest quality below the lowest is raised
// to it, and a missing one becomes 90. Five albums become two, and with the 5 tracks that stand in
// for a missing number, the count is 10.
test('every figure is held to its limits', () => {
  form.change({ per: 12 });
  mogulFormatChanged('EP');
  expect(form.value!.per).toBe(7);
  // The fields are laid over a copy, so the cases don't influence each other.
  const plan = (fields: Partial<BatchForm>) => planOf({ ...form.value!, ...fields });
  expect(plan({ low: 90, high: 70 })).toMatchObject({ low: 90, high: 90 });
  expect(plan({ low: 10, high: null })).toMatchObject({ low: 20, high: 90 });
  expect(plan({ albums: 5, per: null })).toMatchObject({ albums: 2, per: 5, count: 10 });
  expect(plan({ mode: 'songs', songs: 40 })).toMatchObject({ albums: 0, count: 20 });
});

test.each([
  ['None', { promotionBudget: 0, preReleasePreSaves: 0, socialViralScore: 0, preReleaseDemand: 0 }, 0],
  [
    'Organic',
    { promotionBudget: 1_600, preReleasePreSaves: 1_920, socialViralScore: 54, preReleaseDemand: 7_200 },
    20,
  ],
] as const)('%s promotion', (promo, awaited, buzz) => {
  // With the lowest and highest quality both at 80, chance has no say in the quality, and the
  // expected figures can be exact.
  make({ mode: 'songs', songs: 1, low: 80, high: 80, promo });
  expect(state.songs[0]).toMatchObject(awaited);
  expect(state.buzz).toBe(buzz);
});

// The chart world holds a single artist here, so the first place of the pool is known, yet the
// pool still has 160 names. A song joins its producers into one text, "Ada & Bo", while the album
// keeps them as a list.
test('guests cost nothing, and chosen people are credited on each song and on the album', () => {
  // Only a few fields are filled in, hence the cast.
  const star = { name: 'Titan', buzz: 100, pic: '', totalFans: 1, isPlayer: false } as ChartArtist;
  replaceChartWorld({ ...CHART_DATA, artists: [star] });
  expect(guestPool()[0]).toBe('Titan');
  expect(guestPool()).toHaveLength(160);
  make({
    type: 'Live Album',
    credits: { ...form.value!.credits, collab: ['Titan'], producer: ['Ada', 'Bo'] },
  });
  expect(state.songs[9]).toMatchObject({
    artistCredit: 'Vera Lune feat. Titan',
    collabs: [{ name: 'Titan', price: 0, mogul: true }],
    producer: 'Ada & Bo',
  });
  expect(state.projects[0]).toMatchObject({ producerCredits: ['Ada', 'Bo'], featureArtists: ['Titan'] });
});

// A chance that is always 0 makes the same draw each time, which forces titles to collide. The
// second song gets "Amber Alibi"; the third draws it again and needs four more characters to
// differ. An order in words falls back on a numbered studio session instead.
test('once the list is used up, words make titles, then four letters, or a studio session if ordered in words', () => {
  setChance(() => 0);
  make({ mode: 'songs', songs: 3 });
  const [, second, third] = state.songs.map(({ title }) => title);
  expect(second).toBe('Amber Alibi');
  expect(third).toMatch(/^Amber Alibi [0-9A-Z]{4}$/);
  mogulPlanCommand('1 song');
  expect(pending.value!.titles[0]).toMatch(/^Studio Session \d+-1$/);
});

// Only the named fields are compared. An empty order shows the defaults, with the genre of the
// career. "popular" is read as Pop although "rock" follows, three albums count as 3 without asking
// for an album made from songs, and a quality of 5 to 8 is raised to 10 at both ends.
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

// The order is carried out twice, but only its own four titles may appear. Three songs go on the
// album, so exactly one has no project, and that must be the one with the lowest quality.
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
  // The range of this album starts at the three tracks that were ordered.
  expect(trackRangeOf(album!).min).toBe(3);
  expect(state.posts[0]!.text).toContain('4 new records are taking shape');
});

// With no quota stored, the room is worked out from the music itself. The song without a mark uses
// no track, while the project marked `mogulCreated` takes one of the two albums.
test('what was made by hand leaves the four weeks alone', () => {
  state.mogulBulkQuota = null;
  state.songs.push(song({ createdWeek: 1 }));
  state.projects.push(project({ createdWeek: 1, mogulCreated: true }));
  expect(roomLeft()).toMatchObject({ tracks: 20, albums: 1 });
});
