import { chirpHasDiscussionContext } from '../../../common/post-reach';
import { isPlayerPost } from '../../../common/posts';
import type { ChirpPost } from '../../../core/record/chirp';

/** Threads that were filled by an older version of the comment generator are filled again. */
export const COMMENT_ENGINE = 5;

/** Removes comments that a post of the player can't have: nobody discusses a post that says nothing. */
export function normalizeChirpLowSignalPost(post: ChirpPost): void {
  if (!isPlayerPost(post)) return;
  const { stats } = post;
  const { views, likes, comments } = stats;

  if (chirpHasDiscussionContext(post.text)) {
    if (comments === 0 && views > 0) stats.comments = Math.max(1, Math.floor(0.04 * likes));
    return;
  }

  const thread = post.chirpComments ?? [];
  const own = thread.filter((comment) => comment.isPlayer);
  if (post.chirpCommentEngineVersion !== COMMENT_ENGINE) post.chirpComments = own;
  const others = (post.chirpComments ?? []).length - own.length;

  const isEstablished = likes >= 1_000 || views >= 100_000;
  const expected = isEstablished
    ? Math.max(1, Math.round(Math.max(0.027 * likes, 0.00035 * views)))
    : views > 1_000
      ? 2
      : 1;
  const before = isEstablished ? comments - own.length : 0;
  stats.comments = Math.max(expected, before, others) + own.length;
  post.chirpCommentEngineVersion = COMMENT_ENGINE;
}
