import type { Page } from '../../core/page';
import { openerOf } from '../features';
import { switchView } from './switch-view';
import type { ViewName } from './views';

/**
 * The real function behind `open` in `core/page.ts`. It uses the feature's opener if there is one, or else opens the
 * view with that name.
 */
export const open: Page['open'] = (name, ...[props = {}]) => {
  const opener = openerOf(name);
  if (opener) opener(props);
  else switchView(name as ViewName, props as never);
};
