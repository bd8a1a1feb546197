/*
 * Stores the player's instructions for the manager in the management record and gives a sentence
 * of advice in return. The setters change one field and then call updateUI(). Those that can be
 * refused return silently and leave the record as it was.
 */
import { updateUI } from '../../core/page';
import type { ManagerCategory, ManagerGoal, ManagerMode } from '../../core/record/manager';
import { state } from '../../core/state';
import { ABILITIES } from './abilities';
import { canWorkOn, focus, targetWith } from './campaign-target';
import { hired } from './manager';

/** What the player may leave to the manager. It holds from the next week on. */
export function setMode(category: ManagerCategory, mode: ManagerMode): void {
  // Without a manager the tier counts as 0, so any ability that needs tier 1 or more stays
  // unchanged.
  if (ABILITIES[category].tier > (hired()?.tier ?? 0)) return;
  state.management.modes[category] = mode;
  updateUI();
}

export function setGoal(goal: ManagerGoal): void {
  state.management.goal = goal;
  updateUI();
}

export function setFocus(key: string): void {
  // An unknown key keeps the previous focus.
  if (!targetWith(key)) return;
  state.management.target = key;
  updateUI();
}

/** What the manager thinks the player should do next. */
export function advice(): string {
  const target = focus();
  if (!target) return 'Create a song or album, then choose it as your campaign focus.';
  if (!canWorkOn(target)) {
    return 'Album campaigns need a Campaign Director or Executive Manager. Choose a song with your current manager.';
  }
  // Low morale goes before campaign tips, because a departure would end the campaigns too.
  if (state.management.morale <= 40) {
    return 'Your manager’s morale is low. Resolve salary reviews and unpaid salary to avoid a departure.';
  }
  const { title, status } = target.work;
  return status === 'released'
    ? `Keep ${title} visible with a coordinated campaign. Promotion increases hype, not guaranteed streams or awards.`
    : `Build anticipation for ${title} before release. Campaigns can increase hype and pre-release demand.`;
}
