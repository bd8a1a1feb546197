import { state } from '../../core/state';

/** How many questions the manager has for the player: about their contract, and about tasks that they suggest. */
export function managerQuestions(): number {
  const { managerId, needsContract, paused, raise, tasks } = state.management;
  if (!managerId) return 0;
  const pending = tasks.filter(({ status }) => status === 'pending').length;
  return pending + Number(needsContract || paused) + Number(raise !== null);
}
