import { keepQuietFor } from '../../core/saving/session';
import { shrinkHiddenCanvases } from '../../platform/page-life';
import { rememberView } from '../router/recovery-view';
import { applyPerfMode } from './apply-perf-mode';
import { trimHeavyCollections } from './trim-collections';

/** How long saves stay away, so that the next screen has the phone to itself. */
const QUIET_MS = { view: 1_400, week: 4_500, other: 2_600 };

/** Makes room before a heavy screen, a week or a release. What waits to be saved is saved afterwards. */
export function cvtPrepareHeavyAction(reason: 'view' | 'week' | 'other' = 'other'): void {
  rememberView();
  keepQuietFor(QUIET_MS[reason]);
  shrinkHiddenCanvases();
  trimHeavyCollections();
  applyPerfMode();
}
