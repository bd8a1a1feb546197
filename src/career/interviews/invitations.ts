/*
 * Answers invitations by id: both answers take the request out of `requests` through one helper,
 * and accepting also queues it in `scheduled`.
 */
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import type { InterviewRequest } from './record';

export function acceptInterview(id: number): void {
  const request = takeRequest(id);
  // A second tap on the same invitation ends here, without a duplicate or a toast.
  if (!request) return;
  state.interviews.scheduled.push(request);
  showToast('Accepted', 'Added to schedule.');
  updateUI();
}

export function declineInterview(id: number): void {
  takeRequest(id);
  updateUI();
}

function takeRequest(id: number): InterviewRequest | undefined {
  const { requests } = state.interviews;
  const request = requests.find((each) => each.id === id);
  // The check matters: without it, `indexOf` would give -1 for a missing request, and `splice`
  // would remove the last invitation instead.
  if (request) requests.splice(requests.indexOf(request), 1);
  return request;
}

export type HubTab = 'requests' | 'scheduled' | 'archive';

/** The open tab. */
export const interviewTab = careerMemory<HubTab>(() => 'requests');
