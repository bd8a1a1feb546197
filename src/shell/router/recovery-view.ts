import { open, type Screens } from '../../core/page';
import { fromJson, isRecord } from '../../platform/store/json';
import { rememberRecoveryView } from '../../platform/store/shells';
import { tabMemory } from '../../platform/tab-memory';
import { openerOf, viewOf } from '../features';
import { isView, path } from './path';

const MARK = 'cvt-recovery-view';
const PROPS_MARK = 'cvt-recovery-props';

/**
 * The view in which the last page ended. It must be read now, because opening the career shows the dashboard, which
 * overwrites it.
 */
const lost = { view: tabMemory.get(MARK) ?? '', props: fromJson(tabMemory.get(PROPS_MARK)) };

/**
 * Remembers the last view that can be reopened, in case the phone closes the page. Views that confine the player open by
 * themselves while there is a reason for them, and would be a dead end without it.
 */
export function rememberView(): void {
  const place = path.value.filter(isView).findLast(({ view }) => {
    const rules = viewOf(view);
    return !rules?.passes && !rules?.confines;
  });
  if (!place) return;
  const instead = viewOf(place.view)?.returnsAs;
  tabMemory.set(MARK, instead ?? place.view);
  tabMemory.set(PROPS_MARK, JSON.stringify(instead ? {} : place.props));
  rememberRecoveryView(instead ?? place.view);
}

/** Reopens that view, or the dashboard if the view no longer exists. */
export function restoreView(): void {
  const { view, props } = lost;
  if (!viewOf(view) && !openerOf(view)) open('dashboard');
  else open(view as keyof Screens, (isRecord(props) ? props : {}) as never);
}
