import { live } from '../../core/live';
import { session } from '../../core/saving/session';
import { nextFrame } from '../../platform/frames';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { dismissOperationNotice } from '../../shell/overlays/operation-notice';
import { fetchGame, game } from '../the-game';
import { auditLauncherCores } from './audit';
import { closeLauncherSheet } from './sheets';

/** The main menu lies over the game, with a career running beneath it or none. */
export const launcherShown = live(false);
export const isLauncherShown = (): boolean => launcherShown.value;
liesInFront(() => (launcherShown.value ? { level: LEVEL.launcher, close: returnToCareer } : null));

export function showLauncher(): void {
  dismissOperationNotice();
  launcherShown.set(true);
  // The cards come first; while the player looks at them, everything else arrives.
  nextFrame(() => void completeCards());
}

/** Back into the career that runs beneath. Without one there is nothing to go back to. */
function returnToCareer(): void {
  if (!session.isRendered) return;
  hideLauncher();
  game.value?.revealGame();
}

export function hideLauncher(): void {
  closeLauncherSheet();
  launcherShown.set(false);
}

/** The registry is only a quick copy of the careers: what it has lost is looked up while the cards are on show. */
async function completeCards(): Promise<void> {
  try {
    const [{ findPortraits }] = await Promise.all([fetchGame(), auditLauncherCores()]);
    await findPortraits();
  } catch (error) {
    console.warn('[CVT] the launcher stays as it is', error);
  }
}
