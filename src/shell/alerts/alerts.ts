import { updateUI } from '../../core/page';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { confirmSheet } from '../overlays/question';
import { currentView, switchView } from '../router/switch-view';
import type { ViewName } from '../router/views';

let previousView: ViewName = 'dashboard';

/** Opens the history of notices. */
export function renderAlertsScreen(): void {
  if (currentView.value !== 'alerts') previousView = currentView.value || 'dashboard';
  switchView('alerts');
}

export function leaveAlerts(): void {
  switchView(previousView);
}

export function clearAlerts(): void {
  const clear = () => {
    state.alerts = [];
    updateUI();
  };
  confirmSheet('Clear all notifications? This cannot be undone.', clear, {
    title: 'Clear All?',
    yesLabel: 'Clear All',
  });
}

/** Notices about letters and offers lead to the inbox, where they are answered. */
export function speaksOfMail({ title, msg }: Alert): boolean {
  return /mail|invite|collab|feature/i.test(`${title} ${msg}`);
}
