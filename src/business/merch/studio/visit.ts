import { open } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal, whyNot } from '../../../core/refusal';
import { careerMemory } from '../../../core/this-career';
import { inSteps } from '../../../shell/making/in-steps';
import { switchView } from '../../../shell/router/switch-view';
import { checkBundleItems } from '../bundle-plan';
import { draft, newDraft } from './draft';
import { checkDesign, checkLaunch, checkPricing, finalizeMerchCreation } from './launch';

export interface Commission {
  type?: string;
  /**
   * Called when the player is back on the screen that opened the studio: with the new product, or with null. Without
   * it, the store opens.
   */
  returnTo?: (made: MerchItem | null) => void;
}

export const STEPS = ['Type', 'Design', 'Price', 'Link', 'Review'] as const;
export type Step = (typeof STEPS)[number];

const commission = careerMemory<Commission>(() => ({}));

export const isForStore = (): boolean => !commission.value.returnTo;

export function openStudio(asked: Commission): void {
  commission.set(asked);
  draft.set(newDraft(asked.type));
  switchView('merch-studio');
}

export const goToStep = (step: Step): void => draft.change({ step: STEPS.indexOf(step) + 1 });

export const studio = inSteps(draft, {
  steps: STEPS,
  check(product, step) {
    if (step === 'Price') checkPricing(product);
    if (step !== 'Review') return;
    checkDesign(product);
    // If something is missing, `make` leads back to it.
    if (!whyNot(() => checkPricing(product))) checkLaunch(product);
  },
  make(product) {
    if (whyNot(() => checkPricing(product))) {
      goToStep('Price');
      throw new Refusal('Check pricing', 'Name, price and stock are required.');
    }
    return finalizeMerchCreation(product);
  },
  finish: leave,
  close: closeStudio,
});

function closeStudio(): void {
  draft.set(null);
  leave(null);
}

/** The way leads to the store, or to the tour that needs the product. */
function leave(made: MerchItem | null): void {
  const { returnTo } = commission.value;
  if (returnTo) returnTo(made);
  else switchView('merch');
}

/** Leaves the studio for the screen that puts bundles together. */
export function leaveForBundle(): void {
  checkBundleItems();
  closeStudio();
  open('openBundleCreator');
}
