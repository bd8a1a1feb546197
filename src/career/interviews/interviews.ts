/*
 * Keeps the open tab of the interview hub and the current interview session, and changes the lists
 * in `state.interviews`. Invitations are addressed by their position in `requests`, so an index is
 * valid only until the list changes. Accepting moves an entry to the end of `scheduled`, and
 * declining just drops it.
 */
import { addPostToFeed } from '../../common/posts';
import { live } from '../../core/live';
import { showToast } from '../../core/page';
import type { InterviewRequest } from '../../core/record/stage';
import { state } from '../../core/state';
import { switchView } from '../../shell/router/switch-view';

/** The tab that the interview hub shows. */
export const interviewTab = live<'requests' | 'scheduled' | 'archive'>('requests');

export function openInterviewHub(): void {
  // Set before the view changes, so the hub opens on the invitations whatever tab was used last.
  interviewTab.set('requests');
  switchView('interviews');
}

export function acceptInterview(index: number): void {
  const [request] = state.interviews.requests.splice(index, 1);
  // An index past the end removes nothing and leaves `request` undefined, so no toast appears.
  if (!request) return;
  state.interviews.scheduled.push(request);
  showToast('Accepted', 'Added to schedule.');
}

export function declineInterview(index: number): void {
  state.interviews.requests.splice(index, 1);
}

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
  // Before the first interview there is no outlet to name.
  if (!session) return;
  const { name } = session.data.outlet;
  addPostToFeed(state.name, `Just had a chat with ${name}. Watch the full interview now! 🎥`);
  showToast('Shared', 'Posted to feed.');
}
