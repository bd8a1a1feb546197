/*
 * Opens the interview hub on its invitations and answers them by their position in `requests`.
 * Each answer shifts the entries behind it, so positions must be read afresh afterwards.
 */
import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { state } from '../../core/state';
import { switchView } from '../../shell/router/switch-view';

/** The tab that the interview hub shows. */
export const interviewTab = live<'requests' | 'scheduled' | 'archive'>('requests');

export function openInterviewHub(): void {
  interviewTab.set('requests');
  switchView('interviews');
}

export function acceptInterview(index: number): void {
  const [request] = state.interviews.requests.splice(index, 1);
  // Nothing is scheduled or announced if the position is past the end.
  if (!request) return;
  state.interviews.scheduled.push(request);
  showToast('Accepted', 'Added to schedule.');
}

export function declineInterview(index: number): void {
  state.interviews.requests.splice(index, 1);
}
