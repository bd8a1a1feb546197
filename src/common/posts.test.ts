/*
 * Checks how posts enter the feed, what they do to the career, and how their text, age and stored
 * avatar are read. Before each test a new career, page record, fixed chance and fixed clock are
 * set up, so drawn figures can be compared exactly. The tests then change the shared `state`, post
 * through `addPostToFeed` and read back the feed, fans, ghosting weeks and toasts.
 */
import { afterEach, beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../testing/careers';
import { setChance } from '../core/chance';
import { setClock } from '../core/clock';
import { makePost } from '../core/record/chirp';
import { state } from '../core/state';
import { sentence } from '../i18n/sentence';
import { speak } from '../i18n/translate';
import { chirpHasDiscussionContext } from './post-reach';
import { addPostToFeed, chirpTime, forgetStoredAvatars } from './posts';

const NAME = 'Vera Lune';
let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  // `ghostingWeeks` starts at 4, so a test can tell a reset to 0 from a value left alone.
  useCareer(career({ name: NAME, week: 9, ghostingWeeks: 4 }));
  // With 0.5, the hours drawn from 1 to 20 for a new post come out as 11, hence the "11h" below.
  setChance(() => 0.5);
  setClock(() => 1_000);
});
// Chance and clock are set for the whole module, so the real ones have to be put back.
afterEach(() => {
  setChance(Math.random);
  setClock(() => Date.now());
});

it.each([
  [
    'the player',
    () => addPostToFeed(NAME, 'New song out now'),
    { user: NAME, handle: 'VeraLune', isPlayer: true },
  ],
  [
    'an outlet',
    () => addPostToFeed('@PopZone', 'Hm'),
    { user: 'Pop Zone', handle: 'PopZone', isPlayer: false, verified: true, pfp: 'assets/pfp/popbase.jpg' },
  ],
  [
    'anybody',
    () => addPostToFeed('Music News', 'Hm', { postImg: 'a.jpg', campaignId: 4 }),
    {
      user: 'Music News',
      handle: 'MusicNews',
      isPlayer: false,
      verified: false,
      postImg: 'a.jpg',
      campaignId: 4,
    },
  ],
  [
    'somebody under the stage name',
    () => addPostToFeed(NAME, 'Hm', { isPlayer: false }),
    { user: NAME, handle: 'VeraLune', isPlayer: false },
  ],
  [
    'the game',
    () => addPostToFeed('System', 'Welcome', { isPlayer: false }),
    { user: 'System', handle: 'System', isPlayer: false },
  ],
])('puts a post of %s first and leaves saving and drawing alone', (_, post, expected) => {
  // An older post has to be there already, or adding at the front and at the end would look the
  // same.
  state.posts = [makePost({ user: 'a', handle: 'a', text: 'older', week: 1, isPlayer: false })];
  expect(post()).toBe(state.posts[0]);
  expect(state.posts).toHaveLength(2);
  expect(state.posts[0]).toMatchObject({ week: 9, time: '11h', pinned: false, ...expected });
  // Only a post that counts as the player's ends the ghosting. The same stage name with `isPlayer:
  // false` leaves the 4 weeks.
  expect(state.ghostingWeeks).toBe(expected.isPlayer ? 0 : 4);
  expect(page).toMatchObject({ saves: 0, refreshes: 0, toasts: [] });
});

it('posts in the name of the player only when they let it, but always what they post by hand', () => {
  state.chirpAutoPostOff = true;
  expect(addPostToFeed(NAME, 'My song is out')).toBeNull();
  // The refusal comes before the reset of `ghostingWeeks`, so a post that never appeared doesn't
  // count as a sign of life.
  expect(state).toMatchObject({ posts: [], ghostingWeeks: 4 });
  addPostToFeed('Music News', 'Her song is out');
  addPostToFeed(NAME, 'It is out!', { byHand: 'typed' });
  addPostToFeed(NAME, 'My interview is out', { byHand: 'shared' });
  speak({}, 'de');
  // Only the first line decides whether the words are the game's, so the hashtag below it doesn't
  // hide that the sentence was left as suggested.
  addPostToFeed(NAME, `${sentence`Should I drop ${'Home'}?`}\n#Home`, { byHand: 'typed' });
  // Switched back before the comparison, so that a failure there doesn't leave later tests in
  // German.
  speak(null);
  expect(state.posts.map((post) => [post.text, post.byGame])).toEqual([
    ['Should I drop Home?\n#Home', true],
    ['My interview is out', true],
    ['It is out!', undefined],
    ['Her song is out', undefined],
  ]);
});

