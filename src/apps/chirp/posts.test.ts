/*
 * Checks how Chirp posts are stored, found and shown. Before each test a career with the same
 * player name is set up; the tests then assign songs, posts or an avatar to the shared `state` and
 * call the real functions, which read them from there.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { CHIRP_BANNED_WORDS, chirpContainsBannedWord } from '../../common/banned-words';
import { addPostToFeed } from '../../common/posts';
import { type ChirpPost, makePost } from '../../core/record/chirp';
import { state } from '../../core/state';
import { speak } from '../../i18n/translate';
import { normalizeChirpLowSignalPost } from './comments/low-signal-post';
import { getChirpPostById } from './find-post';
import { chirpPostAvatar, wordsOf } from './post-author';
import { chirpRelevantPostImage } from './post-picture';

const PHOTO = `data:image/jpeg;base64,${'A'.repeat(400)}`;
const NAME = 'Vera Lune';

beforeEach(() => {
  useCareer(career({ name: NAME }));
});

it('keeps no uploaded face in a post and shows the present one', () => {
  state.avatar = PHOTO;
  const post = addPostToFeed(NAME, 'New song')!;
  expect(post.pfp).toBe('');
  expect(chirpPostAvatar(post)).toBe(PHOTO);
  expect(chirpPostAvatar({ ...post, pfp: 'old.jpg' })).toBe(PHOTO);
  // Another account that was stored with the player's picture shows its own.
  const other = { user: 'Nobody', handle: 'Nobody', isPlayer: false, pfp: PHOTO };
  // `pfp` equals the player's avatar, so it doesn't count as this account's face and
  // `chirpAccountImage` supplies the picture.
  expect(chirpPostAvatar(other)).toContain('%3ENO%3C');
});

// Under "blah" 3 comments rise to 54 and 90 fall to 1. Under "New song" 0 becomes 20, but 7 stays.
it.each([
  [{ likes: 2_000, views: 50_000, comments: 3 }, 'blah', 54],
  [{ likes: 10, views: 500, comments: 90 }, 'blah', 1],
  [{ likes: 500, views: 9_000, comments: 0 }, 'New song', 20],
  [{ likes: 500, views: 9_000, comments: 7 }, 'New song', 7],
])('keeps the comments of %o under "%s" believable', (stats, text, comments) => {
  const sample = { id: 'c', user: 'Fan', handle: 'fan', text: 'yes', week: 1, likes: 0, replies: [] };
  const post: ChirpPost = {
    id: 1,
    user: NAME,
    handle: 'veralune',
    text,
    stats: { reposts: 0, ...stats },
    chirpComments: [sample],
  };
  normalizeChirpLowSignalPost(post);
  // A second pass must change nothing, or the count would drift each time a post is normalized.
  normalizeChirpLowSignalPost(post);
  expect(post.stats?.comments).toBe(comments);
  expect(post.chirpComments).toHaveLength(text === 'blah' ? 0 : 1);
});

it.each([
  ['Industry gossip of the week', null],
  ['Everybody plays Zephyria', 'cover.jpg'],
  ['Vera Lune did it again', 'cover.jpg'],
  ['Go, @VERALUNE', 'cover.jpg'],
])('an outlet shows artwork of the player with "%s": %s', (text, shown) => {
  state.songs = [song({ title: 'Zephyria', coverArt: 'cover.jpg' })];
  const post = makePost({ user: 'SMZ', handle: 'SMZ', week: 1, isPlayer: false, text });
  expect(chirpRelevantPostImage({ ...post, postImg: 'cover.jpg' })).toBe(shown);
  // This picture belongs to no song, so it shows whatever the text says.
  expect(chirpRelevantPostImage({ ...post, postImg: 'other.jpg' })).toBe('other.jpg');
});

it('finds a post by number or text', () => {
  const post = makePost({ id: 7, user: 'Fan', handle: 'fan', text: 'hi', week: 1, isPlayer: false });
  state.posts = [post];
  expect([getChirpPostById('7'), getChirpPostById(7), getChirpPostById(8)]).toEqual([post, post, undefined]);
});

it('finds slurs as whole words only', () => {
  // With an empty set the loop below would check nothing and still pass.
  expect(CHIRP_BANNED_WORDS.size).toBe(10);
  for (const word of CHIRP_BANNED_WORDS) {
    expect(chirpContainsBannedWord(`you,${word.toUpperCase()}!`)).toBe(true);
    // An underscore continues a word, while the comma and exclamation mark above end it.
    expect(chirpContainsBannedWord(`a${word} ${word}s ${word}_`)).toBe(false);
  }
});

it('what the game has posted is read in the language of the player, but no word and title of their own', () => {
  state.songs = [song({ title: 'Home' })];
  // `Home` has a translation of its own, so a title that was wrongly translated would read
  // "Start".
  speak({ Home: 'Start', 'Tracks of “{1}”.': 'Titel von „{1}“.' }, 'de');
  const text = 'Tracks of “Home”.\n\n1. Home';
  const posts = [
    addPostToFeed(NAME, text, { byHand: 'shared' }),
    addPostToFeed(NAME, text, { byHand: 'typed' }),
    addPostToFeed('Music News', text)!,
  ];
  const read = posts.map(wordsOf);
  // Comes before the check, because a failing `expect` throws and would skip it.
  speak(null);
  expect(read).toEqual(['Titel von „Home“.\n\n1. Home', text, text]);
});
