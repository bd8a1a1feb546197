/*
 * Runs the comment functions of a thread against one post of the player and checks what readers
 * then see. The career, the post and its three comments are built anew before each test, so no
 * test depends on another. The functions change the post in place, which is why the tests can read
 * results from the same object that they put into the state.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { CHIRP_BANNED_WORDS } from '../../../common/banned-words';
import { type ChirpComment, type ChirpPost, makePost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { publishChirpReply } from '../compose/reply';
import { cvtApplyChirpModeration, cvtToggleChirpComments } from './moderate';
import { cvtLikeChirpComment, cvtSubmitChirpCommentReply } from './respond';
import { shownComments } from './shown-comments';

const comment = (id: string, handle: string, likes: number, week: number): ChirpComment => ({
  ...{ id, user: handle, handle, text: id, likes, week, replies: [] },
});

let post: ChirpPost;

beforeEach(() => {
  recordPage();
  useCareer(career({ name: 'Vera Lune', week: 9 }));
  const stats = { views: 900, likes: 40, reposts: 1, comments: 3 };
  // The numbers make the two orders differ. By likes, b and c tie at 9 and b stays in front, with
  // a last at 5. By week it is c (9), a (8), b (7). Comments a and c share an account, which the
  // test for restricting needs.
  const chirpComments = [comment('a', 'ida', 5, 8), comment('b', 'kay', 9, 7), comment('c', 'ida', 9, 9)];
  post = makePost({
    id: 1,
    user: 'Vera Lune',
    handle: 'VeraLune',
    text: 'On my way',
    week: 7,
    isPlayer: true,
  });
  Object.assign(post, { stats, chirpComments, chirpCommentEngineVersion: 5 });
  state.posts = [post, makePost({ id: 2, user: 'Ida', handle: 'Ida', text: 'Hi', week: 9, isPlayer: false })];
});

const shown = (of = post) => shownComments(of).map(({ text }) => text);

it('shows what people like first, or what is new', () => {
  expect(shown()).toEqual(['b', 'c', 'a']);
  post._chirpSortNewest = true;
  expect(shown()).toEqual(['c', 'a', 'b']);
});

it('answers one comment below it, and everybody above the others', () => {
  // The id is given as text here and as a number below, and both must find the post. An answer
  // below a comment leaves the count of comments at 3.
  cvtSubmitChirpCommentReply('1', ' Thanks ', 'a');
  expect(post.chirpComments?.[0]?.replies).toMatchObject([{ text: 'Thanks', isPlayer: true, week: 9 }]);
  expect(post.stats.comments).toBe(3);

  // No comment has this id, so the answer becomes a comment of its own at the front of the list,
  // and the count rises to 4.
  cvtSubmitChirpCommentReply(1, 'You all came', 'gone');
  expect(post.chirpComments?.[0]).toMatchObject({ text: 'You all came', handle: 'VeraLune', likes: 0 });
  expect(post.stats.comments).toBe(4);
  post._chirpSortNewest = true;
  expect(shown()[0]).toBe('You all came');

  expect(cvtSubmitChirpCommentReply(1, ' \n')).toBeNull();
  expect(() => cvtSubmitChirpCommentReply(1, [...CHIRP_BANNED_WORDS][0]!)).toThrow('Edit the reply');
  expect([post.chirpComments?.length, state.chirpModerationWarnings]).toEqual([4, 0]);
});

it('has one comment pinned at most', () => {
  const pins = (id: string) => {
    // Pinning works as a switch: pinning b takes the pin from a, and pinning b again leaves no pin
    // at all.
    cvtApplyChirpModeration(1, id, 'pin');
    return post.chirpComments?.filter(({ pinned }) => pinned).map((each) => each.id);
  };
  expect(pins('a')).toEqual(['a']);
  expect(shown()).toEqual(['a', 'b', 'c']);
  expect(pins('b')).toEqual(['b']);
  expect(pins('b')).toEqual([]);
});

it('hides one comment, or all of an account', () => {
  cvtApplyChirpModeration(1, 'b', 'hide');
  expect(shown()).toEqual(['c', 'a']);
  // Restricting goes by the account behind the comment: a and c are both by ida, and b is already
  // hidden, so nothing is left.
  cvtApplyChirpModeration(1, 'a', 'restrict');
  expect(shown()).toEqual([]);
});

it('takes a like back, and keeps every comment while nobody may answer', () => {
  cvtLikeChirpComment(1, 'a');
  expect(post.chirpComments?.[0]).toMatchObject({ likes: 6, likedByPlayer: true });
  cvtLikeChirpComment(1, 'a');
  expect(post.chirpComments?.[0]).toMatchObject({ likes: 5, likedByPlayer: false });
  cvtToggleChirpComments(1);
  expect(post.commentSettings).toEqual({ disabled: true });
  cvtToggleChirpComments(1);
  expect([post.commentSettings, shown().length]).toEqual([{ disabled: false }, 3]);
});

it('shows what the player has answered to somebody else, under the name of today', () => {
  publishChirpReply(2, 'Hello');
  state.name = 'Vera';
  expect(shownComments(state.posts[2]!)).toMatchObject([{ text: '@Ida Hello', user: 'Vera' }]);
});
