/*
 * Checks campaigns from launch to their last week, along with scoring, view division, hashtags,
 * clip gains and album teasers. Each test builds a career, calls the real functions and reads the
 * changed state and songs. Luck is pinned before each test, which is what makes exact view counts
 * possible. The weekly tests call the week function repeatedly without moving the calendar.
 */
import { afterEach, beforeEach, expect, it, test } from 'vitest';
import { career, type PageRecord, project, recordPage, song, useCareer } from '../../../../testing/careers';
import { setChance } from '../../../core/chance';
import type { Career } from '../../../core/record/career';
import { makePost } from '../../../core/record/chirp';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { speak } from '../../../i18n/translate';
import type { WeeklyEventLog } from '../../../sim/week/week';
import type { SocialApp } from '../record';
import { allCampaigns } from './all-campaigns';
import { divideViews } from './audience';
import { cvtProcessViralCampaignWeek } from './campaign-week';
import { bookClipGain } from './clip-gain';
import { type DanceDraft, hashtagOf, launchDanceChallenge, newDance } from './dance';
import { potential, tier } from './score';
import { launchSnippetCampaign, newSnippet, type SnippetDraft } from './snippet';
import { openAlbumTeaserVideo, standInFor } from './teaser';

let page: PageRecord;
// With 0.5, uniform lands in the middle of its range: 0.72 to 1.17 gives 0.945. A test that needs
// other luck sets it after this.
beforeEach(() => {
  page = recordPage();
  setChance(() => 0.5);
});
// The source of chance is shared, so the fixed one must not outlive its test.
afterEach(() => setChance(Math.random));

/** An artist with one song and limited energy. */
function artistWith(fields: Partial<Song> = {}, more: Partial<Career> = {}): Song {
  // The returned song is the very object in the career, so tests can read from it what a launch
  // has changed. Fields passed in win over the defaults here.
  const own = song({ title: 'Salt', quality: 50, status: 'unreleased', ...fields });
  const settings = { ...career().settings, mogulInfiniteEnergy: false };
  useCareer(career({ week: 9, fans: 90_000, cash: 0, energy: 100, songs: [own], settings, ...more }));
  return own;
}

// The pairs stand on both sides of each border: 91, 76, 60 and 42 are the lowest scores of their
// tiers.
test.each([
  [99, 'massive'],
  [91, 'massive'],
  [90, 'viral'],
  [76, 'viral'],
  [75, 'trending'],
  [60, 'trending'],
  [59, 'building'],
  [42, 'building'],
  [41, 'quiet'],
  [5, 'quiet'],
])('a score of %i is %s', (score, key) => expect(tier(score).key).toBe(key));

// Tries both ends of the range: the weakest artist still gets 8, and the strongest stops at 94.
it('has chances for everybody, and none without a doubt', () => {
  const unknown = artistWith(
    { quality: 1 },
    { fans: 0, buzz: 0, skills: { ...career().skills, performance: 0 } },
  );
  expect(potential(unknown, 'snippet')).toBe(8);
  const star = artistWith({ quality: 100 }, { fans: 1e9, buzz: 1e7 });
  Object.assign(state.skills, { performance: 400, charisma: 400 });
  expect(potential(star, 'snippet')).toBe(94);
  // A dance counts at most 100 for each skill: 42 + 17 + 13 + 15.1 + 5.5 + 3.
  expect(potential(star, 'dance')).toBe(94);
  // Without buzz and fans the sum falls below the limit of 94, so this checks the parts themselves
  // and not just the cap.
  state.buzz = 0;
  state.fans = 0;
  expect(potential(star, 'dance')).toBe(78);
});

// Chirp takes what rounding leaves, as long as it is chosen. With ClipTok and Instapic alone, 666
// and 333 make 999, and the last view goes to nobody. The expected lists follow the key order of
// the result: ClipTok, Instapic, Chirp.
test.each<[SocialApp[], number[]]>([
  [
    ['cliptok', 'instapic', 'chirp'],
    [540, 270, 190],
  ],
  [['cliptok'], [1_000, 0, 0]],
  [
    ['cliptok', 'instapic'],
    [666, 333, 0],
  ],
  [['chirp'], [0, 0, 1_000]],
])('a thousand views on %s', (apps, views) =>
  expect(Object.values(divideViews(1_000, apps, 20))).toEqual(views),
);

