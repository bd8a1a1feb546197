import { saveGame, updateUI } from '../../../core/page';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { atWork, hired, note } from '../manager';
import type { ManagerCategory, ManagerTask, ManagerWork } from '../record';
import type { ManagerProfile } from '../roster';
import { ABILITIES } from './abilities';
import { Unable } from './unable';

export const pendingTasks = (): ManagerTask[] =>
  state.management.tasks.filter(({ status }) => status === 'pending');

const taskWith = (key: string): ManagerTask | undefined =>
  state.management.tasks.find((task) => task.key === key && task.status === 'pending');

/** Prepares a task unless the same one exists. False if the player or the manager's tier rules out this kind of work. */
export function prepare<Category extends ManagerCategory>(
  category: Category,
  key: string,
  label: string,
  data: ManagerWork[Category],
): boolean {
  const { tasks, modes } = state.management;
  const isKnown = tasks.some((task) => task.key === key);
  const canDoIt = (hired()?.tier ?? 0) >= ABILITIES[category].tier;
  if (isKnown || !canDoIt || modes[category] === 'off') return isKnown;
  tasks.push({ category, key, label, data, status: 'pending', week: state.week } as ManagerTask);
  if (modes[category] === 'auto') run(key);
  return true;
}

/** Carries a task out. If it fails, the error is stored in the task, and others go on. */
export function run(key: string): boolean {
  const task = taskWith(key);
  const manager = atWork();
  if (!task || !manager) return false;
  try {
    task.result = done(task, manager);
  } catch (thrown) {
    task.error = reasonOf(thrown);
    if (thrown instanceof Unable && thrown.isTooLate) task.status = 'expired';
    note(`${task.label} — ${task.error}`);
    return false;
  }
  task.status = 'done';
  delete task.error;
  state.management.results.tasks += 1;
  note(`${task.label} — ${task.result}`);
  saveGame();
  return true;
}

function done(task: ManagerTask, manager: ManagerProfile): string {
  const ability = ABILITIES[task.category];
  if (ability.tier > manager.tier) {
    throw new Unable('Your manager does not have this capability.');
  }
  if (ability.isOfTheWeek && task.week !== state.week) {
    throw new Unable('This campaign request expired. Ask for a fresh plan.', true);
  }
  return ability.run(task as never, manager);
}

function reasonOf(thrown: unknown): string {
  if (thrown instanceof Unable || thrown instanceof Refusal) return thrown.message;
  console.error('[management] a task failed', thrown);
  return 'Something went wrong.';
}

/** Approves or declines a task. An approved one is carried out at once, and shows the reason if it fails. */
export function answerTask(key: string, isApproved: boolean): void {
  const task = taskWith(key);
  if (!task) return;
  if (isApproved) refuseUnread();
  if (isApproved) run(key);
  else {
    task.status = 'declined';
    note(`Declined task: ${task.label}`);
  }
  updateUI();
}
