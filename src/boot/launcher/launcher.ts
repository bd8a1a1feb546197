import { live } from '../../core/live';
import { session } from '../../core/saving/session';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { dismissOperationNotice } from '../../shell/overlays/operation-notice';
import { revealGame } from '../resume-game';
import { auditLauncherCores } from './audit';
import { hydrateLauncherAvatars } from './avatars';
import { closeLauncherSheet } from './sheets';

/** The main menu lies over the game, with a career running beneath it or none. */
export const launcherShown = live(false);
export const isLauncherShown = (): boolean => launcherShown.value;
liesInFront(() => (launcherShown.value ? { level: LEVEL.launcher, close: returnToCareer } : null));

export function showLauncher(): void {
  dismissOperationNotice();
  launcherShown.set(true);
  void completeCards();
}

/** Back into the career that runs beneath. Without one there is nothing to go back to. */
function returnToCareer(): void {
  if (!session.isRendered) return;
  hideLauncher();
  revealGame();
}

export function hideLauncher(): void {
  closeLauncherSheet();
  launcherShown.set(false);
}

/** The registry is only a quick copy of the careers: what it has lost is looked up while the cards are on show. */
async function completeCards(): Promise<void> {
  try {
    await auditLauncherCores();
    await hydrateLauncherAvatars();
  } catch (error) {
    console.warn('[CVT] launcher slot audit failed', error);
  }
}
