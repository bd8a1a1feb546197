import { state } from '../../core/state';
import { log, type WeeklyEventLog } from '../../sim/week/week';
import { billMonth, closeRaiseReview } from './contract';
import { atWork, hired } from './manager';
import { ABILITIES } from './work/abilities';
import { preparePlan } from './work/plan';
import { pendingTasks, run } from './work/tasks';

/** How many weeks a task is remembered, so that the same one isn't prepared again. */
const MEMORY = 52;

/** The manager's week: first the salary, then new tasks, then those that need no approval. */
export function cvtManagerWeek(weeklyEventsLog: WeeklyEventLog): void {
  const { management, week } = state;
  const manager = hired();
  if (!manager || management.needsContract || management.lastWeek === week) return;
  management.lastWeek = week;
  for (const task of pendingTasks()) {
    if (ABILITIES[task.category].isOfTheWeek && task.week < week) task.status = 'expired';
  }
  if (!billMonth(weeklyEventsLog)) return;
  closeRaiseReview();
  if (atWork()) {
    preparePlan();
    for (const { category, key } of pendingTasks()) if (management.modes[category] === 'auto') run(key);
  }
  management.tasks = management.tasks.filter(
    (task) => task.status === 'pending' || task.week >= week - MEMORY,
  );
  log({ weeklyEventsLog }, 'info', `Management: ${manager.name} · ${management.morale}% morale.`);
}
