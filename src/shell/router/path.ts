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

/** Where the player can stand: in a main view or in a phone app. */
export type Place = InView | InApp;

/** Longer ways are cut behind the hub they began at. */
const LONGEST_WAY = 12;

/**
 * The way the player came, from a hub to where they are. Views and apps lie over one another in this order, and the way
 * back leads through it.
 */
export const path = careerMemory<readonly Place[]>(() => []);

/** The view the player is in, or the one beneath the phone app; empty before the first one. */
export const currentView = derived(path, (way): ViewName | '' => way.findLast(isView)?.view ?? '');

export const isView = (place: Place): place is InView => 'view' in place;
export const openedApp = (): InApp | undefined => path.value.findLast((place) => !isView(place)) as InApp;
export const isInApp = (): boolean => path.value.length > 0 && !isView(path.value.at(-1)!);

/** A hub begins a new way. Whoever comes to a place for the second time is back there, as it was left. */
export function enter(place: Place): void {
  closeWhatLiesOver();
  const way = path.value.filter((each) => !rulesOf(each)?.passes);
  const before = way.findIndex(({ key }) => key === place.key);
  if (isView(place) && isHub(place.view)) path.set([place]);
  else if (before >= 0) path.set(way.slice(0, before + 1));
  else path.set([...way.slice(0, 1), ...way.slice(1).slice(2 - LONGEST_WAY), place]);
}

/**
 * The one way back, whatever asks for it: the arrow on the screen, the keyboard, the browser, the phone. It takes away
 * what lies in front. False when the player stands at the beginning of their way.
 */
export function goBack(): boolean {
  if (closeFrontmost()) return true;
  const here = path.value.at(-1);
  // What a screen asks of those who leave it holds for those who see it.
  const rules = here && !withoutScreen.has(here.key) ? rulesOf(here) : undefined;
  const reason = rules?.holds?.();
  if (reason) {
    showToast('Not Yet', reason, 'info');
    return true;
  }
  return rules?.back?.() || rules?.way?.stepBack() || stepOut();
}

/** For a screen that has asked its own questions. False when there is nothing behind it. */
export function stepOut(): boolean {
  if (path.value.length < 2) return false;
  path.set(path.value.slice(0, -1));
  return true;
}

/** Leaves the app that was opened last, with whatever was opened from it. */
export function leaveApp(): void {
  const app = openedApp();
  if (!app) return;
  closeWhatLiesOver();
  path.set(path.value.slice(0, path.value.indexOf(app)));
}

function closeWhatLiesOver(): void {
  leaveModal();
  closeBottomSheet();
}

const rulesOf = (place: Place): Partial<PhoneApp> | undefined =>
  isView(place) ? viewOf(place.view) : place.app;
