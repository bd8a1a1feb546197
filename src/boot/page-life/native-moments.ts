import { updateUI } from '../../core/page';
import { flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { steps } from '../../core/steps';
import { wait } from '../../core/wait';
import { shrinkHiddenCanvases } from '../../platform/page-life';
import { endRecovery, isRecoveryPending } from '../../platform/splash';
import { confiningView } from '../../shell/features';
import { applyPerfMode, spareMemory } from '../../shell/performance/apply-perf-mode';
import { currentView, goBack, isInApp, mustStay } from '../../shell/router/path';
import { restoreView } from '../../shell/router/recovery-view';
import { switchView } from '../../shell/router/switch-view';
import { showLauncher } from '../launcher/launcher';

/** The game's reactions to events reported by native shells. */

/** Runs when the phone is short of memory. */
export const onMemoryPressure = steps('memory pressure');

/** The browser's way back: one step at a time, and from the first screen to the launcher. */
export function stepBack(): void {
  if (!goBack()) leadHome();
}

/** The way back of an Android phone: Home from every screen, and from there to the launcher. */
export function stepHome(): void {
  if (!mustStay()) leadHome();
}

function leadHome(): void {
  if (isOnItsWay()) return;
  const isAtHome = currentView.value === 'dashboard' && !isInApp();
  if (session.isReady && !isAtHome && !confiningView()) switchView('dashboard');
  else showLauncher();
}

/** The game is starting or plays an introduction. The next screen opens by itself. */
const isOnItsWay = (): boolean => !currentView.value || (session.isReady && !session.isRendered);

export function resume(): void {
  applyPerfMode();
  if (session.isReady) updateUI();
}

/** Frees memory, then saves the career, because the phone may close the game soon. */
export function freeMemory(): void {
  spareMemory();
  shrinkHiddenCanvases();
  onMemoryPressure.run();
  void flushSaveNow();
}

/** Reopens the last view after the shell has had to reload the page. */
export async function returnToLastView(): Promise<void> {
  for (let look = 0; look < 100 && isRecoveryPending(); look++) {
    if (session.isReady && session.isRendered) {
      // The week's review opens again by itself, in place of the dashboard.
      if (currentView.value !== 'summary') restoreView();
      endRecovery();
      return;
    }
    await wait(100);
  }
}
