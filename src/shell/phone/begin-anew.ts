import { open } from '../../core/page';
import { reloadCareer } from '../../core/saving/reload-career';
import { takeWayOn } from '../../platform/reload';
import { fromJson, isRecord } from '../../platform/store/json';
import { currentView, openedApp } from '../router/path';
import { restoreView } from '../router/recovery-view';
import { askedFor } from '../router/switch-view';
import { openApp } from './open-app';

/** What has to be loaded anew is the page, not the player: afterwards, they are where they wanted to go. */
export const beginAnew = (): Promise<void> =>
  reloadCareer(
    JSON.stringify({ app: openedApp()?.app?.keys[0], screen: canWait() ? askedFor.screen : null }),
  );

/** Ids last longer than a page. Records and functions don't. */
const canWait = (): boolean =>
  Object.values(askedFor.screen?.props ?? {}).every((told) => !(told instanceof Object));

export function goOnToScreen(): void {
  const way = fromJson(takeWayOn());
  // The week's review leads on by itself.
  if (!isRecord(way) || currentView.value === 'summary') return;
  restoreView();
  if (way.app) void openApp(way.app as string);
  if (isRecord(way.screen)) open(way.screen.name as never, way.screen.props as never);
}
