import { currentSlot } from '../core/saving/app-state';
import { session } from '../core/saving/session';
import { wait } from '../core/wait';
import { hideSplash, isNativeRecovery } from '../platform/splash';
import { tabMemory } from '../platform/tab-memory';
import { AUTO_ENTER } from './auto-enter';
import { showLauncher } from './launcher/launcher';
import { isExpected, loadSavedGame } from './load-career';
import { becomeTheOnlyPage } from './page-life/one-page';
import {
  careerFoundAtStart,
  dropEmptyCards,
  loadAppStateFromNative,
  readCurrentCareer,
  takeBootRead,
} from './read-device';

const SPLASH_MS = 1_200;

/**
 * From the opened page to the first screen. Everything is read while the splash stands; then the player is in the
 * career that the page was reopened for, or among all of theirs.
 */
export async function startGame(): Promise<void> {
  await Promise.all([readEverything(), wait(SPLASH_MS)]);
  // Of two pages that were opened at once only one goes on. Looking into the store would take the game over again.
  if (session.isTakenOver) {
    hideSplash();
    return;
  }
  const isOpen = isReopened() && (await enterCareer());
  hideSplash();
  if (!isOpen) showLauncher();
}

/** Whatever fails here, the splash goes: the launcher looks into the slots again. */
async function readEverything(): Promise<void> {
  for (const step of [becomeTheOnlyPage, loadAppStateFromNative, readCurrentCareer, dropEmptyCards]) {
    if (session.isTakenOver) return;
    try {
      await step();
    } catch (error) {
      console.warn('The start went on without one of its steps', error);
    }
  }
}

/** The mark counts once, whatever it says. */
function isReopened(): boolean {
  const marked = tabMemory.get(AUTO_ENTER);
  tabMemory.remove(AUTO_ENTER);
  return isNativeRecovery() || (marked !== null && Number.parseInt(marked, 10) === currentSlot());
}

async function enterCareer(): Promise<boolean> {
  const slot = currentSlot();
  // A career that is known but was not found is worth more tries.
  if (!careerFoundAtStart() && !isExpected(slot)) return false;
  try {
    return (await loadSavedGame(...takeBootRead(slot))) === 'ready';
  } catch (error) {
    console.error('The career could not be opened', error);
    return false;
  }
}
