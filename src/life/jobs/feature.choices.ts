/*
 * Offers two random moves to the tests: taking a listed job, and leaving the current one.
 */
import type { Ideas } from '../../../testing/choice';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { answer, question } from '../../shell/overlays/question';
import { acceptJob, quitJob } from './jobs';

export const choices: Ideas = {
  'take a job': () => {
    const job = pick(state.availableJobs);
    return job && { on: job.name, isOnce: true, tap: () => acceptJob(job.id) };
  },
  'leave the job': () => {
    // quitJob has to run first, as the answer goes to the question that is open afterwards.
    const tap = () => {
      quitJob();
      return answer(question.value!, true);
    };
    return state.job && chance(0.3) && { on: state.job.name, tap };
  },
};
