import { state } from '../core/state';

/** How many things of the manager wait for the player: about the contract, and what they would like to do. */
export function managerQuestions(): number {
  const { managerId, needsContract, paused, raise, tasks } = state.management;
  if (!managerId) return 0;
  const pending = tasks.filter(({ status }) => status === 'pending').length;
  return pending + Number(needsContract || paused) + Number(raise !== null);
}
