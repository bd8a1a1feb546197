import { open, type Screens } from '../../core/page';
import { fromJson, isRecord } from '../../platform/store/json';
import { rememberRecoveryView } from '../../platform/store/shells';
import { tabMemory } from '../../platform/tab-memory';
import { openerOf, viewOf } from '../features';
import { isView, path } from './path';

const MARK = 'cvt-recovery-view';
const PROPS_MARK = 'cvt-recovery-props';

/** Where the last page ended. Read at once: opening the career shows the dashboard, which is then remembered. */
const lost = { view: tabMemory.get(MARK) ?? '', props: fromJson(tabMemory.get(PROPS_MARK)) };

/** Keeps the last safe view, for when the phone takes the page away and the shell opens it again. */
export function rememberView(): void {
  const place = path.value.filter(isView).findLast(({ view }) => !viewOf(view)?.passes);
  if (!place) return;
  const instead = viewOf(place.view)?.returnsAs;
  tabMemory.set(MARK, instead ?? place.view);
  tabMemory.set(PROPS_MARK, JSON.stringify(instead ? {} : place.props));
  rememberRecoveryView(instead ?? place.view);
}

/** Opens the view that the page was lost on, or the dashboard where it is gone. */
export function restoreView(): void {
  const { view, props } = lost;
  if (!viewOf(view) && !openerOf(view)) open('dashboard');
  else open(view as keyof Screens, (isRecord(props) ? props : {}) as never);
}
