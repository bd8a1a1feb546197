/*
 * Draws the card with the single button that turns the comments of a post off or on. Its label
 * names the change to come: a post without comment settings takes comments, so it reads "Turn
 * comments off".
 */
import type { ChirpPost } from '../../../core/record/chirp';
import { closeModal } from '../../../shell/overlays/modal';
import { getChirpPostById } from '../find-post';
import offer from '../pieces/offer.module.css';
import { PillButton } from '../pieces/pill-button';
import { cvtToggleChirpComments, takesComments } from './moderate';

/** Lets the player choose who can answer a post: everybody or nobody. */
export function CommentControls({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  // The id may no longer lead to a post, and takesComments below needs one.
  if (!post) return null;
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