// The blank caption must be replaced by the game's own words, and the post by somebody else must
// stay behind the new one. Hype is expected in promotionBudget, and the 20 energy spent is the
// snippet's price.
it('posts a snippet by hand, and makes people wait for the song', () => {
  const single = artistWith(
    { coverArt: 'sea.jpg' },
    {
      chirpAutoPostOff: true,
      posts: [makePost({ user: 'Somebody', handle: 'somebody', text: 'Hi', week: 9, isPlayer: false })],
    },
  );
  const campaign = launchSnippetCampaign({ ...newSnippet(single), caption: '  ' });
  const { platforms, preSaves, hypeGain, totalViews, score } = campaign;
  expect(state.energy).toBe(80);
  expect(single).toMatchObject({
    streams: 0,
    snippetPostCount: 1,
    preReleasePreSaves: preSaves,
    promotionBudget: hypeGain,
    socialViralScore: score,
    snippetPeakViews: totalViews,
  });
  expect(single.preReleaseDemand).toBeGreaterThan(0);
  const [post, other] = state.posts;
  expect([post!.text, post!.stats.views, other!.text]).toEqual([
    'Should I drop Salt?',
    platforms.chirp,
    'Hi',
  ]);
  const clip = { views: platforms.cliptok, songId: single.id, duration: 15 };
  // The clip shows the song's cover, also once the song has another one.
  expect(state.tiktokVideos[0]).toMatchObject({ ...clip, cover: 'sea.jpg', hasOwnPicture: false });
  expect(state.instapicPosts[0]).toMatchObject({ reach: platforms.instapic, caption: post!.text });

  const again = launchSnippetCampaign(newSnippet(single));
  expect(state.posts).toHaveLength(3);
  // Everything is the same except the buzz, which has grown a little.
  expect(again.score).toBeLessThan(score);
  // Both campaigns are from week 9, so sorting by week leaves them in their stored order, which
  // already has the newest first.
  expect(allCampaigns()).toEqual([again, campaign]);
});

// The game marks only its own words with byGame; a caption typed by the player has no mark. The
// empty caption is posted second and new posts come first, hence true before undefined.
it('a snippet without a caption has words of the game on each app, and the player may read them in German', () => {
  const single = artistWith();
  speak({}, 'de');
  for (const caption of ['My song!', '']) launchSnippetCampaign({ ...newSnippet(single), caption });
  // Back to the default language before the checks, so that a failing one can't leave German on
  // for later tests.
  speak(null);
  for (const posts of [state.posts, state.instapicPosts, state.tiktokVideos]) {
    expect(posts.map(({ byGame }) => byGame)).toEqual([true, undefined]);
  }
});

it('gives every snippet and every dance its full audience', () => {
  const single = artistWith({}, { energy: 1e6, buzz: 0, fans: 0 });
  // A second song is needed because a song can have only one live dance, while the same song may
  // have two snippets.
  state.songs.push(song({ quality: 50 }));
  const views = [1, 2].map(() => launchSnippetCampaign(newSnippet(single)).totalViews);
  const dances = state.songs.map((each) => launchDanceChallenge(newDance(each))!.totalViews);
  expect(views[1]).toBe(views[0]);
  expect(dances[1]).toBeGreaterThanOrEqual(dances[0]!);
  // This song had three launches, two snippets and a dance, and their hype has to add up to more
  // than 1,000.
  expect(single.promotionBudget).toBeGreaterThan(4 * 250);
});

// One post comes from the snippet, which runs on Chirp alone, and one from the dance, which runs
// on all apps.
it('posts on Chirp even while the account there is closed', () => {
  const single = artistWith({}, { chirpBanned: true });
  launchSnippetCampaign({ ...newSnippet(single), apps: ['chirp'] });
  launchDanceChallenge(newDance(single));
  expect(state.posts).toHaveLength(2);
});

