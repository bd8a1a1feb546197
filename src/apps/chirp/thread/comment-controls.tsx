import type { ChirpPost } from '../../../core/record/chirp';
import { closeModal } from '../../../shell/overlays/modal';
import { PlainButton } from '../../../ui/plain-button';
import { getChirpPostById } from '../find-post';
import { cvtToggleChirpComments, takesComments } from './moderate';

/** Who may answer a post of the player: everybody or nobody. */
export function CommentControls({ id }: { id: ChirpPost['id'] }) {
  const post = getChirpPostById(id);
  if (!post) return null;
  const toggle = () => {
    closeModal();
    cvtToggleChirpComments(id);
  };
  return (
    <div class="flex flex-col gap-4 text-ink">
      <PlainButton onClick={toggle}>Turn comments {takesComments(post) ? 'off' : 'on'}</PlainButton>
      <p class="small">
        Pin helpful replies, hide individual comments, or restrict an account from this post. These choices
        remain saved with the Chirp.
      </p>
    </div>
  );
}
