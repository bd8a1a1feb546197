import { handleOf } from '../../../common/accounts';
import { sameId } from '../../../core/ids';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

/** The comments of a post in the order that the player chose for it. */
export function shownComments(post: ChirpPost): ChirpComment[] {
  const thread = post.chirpComments ?? [];
  const answers = state.posts.filter(
    ({ id, replyToId }) =>
      replyToId !== undefined &&
      sameId(replyToId, post.id) &&
      !thread.some((comment) => sameId(comment.id, id)),
  );
  return [...thread, ...answers.map(asComment)]
    .filter(isShown)
    .map(underPresentName)
    .sort(post._chirpSortNewest ? newestFirst : mostRelevantFirst);
}

/** False for comments that the player has hidden. */
export const isShown = (comment: ChirpComment | undefined): boolean =>
  comment !== undefined && !comment.hidden && !comment.restricted;

const newestFirst = (one: ChirpComment, other: ChirpComment): number => other.week - one.week;

const mostRelevantFirst = (one: ChirpComment, other: ChirpComment): number =>
  Number(other.pinned ?? false) - Number(one.pinned ?? false) || other.likes - one.likes;

/** The player may have changed their name since. */
const underPresentName = (comment: ChirpComment): ChirpComment =>
  comment.isPlayer ? { ...comment, user: state.name, handle: handleOf(state.name) } : comment;

const asComment = ({ id, user, handle, text, week = 0, stats }: ChirpPost): ChirpComment => ({
  ...{ id, user, handle, text, week },
  isPlayer: true,
  likes: stats.likes,
  replies: [],
});
