import { refuseOnBreak } from '../../common/career-guard';
import { open, saveGame, showToast } from '../../core/page';
import { refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { draftedSession, dropDraft } from './draft';
import { freshSession } from './new-session';
import { isResumed, type Session, session, visit } from './session';

/**
 * Opens the studio with the unfinished song, or with a new one that starts with the `known` fields. False if it didn't
 * open, because the player must first decide about the unfinished song.
 */
export function openSongCreator(resume = false, known: Partial<Session> = {}): boolean {
  refuseOnBreak('studio');
  const draft = draftedSession();
  if (draft && !resume) {
    open('foundDraft', {
      resume: () => open('openSongCreator', { resume: true }),
      startFresh: clearDraftAndOpen,
    });
    return false;
  }
  if (resume && !draft) showToast('Error', 'Draft not found. Starting fresh.', 'error');
  const next = draft ?? { ...freshSession(), ...known };
  enterStudio({ ...next, collabs: [...next.collabs, ...state.waitingGuests] }, draft !== null);
  state.waitingGuests = [];
  // The guests are stored with the song from now on.
  saveGame();
  return true;
}

/** Throws the unfinished song away and starts a new one. */
export function clearDraftAndOpen(): void {
  refuseUnread();
  dropDraft();
  openSongCreator();
}

function enterStudio(next: Session, resumes = false): void {
  session.set({ ...next, step: 1 });
  visit.set(visit.value + 1);
  isResumed.set(resumes);
  open('studio-session');
}
