/*
 * Checks which alerts the feed gives the player and how excerpts are cut. Each test fills
 * `state.posts` by hand and asks `chirpNews` for a tab. The player is called Vera Lune, so posts
 * reach them through the handle VeraLune.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { chirpNews, excerptOf } from './notices';

beforeEach(() => {
  useCareer(career({ name: 'Vera Lune' }));
});

const post = (fields: Partial<ChirpPost> = {}): ChirpPost =>
  makePost({ user: 'Ida', handle: 'Ida', text: '', week: 1, isPlayer: false, ...fields });
/**
 * A post by the player in which only likes and reposts matter for the notices.
 */
const own = (likes: number, reposts: number): ChirpPost =>
  post({ isPlayer: true, handle: 'VeraLune', stats: { views: 0, likes, reposts, comments: 0 } });

// The limits themselves don't count: exactly 5,000 likes bring no like notice. Reposts need more
// than 200, and a post with 500 likes or fewer stays silent, even with 900 reposts.
it.each([
  [6_000, 300, ['likes', 'repost']],
  [6_000, 100, ['likes']],
  [5_000, 250, ['repost']],
  [400, 900, []],
])('a post with %i likes and %i reposts tells the player of %j', (likes, reposts, told) => {
  state.posts = [own(likes, reposts)];
  const { notices } = chirpNews('all');
  expect(notices.map(({ type }) => type)).toEqual(told);
  // The notices name the same people each time the player looks.
  expect(chirpNews('all').notices).toEqual(notices);
});

it('the people in the notices depend on the post alone, not on whom it names', () => {
  const told = () => chirpNews('all').notices.map(({ user }) => user);
  state.posts = [own(6_000, 300)];
  const [first, second] = told();
  // Only the text changes and the id stays, so the same two names must come back.
  state.posts[0]!.text = `Thank you, ${first} and ${second}!`;
  expect(told()).toEqual([first, second]);
});

it('only the newest posts bring notices', () => {
  // Eight quiet posts use up all the watched places, so the ninth brings nothing despite its 9,000
  // likes.
  state.posts = [...Array.from({ length: 8 }, () => own(0, 0)), own(9_000, 900)];
  expect(chirpNews('all').notices).toEqual([]);
});

it('finds who speaks of the player, and leaves out whom they muted', () => {
  const quotedPost = { handle: 'VeraLune' };
  // Only the second and third posts count as mentions. The lower-case handle doesn't match, "loud"
  // is muted, and the last post is the player's own.
  state.posts = [
    own(9_000, 0),
    post({ text: 'Go @VeraLune', verified: true }),
    post({ text: '@VeraLune!', quotedPost }),
    post({ text: '@veralune' }),
    post({ text: '@VeraLune', handle: 'loud' }),
    { ...own(0, 0), text: 'Me: @VeraLune' },
  ];
  state.chirpMutedHandles = ['loud'];
  const { notices, mentions } = chirpNews('all');
  expect(notices).toHaveLength(1);
  // The third post both names and quotes the player, and the quote wins.
  expect(mentions.map(({ type }) => type)).toEqual(['mention', 'quote']);
  expect(chirpNews('mentions')).toEqual({ notices: [], mentions });
  // Only the first mention comes from a verified account, and this tab drops the notices.
  expect(chirpNews('verified')).toEqual({ notices: [], mentions: mentions.slice(0, 1) });
});

it('shortens what is longer than eighty letters', () => {
  expect(excerptOf(post({ text: 'a'.repeat(80) }))).toBe('a'.repeat(80));
  expect(excerptOf(post({ text: 'a'.repeat(81) }))).toBe(`${'a'.repeat(80)}…`);
});
