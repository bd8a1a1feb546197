/*
 * Describes the moves around a manager that a test player can make. Each entry looks at the
 * current career and returns either something falsy, when the move doesn't apply, or an object
 * whose `tap` carries it out. Fields such as `price` and `isOnce` tell the caller about the move
 * before it is made.
 */
import type { Ideas } from '../../../testing/choice';
import { AWARD_SHOWS } from '../../career/awards/award-shows.data';
import type { Price } from '../../common/price';
import { chance, pick } from '../../core/chance';
import { state } from '../../core/state';
import { answerRaise, dismiss, firstMonthOf, hire, monthlySalary, payOverdue } from './contract';
import { hired } from './manager';
import { MANAGER_CATEGORIES } from './record';
import { ROSTER } from './roster';
import { targets } from './work/campaign-target';
import { askForPlan, setFocus, setGoal, setMode } from './work/plan';
import { answerTask, pendingTasks } from './work/tasks';

export const choices: Ideas = {
  'hire a manager': () => {
    const manager = pick(ROSTER)!;
    return { on: manager.name, price: firstMonthOf(manager), isOnce: true, tap: () => hire(manager.id) };
  },
  // The manager may pay award fees at once, if allowed. The ledger leaves them out.
  'ask for a plan': () => hired() && { price: { bookedAs: 'nowhere' }, earns: true, tap: askForPlan },
  'decide about a task': () => {
    // With no pending task there is nothing to answer, so the move is left out.
    const task = pick(pendingTasks());
    if (!task) return;
    // `show` is false for other categories and undefined for an unknown id. Both lead to a price
    // of 0.
    const show = task.category === 'awards' && AWARD_SHOWS.find(({ id }) => id === task.data.id);
    const price: Price = { cash: show ? show.cost : 0, bookedAs: 'nowhere' };
    return { on: task.label, price, isOnce: true, tap: () => answerTask(task.key, chance(0.8)) };
  },
  'change what the manager does alone': () => {
    const category = pick(MANAGER_CATEGORIES)!;
    // The mode is drawn inside `tap`, so it may turn out to be the one already set.
    return hired() && { on: category, tap: () => setMode(category, pick(['off', 'ask', 'auto'])) };
  },
  'choose what the manager works on': () => {
    // Without a manager or a target this is falsy, which the next line passes on.
    const target = hired() && pick(targets());
    return target && { on: target.key, tap: () => setFocus(target.key) };
  },
  'set a goal': () => hired() && { tap: () => setGoal(pick(['hype', 'balanced'])) },
  'answer to a raise': () => state.management.raise && { tap: () => answerRaise(chance(0.6)) },
  'pay the manager late': () =>
    state.management.paused && { price: monthlySalary(), isOnce: true, tap: payOverdue },
  'part with the manager': () => hired() && chance(0.1) && { isOnce: true, tap: dismiss },
};
