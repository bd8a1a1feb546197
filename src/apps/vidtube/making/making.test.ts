/*
 * Tests the way of a video from draft to channel against the real career state. Most cases set up
 * a career with artistWith, build an order with video, publish it, and then read the shared state
 * and the song, which are changed in place. Scheduled videos come out when a test moves state.week
 * by hand and calls publishVideos. Chance is seeded before each test, and fixed where an exact
 * number depends on luck.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { seededChance, setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isFilmed } from '../../../music/catalog/song-videos';
import { newWeek } from '../../../sim/week/week';
import { watchVideos } from '../its-week';
import { draft, newVideo, setSong, type VideoDraft } from './draft';
import { estimatedViews } from './opening-views';
import { videoPrice, videoProductionMultiplier } from './plan';
import { publishFullVideo, publishVideos } from './publish';
import { creator, openCreator } from './visit';

let page: PageRecord;
beforeEach(() => {
  page = recordPage();
  setChance(seededChance(3));
});
// Chance is shared by the whole module, so a fixed or seeded source would otherwise leak into
// later tests.
afterEach(() => setChance(Math.random));

const HIT: Partial<Song> = {
  title: 'Salt',
  coverArt: 'salt.jpg',
  releasedWeek: 8,
  streams: 4e6,
  weeklyStreams: 1e6,
};

/** A well-known artist with one released song. */
function artistWith(fields: Partial<Song> = {}, more: Partial<Career> = {}): Song {
  // Returned to the test so that it can watch the song change. Each call replaces the career, so a
  // second call in one test starts afresh.
  const own = song({ ...HIT, ...fields });
  useCareer(
    career({
      week: 10,
      cash: 200_000,
      fans: 400_000,
      listeners: 2e6,
      buzz: 900,
      careerLevel: 8,
      songs: [own],
      ...more,
    }),
  );
  return own;
}

/**
 * A thumbnail is filled in because publishing refuses a video without one.
 */
const video = (fields: Partial<VideoDraft> = {}): VideoDraft => ({
  ...newVideo({ type: 'music_video', cover: 'salt.jpg' }),
  ...fields,
});

// The first row adds up as 5,000 * 1.5 for filming, 12,000 for the director, 1,000 for the
// premiere and 5,000 for ads. An unknown director costs as much as DIY, which is nothing.
test.each<[Partial<VideoDraft>, number]>([
  [{ quality: 'High', premiere: true, adBudget: 5_000, directorTier: 'Pro' }, 25_500],
  [{ quality: 'Low' }, 4_000],
  [{ type: 'teaser', quality: 'High' }, 0],
  [{ type: 'vlog', premiere: true }, 1_000],
  [{ directorTier: 'Nobody' }, 5_000],
])('a video with %j costs %i', (fields, cash) => {
  artistWith();
  expect(videoPrice(video(fields)).cash).toBe(cash);
});

it('is made better by its makers, and as plainly as possible by none', () => {
  const dear = { directorTier: 'Elite', concept: 'Visual Effects', location: 'Destination' };
  expect(videoProductionMultiplier(dear)).toBeCloseTo(2.1312, 6);
  // Every object inherits a "constructor", so a plain lookup would find a function here. The
  // tables are asked for their own keys only, which leaves the DIY factor of 0.94, and 1 for the
  // missing concept and location.
  expect(videoProductionMultiplier({ directorTier: 'constructor' })).toBeCloseTo(0.94, 6);
});

// The rows also fix the order of the checks: a missing thumbnail is reported before missing money,
// and missing money before a missing song. Cash of 4,999 is one dollar short.
it.each<[string, Partial<VideoDraft>, Partial<Career>]>([
  ['Thumbnail required!', { cover: null }, { cash: 0 }],
  ['Need $5.0K', { songId: 99 }, { cash: 4_999 }],
  ['Song not found.', { songId: 99 }, {}],
  ['Song not found.', { songId: 99, scheduledWeek: 14 }, {}],
])('refuses with "%s", and takes nothing', (message, fields, more) => {
  artistWith({}, more);
  const order = video(fields);
  // A deep copy, since state is changed in place and a mere reference would always equal itself.
  const before = structuredClone(state);
  expect(() => publishFullVideo(order)).toThrow(expect.objectContaining({ message }));
  expect(state).toEqual(before);
});

it('comes out at once, and people go from it to the song', () => {
  // Cash is exactly the price of a plain music video, so this also shows that the last dollar may
  // be spent.
  const single = artistWith({}, { cash: 5_000, ytSubscribers: 0 });
  // Keeps the streams from before publishing, because the upload adds to them on the same object.
  const before = { ...single };
  publishFullVideo(video());
  const [made] = state.videos;
  expect(made).toMatchObject({ title: 'Salt (Official Music Video)', songId: single.id, duration: '3:42' });
  expect(made!.views).toBeGreaterThan(0.25 * before.streams);
  expect(made!.views).toBeLessThanOrEqual(0.7 * before.streams);
  expect(single.streams).toBe(before.streams + Math.floor(made!.views * 0.001));
  // The channel begins with the number of subscribers that was shown before its first video.
  expect([state.cash, state.ytSubscribers, single.musicVideoCount]).toEqual([0, 160_000, 1]);
});

