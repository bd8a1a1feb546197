import { emptyChartWorld, replaceChartWorld } from '../core/chart-world';
import { rehydrateImages } from '../core/images/put-pictures-back';
import { showToast, updateUI } from '../core/page';
import { countFrom } from '../core/saving/changes';
import { readChartWorld } from '../core/saving/chart-world-store';
import { rehydrate } from '../core/saving/rehydrate';
import { session } from '../core/saving/session';
import { isCareerRow, slotRegistry } from '../core/saving/slot-registry';
import { currentSlot } from '../core/slots/app-state';
import { loadFromSQLite } from '../core/slots/career-store';
import { replaceState, state } from '../core/state';
import { steps } from '../core/steps';
import { wait } from '../core/wait';
import { sentence } from '../i18n/sentence';
import { renderJailView } from '../life/jail/render-jail-view';
import { switchView } from '../shell/router/switch-view';
import { repairFreeCareer, repairOldCareer } from './old-careers/repair-old-career';

/** What subsystems do for a career that was just read, before anything of it is drawn. */
export const onCareerRead = steps('career read');
/** What they do once the industry around it is back. */
export const onChartWorldRead = steps('chart world read');
/** Work on the loaded career that can wait until it is on the screen. */
export const onCareerShown = steps('career shown');
/** Applies what the career chose about its looks. */
export const loadVisualSettings = steps('visual settings');

export type LoadOutcome =
  /** The career is in `state` and on the screen. */
  | 'ready'
  /** Nothing was ever stored in the slot. */
  | 'empty'
  /** There is a career, and it cannot be read now. Nothing was changed. */
  | 'unreadable'
  /** Another load has taken over. */
  | 'overtaken';

const SILENT_RETRIES = 4;
let loads = 0;

/** Brings the career of the current slot into play. `preloaded` is what the start of the game has read already. */
export async function loadSavedGame(...preloaded: [alreadyRead?: unknown]): Promise<LoadOutcome> {
  const slot = currentSlot();
  loads += 1;
  const load = loads;
  const isCurrent = () => load === loads && currentSlot() === slot;
  session.hasImages = false;
  session.hasChartWorld = false;

  let chartWorld = readChartWorld(slot);
  let found = await loadFromSQLite(slot, ...preloaded);
  // A career that is known, or that could not be read, is worth more tries.
  for (let retry = 1; !found && (found === undefined || isExpected(slot)) && isCurrent(); retry++) {
    if (retry > SILENT_RETRIES) {
      showToast('Still Loading', 'Your save is on this device. Fully close and reopen the app.', 'error');
      return 'unreadable';
    }
    await wait(600 * retry);
    if (!isCurrent()) break;
    found = await loadFromSQLite(slot);
    // A store that had no career to give a moment ago had no industry either.
    chartWorld = readChartWorld(slot);
  }
  if (!isCurrent()) return 'overtaken';
  if (!found) return 'empty';

  const career = rehydrate(found.version, found.state);
  career.saveSlot = slot;
  replaceState(career);
  // The world in memory may belong to the career before.
  replaceChartWorld(emptyChartWorld());
  session.isReady = true;
  countFrom(career.week);
  onCareerRead.run();

  const world = await chartWorld;
  if (!isCurrent()) return 'overtaken';
  replaceChartWorld(world);
  onChartWorldRead.run();
  session.hasChartWorld = true;

  const hasImages = await rehydrateImages(slot);
  if (!isCurrent()) return 'overtaken';
  session.hasImages = hasImages;

  resumeGame();
  session.isRendered = true;
  onCareerShown.run();
  return 'ready';
}

/** Whether the slot registry knows a career here. Then a failed read never leads to a new one. */
function isExpected(slot: number): boolean {
  return isCareerRow(slotRegistry()[slot]);
}

/** The last step of every load: an older career is brought up to the present rules, then it is shown. */
function resumeGame(): void {
  try {
    repairOldCareer();
    if (!state.jail.active) repairFreeCareer();
  } catch (error) {
    console.error('resumeGame failed on load', error);
  }
  if (!state.jail.active) {
    updateUI();
    showToast('Welcome Back', sentence`Loaded ${state.name}'s career.`, 'info');
  }
  revealGame();
  loadVisualSettings.run();
}

/** Shows the running career: the jail when it is there, otherwise the dashboard. */
export function revealGame(): void {
  if (state.jail.active) renderJailView();
  else switchView('dashboard');
}
