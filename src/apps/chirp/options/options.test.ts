/*
 * Tests what a player can do with a post from its menu, and the figures shown for it: muting,
 * pinning, deleting, boosting, analytics and quoting. Every test starts in week 9 with three
 * posts, of which 1 and 2 are the player's and 3 is Ida's. The helpers find options by their
 * visible label, so a changed label breaks these tests.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { publishQuote } from '../compose/quote';
import { inMillions, postAnalytics } from './analytics';
import { confirmChirpPostBoost } from './boost';
import { chooseOption, deleteChirpPost, optionsOf } from './post-options';

let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career({ name: 'Vera Lune', week: 9 }));
  state.posts = [post(1), post(2), post(3, { isPlayer: false, user: 'Ida', handle: 'Ida' })];
});

/**
 * `beforeEach` can use this constant although it stands further up, because it only runs once the
 * whole module has loaded.
 */
const post = (id: number, fields: Partial<ChirpPost> = {}): ChirpPost =>
  makePost({
    id,
    user: 'Vera Lune',
    handle: 'VeraLune',
    text: 'On my way',
    week: 9,
    isPlayer: true,
    ...fields,
  });
const of = (id: number) => state.posts.find((each) => each.id === id)!;
const labels = (id: number) => optionsOf(of(id)).map(({ label }) => label(of(id)));
function choose(id: number, label: string) {
  const option = optionsOf(of(id)).find((each) => each.label(of(id)) === label)!;
  // The id goes in as text although the posts hold numbers, so lookups must accept both.
  chooseOption(option, String(id));
}

it('offers for posts of others only what concerns the reader', () => {
  expect(labels(1)).toHaveLength(7);
  expect(labels(3)).toEqual(['View analytics', 'Quote post', 'Mute account']);
  choose(3, 'Mute account');
  expect([state.chirpMutedHandles, labels(3)[2]]).toEqual([['Ida'], 'Unmute account']);
  choose(3, 'Unmute account');
  expect(state.chirpMutedHandles).toEqual([]);
});

it('does nothing to a post that somebody else wrote under the handle of the player', () => {
  const namesake = post(4, { isPlayer: false, handle: 'veralune' });
  state.posts.push(namesake);
  // A copy is needed, because `of(4)` returns the live object and would otherwise be compared with
  // itself.
  const before = structuredClone(namesake);
  // Analytics are open to readers of any post, so that option is left out of the check that
  // nothing opens.
  for (const label of labels(4)) if (label !== 'View analytics') choose(4, label);
  deleteChirpPost(4);
  expect([of(4), page.opened]).toEqual([before, []]);
});

it('has one post pinned at most', () => {
  const pinned = () => state.posts.filter((each) => each.pinned).map(({ id }) => id);
  choose(1, 'Pin to profile');
  choose(2, 'Pin to profile');
  // Pinning the second post must also unpin the first.
  expect(pinned()).toEqual([2]);
  choose(2, 'Unpin from profile');
  expect(pinned()).toEqual([]);
});

it('deletes a post, and leaves what others keep of it', () => {
  // The quote holds its own copy, so it outlives the post it was taken from.
  of(3).quotedPost = structuredClone(of(1));
  deleteChirpPost('1');
  expect(state.posts.map(({ id }) => id)).toEqual([2, 3]);
  expect(of(3).quotedPost?.text).toBe('On my way');
});

// In the first row, 15% of 1,000 views is 150, which is raised to the least reach of 500. That
// adds 13 likes, 2 reposts and 1 comment after rounding. "blah" gives nothing to discuss and gets
// no comment. Ten million followers would give 300,000, which is cut to 250,000.
it.each([
  ['On my way', 0, 1_000, [1_500, 13, 2, 1]],
  ['blah', 0, 1_000, [1_500, 13, 2, 0]],
  ['On my way', 10_000_000, 0, [250_000, 6_250, 750, 250]],
])('"%s" with %i followers and %i views: %j after a boost', (text, followers, views, expected) => {
  Object.assign(state, { cash: 2_000, chirpFollowers: followers });
  Object.assign(of(1), { text, stats: { views, likes: 0, reposts: 0, comments: 0 } });
  confirmChirpPostBoost(1);
  expect(Object.values(of(1).stats)).toEqual(expected);
  // A second boost in the same week must neither cost money nor add views.
  confirmChirpPostBoost(1);
  expect([state.cash, of(1).stats.views]).toEqual([1_000, expected[0]]);
  confirmChirpPostBoost(2);
  state.week += 1;
  confirmChirpPostBoost(1);
  // The second post's boost used up the last 1,000, so in week 10 the first post can't be boosted
  // and keeps its mark of week 9.
  expect([state.cash, of(2).chirpBoostedWeek, of(1).chirpBoostedWeek]).toEqual([0, 9, 9]);
});

// Without views the rate is 0.0, yet five likes fill the bar. 496 of 10,000 is 4.96%, which is
// rounded to 5.0 before the verdict and so counts as strong. In the last row the bar for 15 likes
// would be 2 and is raised to 4.
it.each([
  [0, [5, 0, 0], '0.0', 100, 'low'],
  [1_000, [49, 0, 1], '5.0', 5, 'strong'],
  [10_000, [496, 0, 0], '5.0', 5, 'strong'],
  [10_000, [996, 0, 0], '10.0', 10, 'viral'],
  [1_000, [15, 5, 0], '2.0', 4, 'steady'],
])('%i views with %j: a rate of %s', (views, [likes = 0, reposts = 0, comments = 0], rate, bar, tone) => {
  const read = postAnalytics({ stats: { views, likes, reposts, comments } });
  expect([read.engagements.rate, read.likes.bar, read.verdict.tone]).toEqual([rate, bar, tone]);
});

it.each([
  [999, '999'],
  [1_000, '1.0K'],
  [12_345, '12.3K'],
  [2_500_000_000, '2500.0M'],
])('%i is %s', (count, text) => expect(inMillions(count)).toBe(text));

it('quotes a post as it stood, and shows that this week', () => {
  of(3).quotedPost = { user: 'Kay', text: 'First' };
  publishQuote('3', ' ');
  // The change comes after the quote was published, so the quote must still show the old text.
  of(3).text = 'Changed';
  const [quote] = state.posts;
  expect(quote).toMatchObject({ text: '', week: 9, isPlayer: true });
  expect(quote?.quotedPost).toMatchObject({ text: 'On my way', quotedPost: { text: 'First' } });
  expect(quote?.stats.views).toBeGreaterThanOrEqual(5_000);
  expect(() => publishQuote(7, 'Hm')).toThrow('That Chirp could not be found.');

  state.careerEvolution = { break: { active: true, type: 'short', remainingWeeks: 3 } } as never;
  expect(() => publishQuote(3, 'Still here')).toThrow('This action unlocks in 3 weeks.');
  // The three posts from the start and one quote: the refused attempts left nothing behind.
  expect(state.posts).toHaveLength(4);
});
