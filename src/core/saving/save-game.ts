/**
 * Who writes what, in which order, and what counts as stored.
 *
 * `saveGame` asks for a save, and `changes.ts` decides how long it may wait. A crash costs at most twenty seconds of play.
 * A week is sent to the store before its review is shown: iPhones keep nothing that begins when the player leaves the page.
 * Payments and releases can't be taken back, so they are stored at once, too (`hurrySave`).
 *
 * Each save (`checkpoint.ts`) sends the career first, then the industry and the data of the device. When the career has
 * arrived, its pictures and its card in the launcher follow. Pictures take a while, so new ones are also written together
 * with the career that shows them: whatever is stored has its pictures, even if the game ends in that moment. What
 * happens on a full device stands in `slots/room.ts`.
 *
 * When the player leaves, the page may be gone a moment later. `flushSaveNow` waits for nothing: a browser carries out
 * what it was sent, in that order, even if the page closes. The next start mends what would have followed.
 *
 * Only the latest save counts. It takes the place of one that waits, and no older one is written after it: neither
 * `career-store.ts` nor `browser-store.ts` tries one again that has been overtaken. It is stored when the store has said
 * so. `flushSaveNow` tells whether everything is; if it returns `false`, don't leave the career.
 *
 * The career is stored as text. Only what has changed is turned into text anew (`unchanged-records.ts`), and the browser
 * writes only the blocks that have changed (`platform/store/blocks.ts`). Pictures that the game can compute again are not
 * stored.
 *
 * `timeline.ts` keeps past weeks. Going back opens the career through `loadSavedGame`, so whatever is settled at a
 * load is settled then, too.
 */

import { whenPageIsIdle } from '../../platform/idle';
import { NO_CAREER } from '../record/identity';
import { currentSlot } from '../slots/app-state';
import { whenIdle } from '../slots/career-store';
import { tryPicturesAgain } from '../slots/room';
import { state } from '../state';
import { steps } from '../steps';
import { deliverWhatIsOwed } from '../this-career';
import { wait } from '../wait';
import { changesMade, isStoredSince, lastStored, markChanged, timeToSpare } from './changes';
import { everythingWritten, holdTime, performActualSave } from './checkpoint';
import { session } from './session';
import { isNearlyFull } from './timeline';
import { saveTrouble } from './trouble';

/** Corrections to the career before every save that the game itself asked for. */
export const beforeSave = steps('before a save');

const SMALL = { pause: 900, latest: 1_800 };
const LARGE = { pause: 2_400, latest: 6_500 };
/** A save that is overdue waits this long for the page to show what the player has just done. */
const SOON_MS = 50;

let isAsked = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopWaiting: (() => void) | undefined;

/**
 * Asks for a save. Several requests in a row lead to one save in the next free moment. It can't be delayed for ever.
 */
export function saveGame(): void {
  if (!state.name || state.name === NO_CAREER || session.isDeleting || session.isRestoring) return;
  markChanged();
  isAsked = true;
  clearTimeout(timer);

  const { pause, latest } = isLarge() ? LARGE : SMALL;
  const spare = timeToSpare();
  timer = setTimeout(
    () => {
      stopWaiting?.();
      stopWaiting = whenPageIsIdle(save, Math.min(latest, Math.max(1, timeToSpare() + SOON_MS)));
    },
    Math.min(pause, spare),
  );
}

const MOST_WEEKS = 2;
const PATIENCE_MS = 1_000;

/** Call this before a week. Whoever plays faster than their phone stores waits for it now and then. */
export async function readyForWeek(): Promise<void> {
  deliverWhatIsOwed();
  // If the game is closed right after the week, there is no time to find out.
  void isNearlyFull();
  if (state.week - lastStored.week < MOST_WEEKS || saveTrouble.value) return;
  await Promise.race([whenIdle(currentSlot()), wait(PATIENCE_MS)]);
}

/** Cancels the pending request, because the caller saves at once. */
function settleSaveRequest(): void {
  clearTimeout(timer);
  stopWaiting?.();
  if (isAsked) beforeSave.run();
  isAsked = false;
}

function save(): void {
  const wait = holdTime();
  if (wait > 0) {
    clearTimeout(timer);
    timer = setTimeout(save, wait);
    return;
  }
  settleSaveRequest();
  performActualSave();
}

function isLarge(): boolean {
  return (
    state.songs.length >= 40 ||
    state.projects.length >= 12 ||
    state.posts.length >= 200 ||
    state.instapicPosts.length >= 80 ||
    state.tiktokVideos.length >= 80
  );
}

let latest: { change: number; answer: Promise<boolean> } | undefined;

/**
 * Saves the running career at once. True only if all of it has reached the store; if it is false, stay where you are.
 * When several exit events arrive together, they share one save, unless the career has changed in between.
 */
export function flushSaveNow(): Promise<boolean> {
  if (latest?.change === changesMade()) return latest.answer;
  if (!state.name || state.name === NO_CAREER || session.isDeleting) return Promise.resolve(false);

  deliverWhatIsOwed();
  // Timers and the week change the career without requesting a save, so something may have changed.
  const change = markChanged();
  const answer = flush(change).finally(() => {
    if (latest?.answer === answer) latest = undefined;
  });
  latest = { change, answer };
  return answer;
}

async function flush(change: number): Promise<boolean> {
  try {
    settleSaveRequest();
    tryPicturesAgain();
    performActualSave({ atOnce: true });
    return (await everythingWritten()) && isStoredSince(change);
  } catch (error) {
    console.error('[SaveSystem] flush failed', error);
    return false;
  }
}
