import type { Given, Page, Views } from '../../core/page';
import { steps } from '../../core/steps';
import { confiningView, openerOf, viewOf } from '../features';
import { enter, isFromWorld, isInApp, isView, path } from './path';
import { type HubName, isHub, type ViewName } from './views';

/** Steps of other subsystems before and after a view is shown. */
export const beforeViewChange = steps<[ViewName]>('before a view change');
export const afterViewChange = steps<[ViewName]>('after a view change');

/** Opens one of the main views. */
export function switchView<Name extends ViewName>(view: Name, ...given: Given<Views[Name]>): void {
  const cell = confiningView() as ViewName | undefined;
  if (cell && view !== cell && !viewOf(view)?.opensInCell) return void switchView(cell);
  if (view === 'dashboard' && isFromWorld.value) return void switchView('world');
  if (isHub(view)) isFromWorld.set(false);
  const props: object = given[0] ?? {};
  beforeViewChange.run(view);
  const told = Object.keys(props).length > 0 ? ` ${JSON.stringify(props)}` : '';
  // The Social Hub belongs below its apps. If it is opened from inside an app, it appears when that is closed.
  const app = view === 'social' ? path.value.at(-1) : undefined;
  enter({ key: `${view}${told}`, view, props });
  if (app && !isView(app)) path.set([...path.value, app]);
  afterViewChange.run(view);
}

/** The tabs of the bottom bar lead where they say. */
export function openTab(tab: HubName): void {
  isFromWorld.set(false);
  switchView(tab);
}

/** The bottom bar is shown on the five main views, unless a phone app is open. */
export function isBottomBarShown(): boolean {
  const here = path.value.at(-1);
  return here !== undefined && !isInApp() && isView(here) && isHub(here.view);
}

/**
 * The real function behind `open` in `core/page.ts`. It uses the feature's opener if there is one, or else opens the
 * view with that name.
 */
export const open: Page['open'] = (name, ...[props = {}]) => {
  const opener = openerOf(name);
  if (opener) return opener(props);
  switchView(name as ViewName, props as never);
};