it('a suspended account still says what the game posts for it', () => {
  state.chirpBanned = true;
  addPostToFeed(NAME, 'My song is out');
  expect(state.posts.map((post) => post.text)).toEqual(['My song is out']);
});

// The clock stands still here, so ids made from the time alone would repeat and the set would hold
// fewer than 50.
it('gives every post its own id, also within one millisecond', () => {
  for (let posts = 0; posts < 50; posts++) addPostToFeed('Music News', 'Hm');
  expect(new Set(state.posts.map((post) => post.id)).size).toBe(50);
});

it.each([
  ['a newcomer', {}, 'New song', { views: 12, likes: 0, reposts: 0, comments: 1 }],
  [
    'a star with something to say',
    { chirpFollowers: 1_000_010, buzz: 48_400 },
    'New song',
    { views: 310_003, likes: 14_725, reposts: 1_914, comments: 883 },
  ],
  [
    'a star who says nothing',
    { fans: 12_600_100, buzz: 48_400 },
    'lol',
    { views: 42_840, likes: 728, reposts: 25, comments: 22 },
  ],
])('draws the reach of %s', (_, fields, text, stats) => {
  Object.assign(state, fields);
  expect(addPostToFeed(NAME, text)?.stats).toEqual(stats);
});

// Above 5,000 likes the toast appears, but a fan comes only with each full 10,000. The first row
// therefore gets a toast and no fans, the second has between 20,000 and 29,999 likes.
it.each([
  [700_000, 0],
  [3_500_000, 2],
])('celebrates a viral post: %i followers', (chirpFollowers, newFans) => {
  Object.assign(state, { chirpFollowers, fans: 10 });
  addPostToFeed(NAME, 'New song');
  expect(state.fans).toBe(10 + newFans);
  expect(page.toasts).toMatchObject([{ title: 'Viral Post!' }]);
});

it('celebrates nothing when only the campaign behind a post has many likes', () => {
  state.fans = 10;
  // These 500,000 likes would bring 50 fans if they counted. They replace the stored figures,
  // while `celebrate` gets the reach that was drawn.
  const stats = { views: 9e6, likes: 5e5, reposts: 1e5, comments: 6e4 };
  expect(addPostToFeed('Pop Scope', 'The tracklist is here.', { stats })).toMatchObject({ stats });
  expect(state.fans).toBe(10);
  expect(page.toasts).toEqual([]);
});

it.each([
  ['', false],
  ['😭😭', false],
  ['2024', false],
  ['blah', false],
  ["don't", false],
  ['blah?', true],
  ['Soon', true],
  ['so tired', true],
  ['Zephyria', true],
  ['новый альбом', true],
])('"%s" gives people something to talk about: %s', (text, answer) => {
  state.songs = [song({ title: 'Zephyria', status: 'unreleased' }), song({ title: '' })];
  expect(chirpHasDiscussionContext(text)).toBe(answer);
});

// Weeks and months are rounded up: 8 days are 2w and 40 days are 2mo. Day 28 is the last one told
// in weeks.
it.each([
  [0, '11h'],
  [5, '5d'],
  [8, '2w'],
  [28, '4w'],
  [30, '1mo'],
  [40, '2mo'],
])('a post made %i days ago is %s old', (days, age) => {
  expect(chirpTime(days)).toBe(age);
});

it('posts of older careers show the current avatar without a copy of it', () => {
  const [uploaded, other] = ['a', 'b'].map((letter) => `data:image/jpeg;base64,${letter.repeat(300)}`);
  const shown = [uploaded, other, 'assets/pfp/hot100.jpg', null, undefined];
  // A function, because `forgetStoredAvatars` changes the posts in place and the second career
  // needs untouched ones.
  const posts = () =>
    shown.map((pfp) => makePost({ user: '', handle: '', text: '', week: 1, isPlayer: true, pfp }));
  useCareer(career({ avatar: uploaded, posts: posts() }));
  forgetStoredAvatars();
  expect(state.posts.map(({ pfp }) => pfp)).toEqual(['', ...shown.slice(1)]);
  // A picture from the assets is only a short path, so it stays in the post even if it equals the
  // current avatar.
  useCareer(career({ avatar: 'assets/pfp/hot100.jpg', posts: posts() }));
  forgetStoredAvatars();
  expect(state.posts.map(({ pfp }) => pfp)).toEqual(shown);
});
