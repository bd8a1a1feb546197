import { hasUnsavedChanges } from '../../core/saving/changes';
import { flushSaveNow, saveOnceSettled, saveSoon, timeSinceCommit } from '../../core/saving/save-game';
import { keepQuietFor, session } from '../../core/saving/session';
import { isNearlyFull } from '../../core/saving/timeline';
import { saveTrouble } from '../../core/saving/trouble';
import { tryPicturesAgain } from '../../core/saving/write-career';
import { state } from '../../core/state';
import {
  askBeforeLeaving,
  markPage,
  onControlPress,
  onControlUse,
  onLeaving,
  onTouch,
  onVisibilityChange,
} from '../../platform/page-life';
import { applyPerfMode } from '../../shell/performance/apply-perf-mode';
import { cvtPrepareHeavyAction } from '../../shell/performance/prepare-heavy-action';
import { warnOfLittleRoom } from './little-room';

const SAFETY_NET_MS = 90_000;
/** Buttons with these words start something that keeps the phone busy. */
const HEAVY = /release|award|next\s*week|start\s*tour|go\s*on\s*tour/i;

/** Automatic saves: when the player leaves the game, after buttons were used, and from time to time. */
export function installSaveTriggers(): void {
  onVisibilityChange((isHidden) => {
    markPage('cvt-backgrounded', isHidden);
    if (isHidden) void flushSaveNow();
    else tryPicturesAgain();
  });
  onLeaving(flushSaveNow);
  askBeforeLeaving(() => session.isReady && !session.isDeleting && mayBeLost());
  onTouch(followFinger);
  onControlPress((label) => {
    if (HEAVY.test(label)) cvtPrepareHeavyAction();
  });
  onControlUse(() => {
    keepQuietFor(AFTER_TAP_MS);
    if (session.isReady) saveOnceSettled();
  });
  setInterval(saveNowAndThen, SAFETY_NET_MS);
}

/** Whether the last save of a closing page may fail. By then it is too late to tell the player. */
export const mayBeLost = (): boolean => saveTrouble.value !== null || (isNearlyFull() && hasUnsavedChanges());

/**
 * After a tap, saves wait for this long unless they are overdue, because the player is waiting for the result or will tap
 * again.
 */
const AFTER_TAP_MS = 300;

export function followFinger(isTouched: boolean): void {
  session.isTouched = isTouched;
  if (!isTouched) keepQuietFor(AFTER_TAP_MS);
}

export function saveNowAndThen(): void {
  const isLarge = state.songs.length >= 60 || state.projects.length >= 18;
  const isRecent = timeSinceCommit() < SAFETY_NET_MS;
  if (session.isReady && hasUnsavedChanges() && !(isLarge && isRecent)) {
    saveSoon(isLarge ? 12_000 : 3_000);
  }
  applyPerfMode();
  void warnOfLittleRoom();
}
