import { updateUI } from '../../core/page';
import { flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { steps } from '../../core/steps';
import { wait } from '../../core/wait';
import { shrinkHiddenCanvases } from '../../platform/page-life';
import { endRecovery, isRecoveryPending } from '../../platform/splash';
import { toast } from '../../shell/overlays/toast';
import { applyPerfMode, spareMemory } from '../../shell/performance/apply-perf-mode';
import { currentView, goBack } from '../../shell/router/path';
import { restoreView } from '../../shell/router/recovery-view';
import { switchView } from '../../shell/router/switch-view';
import { showLauncher } from '../launcher/launcher';

/** The game's part in what the native shells tell the page. */

/** What subsystems do when the phone is short of memory. */
export const onMemoryPressure = steps('memory pressure');

/** Away with whatever lies in front; then to the dashboard, and from there to the launcher. */
export function stepBack(): void {
  // Like any other press.
  toast.set(null);
  if (goBack() || isOnItsWay()) return;
  if (session.isReady && currentView.value !== 'dashboard' && !state.jail.active) switchView('dashboard');
  else showLauncher();
}

/** The game is starting, or a new career is being introduced: what comes next shows itself. */
const isOnItsWay = (): boolean => !currentView.value || (session.isReady && !session.isRendered);

export function resume(): void {
  applyPerfMode();
  if (session.isReady) updateUI();
}

/** Memory is given back first, then the career is saved: the phone may end the game next. */
export function freeMemory(): void {
  spareMemory();
  shrinkHiddenCanvases();
  onMemoryPressure.run();
  void flushSaveNow();
}

/** After the shell had to reopen the page: back to where the player was, once the career is there. */
export async function returnToLastView(): Promise<void> {
  for (let look = 0; look < 100 && isRecoveryPending(); look++) {
    if (session.isReady && session.isRendered) {
      if (!state.jail.active) restoreView();
      endRecovery();
      return;
    }
    await wait(100);
  }
}
