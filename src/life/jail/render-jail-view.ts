import { notBuiltScreen } from '../../core/not-built';
import { switchView } from '../../shell/router/switch-view';

const openJail = notBuiltScreen('Jail');

/** Until there is a jail to sit in, the dashboard waits behind it: an artist in jail must not face an empty page. */
export function renderJailView(): void {
  switchView('dashboard');
  openJail();
}
