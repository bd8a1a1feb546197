import { showToast, updateUI } from '../core/page';
import { state } from '../core/state';
import { steps } from '../core/steps';
import { renderJailView } from '../life/jail/render-jail-view';
import { switchView } from '../shell/router/switch-view';
import { repairFreeCareer, repairOldCareer } from './old-careers/repair-old-career';

/** Applies what the career chose about its looks. */
export const loadVisualSettings = steps('visual settings');

/** The last step of every load: an older career is brought up to the present rules, then it is shown. */
export function resumeGame(): void {
  try {
    repairOldCareer();
    if (!state.jail.active) repairFreeCareer();
  } catch (error) {
    console.error('resumeGame failed on load', error);
  }
  if (!state.jail.active) {
    updateUI();
    showToast('Welcome Back', `Loaded ${state.name}'s career.`, 'info');
  }
  revealGame();
  loadVisualSettings.run();
}

/** Shows the running career: the jail when it is there, otherwise the dashboard. */
export function revealGame(): void {
  if (state.jail.active) renderJailView();
  else switchView('dashboard');
}
