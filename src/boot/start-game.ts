import { currentSlot } from '../core/saving/current-slot';
import { updateRegistry } from '../core/saving/slot-registry';
import { wait } from '../core/wait';
import { hideSplash, isNativeRecovery } from '../platform/splash';
import { androidShell } from '../platform/store/shells';
import { tabMemory } from '../platform/tab-memory';
import { AUTO_ENTER } from './auto-enter';
import { careerFoundAtStart, readCurrentCareer, takeBootRead } from './boot-read';
import { showLauncher } from './launcher/launcher';
import { isExpected, loadSavedGame } from './load-career';
import { becomeTheOnlyPage } from './page-life/one-page';
import { loadAppStateFromNative } from './read-device';

const SPLASH_MS = 1_200;

/**
 * From the opened page to the first screen. Everything is read while the splash stands; then the player is in the
 * career that the page was reopened for, or among all of theirs.
 */
export async function startGame(): Promise<void> {
  await Promise.all([readEverything(), wait(SPLASH_MS)]);
  dropOrphanedRow();
  const isOpen = isReopened() && (await enterCareer());
  hideSplash();
  if (!isOpen) showLauncher();
}

async function readEverything(): Promise<void> {
  await becomeTheOnlyPage();
  try {
    await loadAppStateFromNative();
  } catch (error) {
    console.warn('appState load failed', error);
  }
  await readCurrentCareer();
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

/** The Android store answers for good at the first reading: a row without its career has nothing left behind it. */
function dropOrphanedRow(): void {
  const slot = currentSlot();
  if (!androidShell() || careerFoundAtStart() || !isExpected(slot)) return;
  void updateRegistry((rows) => {
    delete rows[slot];
  });
}
