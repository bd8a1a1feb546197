import { performActualSave, timeSinceCommit } from '../../core/saving/checkpoint';
import { flushSaveNow } from '../../core/saving/save-game';
import { hasUnsavedChanges, markChanged, session } from '../../core/saving/session';
import { state } from '../../core/state';
import { whenPageIsIdle } from '../../platform/idle';
import {
  markPage,
  onControlPress,
  onControlUse,
  onLeaving,
  onTouch,
  onVisibilityChange,
} from '../../platform/page-life';
import { applyPerfMode } from '../../shell/performance/apply-perf-mode';
import { cvtPrepareHeavyAction } from '../../shell/performance/prepare-heavy-action';

const SAFETY_NET_MS = 90_000;
const SETTLED_MS = 4_500;
/** What these words on a control start takes the whole phone for a moment. */
const HEAVY = /release|award|next\s*week|start\s*tour|go\s*on\s*tour/i;

/** Saves that nobody asked for: when the game is left, after controls were used, and now and then. */
export function installSaveTriggers(): void {
  onVisibilityChange((isHidden) => {
    markPage('cvt-backgrounded', isHidden);
    if (isHidden) void flushSaveNow();
  });
  onLeaving(() => void flushSaveNow());
  onTouch((isTouched) => {
    session.isTouched = isTouched;
  });
  onControlPress((label) => {
    if (HEAVY.test(label)) cvtPrepareHeavyAction();
  });
  onControlUse(checkpointOnceSettled);
  setInterval(checkpointNowAndThen, SAFETY_NET_MS);
}

let settling: ReturnType<typeof setTimeout> | undefined;

/** A handler that changes the career without asking for a save is covered as well. */
export function checkpointOnceSettled(): void {
  if (!session.isReady) return;
  markChanged();
  clearTimeout(settling);
  settling = setTimeout(() => {
    if (hasUnsavedChanges()) whenPageIsIdle(performActualSave, 8_000);
  }, SETTLED_MS);
}

export function checkpointNowAndThen(): void {
  const isLarge = state.songs.length >= 60 || state.projects.length >= 18;
  const isRecent = timeSinceCommit() < SAFETY_NET_MS;
  if (session.isReady && hasUnsavedChanges() && !(isLarge && isRecent)) {
    whenPageIsIdle(() => performActualSave({ periodic: true }), isLarge ? 12_000 : 3_000);
  }
  applyPerfMode();
}
