/*
 * Plays the week of the social apps on small made-up careers and checks what it leaves in `state`:
 * followers, views, ad income and published videos. `grow` does the usual round, from setting up
 * the career to starting and running the apps' week, and returns the week with its bookings.
 * Scheduled videos are published by a separate step, `appsPublish`, which its test runs alone. The
 * last test runs whole weeks through `processNextWeek` with broken records in the lists.
 */
import { afterEach, beforeEach, expect, it, test, vi } from 'vitest';
import { career, recordPage, song, useCareer, video as videoOf } from '../../testing/careers';
import { richCareer } from '../../testing/showcase';
import { videoDecay } from '../apps/vidtube/audience';
import { seededChance, setChance } from '../core/chance';
import type { Career } from '../core/record/career';
import type { MusicVideo, ScheduledVideo } from '../core/record/catalogue';
import { makePost } from '../core/record/chirp';
import { replaceState, state } from '../core/state';
import { appsPublish, haveAppsWeek, startAppsWeek } from '../sim/week/apps-week';
import { processNextWeek } from '../sim/week/play-week';
import { newWeek, type Week } from '../sim/week/week';
import './week';

// The same seed before each test makes the random growth repeat, whichever tests ran before.
beforeEach(() => {
  recordPage();
  setChance(seededChance(5));
});
// Chance is shared by the whole program, so the real source has to be put back.
afterEach(() => setChance(Math.random));

const video = (fields: Partial<MusicVideo> = {}) =>
  videoOf({ title: 'Glass Tide', views: 0, releasedWeek: 20, ...fields });

/**
 * `startAppsWeek` has to come before `haveAppsWeek`, with the same week object. `figures`
 * overrides single fields of a new week.
 */
function grow(fields: Partial<Career>, figures: Partial<Week> = {}): Week {
  useCareer(career({ week: 20, ...fields }));
  const week = { ...newWeek(), ...figures };
  startAppsWeek(week);
  haveAppsWeek(week);
  return week;
}

it('leaves everybody as they are in a week without music, posts or buzz', () => {
  grow({ chirpFollowers: 5, instapicFollowers: 6, cliptokFollowers: 7, ytSubscribers: 8 });
  expect(state).toMatchObject({
    chirpFollowers: 5,
    instapicFollowers: 6,
    cliptokFollowers: 7,
    ytSubscribers: 8,
  });
});

it('brings subscribers toward a share of the views, and takes none away', () => {
  const videos = [video({ views: 1e6, releasedWeek: -300 })];
  grow({ fans: 50_000, videos });
  // One week brings 8 percent of the 20,000 that the history notes: 1,600.
  expect(state.ytSubscribers).toBe(1_600);
  expect(state.ytAnalyticsHistory.at(-1)?.subs).toBe(20_000);
  grow({ fans: 50_000, videos, ytSubscribers: 9_000 });
  // 9,000 is more than a week's growth would have given from zero, and it stays untouched.
  expect(state.ytSubscribers).toBe(9_000);
});

it('pays ads from the week on in which a video is known, and never shows it to more than know the song', () => {
  const known = video({ views: 9_000, songId: 4 });
  // 70,000 views are 70 percent of the song's 100,000 streams. That is the ceiling, so this video
  // can't gain a single view.
  const full = video({ id: 2, title: 'Full', views: 70_000, songId: 5 });
  const songs = [song({ id: 4, streams: 1e9 }), song({ id: 5, streams: 100_000 })];
  const week = grow({ fans: 400_000, listeners: 1e6, careerLevel: 9, songs, videos: [known, full] });
  // The test reads its own `known` object, so it relies on the week changing that record in place.
  expect(known.monetized).toBe(true);
  // Only new views pay, at 3.5 per thousand. The 9,000 from before the week are subtracted first.
  expect(week.socialEarnings).toBe(Math.floor(((known.views - 9_000) / 1_000) * 3.5));
  expect([full.views, state.transactions[0]?.amount]).toEqual([70_000, week.socialEarnings]);
  expect(Math.floor(state.monthlyVidTubeRevenue)).toBe(week.socialEarnings);
  expect(state.ytAnalyticsHistory).toMatchObject([{ week: 20, views: known.views + 70_000 }]);
});

