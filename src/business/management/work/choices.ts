import { updateUI } from '../../../core/page';
import type { ManagerCategory, ManagerGoal, ManagerMode } from '../../../core/record/manager';
import { state } from '../../../core/state';
import { hired } from '../manager';
import { ABILITIES } from './abilities';
import { targetWith } from './campaign-target';

/** Decides whether the manager may do this kind of work. Applies from next week on. */
export function setMode(category: ManagerCategory, mode: ManagerMode): void {
  if (ABILITIES[category].tier > (hired()?.tier ?? 0)) return;
  state.management.modes[category] = mode;
  updateUI();
}

export function setGoal(goal: ManagerGoal): void {
  state.management.goal = goal;
  updateUI();
}

export function setFocus(key: string): void {
  if (!targetWith(key)) return;
  state.management.target = key;
  updateUI();
}