// The first two cases break several rules at once and so fix the order of the checks: release
// first, then platforms, then energy. The third has one energy less than the 20 it needs.
it.each<[Partial<Song>, Partial<SnippetDraft>, number, string]>([
  [{ status: 'released' }, { apps: [] }, 0, 'Unavailable'],
  [{}, { apps: [] }, 0, 'Choose a platform'],
  [{}, {}, 19, 'Tired'],
])('refuses a snippet: %j %j, energy %i', (fields, choices, energy, title) => {
  const single = artistWith(fields, { energy });
  const before = structuredClone(state);
  expect(() => launchSnippetCampaign({ ...newSnippet(single), ...choices })).toThrow(
    expect.objectContaining({ title }),
  );
  // Compared with a deep copy, so a refusal that had already spent or stored something would show
  // up.
  expect(state).toEqual(before);
});

// The first artist lacks both energy and money, and the message must be about energy. The second
// is one dollar short of the 5,000 for Micro.
it.each<[Partial<DanceDraft>, Partial<Career>, string]>([
  [{ seed: 'Major' }, { energy: 20 }, 'Tired'],
  [{ seed: 'Micro' }, { cash: 4_999 }, 'Not enough cash'],
])('refuses a dance: %j with %j', (choices, fields, title) => {
  const single = artistWith({}, fields);
  expect(() => launchDanceChallenge({ ...newDance(single), ...choices })).toThrow(
    expect.objectContaining({ title }),
  );
  expect([state.danceChallenges, state.posts]).toEqual([[], []]);
});

it('has one live dance a song, whose first wave brings no streams', () => {
  const hit = artistWith({ status: 'released', streams: 700 });
  const challenge = launchDanceChallenge({ ...newDance(hit), hashtag: 'move it!' })!;
  expect(challenge).not.toHaveProperty('preSaves');
  expect([hit.streams, hit._socialCampaignStreamBonus ?? 0, hit.cliptokUses]).toEqual([
    700,
    0,
    challenge.uses,
  ]);
  expect(state.posts[0]).toMatchObject({ text: 'Can you do this move? #moveit', campaignId: challenge.id });
  // The artist still has 75 energy and the organic start is free, so only the live dance can be
  // the reason for this refusal.
  expect(() => launchDanceChallenge(newDance(hit))).toThrow('This song already has a live challenge.');
  // A dance lives for four weeks. Once it is completed, it no longer blocks a new one for the same
  // song.
  for (let week = 0; week < 4; week++) cvtProcessViralCampaignWeek();
  expect(challenge.status).toBe('completed');
  expect(launchDanceChallenge(newDance(hit))).toBeDefined();
});

// Typed tags lose everything except word characters and "#". If no word character is left, the
// title steps in, reduced to plain Latin letters and digits, so a Cyrillic title leaves only
// "Challenge".
test.each([
  ['my dance!', 'Salt', '#mydance'],
  ['dance#1', 'Salt', '#dance#1'],
  ['', 'Hello, World', '#HelloWorldChallenge'],
  ['', 'Hello, World (feat. Ada)', '#HelloWorldfeatAdaChallenge'],
  ['#', 'Соль', '#Challenge'],
  ['', '?!', '#Challenge'],
])('the hashtag of "%s" for "%s" is %s', (hashtag, title, tag) => {
  const single = song({ title });
  expect(hashtagOf({ ...newDance(single), hashtag }, single)).toBe(tag);
});

it('lets a snippet fade within three weeks, and turns to streams when the song comes out', () => {
  const single = artistWith();
  const campaign = launchSnippetCampaign(newSnippet(single));
  // Round numbers replace the launch results, so the weeks below can be worked out by hand.
  Object.assign(campaign, { totalViews: 100_000, score: 50, preSaves: 1_000 });
  const saved = single.preReleasePreSaves;
  cvtProcessViralCampaignWeek();
  // 52 % of the views, times 0.945.
  expect([campaign.totalViews, campaign.preSaves, campaign.weeksRemaining]).toEqual([149_140, 1_196, 2]);
  // 49,140 new views times 0.004 are 196.56, rounded down to 196. Song and campaign must gain the
  // same number.
  expect(single.preReleasePreSaves).toBe(saved + 196);

  single.status = 'released';
  cvtProcessViralCampaignWeek();
  const views = Math.floor(149_140 * 0.32 * 0.945);
  // The rate of 0.019 is 0.009 plus the score of 50 divided by 5,000. With 45,099 views and 1,196
  // pre-saves that makes 952 streams.
  expect(single._socialCampaignStreamBonus).toBe(Math.floor(views * 0.019 + 1_196 * 0.08));
  cvtProcessViralCampaignWeek();
  expect([campaign.status, campaign.weeksRemaining]).toEqual(['completed', 0]);
  // The campaign is over, so this call only clears the bonus of the week before.
  cvtProcessViralCampaignWeek();
  expect(single._socialCampaignStreamBonus).toBe(0);
  expect(state._viralCampaignProcessedWeek).toBe(9);
});

