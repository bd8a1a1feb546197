import { switchView } from '../../shell/router/switch-view';
import { Icon } from '../../ui/icon';

/** Leads from a tool straight to the dashboard. */
export const HomeButton = () => (
  <button
    type="button"
    aria-label="Return to game"
    class="finger grid size-11 place-items-center text-[17px] text-ink-2 active:text-ink"
    onClick={() => switchView('dashboard')}
  >
    <Icon name="house" />
  </button>
);
