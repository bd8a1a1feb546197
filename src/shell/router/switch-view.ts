import type { Given, Views } from '../../core/page';
import { steps } from '../../core/steps';
import { enter, isInApp, isView, path } from './path';
import { isHub, type ViewName } from './views';

/** What other subsystems do when a view is asked for, and once it is shown. */
export const beforeViewChange = steps<[ViewName]>('before a view change');
export const afterViewChange = steps<[ViewName]>('after a view change');

/** Shows one of the main views, over the place where the player is. */
export function switchView<Name extends ViewName>(view: Name, ...given: Given<Views[Name]>): void {
  if (view === 'dashboard' && isBeyondWorld()) return void switchView('world');
  const props: object = given[0] ?? {};
  beforeViewChange.run(view);
  const told = Object.keys(props).length > 0 ? ` ${JSON.stringify(props)}` : '';
  // The phone's directory lies beneath its apps: whoever asks for it there finds it when the app is closed.
  const app = view === 'social' ? path.value.at(-1) : undefined;
  enter({ key: `${view}${told}`, view, props });
  if (app && !isView(app)) path.set([...path.value, app]);
  afterViewChange.run(view);
}

/** What the player opened from World leaves for Home: they are in World again first. */
function isBeyondWorld(): boolean {
  const [hub, ...further] = path.value;
  return further.length > 0 && hub !== undefined && isView(hub) && hub.view === 'world';
}

/** The bottom bar stands on the five hubs, and gives way to an open phone app. */
export function isBottomBarShown(): boolean {
  const here = path.value.at(-1);
  return here !== undefined && !isInApp() && isView(here) && isHub(here.view);
}
