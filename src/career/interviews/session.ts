/*
 * Holds the interview session and posts a clip that names its outlet. Sharing reads the session
 * without changing it, so it works during an interview and after it, until the session is cleared
 * or replaced.
 */
import { addPostToFeed } from '../../common/posts';
import { live } from '../../core/live';
import { showToast } from '../../core/page';
import type { InterviewRequest } from '../../core/record/stage';
import { state } from '../../core/state';

export interface InterviewSession {
  data: InterviewRequest;
  qIndex: number;
  score: number;
  buzzGained: number;
  fansGained: number;
  history: unknown[];
}

/** The running interview, and the last one until the next begins. */
export const activeIntSession = live<InterviewSession | null>(null);

/** Every tap posts again. */
export function shareInterviewClip(): void {
  const session = activeIntSession.value;
  // Without a session there is no outlet to mention, so the tap does nothing.
  if (!session) return;
  const { name } = session.data.outlet;
  addPostToFeed(state.name, `Just had a chat with ${name}. Watch the full interview now! 🎥`);
  showToast('Shared', 'Posted to feed.');
}
