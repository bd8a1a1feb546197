import { hasUnsavedChanges, markChanged, timeToSpare } from '../../core/saving/changes';
import { performActualSave, timeSinceCommit } from '../../core/saving/checkpoint';
import { flushSaveNow } from '../../core/saving/save-game';
import { keepQuietFor, session } from '../../core/saving/session';
import { saveTrouble } from '../../core/saving/trouble';
import { room } from '../../core/slots/room';
import { state } from '../../core/state';
import { whenPageIsIdle } from '../../platform/idle';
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
const SETTLED_MS = 4_500;
/** Buttons with these words start something that keeps the phone busy. */
const HEAVY = /release|award|next\s*week|start\s*tour|go\s*on\s*tour/i;

/** Automatic saves: when the player leaves the game, after buttons were used, and from time to time. */
export function installSaveTriggers(): void {
  onVisibilityChange((isHidden) => {
    markPage('cvt-backgrounded', isHidden);
    if (isHidden) void flushSaveNow();
  });
  onLeaving(flushSaveNow);
  askBeforeLeaving(() => session.isReady && !session.isDeleting && mayBeLost());
  onTouch(followFinger);
  onControlPress((label) => {
    if (HEAVY.test(label)) cvtPrepareHeavyAction();
  });
  onControlUse(() => {
    keepQuietFor(AFTER_TAP_MS);
    checkpointOnceSettled();
  });
  setInterval(checkpointNowAndThen, SAFETY_NET_MS);
}

/** Whether the last save of a closing page may fail. By then it is too late to tell the player. */
export const mayBeLost = (): boolean => saveTrouble.value !== null || (room.isLow && hasUnsavedChanges());

/**
 * After a tap, saves wait for this long unless they are overdue, because the player is waiting for the result or will tap
 * again.
 */
const AFTER_TAP_MS = 300;

export function followFinger(isTouched: boolean): void {
  session.isTouched = isTouched;
  if (!isTouched) keepQuietFor(AFTER_TAP_MS);
}

let settling: ReturnType<typeof setTimeout> | undefined;

/** Saves a moment later, in case the button has changed the career without asking for a save. */
export function checkpointOnceSettled(): void {
  if (!session.isReady) return;
  markChanged();
  clearTimeout(settling);
  const spare = timeToSpare();
  settling = setTimeout(
    () => {
      if (hasUnsavedChanges()) whenPageIsIdle(performActualSave, Math.max(50, Math.min(8_000, spare)));
    },
    Math.min(SETTLED_MS, spare),
  );
}

export function checkpointNowAndThen(): void {
  const isLarge = state.songs.length >= 60 || state.projects.length >= 18;
  const isRecent = timeSinceCommit() < SAFETY_NET_MS;
  if (session.isReady && hasUnsavedChanges() && !(isLarge && isRecent)) {
    whenPageIsIdle(() => performActualSave({ periodic: true }), isLarge ? 12_000 : 3_000);
  }
  applyPerfMode();
  void warnOfLittleRoom();
}