it('waits for its week when it is scheduled, and is paid for already', () => {
  // A fractional id must survive scheduling and publishing unchanged, without being rounded.
  const single = artistWith({ id: 4.25 });
  const plan = publishFullVideo(video({ scheduledWeek: 13, premiere: true }));
  expect(plan).toMatchObject({ songId: 4.25, scheduledWeek: 13, cost: 6_000 });
  expect([state.cash, state.videos.length, page.toasts.at(-1)?.title]).toEqual([194_000, 0, 'Scheduled! 📅']);
  // Nothing may come out in week 12, and one video in week 13.
  for (const week of [12, 13]) {
    state.week = week;
    publishVideos(newWeek());
    expect(state.videos).toHaveLength(week - 12);
  }
  // Cash is still 200,000 - 6,000, so coming out isn't charged a second time.
  expect([state.videos[0]!.songId, single.videoCount, state.cash]).toEqual([4.25, 1, 194_000]);
});

// So many fans and such a costly plan push the views past the limit of 70% of the song's streams.
// That limit even beats the usual minimum of 200 views, so 100 streams allow just 70.
test.each([
  [2_000_000, 1_400_000, 8],
  [100, 70, 3],
  [150, 105, 4],
])(
  'a video of a song with %i streams opens with at most %i views and %i comments',
  (streams, most, comments) => {
    artistWith({ streams }, { fans: 30e6, buzz: 900 });
    publishFullVideo(video({ premiere: true, adBudget: 50_000, directorTier: 'Elite', quality: 'High' }));
    expect(state.videos[0]).toMatchObject({ views: most, likes: Math.floor(most * 0.05) });
    expect(state.videos[0]!.comments).toHaveLength(comments);
    expect(state.videos[0]!.comments[0]!.text).toBe('This is incredible.');
  },
);

// A date equal to the current week counts as come, so nothing is left in the queue.
it('publishes at once what was to wait until a week that has come', () => {
  artistWith();
  publishFullVideo(video({ scheduledWeek: 10 }));
  expect([state.videos.length, state.scheduledVideos.length]).toEqual([1, 0]);
});

it('makes people wait for a song with each of its teasers', () => {
  const single = artistWith({ status: 'unreleased', streams: 0, weeklyStreams: 0 });
  // Equal luck makes the gains comparable. Without streams, the views come from the fans: about
  // 400,000 * 0.045 = 18,000, which is worth roughly 720 hype.
  setChance(() => 0.5);
  const gains = Array.from({ length: 3 }, () => {
    const before = single.promotionBudget;
    publishFullVideo(video({ type: 'teaser' }));
    return single.promotionBudget - before;
  });
  expect(gains[0]).toBeGreaterThan(600);
  expect(gains).toEqual([gains[0], gains[0], gains[0]]);
});

// Without streams, a scheduled video opens with 200 views plus up to 1,499 by luck. The viral
// score stays at 0, because goLive raises it and a scheduled video doesn't pass through there.
it.each([
  [0, 200, 394],
  [0.9999, 1_699, 549],
])(
  'a teaser that was scheduled opens, with luck %d, with %i views and brings %i hype',
  (luck, views, hype) => {
    const single = artistWith({ status: 'unreleased', streams: 0, promotionBudget: 0, socialViralScore: 0 });
    publishFullVideo(video({ type: 'teaser', scheduledWeek: 11 }));
    state.week = 11;
    // Luck is set only now, because the views are drawn when the video comes out and not when it
    // is ordered.
    setChance(() => luck);
    publishVideos(newWeek());
    expect(state.videos[0]!.views).toBe(views);
    expect(single).toMatchObject({ promotionBudget: hype, socialViralScore: 0, videoTeaserCount: 1 });
  },
);

// The crowd is 400,000 * 0.2 + 900 * 50 = 125,000. High quality and a premiere multiply the first
// promise by 1.2 * 1.3, and ads of 50,000 by 3.5. Low quality takes nothing off; the last row is
// halved by its format.
test.each<[Partial<VideoDraft>, number]>([
  [{}, 249_100],
  [{ quality: 'High', premiere: true }, 388_596],
  [{ adBudget: 50_000 }, 871_850],
  [{ type: 'vlog', quality: 'Low' }, 124_550],
])('%j promises %i views', (fields, views) => {
  artistWith();
  expect(estimatedViews(video(fields))).toBe(views);
});

