import { open, showToast, updateUI } from '../../core/page';
import { refuseUnread } from '../../core/refusal';
import { dropDraft, keepDraft } from './draft';
import { isResumed, isWorthKeeping, session } from './session';

/** Asks before unfinished work is lost. */
export function attemptCloseStudio(): void {
  if (session.value && isWorthKeeping(session.value)) {
    open('unsavedSession', { save: saveDraft, discard: discardDraft });
    return;
  }
  // The draft was stored when the song still had something worth keeping.
  if (session.value && !isResumed.value) dropDraft();
  closeStudio();
}

export function saveDraft(): void {
  if (!session.value) return;
  keepDraft(session.value);
  closeStudio();
  showToast('Draft Saved', 'Resume anytime.', 'info');
}

export function discardDraft(): void {
  refuseUnread();
  dropDraft();
  closeStudio();
}

function closeStudio(): void {
  session.set(null);
  open('songs');
  updateUI();
}
