import { handleOf } from '../../../common/accounts';
import { sameId } from '../../../core/ids';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';

export interface ShownComment extends ChirpComment {
  /** The player wrote this comment as a post of its own, so it can only be liked or deleted there. */
  isPost?: boolean;
}

/** The comments of a post in the order that the player chose for it. */
export function shownComments(post: ChirpPost): ShownComment[] {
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

const newestFirst = (one: ShownComment, other: ShownComment): number => other.week - one.week;

const mostRelevantFirst = (one: ShownComment, other: ShownComment): number =>
  Number(other.pinned ?? false) - Number(one.pinned ?? false) || other.likes - one.likes;

/** The player may have changed their name since. */
const underPresentName = (comment: ShownComment): ShownComment =>
  comment.isPlayer ? { ...comment, user: state.name, handle: handleOf(state.name) } : comment;

const asComment = ({ id, user, handle, text, week = 0, stats }: ChirpPost): ShownComment => ({
  ...{ id, user, handle, text, week },
  isPlayer: true,
  likes: stats.likes,
  replies: [],
  isPost: true,
});
