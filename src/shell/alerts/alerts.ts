import { updateUI } from '../../core/page';
import type { Alert } from '../../core/record/press';
import { state } from '../../core/state';
import { confirmSheet } from '../overlays/question';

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
