import { handleOf } from '../../../common/accounts';
import { chirpContainsBannedWord } from '../../../common/banned-words';
import { typedOr } from '../../../core/blank';
import { nextId, sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { ensureChirpComments } from '../comments/thread';
import { commentOf, getChirpPostById } from '../find-post';

/** The player likes a comment, or takes the like back. */
export function cvtLikeChirpComment(postId: ChirpPost['id'], id: ChirpComment['id']): void {
  const comment = commentOf(postId, id);
  if (!comment) return;
  comment.likedByPlayer = !comment.likedByPlayer;
  comment.likes = Math.max(0, comment.likes + (comment.likedByPlayer ? 1 : -1));
  updateUI();
}

/**
 * Writes a comment below a post of the player: an answer to a comment, or a new one. Returns its id, or null if the
 * text is empty. Banned words are only refused here and bring no warning.
 */
export function cvtSubmitChirpCommentReply(
  postId: ChirpPost['id'],
  typed: string,
  to?: ChirpComment['id'],
): ChirpComment['id'] | null {
  const post = getChirpPostById(postId);
  const text = typedOr(typed);
  if (!post || !text) return null;
  if (chirpContainsBannedWord(text)) throw new Refusal('Cannot Post', 'Edit the reply and try again.');

  const thread = ensureChirpComments(post);
  const answered = to === undefined ? undefined : thread.find(({ id }) => sameId(id, to));
  const answer = byPlayer(answered ? nextId() : `${post.id}-player-${nextId()}`, text);
  if (answered) {
    answered.replies.push(answer);
  } else {
    thread.unshift(answer);
    post.stats.comments += 1;
  }
  updateUI();
  return answer.id;
}

const byPlayer = (id: ChirpComment['id'], text: string): ChirpComment => ({
  id,
  user: state.name,
  handle: handleOf(state.name) || 'artist',
  text,
  likes: 0,
  week: state.week,
  isPlayer: true,
  replies: [],
});
