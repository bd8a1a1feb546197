import { checkPrice } from '../../../common/price';
import { open } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { careerMemory } from '../../../core/this-career';
import { inSteps } from '../../../shell/making/in-steps';
import { stepOut } from '../../../shell/router/path';
import { switchView } from '../../../shell/router/switch-view';
import { checkBundleItems } from '../bundle-items';
import { isLinkGone, unlink } from './catalogue';
import { draft, newDraft } from './draft';
import { checkDesign, checkPricing, finalizeMerchCreation, productionPrice } from './launch';

export interface Commission {
  type?: string;
  /**
   * Called when the player is back on the screen that opened the studio: with the new product, or with null. Without
   * it, the store opens.
   */
  returnTo?: (made: MerchItem | null) => void;
}

export const STEPS = ['Type', 'Design', 'Price', 'Link', 'Review'] as const;
const commission = careerMemory<Commission>(() => ({}));

export const isForStore = (): boolean => !commission.value.returnTo;

export function openStudio(asked: Commission): void {
  commission.set(asked);
  studio.begin(newDraft(asked.type));
}

export const studio = inSteps(draft, {
  steps: STEPS,
  check(product, step) {
    if (step >= 3) checkPricing(product);
    if (step < STEPS.length) return;
    checkDesign(product);
    checkPrice(productionPrice(product));
  },
  make: finalizeMerchCreation,
  show() {
    if (draft.value && isLinkGone(draft.value)) unlink();
    switchView('merch-studio');
  },
  leave,
});

function leave(made: MerchItem | null): void {
  const { returnTo } = commission.value;
  stepOut();
  if (returnTo) returnTo(made);
  else if (made) switchView('merch');
}

/** Opens the screen for bundles. The unfinished design is kept. */
export function leaveForBundle(): void {
  checkBundleItems();
  leave(null);
  open('openBundleCreator');
}
