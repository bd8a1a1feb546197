import { keepQuietFor } from '../../core/saving/session';
import { shrinkHiddenCanvases } from '../../platform/page-life';
import { applyPerfMode } from './apply-perf-mode';
import { trimHeavyCollections } from './trim-collections';

/** How long saves are blocked, in milliseconds, so that they don't slow the next screen down. */
const QUIET_MS = { view: 1_400, week: 4_500, other: 2_600 };

/** Call this before a heavy screen, a week or a release. It delays saves until afterwards. */
export function cvtPrepareHeavyAction(reason: 'view' | 'week' | 'other' = 'other'): void {
  keepQuietFor(QUIET_MS[reason]);
  shrinkHiddenCanvases();
  trimHeavyCollections();
  applyPerfMode();
}
