import { live } from '../../core/live';
import { session } from '../../core/saving/session';
import { nextFrame } from '../../platform/frames';
import { liesInFront } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { dismissOperationNotice } from '../../shell/overlays/operation-notice';
import { fetchGame, game } from '../the-game';
import { auditLauncherCores } from './audit';
import { closeLauncherSheet } from './sheets';

/** True while the launcher is shown. A career may be open behind it. */
export const launcherShown = live(false);
export const isLauncherShown = (): boolean => launcherShown.value;
liesInFront(() => (launcherShown.value ? { level: LEVEL.launcher, close: returnToCareer } : null));

export function showLauncher(): void {
  dismissOperationNotice();
  launcherShown.set(true);
  // Show the cards first, and load the rest while the player looks at them.
  nextFrame(() => void completeCards());
}

function returnToCareer(): void {
  if (!session.isRendered) return;
  hideLauncher();
  game.value?.revealGame();
}

export function hideLauncher(): void {
  closeLauncherSheet();
  launcherShown.set(false);
}

/**
 * Cards are stored separately from careers and can get lost. This restores missing ones while the launcher is shown.
 */
async function completeCards(): Promise<void> {
  try {
    const [{ findPortraits }] = await Promise.all([fetchGame(), auditLauncherCores()]);
    await findPortraits();
  } catch (error) {
    console.warn('[CVT] the launcher stays as it is', error);
  }
}