it('can be made for each of two songs with the same title', () => {
  const first = artistWith({ title: 'Home' });
  // Added to the same career, since another artistWith would throw the first song away.
  const second = song({ ...HIT, title: 'Home' });
  state.songs.push(second);
  publishFullVideo(video({ songId: first.id }));
  expect([isFilmed(first, 'music_video'), isFilmed(second, 'music_video')]).toEqual([true, false]);
});

it('teases an album that only lists songs of others, which never join the career', () => {
  artistWith();
  const album = project({
    title: 'Gathered',
    type: 'Compilation',
    labelTracks: [{ title: 'Theirs', artist: 'Moss', quality: 55, streams: 9 }] as Project['labelTracks'],
  });
  state.projects = [album];
  const teaser = { ...newVideo({ songId: null, projectId: album.id, type: 'teaser' }), cover: 'moss.jpg' };
  publishFullVideo(teaser);
  publishFullVideo({ ...teaser, scheduledWeek: 12 });
  // Both teasers count as soon as they are ordered, although the second isn't out until week 12.
  expect(album.albumTeaserCount).toBe(2);
  state.week = 12;
  publishVideos(newWeek());
  expect(state.videos.map(({ songId, projectId }) => [songId, projectId])).toEqual([
    [null, album.id],
    [null, album.id],
  ]);
  expect(state.songs).toHaveLength(1);
});

test('each video of a song has its own viewers', () => {
  const aWeek = (videos: number) => {
    artistWith({ streams: 9e8, releasedWeek: 1 }, { buzz: 0 });
    // Vlogs cost nothing at this quality, so twenty of them can't run out of cash.
    for (let each = 0; each < videos; each++) publishFullVideo(video({ type: 'vlog' }));
    // Opening views are subtracted later, so that only the growth during the week is compared.
    const before = state.videos.reduce((sum, { views }) => sum + views, 0);
    // Each upload raises buzz, so twenty videos would otherwise start the week with more of it
    // than one.
    state.buzz = 0;
    setChance(() => 0.5);
    watchVideos({ ...newWeek(), calcVidTubeSubs: 0, streamMillions: 1 });
    return state.videos.reduce((sum, { views }) => sum + views, -before);
  };
  expect(aWeek(1)).toBeGreaterThan(1_000);
  expect(aWeek(20)).toBe(20 * aWeek(1));
});

it('begins with an official music video for the first song, or with a teaser if that is not out', () => {
  const single = artistWith();
  // Has far more streams but comes second, which shows that the place in the list decides and not
  // success.
  state.songs.push(song({ ...HIT, title: 'Moss', streams: 9e9 }));
  expect(newVideo({})).toMatchObject({ songId: single.id, type: 'music_video', durationSeconds: 222 });
  artistWith({ status: 'unreleased' });
  expect(newVideo({ type: 'music_video' })).toMatchObject({ type: 'teaser', durationSeconds: 20 });
});

it('goes on with the video that was left open, but begins anew after the cross', () => {
  artistWith();
  openCreator({});
  draft.change({ title: 'Half a plan', type: 'vlog' });
  openCreator({});
  expect(draft.value).toMatchObject({ title: 'Half a plan', type: 'vlog', step: 1 });
  // On step 1 there is no earlier step to return to, so this leaves the creator and drops the
  // draft.
  creator.stepBack();
  openCreator({});
  expect(draft.value).toMatchObject({ title: '', type: 'music_video' });
});

it('forgets an unfinished teaser whose album has been scrapped', () => {
  const single = artistWith();
  // No project has the id 99 and the draft names no song, so nothing is left that it could be
  // about.
  draft.set({ ...newVideo({ songId: null, projectId: 99, type: 'teaser' }), title: 'Gathered soon' });
  openCreator({});
  expect(page.opened).toEqual([]);
  expect(draft.value).toMatchObject({ songId: single.id, title: '' });
});

it('begins without a thumbnail, and keeps the chosen one and the album for another song, which may only have a teaser', () => {
  artistWith({ coverArt: 'salt.jpg' });
  const ahead = song({ title: 'Moss', coverArt: 'moss.jpg', status: 'unreleased' });
  state.songs.push(ahead);
  draft.set(newVideo({ projectId: 99 }));
  // The song has a cover, but a new draft doesn't take it over as its thumbnail.
  expect(draft.value).toMatchObject({ cover: null });
  draft.change({ cover: 'mine.jpg' });
  // The draft was a music video, which an unreleased song can't have, so format and length change
  // along with the song.
  setSong(ahead);
  expect(draft.value).toMatchObject({
    songId: ahead.id,
    projectId: 99,
    cover: 'mine.jpg',
    type: 'teaser',
    durationSeconds: 20,
  });
});
