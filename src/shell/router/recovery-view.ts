import { rememberRecoveryView } from '../../platform/store/shells';
import { tabMemory } from '../../platform/tab-memory';
import { VIEW_NAMES, type ViewName } from './views';

const MARK = 'cvt-recovery-view';

const PASSING: readonly string[] = ['', 'start', 'create', 'loading', 'summary', 'save-slots'];

/** The way back leads to the screen before these. */
const PARENTS: Partial<Record<string, ViewName>> = {
  'chart-detail': 'billboard',
  'cinema-hub': 'world',
  'studio-session': 'songs',
};

/** Screens that somebody fills before they are opened; alone they would be empty. */
const NEEDS_MORE: readonly ViewName[] = [
  'activities',
  'soundify-wrapped',
  'cinema-studio',
  'business-detail',
  'online-x',
  'online-comments',
  'project-creator',
  'concert',
  'interviews',
  'active-interview',
  'song-summary-full',
  'artist-packs',
];

/** Keeps the last safe view, for when the phone takes the page away and the shell opens it again. */
export function rememberView(view: string): void {
  if (PASSING.includes(view)) return;
  const safe = PARENTS[view] ?? view;
  tabMemory.set(MARK, safe);
  rememberRecoveryView(safe);
}

export function viewToRestore(): ViewName {
  const remembered = tabMemory.get(MARK);
  return VIEW_NAMES.find((view) => view === remembered && !NEEDS_MORE.includes(view)) ?? 'dashboard';
}
