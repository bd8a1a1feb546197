import { whenPageIsIdle } from '../../platform/idle';
import { NO_CAREER } from '../record/identity';
import { currentSlot } from '../slots/app-state';
import { whenIdle } from '../slots/career-store';
import { state } from '../state';
import { steps } from '../steps';
import { deliverWhatIsOwed } from '../this-career';
import { wait } from '../wait';
import { changesMade, isStoredSince, MOST_WEEKS, markChanged, savedWeeks, timeToSpare } from './changes';
import { everythingWritten, holdTime, performActualSave } from './checkpoint';
import { session } from './session';
import { saveTrouble } from './trouble';

/** What is put right in the career before a save that the game asked for. */
export const beforeSave = steps('before a save');

const SMALL = { pause: 900, latest: 1_800 };
const LARGE = { pause: 2_400, latest: 6_500 };
/** For one that has been put off long enough. */
const SOON_MS = 50;

let isAsked = false;
let timer: ReturnType<typeof setTimeout> | undefined;
let stopWaiting: (() => void) | undefined;

/**
 * Asks for a save. Requests that follow each other make one, built when the page has a moment, but they don't put it off
 * for ever.
 */
export function saveGame(): void {
  if (!state.name || state.name === NO_CAREER || session.isDeleting || session.isRestoring) return;
  markChanged();
  isAsked = true;
  clearTimeout(timer);

  const { pause, latest } = isLarge() ? LARGE : SMALL;
  const spare = timeToSpare(state.week);
  timer = setTimeout(
    () => {
      stopWaiting?.();
      stopWaiting = whenPageIsIdle(save, Math.min(latest, Math.max(SOON_MS, spare)));
    },
    Math.min(pause, spare),
  );
}

const PATIENCE_MS = 1_000;

/**
 * The last moment between two weeks: the loader stands, and the next one isn't worked out yet. Whoever plays so fast that
 * no save has found a free moment waits for one here.
 */
export async function saveBeforeWeek(): Promise<void> {
  deliverWhatIsOwed();
  if (state.week - savedWeeks.stored < MOST_WEEKS || saveTrouble.value) return;
  try {
    if (savedWeeks.sent < state.week) {
      settleSaveRequest();
      performActualSave({ atOnce: true });
    }
    await Promise.race([whenIdle(currentSlot()), wait(PATIENCE_MS)]);
  } catch (error) {
    // The week comes all the same.
    console.error('[SaveSystem] no save before the week', error);
  }
}

/** For whoever saves at once: what was asked for is part of it, and nothing waits any longer. */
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
 * Brings the running career to durable storage at once. True only when all of it is there: whoever gets false stays
 * where they are. Hiding, closing and the native shell report the same exit and share one answer, but a change made
 * since is saved anew.
 */
export function flushSaveNow(): Promise<boolean> {
  if (latest?.change === changesMade()) return latest.answer;
  if (!state.name || state.name === NO_CAREER || session.isDeleting) return Promise.resolve(false);

  deliverWhatIsOwed();
  // Timers and the week change the career without asking for a save.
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
    performActualSave({ atOnce: true });
    return (await everythingWritten()) && isStoredSince(change);
  } catch (error) {
    console.error('[SaveSystem] flush failed', error);
    return false;
  }
}
