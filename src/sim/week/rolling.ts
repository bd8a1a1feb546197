import { keepStillFor, session } from '../../core/saving/session';
import { onCareerReplaced } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { currentView } from '../../shell/router/path';
import { switchView } from '../../shell/router/switch-view';

// If another career is opened, the running week is cancelled.
onCareerReplaced(() => {
  session.isWeekRunning = false;
});

/** How far the week is, in percent. Nobody can measure it, so these are steps. */
export const progress = careerMemory(() => 0);

const SHOWN_MS = 900;

/** Lets the player go on. If no other screen has replaced the loading screen, the dashboard opens. */
export function stopRolling(): void {
  session.isWeekRunning = false;
  keepStillFor(SHOWN_MS);
  if (!currentView.value || currentView.value === 'loading') switchView('dashboard');
}
