/*
 * Offers the interview actions that a test can try at random: accept, decline, give and share.
 * Each idea looks at the current state when it is asked, and has nothing to tap if there is no
 * request or appointment for it.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import {
  activeIntSession,
  answerInterview,
  isInterviewRunning,
  shareInterviewClip,
  startInterview,
} from './interview';
import { acceptInterview, declineInterview } from './invitations';

export const choices: Ideas = {
  'accept an interview': () => {
    const request = pick(state.interviews.requests);
    return request && { on: request.outlet.name, isOnce: true, tap: () => acceptInterview(request.id) };
  },
  'decline an interview': () => {
    // Passes in about half of the cases, so declining is offered less often than accepting.
    const request = chance(0.5) && pick(state.interviews.requests);
    return request && { on: request.outlet.name, isOnce: true, tap: () => declineInterview(request.id) };
  },
  'give an interview': () => {
    const meeting = pick(state.interviews.scheduled);
    const tap = () => {
      // The start can be refused, and then there is no session to answer.
      if (!startInterview(meeting!.id)) return;
      // Answers until the interview is over. The added undefined stands for giving no answer, so
      // that case is tried too.
      while (isInterviewRunning())
        answerInterview(pick([...activeIntSession.value!.question.answers, undefined]));
    };
    return meeting && { on: meeting.outlet.name, isOnce: true, tap };
  },
  'share an interview': () => ({ tap: shareInterviewClip }),
};
