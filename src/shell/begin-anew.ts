import { isAnythingInWork } from '../core/in-work';
import { open } from '../core/page';
import { reloadCareer } from '../core/saving/reload-career';
import { untilShown } from '../core/wait';
import { isAnyFieldFilled, isEmptyElement } from '../platform/page-style';
import { takeWayOn } from '../platform/reload';
import { fromJson } from '../platform/store/json';
import { viewOf } from './features';
import { LEVEL } from './overlays/levels';
import { confirmSheet } from './overlays/question';
import { openApp } from './phone/open-app';
import { currentView, isFromWorld, isView, path, stepOut } from './router/path';
import { justAsked, switchView } from './router/switch-view';
import type { ViewName } from './router/views';

/** Where the player was, in words that outlast the page. */
interface Way {
  places: ({ view: ViewName; props: object } | { app: string })[];
  isFromWorld: boolean;
  asked?: ReturnType<typeof justAsked>;
}

/** These open by themselves while there is a reason for them, and are a dead end without it. */
const LEAD_ON: ReadonlySet<ViewName> = new Set(['loading', 'summary', 'create', 'save-slots']);

/**
 * What has to be loaded anew is the page, not the player: afterwards they are where they were, and what they had asked for
 * opens. Nothing that was done before is done again. If they may be making something that would be lost, they are asked.
 */
export async function beginAnew(): Promise<void> {
  const places = path.value.flatMap((place): Way['places'] => {
    if (!isView(place)) return place.app ? [{ app: place.app.keys[0] }] : [];
    return LEAD_ON.has(place.view) || !outlastsPage(place.props) ? [] : [place];
  });
  const asked = justAsked();
  const way: Way = {
    places,
    isFromWorld: isFromWorld.value,
    asked: asked && outlastsPage(asked.props) ? asked : undefined,
  };
  const reload = () => reloadCareer(JSON.stringify(way));
  if (currentView.value !== 'create' && !isAnythingInWork() && !isAnyFieldFilled()) return reload();
  confirmSheet(
    'A part of the game is missing. What you have begun and not finished is lost when it loads anew.',
    reload,
    { title: 'Load the Game Anew?', yesLabel: 'Load Anew', level: LEVEL.cover },
  );
}

/** Ids do. Records and functions don't. */
const outlastsPage = (props: object): boolean =>
  Object.values(props).every((told) => !(told instanceof Object));

export function goOnWhereTheyWere(): void {
  const way = fromJson(takeWayOn()) as Way | null | undefined;
  // The version before an update may have stored another shape. And the week's review leads on by itself.
  if (!way?.places || currentView.value === 'summary') return;
  for (const place of way.places) {
    if ('app' in place) void openApp(place.app);
    else switchView(place.view, place.props as never);
  }
  isFromWorld.set(way.isFromWorld);
  if (way.asked) open(way.asked.name, way.asked.props as never);
  void leaveIfBlank();
}

/** A form that was begun in the last page is gone with it. Its screens have nothing to show then, not even a way back. */
async function leaveIfBlank(): Promise<void> {
  const here = path.value.at(-1);
  if (!here || !isView(here)) return;
  const { draw } = viewOf(here.view) ?? {};
  if (draw && 'fetch' in draw) await Promise.allSettled([(draw.fetch as () => Promise<unknown>)()]);
  await untilShown();
  if (path.value.at(-1) === here && isEmptyElement(`view-${here.view}`) && stepOut()) await leaveIfBlank();
}
