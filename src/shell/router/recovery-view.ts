import { rememberRecoveryView } from '../../platform/store/shells';
import { tabMemory } from '../../platform/tab-memory';
import type { ViewName } from './views';

const MARK = 'cvt-recovery-view';

const PASSING: readonly string[] = ['', 'start', 'create', 'loading', 'summary', 'save-slots'];

/** Screens that need more than their name to be drawn again. */
const PARENTS: Partial<Record<string, ViewName>> = {
  'chart-detail': 'billboard',
  'cinema-hub': 'world',
  'studio-session': 'songs',
};

const RESTORABLE: readonly ViewName[] = [
  'dashboard',
  'songs',
  'social',
  'world',
  'touring',
  'achievements',
  'certification',
  'merch',
  'alerts',
  'billboard',
  'settings',
  'news',
  'track-detail',
  'project-detail',
  'fan-breakdown',
  'catalog',
  'discography-chart',
  'netwatch',
  'label',
  'full-list',
  'label-empire',
  'album-analytics',
  'finance',
  'award-detail',
  'events',
  'skills',
  'options',
  'npc-editor',
  'analysis-hub',
  'analysis-detail',
  'cinema-hub',
  'investments',
  'radio',
  'jobs',
  'online-hub',
  'lifestyle',
  'player-history',
  'discography',
  'track-vault',
  'feature-history',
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
  return RESTORABLE.find((view) => view === remembered) ?? 'dashboard';
}
