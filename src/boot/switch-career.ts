import { showToast } from '../core/page';
import type { Career } from '../core/record/career';
import { NO_CAREER } from '../core/record/identity';
import { appState, currentSlot, saveGlobalAppState } from '../core/saving/app-state';
import { forgetWrittenChartWorld } from '../core/saving/chart-world-store';
import { flushSaveNow } from '../core/saving/save-game';
import { session } from '../core/saving/session';
import { state } from '../core/state';
import { CreateView } from './feature';
import { hideLauncher } from './launcher/launcher';
import { loadSavedGame } from './load-career';
import { createNewSlot } from './new-career/create-new-slot';
import { takeBootRead } from './read-device';
import { orRefuse } from './the-game';

/** From one career to another without a new page. The running one is left only when it is safe. */

/** The career in play; null before one is. */
export function runningCareer(): Career | null {
  return session.isReady && state.name && state.name !== NO_CAREER ? state : null;
}

export async function openCareer(slot: number): Promise<void> {
  try {
    if (!(await isRunningCareerSafe())) throw new Error('The running career was not saved');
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
  if (await isRunningCareerSafe()) await beginCreation(slot);
  else showToast('Save Failed', 'Your current career could not be secured. Please retry.', 'error');
}

/** The launcher stays until there is something behind it. */
async function beginCreation(slot: number): Promise<void> {
  await orRefuse(CreateView.fetch());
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
  return !runningCareer() || (await flushSaveNow());
}
