import { keepQuietFor } from '../../core/saving/session';
import { state } from '../../core/state';
import { shrinkHiddenCanvases } from '../../platform/page-life';
import { applyPerfMode } from './apply-perf-mode';

/** How long saves are blocked, in milliseconds, so that they don't slow the next screen down. */
const QUIET_MS = { view: 1_400, week: 4_500, other: 2_600 };

/** Call this before a heavy screen, a week or a release. It delays saves until afterwards. */
export function cvtPrepareHeavyAction(reason: 'view' | 'week' | 'other' = 'other'): void {
  keepQuietFor(QUIET_MS[reason]);
  shrinkHiddenCanvases();
  trimHeavyCollections();
  applyPerfMode();
}

/** The newest videos keep all their comments. */
const WITH_ALL_COMMENTS = 12;
const COMMENTS = 4;

/**
 * Removes comments by others under older videos, which nobody reads. Everything that the player made or wrote stays.
 */
export function trimHeavyCollections(): void {
  for (const video of state.videos.slice(WITH_ALL_COMMENTS)) {
    if (video.comments.length > COMMENTS) {
      video.comments = video.comments.filter(({ user }, place) => place < COMMENTS || user === state.name);
    }
  }
}
