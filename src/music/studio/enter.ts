import { cvtCareerActionAllowed } from '../../common/career-guard';
import { open, showToast } from '../../core/page';
import { dropDraft } from './draft';
import { draftedSession, freshSession } from './new-session';
import { isResumed, type Session, session, step, visit } from './session';

/**
 * Opens the studio: for the song that was left half-made, or for a new one, of which `known` may say something already.
 * False when no session was opened: the artist is on a break, or has to say first what becomes of the old song.
 */
export function openSongCreator(resume = false, known: Partial<Session> = {}): boolean {
  if (!cvtCareerActionAllowed('studio')) return false;
  const draft = draftedSession();
  if (draft && !resume) {
    open('foundDraft', {
      text: 'You have an unfinished track in progress.',
      resume: () => open('openSongCreator', { resume: true }),
      startFresh: clearDraftAndOpen,
    });
    return false;
  }
  if (resume && !draft) showToast('Error', 'Draft not found. Starting fresh.', 'error');
  enterStudio(draft ?? { ...freshSession(), ...known }, draft !== null);
  return true;
}

/** The old song is given up for a new one. */
export function clearDraftAndOpen(): void {
  dropDraft();
  openSongCreator();
}

export function enterStudio(next: Session, resumes = false): void {
  session.set(next);
  visit.set(visit.value + 1);
  isResumed.set(resumes);
  step.set(1);
  open('studio-session');
}
