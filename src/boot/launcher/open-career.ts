import { live } from '../../core/live';
import { showToast } from '../../core/page';
import { appState, currentSlot, saveGlobalAppState } from '../../core/saving/app-state';
import { forgetWrittenChartWorld } from '../../core/saving/chart-world-store';
import { flushSaveNow } from '../../core/saving/save-game';
import { session } from '../../core/saving/session';
import { loadSavedGame } from '../load-career';
import { createNewSlot } from '../new-career/create-new-slot';
import { takeBootRead } from '../read-device';
import { auditLauncherCores, SLOTS } from './audit';
import { isRunning, isSessionLive, launcherCards } from './cards';
import { hideLauncher } from './launcher';

/** The slot whose career is being loaded. */
export const loadingSlot = live<number | null>(null);
let isBusy = false;

/** Goes on with a career: the running one as it was left, another one once the running one is safe. */
export const pickCareer = (slot: number): Promise<void> =>
  oneAtATime(async () => {
    if (!hasCard(slot)) return;
    if (isRunning(slot)) hideLauncher();
    else await openCareer(slot);
  });

/** Creates a career in the lowest free slot. */
export const startNewCareer = (): Promise<void> =>
  oneAtATime(async () => {
    const slot = await findFreeSlot();
    if (!slot) {
      showToast('Slots Full', 'All save slots are in use. Delete a career in Settings to free one.', 'error');
    } else if (await isRunningCareerSafe()) {
      createNewSlot(slot);
      hideLauncher();
    } else {
      showToast('Save Failed', 'Your current career could not be secured. Please retry.', 'error');
    }
  });

/** What is tapped while careers are loaded, deleted or restored would get in between. */
export async function oneAtATime(work: () => Promise<void>): Promise<void> {
  if (isBusy || session.isRestoring) return;
  isBusy = true;
  try {
    await work();
  } finally {
    isBusy = false;
  }
}

async function openCareer(slot: number): Promise<void> {
  loadingSlot.set(slot);
  try {
    if (!(await isRunningCareerSafe())) throw new Error('The running career was not saved');
    await enterSlot(slot);
    const outcome = await loadSavedGame(...takeBootRead(slot));
    if (outcome === 'empty') {
      createNewSlot(slot);
      hideLauncher();
    }
  } catch (error) {
    console.error('[CVT] the career was not opened', error);
    showToast('Load Failed', 'The career was not switched. Please retry.', 'error');
  } finally {
    loadingSlot.set(null);
  }
  // Without a career there is nothing behind the launcher.
  if (isSessionLive()) hideLauncher();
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
  return !isSessionLive() || (await flushSaveNow());
}

/**
 * The registry may have lost a career: a slot counts as free only after a look into it. One that cannot be read is the
 * last resort, for browsers that keep nothing at all.
 */
async function findFreeSlot(): Promise<number | undefined> {
  let unread: number | undefined;
  for (const slot of SLOTS) {
    if (hasCard(slot)) continue;
    const isTaken = await auditLauncherCores(slot);
    if (isTaken === false) return slot;
    if (isTaken === undefined) unread ??= slot;
  }
  return unread;
}

const hasCard = (slot: number): boolean => launcherCards().some((card) => card.slot === slot);
