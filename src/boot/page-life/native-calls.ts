import { acknowledgeFlush } from '../../platform/store/shells';
import { closeFrontmost, frontmost } from '../../shell/overlays/front';
import { LEVEL } from '../../shell/overlays/levels';
import { toast } from '../../shell/overlays/toast';
import { fetchGame, game } from '../the-game';

/**
 * Functions that native shells call by name, available from the start. Until the game has loaded, there is nothing to
 * save, and only the launcher's sheets can be closed.
 */

/**
 * Saves the career for the shell, and always reports back, because the shell waits for that before it closes the page.
 */
export async function flushSaveForNative(token?: string): Promise<true> {
  await game.value?.flushSaveNow();
  acknowledgeFlush(String(token ?? ''));
  return true;
}

/** Called by the back button of an Android phone. Always returns true, or the shell would close the game. */
export function handleAndroidBack(): true {
  try {
    if (!closesSomething()) game.value?.stepHome();
  } catch (error) {
    console.error('The way back failed', error);
  }
  return true;
}

/**
 * The browser's back button. From the game's main screens, it goes back to the launcher. False if nothing is open there:
 * then the player wants to leave the page.
 */
export function stepBack(): boolean {
  if (frontmost()?.level === LEVEL.launcher) return false;
  if (!closesSomething()) game.value?.stepBack();
  return true;
}

/** Any press closes the notice, so the way back does, too. What it saves on the way may bring another one. */
function closesSomething(): boolean {
  toast.set(null);
  return closeFrontmost();
}

export function handleNativeResume(): true {
  game.value?.resume();
  return true;
}

export function handleNativeMemoryPressure(): void {
  game.value?.freeMemory();
}

export async function cvtRestoreRecoveredSession(): Promise<void> {
  await (await fetchGame()).returnToLastView();
}
