/*
 * Checks what likes, reposts, bookmarks and replies change: the figures of the post, the relation
 * with its author, and the saves and toasts. Each test starts from a recorded page and a fresh
 * career with two posts, one by Ida and one by the player.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../../testing/careers';
import { chirpRelation } from '../../../common/chirp-relations';
import { makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { publishChirpReply } from '../compose/reply';
import { chirpInteract, isBookmarked, toggleChirpBookmark } from './react';

let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career({ name: 'Vera Lune', week: 9 }));
  const post = { user: 'Ida', text: 'Hi', week: 9, isPlayer: false };
  state.posts = [
    makePost({ ...post, id: 1, handle: 'Ida' }),
    makePost({ ...post, id: 2, handle: 'VeraLune', isPlayer: true }),
  ];
});

/**
 * Looks the post up again at each call, so it reads what is in the state at that moment.
 */
const first = () => state.posts.find(({ id }) => id === 1)!;

// The first call passes the id as text although the post has a number, and both must find the same
// post. A like moves the relation from 50 to 51, and taking it back returns it to 50.
it('takes a like back with all it did, and redraws nothing else for it', () => {
  chirpInteract('like', '1');
  expect([first().stats.likes, first().likedByPlayer, chirpRelation('Ida')]).toEqual([1, true, 51]);
  // Simulates a count that has dropped meanwhile, so that taking the like back has to stop at 0
  // and not reach -1.
  first().stats.likes = 0;
  chirpInteract('like', 1);
  expect([first().stats.likes, first().likedByPlayer, chirpRelation('Ida')]).toEqual([0, false, 50]);
  expect([page.refreshes, page.saves]).toEqual([0, 2]);
  // The player's own post gains a like but no relation, so Ida stays the only entry.
  chirpInteract('like', 2);
  expect(state.chirpRelations).toEqual({ Ida: 50 });
});

// The relation rises by 2 once. The second call changes no figures and shows no toast.
it('passes a post on once', () => {
  chirpInteract('repost', 1);
  chirpInteract('repost', 1);
  expect([first().stats.reposts, chirpRelation('Ida'), page.toasts.length]).toEqual([1, 52, 1]);
});

it('keeps a bookmark until it is taken away', () => {
  toggleChirpBookmark('1');
  // Bookmarks are stored as text, whatever type the id had.
  expect([state.chirpBookmarks, isBookmarked(first())]).toEqual([['1'], true]);
  toggleChirpBookmark(1);
  expect([state.chirpBookmarks, page.toasts[1]?.title]).toEqual([[], 'Bookmark removed']);
});

// Starting from 50, a friendly reply adds 3 and a hostile one takes 5. Capitals and punctuation
// don't hide "trash", but "trashy" is a different word and counts as friendly.
it.each([
  ['Love this', 53],
  ['This is TRASH!', 45],
  ['So trashy', 53],
  ['just shut up', 45],
])('the author hears "%s": %i', (text, relation) => {
  publishChirpReply(1, text);
  expect(chirpRelation('Ida')).toBe(relation);
});

it('an answer stands in the thread of what it answers', () => {
  expect(() => publishChirpReply(1, '  ')).toThrow('Your reply cannot be empty.');
  // There is no post 3 to answer.
  expect(() => publishChirpReply(3, 'Hello?')).toThrow();
  publishChirpReply(1, ' One ');
  // New posts go to the front of the list, so the reply is the first. Its text has been trimmed
  // and begins with the handle it answers.
  const one = state.posts[0]!;
  expect(one).toMatchObject({
    text: '@Ida One',
    replyToId: 1,
    replyToHandle: 'Ida',
    isPlayer: true,
    week: 9,
  });
  publishChirpReply(one.id, 'Two');
  // An answer to an answer points to its direct predecessor and also keeps the id of the post that
  // began the thread.
  expect(state.posts[0]).toMatchObject({ replyToId: one.id, parentThreadId: 1 });
  // Each reply counts only for the post it answers directly, so the first post stays at 1.
  expect([first().stats.comments, one.stats.comments]).toEqual([1, 1]);
});
