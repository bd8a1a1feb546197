import { session } from '../core/saving/session';
import { isCareerRow, slotRegistry } from '../core/saving/slot-registry';
import { tryStore } from '../core/saving/trouble';
import { currentSlot } from '../core/slots/app-state';
import { wait } from '../core/wait';
import { takeReloadTarget } from '../platform/reload';
import { hideSplash, isNativeRecovery } from '../platform/splash';
import { persistence } from '../platform/store/store';
import { isLauncherShown, showLauncher } from './launcher/launcher';
import { becomeTheOnlyPage } from './page-life/one-page';
import {
  careerFoundAtStart,
  dropEmptyCards,
  isStoreShut,
  loadAppStateFromNative,
  readCurrentCareer,
  takeBootRead,
} from './read-device';
import { fetchGame } from './the-game';

const SPLASH_MS = 1_200;

/**
 * From the opened page to the first screen. Everything is read while the splash stands; then the player is in the
 * career that the page was reopened for, or among all of theirs.
 */
export async function startGame(): Promise<void> {
  const isRecovered = isNativeRecovery();
  const target = takeReloadTarget();
  // Whoever comes back for a career waits for the game as well.
  if (isRecovered || target) fetchGameAhead();
  await Promise.all([readEverything().then(fetchGameAhead), wait(SPLASH_MS)]);
  // Of two pages that were opened at once only one goes on. Looking into the store would take the game over again.
  if (session.isTakenOver) {
    hideSplash();
    return;
  }
  // What a native shell could not read in time must not be written over because of a question.
  if (!persistence.isNative()) void tryStore();
  if (isStoreShut.value) void readOnceOpen();
  const isOpen = (isRecovered || target === currentSlot()) && (await enterCareer());
  hideSplash();
  if (!isOpen) showLauncher();
}

/** Most are still looking at the splash, and the line is free. A failure is met where the game is needed. */
function fetchGameAhead(): void {
  if (!session.isTakenOver) fetchGame().catch(() => {});
}

const NEXT_LOOK_MS = 5_000;

/** Whoever has begun a career meanwhile plays it to the end of the page: its slot may be another career's. */
async function readOnceOpen(): Promise<void> {
  while (isStoreShut.value) {
    await wait(NEXT_LOOK_MS);
    if (session.isTakenOver) return;
    if (isLauncherShown() && !session.isReady) await inTurn(READING);
  }
  void tryStore();
}

const READING = [loadAppStateFromNative, readCurrentCareer, dropEmptyCards];
const readEverything = () => inTurn([becomeTheOnlyPage, ...READING]);

/** Whatever fails here, the splash goes: the launcher looks into the slots again. */
async function inTurn(steps: readonly (() => Promise<void>)[]): Promise<void> {
  for (const step of steps) {
    if (session.isTakenOver) return;
    try {
      await step();
    } catch (error) {
      console.warn('The start went on without one of its steps', error);
    }
  }
}

async function enterCareer(): Promise<boolean> {
  const slot = currentSlot();
  // A career that is known but was not found is worth more tries.
  if (!careerFoundAtStart() && !isCareerRow(slotRegistry()[slot])) return false;
  try {
    const { loadSavedGame } = await fetchGame();
    return (await loadSavedGame(...takeBootRead(slot))) === 'ready';
  } catch (error) {
    console.error('The career could not be opened', error);
    return false;
  }
}
