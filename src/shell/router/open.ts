import type { Page } from '../../core/page';
import { openerOf } from '../features';
import { switchView } from './switch-view';
import type { ViewName } from './views';

/** Behind `open` of core/page.ts: an opener where the feature has one, else the view of that name. */
export const open: Page['open'] = (name, ...[props = {}]) => {
  const opener = openerOf(name);
  if (opener) opener(props);
  else switchView(name as ViewName, props as never);
};
