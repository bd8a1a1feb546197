import { emptyChartWorld, replaceChartWorld } from '../core/chart-world';
import type { ImageStore } from '../core/images/picture';
import { rehydrateImages } from '../core/images/put-pictures-back';
import { showToast, updateUI } from '../core/page';
import { lastStored } from '../core/saving/changes';
import { readChartWorld } from '../core/saving/chart-world-store';
import { noteSeen, showAgain, withoutPastPictures } from '../core/saving/past-pictures';
import { readCareer } from '../core/saving/read-career';
import { rehydrate } from '../core/saving/rehydrate';
import { session } from '../core/saving/session';
import { isCareerRow, slotRegistry } from '../core/saving/slot-registry';
import { currentSlot } from '../core/slots/app-state';
import { CURRENT_VERSION } from '../core/slots/envelope';
import { replaceState, state } from '../core/state';
import { steps } from '../core/steps';
import { wait } from '../core/wait';
import { sentence } from '../i18n/sentence';
import { modal, whenUncovered } from '../shell/overlays/modal';
import { removeToast, toast } from '../shell/overlays/toast';
import { switchView } from '../shell/router/switch-view';
import { repairFreeCareer, repairOldCareer } from './old-careers/repair-old-career';

/** Runs when a career has been read, before anything is drawn. */
export const onCareerRead = steps('career read');
/** Runs when the chart world of the career is loaded. */
export const onChartWorldRead = steps('chart world read');
/** Runs after the career has appeared on the screen, for work that can wait. */
export const onCareerShown = steps('career shown');
/** Applies what the career chose about its looks. */
export const loadVisualSettings = steps('visual settings');

export type LoadOutcome =
  /** The career has been loaded and is on the screen. */
  | 'ready'
  /** The slot is empty. */
  | 'empty'
  /** There is a career, but it can't be read at the moment, or only by a newer game. Nothing has changed. */
  | 'unreadable'
  /** Another career has been requested since. */
  | 'overtaken';

const SILENT_RETRIES = 4;
let loads = 0;

/**
 * Loads the career of the current slot. `preloaded` is the stored value, if it was read at the start of the game.
 * Without it, the first attempt counts as failed, and two are left.
 */
export async function loadSavedGame(preloaded?: unknown): Promise<LoadOutcome> {
  const slot = currentSlot();
  loads += 1;
  const load = loads;
  const isCurrent = () => load === loads && currentSlot() === slot;
  session.hasImages = false;
  session.hasChartWorld = false;

  let chartWorld = readChartWorld(slot);
  let found = await readCareer(slot, preloaded);
  // Try again if a career should exist, or if reading failed.
  for (let retry = 1; !found && (found === undefined || isExpected(slot)) && isCurrent(); retry++) {
    if (retry > SILENT_RETRIES) {
      showToast('Still Loading', 'Your save is on this device. Fully close and reopen the app.', 'error');
      return 'unreadable';
    }
    await wait(600 * retry);
    if (!isCurrent()) break;
    found = await readCareer(slot, undefined);
    // The first attempt to read the chart world probably failed, too.
    chartWorld = readChartWorld(slot);
  }
  if (!isCurrent()) return 'overtaken';
  if (!found) return 'empty';
  // Its fields may mean something else by now, such as cents instead of dollars.
  if (found.version > CURRENT_VERSION) {
    showToast('Load Failed', 'It comes from a newer game. Update yours first.', 'error');
    return 'unreadable';
  }

  // An earlier save may show what was missing in a later one that never arrived.
  showAgain(slot, found.pictures ?? {}, found.savedAt ?? 0);
  const career = rehydrate(found.version, found.state);
  career.saveSlot = slot;
  replaceState(career);
  // The chart world in memory may belong to the last career.
  replaceChartWorld(emptyChartWorld());
  session.isReady = true;
  lastStored.week = career.week;
  onCareerRead.run();

  const world = await chartWorld;
  if (!isCurrent()) return 'overtaken';
  replaceChartWorld(world);
  onChartWorldRead.run();
  session.hasChartWorld = true;

  let shown: ImageStore = {};
  const hasImages = await rehydrateImages(slot, (stored) => {
    shown = withoutPastPictures(slot, stored);
    return shown;
  });
  if (!isCurrent()) return 'overtaken';
  noteSeen(shown);
  session.hasImages = hasImages;

  resumeGame();
  session.isRendered = true;
  onCareerShown.run();
  return 'ready';
}

/** Whether there is a card for this slot. If so, a failed read must never lead to a new career. */
function isExpected(slot: number): boolean {
  return isCareerRow(slotRegistry()[slot]);
}

/** The last step of loading: brings older careers up to date, then shows the career. */
function resumeGame(): void {
  try {
    repairOldCareer();
    if (!state.jail.active) repairFreeCareer();
  } catch (error) {
    console.error('resumeGame failed on load', error);
  }
  if (!state.jail.active) {
    updateUI();
    // A restored career waits behind the launcher until the player opens it.
    if (session.isRestoring) whenUncovered(welcome);
    else welcome();
  }
  revealGame();
  loadVisualSettings.run();
}

const welcome = (): void => greet('Welcome Back', sentence`Loaded ${state.name}'s career.`, 'info');

/** If a question that has waited for the player opens right after this notice, it goes, or it would lie on the cross. */
export function greet(...notice: Parameters<typeof showToast>): void {
  showToast(...notice);
  const greeting = toast.value;
  const forget = modal.subscribe(() => {
    if (greeting) removeToast(greeting);
    forget();
  });
}

/** Shows the running career: the dashboard, or the cell if the artist is in prison. */
export const revealGame = (): void => switchView('dashboard');
