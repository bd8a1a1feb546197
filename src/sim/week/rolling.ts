import { keepStillFor, session } from '../../core/saving/session';
import { onCareerReplaced } from '../../core/state';
import { currentView } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';

// A week ends with its career.
onCareerReplaced(() => {
  session.isWeekRunning = false;
});

const SHOWN_MS = 900;

/** The player can go on: on the dashboard, where nothing has taken the loader's place. */
export function stopRolling(): void {
  session.isWeekRunning = false;
  keepStillFor(SHOWN_MS);
  if (!currentView.value || currentView.value === 'loading') switchView('dashboard');
}
