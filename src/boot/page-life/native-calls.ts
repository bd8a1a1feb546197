import { acknowledgeFlush } from '../../platform/store/shells';
import { closeFrontmost } from '../../shell/overlays/front';
import { fetchGame, game } from '../the-game';

/**
 * What the native shells call on the page by name, from its first moment. Before the game is there nothing is unsaved,
 * and only the launcher's own sheets can be closed.
 */

/** The shell waits for the acknowledgement before it lets the page go, whatever became of the save. */
export async function flushSaveForNative(token?: string): Promise<true> {
  await game.value?.flushSaveNow();
  acknowledgeFlush(String(token ?? ''));
  return true;
}

/** The phone's back button. The shell would close the game over any other answer. */
export function handleAndroidBack(): true {
  try {
    stepBack();
  } catch (error) {
    console.error('The way back failed', error);
  }
  return true;
}

/** What lies in front goes first. From the game's own screens the way leads to the launcher, and not out of the page. */
export function stepBack(): true {
  if (!closeFrontmost()) game.value?.stepBack();
  return true;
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
