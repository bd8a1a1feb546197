/*
 * Offers to pin, hide or restrict one comment, quoting its text above the buttons. Each button
 * closes the modal and hands the ids and an action to cvtApplyChirpModeration, which changes the
 * stored comment and redraws.
 */
import type { ChirpComment, ChirpPost } from '../../../core/record/chirp';
import { closeModal } from '../../../shell/overlays/modal';
import { PlainButton } from '../../../ui/plain-button';
import { commentOf } from './find-comment';
import { cvtApplyChirpModeration } from './moderate';

interface ManageCommentProps {
  postId: ChirpPost['id'];
  id: ChirpComment['id'];
}

export function ManageComment({ postId, id }: ManageCommentProps) {
  const comment = commentOf(postId, id);
  if (!comment) return null;
  // Returns a handler for the given action, so that moderate('pin') in the markup prepares the
  // click and doesn't pin while drawing.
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
