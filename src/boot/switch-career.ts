import { showToast } from '../core/page';
import type { Career } from '../core/record/career';
import { NO_CAREER } from '../core/record/identity';
import { orRefuse } from '../core/refusal';
import { forgetWrittenChartWorld } from '../core/saving/chart-world-store';
import { flushSaveNow } from '../core/saving/save-game';
import { session } from '../core/saving/session';
import { mirrorMeta, NEW_CAREER, slotRegistry } from '../core/saving/slot-registry';
import { saveTrouble, tryStore } from '../core/saving/trouble';
import { appState, currentSlot, saveGlobalAppState } from '../core/slots/app-state';
import { replaceState, state } from '../core/state';
import { untilShown, wait } from '../core/wait';
import { liesInFront } from '../shell/overlays/front';
import { LEVEL } from '../shell/overlays/levels';
import { closeModal } from '../shell/overlays/modal';
import { operationNotice } from '../shell/overlays/operation-notice';
import { switchView } from '../shell/router/switch-view';
import { resetChartWorld } from '../world/charts/build-world';
import { initChartData } from '../world/charts/seed';
import { hideLauncher, showLauncher } from './launcher/launcher';
import { mayBeLost } from './leave-unsaved';
import { loadSavedGame, loadVisualSettings } from './load-career';
import { CreateScreen } from './new-career/create-screen';
import { randomizeArtistIdentity, switchCreateStep } from './new-career/draft';
import { startingCareer } from './new-career/starting-career';
import { takeBootRead } from './read-device';

/** From one career to another without a new page. The running one is left only when it is safe. */

/** The career in play; null before one is. */
export function runningCareer(): Career | null {
  return session.isReady && state.name && state.name !== NO_CAREER ? state : null;
}

export async function openCareer(slot: number): Promise<void> {
  try {
    if (!(await isRunningCareerSafe())) {
      const trouble = saveTrouble.value;
      if (!trouble) throw new Error('The running career was not saved');
      if (!(await mayBeLost(trouble.since))) return;
    }
    await enterSlot(slot);
    const outcome = await loadSavedGame(...takeBootRead(slot));
    if (outcome === 'empty') await beginCreation(slot);
  } catch (error) {
    console.error('[CVT] the career was not opened', error);
    showToast('Load Failed', 'The career was not switched. Please retry.', 'error');
  }
  // Without a career there is nothing behind the launcher.
  if (runningCareer()) hideLauncher();
}

export async function createCareer(slot: number): Promise<void> {
  const isSafe = await isRunningCareerSafe();
  const trouble = saveTrouble.value;
  if (isSafe || (trouble && (await mayBeLost(trouble.since)))) await beginCreation(slot);
  else if (!trouble)
    showToast('Save Failed', 'Your current career could not be secured. Please retry.', 'error');
}

/** The launcher stays until there is something behind it. */
async function beginCreation(slot: number): Promise<void> {
  await orRefuse(CreateScreen.fetch());
  createNewSlot(slot);
  hideLauncher();
}

async function enterSlot(slot: number): Promise<void> {
  if (currentSlot() !== slot) {
    appState.currentSlot = slot;
    await saveGlobalAppState();
  }
  Object.assign(session, { isReady: false, isRendered: false, hasImages: false, hasChartWorld: false });
  forgetWrittenChartWorld();
}

async function isRunningCareerSafe(): Promise<boolean> {
  return !runningCareer() || (await saveForLeaving());
}

const KNOWN_TROUBLE_MS = 3_000;

/** Where nothing has arrived for some time, nobody waits until the store has given up once more. */
function saveForLeaving(): Promise<boolean> {
  const saved = flushSaveNow().catch(() => false);
  return saveTrouble.value ? Promise.race([saved, wait(KNOWN_TROUBLE_MS).then(() => false)]) : saved;
}

/**
 * Opens the creation of a career in a free slot. The career in memory is replaced, not saved: flush it first.
 * Nothing of the new one is stored before its launch.
 */
export function createNewSlot(slot: number): void {
  appState.currentSlot = slot;
  Object.assign(session, { isReady: false, hasImages: false, hasChartWorld: false, isRendered: false });
  void tryStore();

  replaceState(startingCareer(slot));
  resetChartWorld();
  initChartData();
  loadVisualSettings.run();

  const row = { slot, name: NEW_CAREER, genre: 'Pop', fans: 0, cash: 0, netWorth: 0, week: 1, avatar: null };
  mirrorMeta({ ...slotRegistry(), [slot]: row });

  switchView('create');
  switchCreateStep(1);
  randomizeArtistIdentity();
}

const PATIENCE_MS = 9_000;
let isReturning = false;
/** What comes meanwhile waits until the player is back in the career. */
liesInFront(() => (isReturning ? { level: LEVEL.operationNotice, close() {}, runsToItsEnd: true } : null));

/** The player was asked to tap again, and does. */
let isInsisting = false;

/**
 * From the running career to all careers. It stays open beneath them, and is safe before they are shown. While nothing can
 * be saved they are shown as well: there the player makes room.
 */
export async function returnToMainMenu(): Promise<void> {
  if (isReturning) return;
  isReturning = true;
  operationNotice('Opening Main Menu', 'Saving this career and updating its slot card…', 'working');
  const reminder = setInterval(() => {
    operationNotice('Still Saving', 'Finishing the career, artwork and slot-card checkpoint…', 'working');
  }, PATIENCE_MS);
  closeModal();

  await untilShown();
  const isSafe = await saveForLeaving();
  clearInterval(reminder);
  const isOpen = isSafe || saveTrouble.value !== null || isInsisting;
  if (isOpen) showLauncher();
  else {
    operationNotice('Save Failed', 'Your previous save is protected. Please tap Main Menu again.', 'error');
  }
  isInsisting = !isOpen;
  isReturning = false;
}
