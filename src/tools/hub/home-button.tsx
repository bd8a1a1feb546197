import { switchView } from '../../shell/router/switch-view';
import { HeaderButton } from '../../ui/header-button';

/** Leads from a tool straight to the dashboard. */
export const HomeButton = () => (
  <HeaderButton icon="house" label="Return to game" onClick={() => switchView('dashboard')} />
);