it('lets a post live for ten weeks', () => {
  const posts = [20, 10, 9].map((week) =>
    makePost({ user: 'Vera Lune', handle: 'vera', text: 'Hi', isPlayer: true, week }),
  );
  grow({ posts });
  // In week 20 these posts are 0, 10 and 11 weeks old. The one of ten weeks still gains views, the
  // one of eleven doesn't.
  expect(posts.map(({ stats }) => stats.views > 0)).toEqual([true, true, false]);
  expect(posts[0]!.stats.views).toBeGreaterThanOrEqual(posts[1]!.stats.views);
});

test.each([
  [0, 1],
  [8, 0.18],
  [25, 0.08 * 0.985],
  [260, 0.04 * 0.997 ** 208],
])('a video of %i weeks', (age, decay) => {
  // In week 25 the share of 0.08 has shrunk once by 1.5 percent. In week 260 the share of 0.04 has
  // shrunk 208 times by 0.3 percent, once for each week after the 52nd.
  expect(videoDecay(age)).toBeCloseTo(decay, 4);
});

const planned = (fields: Partial<ScheduledVideo>): ScheduledVideo => ({
  id: 1,
  songId: 4,
  type: 'music_video',
  quality: 'High',
  title: 'Glass Tide (Official)',
  desc: '',
  monetization: true,
  premiere: false,
  adBudget: 0,
  scheduledWeek: 20,
  ...fields,
});

it('publishes what is due, and forgets a video whose song is gone', () => {
  const out = song({ id: 4, streams: 1_000_000, releaseEvent: 'mega_hit' });
  const secret = song({ id: 5, status: 'unreleased' });
  // Two of these plans are due and have a song. The third is due but song 99 doesn't exist, so it
  // is dropped without a log entry. The last waits for week 21 and is the one plan that remains.
  const plans = [
    planned({}),
    planned({ songId: 5, type: 'teaser' }),
    planned({ songId: 99 }),
    planned({ scheduledWeek: 21 }),
  ];
  useCareer(career({ week: 20, fans: 9e7, songs: [out, secret], scheduledVideos: plans }));
  const week = newWeek();
  appsPublish.run(week);
  expect([state.videos.length, state.scheduledVideos.length, week.weeklyEventsLog.length]).toEqual([2, 1, 2]);
  // New videos go to the front, so the teaser, published second, comes first.
  const [teaser, clip] = state.videos as [MusicVideo, MusicVideo];
  // With 90 million fans the views would run far ahead of the song. They stop at 70 percent of its
  // 1,000,000 streams.
  expect(clip.views).toBeLessThanOrEqual(700_000);
  expect([clip.duration, teaser.duration]).toEqual(['3:42', '0:30']);
  expect(teaser.views).toBeGreaterThanOrEqual(200);
  expect(teaser.views).toBeLessThan(1_700);
  expect(secret).toMatchObject({ streams: 0, videoTeaserCount: 1 });
  // The budget grows with the logarithm of the teaser's views: 200 views give log10(210) * 170,
  // rounded down to 394.
  expect(secret.promotionBudget).toBe(Math.floor(Math.log10(teaser.views + 10) * 170));
});

/** These records can't be changed. Trying to count them must fail without harm. */
const FIXED = Object.freeze({ week: 96, releasedWeek: 96, scheduledWeek: 0, type: 'teaser' });

test.each(
  (['videos', 'tiktokVideos', 'posts', 'instapicPosts', 'scheduledVideos'] as const).flatMap((list) => [
    [list, null] as const,
    [list, FIXED] as const,
  ]),
)('Next Week goes on with a broken entry in %s: %j', (list, broken) => {
  // A step that fails on the broken entry may log an error, which is no reason to fail here.
  vi.spyOn(console, 'error').mockImplementation(() => {});
  replaceState(richCareer());
  // The broken entry goes to the front, so a loop that gave up on it would also skip every good
  // entry behind it.
  state[list].unshift(broken as never);
  // A shallow copy is enough, because only plain numbers are compared below. The lists in it are
  // still those of the running career.
  const before = { ...state };
  for (const next of [1, 2, 3]) {
    expect(processNextWeek()).toBe(true);
    expect(state.week).toBe(before.week + next);
  }
  expect(state.ytSubscribers).toBeGreaterThanOrEqual(before.ytSubscribers);
  // Followers and cash still have to move, which shows that the week did its work and not just
  // that the calendar went on.
  expect(state.cliptokFollowers).toBeGreaterThan(before.cliptokFollowers);
  expect(state.cash).not.toBe(before.cash);
});
