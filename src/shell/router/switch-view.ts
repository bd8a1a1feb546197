import { live } from '../../core/live';
import { steps } from '../../core/steps';
import { closeModal } from '../overlays/modal';
import { closeBottomSheet } from '../overlays/sheet';
import { appOverlay, hideAppOverlay } from '../phone/app-overlay-state';
import { isHub, type ViewName } from './views';

/** The view the player is on; empty before the first one. */
export const currentView = live<ViewName | ''>('');

/** What other subsystems do when a view is asked for, and once it is shown. */
export const beforeViewChange = steps<[ViewName]>('before a view change');
export const afterViewChange = steps<[ViewName]>('after a view change');

let redirect = (view: ViewName): ViewName => view;
let handedOver: Partial<Record<ViewName, () => void>> = {};

/**
 * `redirect` may send the player elsewhere than asked. A view in `handedOver` is opened by its owner, who calls
 * the router again for the view that really shows.
 */
export function routeViews(rules: { redirect?: typeof redirect; handedOver?: typeof handedOver }): void {
  redirect = rules.redirect ?? redirect;
  handedOver = rules.handedOver ?? handedOver;
}

export function switchView(asked: ViewName): void {
  const view = redirect(asked);
  beforeViewChange.run(view);
  const owner = handedOver[view];
  if (owner) owner();
  else show(view);
  afterViewChange.run(view);
}

function show(view: ViewName): void {
  closeModal();
  closeBottomSheet();
  if (view !== 'social') hideAppOverlay();
  currentView.set(view);
}

/** The bottom bar stands on the five hubs, and gives way to an open phone app. */
export function isBottomBarShown(): boolean {
  return isHub(currentView.value) && !appOverlay.value;
}
