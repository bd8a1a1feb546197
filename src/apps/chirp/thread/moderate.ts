import { updateUI } from '../../../core/page';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { commentOf, getChirpPostById } from '../find-post';

type Moderate = (comment: ChirpComment, thread: readonly ChirpComment[]) => void;

/** What the player can do with a comment below one of their own posts. Only pinning can be undone. */
const ACTIONS = {
  /** Only one comment can be pinned. */
  pin(comment, thread) {
    const { pinned } = comment;
    for (const each of thread) each.pinned = false;
    comment.pinned = !pinned;
  },
  hide(comment) {
    comment.hidden = true;
  },
  /** Hides all comments of that account below this post. */
  restrict({ handle }, thread) {
    for (const each of thread) if (each.handle === handle) each.restricted = true;
  },
} satisfies Record<string, Moderate>;

export function cvtApplyChirpModeration(
  postId: ChirpPost['id'],
  id: ChirpComment['id'],
  action: keyof typeof ACTIONS,
): void {
  const comment = commentOf(postId, id);
  if (!comment) return;
  ACTIONS[action](comment, getChirpPostById(postId)!.chirpComments!);
  updateUI();
}

export const takesComments = ({ commentSettings }: ChirpPost): boolean => !commentSettings?.disabled;

/** Closes the thread of a post, or opens it again with all its comments. */
export function cvtToggleChirpComments(id: ChirpPost['id']): void {
  const post = getChirpPostById(id);
  if (!post) return;
  post.commentSettings = { ...post.commentSettings, disabled: takesComments(post) };
  updateUI();
}
