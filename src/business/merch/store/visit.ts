import { open } from '../../../core/page';
import { careerMemory } from '../../../core/this-career';
import { switchView } from '../../../shell/router/switch-view';
import type { Commission } from '../studio/visit';

/** The tour that still needs products, if the player looks around in the store for it. */
const errand = careerMemory<Commission>(() => ({}));

/** Opens the store for a tour. */
export function openMerchShopFromTour(asked: Commission): void {
  errand.set(asked);
  switchView('merch');
}

/** From the store, the way leads back to the tour, or to the dashboard. */
export function leaveMerchView(): true {
  const { returnTo } = errand.value;
  errand.set({});
  if (returnTo) returnTo(null);
  else switchView('dashboard');
  return true;
}

/** A product that is made from here is for the tour, too, and the studio leads back there. */
export function createFromStore(): void {
  const asked = errand.value;
  errand.set({});
  open('openFullMerchCreator', asked);
}
