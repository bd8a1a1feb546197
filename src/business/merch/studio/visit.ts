import { checkPrice } from '../../../common/price';
import { open } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { whyNot } from '../../../core/refusal';
import { careerMemory } from '../../../core/this-career';
import { confirmSheet } from '../../../shell/overlays/question';
import { goBack } from '../../../shell/router/path';
import { switchView } from '../../../shell/router/switch-view';
import { checkBundleItems } from '../bundle-items';
import { draft, type MerchDraft, newDraft } from './draft';
import { checkDesign, checkPricing, finalizeMerchCreation, productionPrice } from './launch';

export interface Commission {
  type?: string;
  /**
   * Who asked for the product: told of it once it is on sale, or of null when the player left without one. They are back
   * where they came from by then. Without it the store is shown.
   */
  returnTo?: (made: MerchItem | null) => void;
}

export const STEPS = ['Type', 'Design', 'Price', 'Link', 'Review'] as const;
export const studioStep = careerMemory(() => 1);
const commission = careerMemory<Commission>(() => ({}));

export const isForStore = (): boolean => !commission.value.returnTo;

export function openStudio(asked: Commission): void {
  draft.set(newDraft(asked.type));
  studioStep.set(1);
  commission.set(asked);
  switchView('merch-studio');
}

/** What the next step waits for. */
export const missingFor = (product: MerchDraft, at: number): string | null =>
  whyNot(() => {
    if (at >= 3) checkPricing(product);
    if (at < STEPS.length) return;
    checkDesign(product);
    checkPrice(productionPrice(product));
  });

/** To the next step; after the last one the product is made. */
export function goOn(): void {
  const product = draft.value;
  if (!product) return;
  const at = studioStep.value;
  if (at === 3) checkPricing(product);
  if (at < STEPS.length) studioStep.set(at + 1);
  else leave(finalizeMerchCreation(product));
}

/** One step back, and out of the studio from the first. */
export function stepBack(): boolean {
  if (!draft.value) return false;
  if (studioStep.value > 1) studioStep.set(studioStep.value - 1);
  else askToLeave();
  return true;
}

export const askToLeave = (): void => askBeforeLoss(() => leave(null));

/** What is to be a bundle is made elsewhere. */
export function leaveForBundle(): void {
  checkBundleItems();
  askBeforeLoss(() => {
    leave(null);
    open('openBundleCreator');
  });
}

function askBeforeLoss(after: () => void): void {
  const { graphics, fullPrints, designImg, merchLayers = [] } = draft.value ?? newDraft();
  const hasDesign =
    Boolean(designImg) || [graphics, Object.keys(fullPrints), merchLayers].some(({ length }) => length);
  if (!hasDesign) after();
  else {
    confirmSheet('Your design is lost.', after, {
      title: 'Leave this product?',
      yesLabel: 'Leave',
      noLabel: 'Stay',
    });
  }
}

function leave(made: MerchItem | null): void {
  const { returnTo } = commission.value;
  draft.set(null);
  goBack();
  if (returnTo) returnTo(made);
  else if (made) switchView('merch');
}