it('lets a dance break out, however high its score is', () => {
  const hit = artistWith({ status: 'released' });
  const challenge = launchDanceChallenge(newDance(hit))!;
  Object.assign(challenge, { score: 98, totalViews: 100_000, momentum: 1 });
  // The lowest luck makes the breakout certain and every factor the smallest: 1.33 × 0.72 × 2.3 is
  // 2.20248, so 100,000 views gain 220,248.
  setChance(() => 0);
  const log: WeeklyEventLog = [];
  cvtProcessViralCampaignWeek(log);
  expect(challenge).toMatchObject({ score: 99, tier: 'massive' });
  expect(challenge.totalViews).toBe(320_248);
  expect(log).toMatchObject([{ parts: ['💃 #SaltChallenge exploded on ClipTok!'] }]);

  challenge.totalViews = 0;
  const { uses } = challenge;
  cvtProcessViralCampaignWeek();
  expect(challenge.uses).toBe(uses + 1);
  // Without its song the dance ends at once and keeps the 2 weeks it had left.
  state.songs = [];
  cvtProcessViralCampaignWeek();
  expect([challenge.status, challenge.weeksRemaining]).toEqual(['completed', 2]);
});

// The unreleased song turns 100,000 streams into twice as much demand. Its hype would be 1,500
// plus 35,000, but stops at 10,000.
it('books what a clip does for a song as streams or as demand', () => {
  const [out, secret] = [song({ streams: 10 }), song({ status: 'unreleased' })];
  for (const each of [out, secret]) bookClipGain(each, { streams: 100_000, hype: 1_500 });
  expect([out.streams, out.preReleaseDemand, out.promotionBudget]).toEqual([100_010, 0, 1_500]);
  expect(out.postReleaseCampaigns).toEqual([]);
  expect([secret.streams, secret.preReleaseDemand, secret.promotionBudget]).toEqual([0, 200_000, 10_000]);
});

it('teases an album with its first own song, or with a stand-in that stays out of the career', () => {
  const tracks = [
    { title: 'Theirs', artist: 'Moss', quality: 0, streams: 9, weeklyStreams: 9, img: 'moss.jpg' },
  ];
  const albums = [
    project({ id: 1, coverArt: 'sleeve.jpg' }),
    project({ id: 2, labelTracks: tracks as unknown as Project['labelTracks'] }),
    project({ id: 3 }),
    project({ id: 4, status: 'released' }),
  ];
  const [first, second] = [1, 2].map((trackNumber) =>
    song({ project: 1, trackNumber, status: 'unreleased' }),
  );
  useCareer(career({ projects: albums, songs: [second!, first!] }));
  openAlbumTeaserVideo(1);
  openAlbumTeaserVideo(2);
  expect(page.opened).toMatchObject([
    ['openFullVideoCreator', { songId: first!.id, projectId: 1, type: 'teaser', cover: 'sleeve.jpg' }],
    ['openFullVideoCreator', { songId: null, projectId: 2 }],
  ]);
  expect(standInFor(albums[1]!)).toMatchObject({ title: 'Theirs', quality: 55, streams: 0 });
  expect(state.songs).toHaveLength(2);
  // Neither album can be teased: one has no tracks at all, the other is already out.
  expect(() => openAlbumTeaserVideo(3)).toThrow('Add at least one song');
  expect(() => openAlbumTeaserVideo(4)).toThrow('Use the post-release album film tools instead.');
});
