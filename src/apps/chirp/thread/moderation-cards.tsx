/*
 * Holds the two cards with which the player moderates a thread: one turns all comments of a post
 * off or on, the other acts on a single comment. Both look their subject up by id at each drawing
 * and show nothing if it is gone. A click closes the modal and leaves the change and the redraw to
 * moderate.ts.
 */
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { closeModal } from '../../../shell/overlays/modal';
import { PlainButton } from '../../../ui/plain-button';
import { commentOf, getChirpPostById } from '../find-post';
import offer from '../pieces/offer.module.css';
import { PillButton } from '../pieces/pill-button';
import { cvtApplyChirpModeration, cvtToggleChirpComments, takesComments } from './moderate';

/** Lets the player choose who can answer a post: everybody or nobody. */
export function CommentControls({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  if (!post) return null;
  // Turning comments off only sets a flag in the settings of the post. The comments stay stored
  // and return when it is turned on again.
  const toggle = () => {
    closeModal();
    cvtToggleChirpComments(id);
  };
  return (
    <div class={offer.offer}>
      <PillButton onClick={toggle}>{`Turn comments ${takesComments(post) ? 'off' : 'on'}`}</PillButton>
      <p>
        Pin helpful replies, hide individual comments, or restrict an account from this post. These choices
        remain saved with the Chirp.
      </p>
    </div>
  );
}

interface ManageCommentProps {
  postId: ChirpPost['id'];
  id: ChirpComment['id'];
}

export function ManageComment({ postId, id }: ManageCommentProps) {
  const comment = commentOf(postId, id);
  if (!comment) return null;
  // The action is fixed when the card is drawn, and the returned function runs on the click.
  // Pinning is the one action that a second click takes back, which is why only its label depends
  // on the comment.
  const moderate = (action: 'pin' | 'hide' | 'restrict') => () => {
    closeModal();
    cvtApplyChirpModeration(postId, id, action);
  };
  return (
    <div class="flex flex-col gap-2 text-ink">
      <p dir="auto" class="line-clamp-3 mb-2 break-words text-ink-2">
        “{comment.text}”
      </p>
      <PlainButton onClick={moderate('pin')}>{comment.pinned ? 'Unpin' : 'Pin'} comment</PlainButton>
      <PlainButton onClick={moderate('hide')}>Hide comment</PlainButton>
      <PlainButton danger onClick={moderate('restrict')}>
        Restrict @{comment.handle}
      </PlainButton>
    </div>
  );
}
