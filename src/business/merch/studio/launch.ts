import { addPostToFeed } from '../../../common/posts';
import { checkPrice, type Price, pay } from '../../../common/price';
import { isBlank } from '../../../core/blank';
import { whole } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { MERCH_TYPES, typeOf } from '../../../data/merch-types';
import { sentence } from '../../../i18n/sentence';
import { merchCreatorProductionCost, merchUnitCost, setupCost } from '../costs';
import { designOf } from './design-defaults';
import type { MerchDraft } from './draft';

/** The price of the first run. */
export function productionPrice({ type, stock, vinylFormat }: MerchDraft): Price & { cash: number } {
  const cash = merchCreatorProductionCost(type, stock, vinylFormat);
  return {
    cash,
    bookedAs: 'nowhere',
    tooPoor: ['Insufficient Funds', `You need $${formatCompact(cash)} to produce ${stock} units.`],
  };
}

/** The price of the first run, and of one unit with its share of the setup. */
export function runCost(draft: MerchDraft): { cost: number; costEach: number } {
  const { cash } = productionPrice(draft);
  return { cost: cash, costEach: Math.ceil(cash / Math.max(1, draft.stock)) };
}

/** Refuses if the name, the price or the number of units is missing. */
export function checkPricing({ name, price, stock }: MerchDraft): void {
  if (isBlank(name)) throw new Refusal('Name required', 'Give your product a name.').at('merch-name');
  if (!(price > 0)) throw new Refusal('Price required', 'Set a sale price above $0.').at('merch-price');
  if (!(stock > 0)) throw new Refusal('Stock required', 'Set at least one unit.').at('merch-stock');
}

export function checkDesign({ type, pressingStyle, pictureImage }: MerchDraft): void {
  if (MERCH_TYPES[type].kind === 'record' && pressingStyle === 'Picture' && !pictureImage) {
    throw new Refusal('Artwork required', 'Add a picture-disc image before launch.');
  }
}

/** The product with whole dollars and units. What is less than one counts as the usual number. */
export function settled(draft: MerchDraft): MerchDraft {
  const { type, price, stock } = draft;
  return {
    ...draft,
    name: draft.name.trim(),
    price: Math.trunc(price) || MERCH_TYPES[type].basePrice,
    stock: Math.trunc(stock) || 100,
  };
}

/** The most that anybody pays for one, in dollars. */
export const highestPrice = (type: string): number =>
  Math.min(2_500, Math.max(250, Math.round((typeOf(type)?.basePrice ?? 25) * 8)));

/** Refuses a price that nobody pays, and a run that the player can't pay. */
export function checkLaunch(asked: MerchDraft): void {
  const draft = settled(asked);
  const { name, price, type } = draft;
  if (isBlank(name)) throw new Refusal('Error', 'Name your item!');
  const most = highestPrice(type);
  if (!(price >= 1 && price <= most)) {
    const limit = formatCompact(most);
    throw new Refusal('Invalid Price', `Set a realistic price between $1 and $${limit} for this item.`);
  }
  checkPrice(productionPrice(draft));
}

/** Produces the first run, puts the product on sale and tells the fans. */
export function finalizeMerchCreation(asked: MerchDraft): MerchItem {
  checkLaunch(asked);
  const draft = settled(asked);
  const cost = productionPrice(draft);
  pay(cost);
  const item = productOf(draft, cost.cash);
  const { name } = item;
  state.merch.unshift(item);
  showToast('Launched', sentence`${name} is live!`, 'info');
  addPostToFeed(state.name, `New Drop Alert! 🚨 ${name} available now! Limited stock: ${item.stock}. #merch`);
  updateUI();
  return item;
}

function productOf(draft: MerchDraft, productionCost: number): MerchItem {
  const { type, name, price, stock, isPreorder, preorderWeeks, limited, signed } = draft;
  return {
    ...designOf(draft),
    id: nextId(),
    type,
    name,
    price,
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
