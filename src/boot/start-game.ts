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
/** On a very slow network, English is better than waiting longer. */
const LANGUAGE_MS = 6_000;

/**
 * Starts the game. The splash is shown while everything is read, and until the game speaks the player's language. Then
 * either the launcher opens or, after a reload, the last career.
 */
export async function startGame(isSpoken: Promise<void> = Promise.resolve()): Promise<void> {
  const isRecovered = isNativeRecovery();
  const target = takeReloadTarget();
  // The player expects to return to a career, which needs the rest of the game.
  if (isRecovered || target) fetchGameAhead();
  const isReadable = Promise.race([isSpoken, wait(LANGUAGE_MS)]);
  await Promise.all([readEverything().then(fetchGameAhead), wait(SPLASH_MS), isReadable]);
  // If two pages were opened at the same time, this one stops here. Reading the store would take over the game again.
  if (session.isTakenOver) {
    hideSplash();
    return;
  }
  // Not with a native shell: if it was too slow to answer, this test could overwrite something.
  if (!persistence.isNative()) void tryStore();
  if (isStoreShut.value) void readOnceOpen();
  const isOpen = (isRecovered || target === currentSlot()) && (await enterCareer());
  hideSplash();
  if (isOpen) return;
  showLauncher();
}

/** Loads the rest of the game during the splash. If this fails, it is tried again when needed. */
function fetchGameAhead(): void {
  if (!session.isTakenOver) fetchGame().catch(() => {});
}

const NEXT_LOOK_MS = 5_000;

/**
 * Waits until the store opens, and then reads the careers. If the player has started a new one in the meantime, this
 * stops: its slot may be taken.
 */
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

/** Runs the steps one after another. If one fails, the next ones still run, and the launcher checks the slots later. */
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
  // There is a card for this slot but no career was found, so try again.
  if (!careerFoundAtStart() && !isCareerRow(slotRegistry()[slot])) return false;
  try {
    const { loadSavedGame } = await fetchGame();
    return (await loadSavedGame(...takeBootRead(slot))) === 'ready';
  } catch (error) {
    console.error('The career could not be opened', error);
    return false;
  }
}
