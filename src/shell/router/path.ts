import { derived, type Live } from '../../core/live';
import { showToast } from '../../core/page';
import { careerMemory } from '../../core/this-career';
import { type PhoneApp, viewOf } from '../features';
import { closeFrontmost } from '../overlays/front';
import { leaveModal } from '../overlays/modal';
import { closeBottomSheet } from '../overlays/sheet';
import type { AppPage } from './app-page';
import { isHub, type ViewName } from './views';
import { withoutScreen } from './without-screen';

interface InView {
  key: string;
  view: ViewName;
  props: object;
}

interface InApp {
  key: string;
  app: PhoneApp | undefined;
  page: Live<AppPage>;
}

/** A main view or a phone app that the player can be in. */
export type Place = InView | InApp;

/** Older places in between are dropped when the way gets longer. The main view at its start stays. */
const LONGEST_WAY = 12;

/** The open views and apps, from a main view to where the player is. Going back follows this list. */
export const path = careerMemory<readonly Place[]>(() => []);

/** The player is in a service of World. If it leaves for the dashboard, it leads to World instead. */
export const isFromWorld = careerMemory(() => false);

/** Services that only lie over World. Closing them isn't a way home, so `isFromWorld` and the page stay as they are. */
export const OVER_WORLD: ReadonlySet<ViewName | ''> = new Set([
  'management',
  'festivals',
  'discography-bars',
]);

/** The view that the player is in, or the one below an open phone app. Empty at the start. */
export const currentView = derived(path, (way): ViewName | '' => way.findLast(isView)?.view ?? '');

export const isView = (place: Place): place is InView => 'view' in place;
export const openedApp = (): InApp | undefined => path.value.findLast((place) => !isView(place)) as InApp;
export const isInApp = (): boolean => path.value.length > 0 && !isView(path.value.at(-1)!);

/**
 * Adds a place to the way. A main view starts a new way. If the place is already on it, the player returns to it. An open
 * phone app closes, and no way leads back into it, unless the new place only lies over it.
 */
export function enter(place: Place): void {
  closeWhatLiesOver();
  const keepsApp = liesOverApp(place);
  const way = path.value.filter((each) => (keepsApp || isOwnView(each)) && !rulesOf(each)?.passes);
  const before = way.findIndex(({ key }) => key === place.key);
  if (isView(place) && (isHub(place.view) || viewOf(place.view)?.confines)) path.set([place]);
  else if (before >= 0) path.set(way.slice(0, before + 1));
  else path.set([...way.slice(0, 1), ...way.slice(1).slice(2 - LONGEST_WAY), place]);
}

/**
 * Every way of going back ends here: the arrow on the screen, the keyboard, the browser, the phone. It closes whatever
 * lies in front. False if there is nothing to go back to.
 */
export function goBack(): boolean {
  if (closeFrontmost() || mustStay()) return true;
  const rules = rulesHere();
  return leaveBy(rules?.back) || rules?.way?.stepBack() || stepOut();
}

/** What the player has left is on no way back any more, also if the next place hasn't loaded its own rules yet. */
function leaveBy(back: PhoneApp['back']): boolean {
  const left = path.value.at(-1);
  if (!back?.()) return false;
  if (path.value.at(-1) !== left) path.set(path.value.filter((place) => place !== left));
  return true;
}

/** Whether the player can't leave the current place, or not without an answer. They are told why. */
export function mustStay(): boolean {
  const rules = rulesHere();
  const reason = rules?.holds?.();
  if (reason) showToast('Not Yet', reason, 'info');
  return Boolean(reason) || rules?.asks?.() === true;
}

/** The rules of a view for leaving it only count if the view is really on the screen. */
function rulesHere(): Partial<PhoneApp> | undefined {
  const here = path.value.at(-1);
  return here && !withoutScreen.has(here.key) ? rulesOf(here) : undefined;
}

/**
 * Leaves the current place without asking its rules, for screens that have asked questions of their own. False if there
 * is nothing behind it.
 */
export function stepOut(): boolean {
  if (path.value.length < 2) return false;
  const left = path.value.at(-1)!;
  path.set(path.value.slice(0, -1));
  if (currentView.value === 'world' && isView(left) && !OVER_WORLD.has(left.view)) isFromWorld.set(false);
  return true;
}

/** Closes the open app. The view below it shows again. */
export function leaveApp(): void {
  if (!openedApp()) return;
  closeWhatLiesOver();
  path.set(path.value.filter(isOwnView));
}

/** Closes the views that lie over the open app. */
export function uncoverApp(): void {
  closeWhatLiesOver();
  path.set(path.value.slice(0, path.value.findLastIndex((place) => !isView(place)) + 1));
}

const liesOverApp = (place: Place): boolean => isView(place) && viewOf(place.view)?.liesOverApp === true;
/** A view of the game, which needs no app below it. */
const isOwnView = (place: Place): boolean => isView(place) && !liesOverApp(place);

function closeWhatLiesOver(): void {
  leaveModal();
  closeBottomSheet();
}

const rulesOf = (place: Place): Partial<PhoneApp> | undefined =>
  isView(place) ? viewOf(place.view) : place.app;
