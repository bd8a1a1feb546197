import { showToast } from '../core/page';
import { timeCanPass } from '../core/passing-time';
import type { Career } from '../core/record/career';
import { NO_CAREER } from '../core/record/identity';
import { forgetWrittenChartWorld } from '../core/saving/chart-world-store';
import { clearFreeSlot } from '../core/saving/remove-career';
import { session } from '../core/saving/session';
import { mirrorMeta, NEW_CAREER, slotRegistry } from '../core/saving/slot-registry';
import { saveTrouble, tryStore } from '../core/saving/trouble';
import { appState, currentSlot, saveGlobalAppState } from '../core/slots/app-state';
import { replaceState, state } from '../core/state';
import { untilShown } from '../core/wait';
import { liesInFront } from '../shell/overlays/front';
import { LEVEL } from '../shell/overlays/levels';
import { closeModal } from '../shell/overlays/modal';
import { operationNotice } from '../shell/overlays/operation-notice';
import { switchView } from '../shell/router/switch-view';
import { resetChartWorld } from '../world/charts/build-world';
import { initChartData } from '../world/charts/seed';
import { hideLauncher, showLauncher } from './launcher/launcher';
import { mayBeLost, saveForLeaving } from './leave-unsaved';
import { loadSavedGame, loadVisualSettings } from './load-career';
import { imagineArtist } from './new-career/draft';
import { startingCareer } from './new-career/starting-career';
import { takeBootRead } from './read-device';
import { storeWaitingWeeks } from './timeline/capture';

/** Changes from one career to another without reloading the page. The running one is saved first. */

export function runningCareer(): Career | null {
  return session.isReady && state.name && state.name !== NO_CAREER ? state : null;
}

export async function openCareer(slot: number): Promise<void> {
  try {
    if (!(await isRunningCareerSafe())) {
      const trouble = saveTrouble.value;
      if (!trouble) throw new Error('The running career was not saved');
      if (!(await mayBeLost(trouble))) return;
    }
    await enterSlot(slot);
    const outcome = await loadSavedGame(...takeBootRead(slot));
    if (outcome === 'empty') await beginCreation(slot);
  } catch (error) {
    console.error('[CVT] the career was not opened', error);
    showToast('Load Failed', 'The career was not switched. Please retry.', 'error');
  }
  // Without a career, the launcher stays.
  if (runningCareer()) hideLauncher();
}

export async function createCareer(slot: number): Promise<void> {
  const isSafe = await isRunningCareerSafe();
  const trouble = saveTrouble.value;
  if (isSafe || (trouble && (await mayBeLost(trouble)))) await beginCreation(slot);
  else if (!trouble)
    showToast('Save Failed', 'Your current career could not be secured. Please retry.', 'error');
}

/** Opens the screen for a new career. The launcher stays until it has loaded. */
async function beginCreation(slot: number): Promise<void> {
  await timeCanPass();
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
  const isSafe = !runningCareer() || (await saveForLeaving());
  void storeWaitingWeeks();
  return isSafe;
}

/**
 * Prepares a free slot for a new career. This replaces the career in memory without saving it, so save it before. The
 * new one isn't stored until it is launched.
 */
export function createNewSlot(slot: number): void {
  appState.currentSlot = slot;
  Object.assign(session, { isReady: false, hasImages: false, hasChartWorld: false, isRendered: false });
  void tryStore();
  void clearFreeSlot(slot);

  replaceState(startingCareer(slot));
  resetChartWorld();
  initChartData();
  loadVisualSettings.run();

  const row = { slot, name: NEW_CAREER, genre: 'Pop', fans: 0, cash: 0, netWorth: 0, week: 1, avatar: null };
  mirrorMeta({ ...slotRegistry(), [slot]: row });

  switchView('create');
  imagineArtist();
}

const PATIENCE_MS = 9_000;
let isReturning = false;
/** While this is running, back and other cards have to wait. */
liesInFront(() => (isReturning ? { level: LEVEL.operationNotice, close() {}, runsToItsEnd: true } : null));

/** The player was warned about unsaved changes and has tapped again. */
let isInsisting = false;

/**
 * Returns to the launcher. The career stays open, and is saved first. If saving is impossible, the launcher opens
 * anyway, so that the player can free some space.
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
