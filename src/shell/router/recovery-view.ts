import { open, type Screens } from '../../core/page';
import { names } from '../../data/names';
import { fromJson, isRecord } from '../../platform/store/json';
import { rememberRecoveryView } from '../../platform/store/shells';
import { tabMemory } from '../../platform/tab-memory';
import { viewOf } from '../features';
import { isView, path } from './path';
import type { ViewName } from './views';

const MARK = 'cvt-recovery-view';
const PROPS_MARK = 'cvt-recovery-props';

/** The views in which a player goes on after the phone has lost the page. From all others, they return to Home. */
const REOPENED: ReadonlySet<string> = new Set(names`
  dashboard, songs, social, world, touring, achievements, certification, merch, alerts, billboard, news, track-detail,
  project-detail, fan-breakdown, catalog, discography-chart, label, full-list, label-empire, album-analytics, finance,
  award-detail, events, skills, options, npc-editor, analysis-hub, analysis-detail, investments, radio, jobs, lifestyle,
  player-history, discography, track-vault, feature-history, netwatch
`);

/** Views that take much memory. Their hub opens instead. */
const LIGHTER: Partial<Record<ViewName, keyof Screens>> = {
  'chart-detail': 'billboard',
  'cinema-hub': 'world',
  'studio-session': 'songs',
};

/**
 * The view in which the last page ended. It must be read now, because opening the career shows the dashboard, which
 * overwrites it.
 */
const lost = { view: tabMemory.get(MARK) ?? '', props: fromJson(tabMemory.get(PROPS_MARK)) };

/** The player goes on in the view before these. */
const NEVER_REMEMBERED: ReadonlySet<ViewName> = new Set(['summary', 'save-slots']);

/**
 * Remembers the current view, in case the phone closes the page. Views that confine the player open by themselves while
 * there is a reason for them, and would be a dead end without it.
 */
export function rememberView(): void {
  const place = path.value.filter(isView).findLast(({ view }) => {
    const rules = viewOf(view);
    return !rules?.passes && !rules?.confines && !NEVER_REMEMBERED.has(view);
  });
  if (!place) return;
  const instead = LIGHTER[place.view];
  remember(instead ?? place.view, instead ? {} : place.props);
}
path.subscribe(rememberView);

function remember(view: string, props: object): void {
  tabMemory.set(MARK, view);
  tabMemory.set(PROPS_MARK, JSON.stringify(props));
  rememberRecoveryView(view);
}

/** Pages inside an app or a view that are remembered like views, and the screens that open them. */
const PAGES = { 'award-detail': 'openAwardDetail', netwatch: 'openNetwatch' } as const;

export const rememberPage = (page: keyof typeof PAGES, props = {}): void => remember(page, props);

export function restoreView(): void {
  const { view, props } = lost;
  const screen = PAGES[view as keyof typeof PAGES] ?? view;
  if (!REOPENED.has(view)) open('dashboard');
  else open(screen as keyof Screens, (isRecord(props) ? props : {}) as never);
}
