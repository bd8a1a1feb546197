import { isOneRun } from '../../../common/merch';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { whole } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { MERCH_TYPES } from '../../../data/merch-types';
import { sentence } from '../../../i18n/sentence';
import { merchCreatorProductionCost, merchUnitCost, setupCost } from '../costs';
import { checkCopies, SIGNING_ENERGY } from '../editions';
import { highestPrice } from '../prices';
import { designOf } from './design-defaults';
import type { MerchDraft } from './draft';

/** The price of the first run. */
export function productionPrice(draft: MerchDraft): Price & { cash: number } {
  const { type, stock, vinylFormat, name, signed } = draft;
  const cash = merchCreatorProductionCost(type, stock, vinylFormat);
  return {
    cash,
    bookedAs: 'Merch Production',
    of: name.trim(),
    energy: signed ? SIGNING_ENERGY : 0,
    tooTired: ['Too tired to sign', `Signing takes ${SIGNING_ENERGY} energy.`],
    tooPoor: ['Insufficient Funds', `You need $${formatCompact(cash)} to produce ${stock} units.`],
  };
}

/** The price of the first run, and of one unit with its share of the setup. */
export function runCost(draft: MerchDraft): { cost: number; costEach: number } {
  const { cash } = productionPrice(draft);
  return { cost: cash, costEach: Math.ceil(cash / Math.max(1, draft.stock)) };
}

/** Refuses if the name, the price or the number of units isn't valid. */
export function checkPricing(draft: MerchDraft): void {
  const { name, price, stock, type } = draft;
  if (!name.trim()) throw new Refusal('Name required', 'Give your product a name.');
  if (!(price > 0)) throw new Refusal('Price required', 'Set a sale price above $0.');
  const most = highestPrice(type);
  if (!(price >= 1 && price <= most)) {
    const range = `between $1 and $${formatCompact(most)}`;
    throw new Refusal('Invalid Price', `Set a realistic price ${range} for this item.`);
  }
  if (!(stock >= 1)) throw new Refusal('Stock required', 'Set at least one unit.');
  checkCopies(draft, stock);
}

export function checkDesign({ type, pressingStyle, pictureImage }: MerchDraft): void {
  if (MERCH_TYPES[type].kind === 'record' && pressingStyle === 'Picture' && !pictureImage) {
    throw new Refusal('Artwork required', 'Add a picture-disc image before launch.');
  }
}

/** Produces the first run, puts the product on sale and tells the fans. */
export function finalizeMerchCreation(draft: MerchDraft): MerchItem {
  checkDesign(draft);
  checkPricing(draft);
  const price = productionPrice(draft);
  pay(price);
  const item = productOf(draft, price.cash);
  state.merch.unshift(item);
  showToast('Launched', sentence`${item.name} is live!`, 'info');
  const offer = item.status === 'preorder' ? 'is open for pre-order' : 'available now';
  const only = isOneRun(item) ? ` Limited stock: ${item.stock}.` : '';
  addPostToFeed(state.name, `New Drop Alert! 🚨 ${item.name} ${offer}!${only} #merch`);
  updateUI();
  return item;
}

function productOf(draft: MerchDraft, productionCost: number): MerchItem {
  const { type, price, isPreorder, preorderWeeks, limited, signed } = draft;
  const stock = Math.trunc(draft.stock);
  return {
    ...designOf(draft),
    id: nextId(),
    type,
    name: draft.name.trim(),
    price: Math.trunc(price),
    stock,
    maxStock: stock,
    revenue: 0,
    lastWeekProfit: 0,
    quality: whole(80, 99),
    salesHistory: [0, 0, 0, 0, 0],
    status: isPreorder ? 'preorder' : 'active',
    releaseIn: isPreorder ? preorderWeeks : 0,
    preorders: 0,
    limited: limited ?? false,
    signed: signed ?? false,
    productionCost,
    unitCost: type === 'vinyl' ? Math.ceil((productionCost - setupCost(type)) / stock) : merchUnitCost(type),
    linkedMusic: draft.linkedMusic ?? null,
    linkedMusicId: draft.linkedMusicId ?? null,
    linkedMusicType: draft.linkedMusicType ?? null,
    linkedTourId: null,
    linkedTourName: null,
    barcode: draft.barcode,
  };
}
