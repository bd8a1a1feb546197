import { notBuiltScreen } from '../../core/not-built';
import { switchView } from '../../shell/router/switch-view';

const openJail = notBuiltScreen('Jail');

/**
 * Opens the jail in front of the dashboard. As long as the jail isn't built, the player then at least sees the
 * dashboard.
 */
export function renderJailView(): void {
  switchView('dashboard');
  openJail();
}
