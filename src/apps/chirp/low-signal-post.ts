/*
 * Brings the comment count of a player's post in line with what the post says. A post worth
 * discussing only gets a count if it has none. For any other post, comments by others from a
 * different engine version are dropped, and the count is worked out from likes and views. The post
 * is changed in place.
 */
import { chirpHasDiscussionContext } from '../../common/post-reach';
import { isPlayerPost } from '../../common/posts';
import { count } from '../../core/numbers';
import type { ChirpPost } from '../../core/record/chirp';

/** Threads that an older generator filled are filled anew. */
export const COMMENT_ENGINE = 5;

/** Keeps the comments of the player's posts believable: a post that says nothing is not discussed. */
export function normalizeChirpLowSignalPost(post: ChirpPost): void {
  if (!isPlayerPost(post)) return;
  post.stats ??= { views: 0, likes: 0, reposts: 0, comments: 0 };
  const { stats } = post;
  const views = count(stats.views);
  const likes = count(stats.likes);
  const comments = count(stats.comments);

  if (chirpHasDiscussionContext(post.text)) {
    if (comments === 0 && views > 0) stats.comments = Math.max(1, Math.floor(0.04 * likes));
    return;
  }

  const thread = post.chirpComments ?? [];
  const own = thread.filter((comment) => comment.isPlayer);
  if (post.chirpCommentEngineVersion !== COMMENT_ENGINE) post.chirpComments = own;
  const others = (post.chirpComments ?? []).length - own.length;

  const isEstablished = likes >= 1_000 || views >= 100_000;
  // With 10,000 likes and 200,000 views, likes give 270 and views 70, so 270 comments are
  // expected.
  const expected = isEstablished
    ? Math.max(1, Math.round(Math.max(0.027 * likes, 0.00035 * views)))
    : views > 1_000
      ? 2
      : 1;
  // The player's own comments are taken out here and added back below, so repeated runs don't
  // count them twice. An established post keeps a higher earlier count, a small one doesn't.
  const before = isEstablished ? comments - own.length : 0;
  stats.comments = Math.max(expected, before, others) + own.length;
  post.chirpCommentEngineVersion = COMMENT_ENGINE;
}
