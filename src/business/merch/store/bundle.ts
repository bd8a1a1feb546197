import { typedOr } from '../../../core/blank';
import { formatCompact } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal, refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import type { BundlePlan } from '../bundle-plan';
import { fairBundlePrice } from '../market/worth';
import { productWith } from './actions';

const STEP = 0.05;
const MOST = 0.5;

export const adjustBundleDiscount = (discount: number, step: -1 | 1): number =>
  within(0, Math.round((discount + step * STEP) * 100) / 100, MOST);

/** The total price of the parts, and the price of the bundle. */
export function bundlePrices({ items, discount }: Pick<BundlePlan, 'items' | 'discount'>) {
  const parts = items.flatMap((id) => productWith(id) ?? []);
  const sum = parts.reduce((all, { price }) => all + price, 0);
  return { parts, sum, price: Math.round(sum * (1 - discount)) };
}

/** The bundle belongs to the first music linked to one of its parts. The id is stored, in case the music is renamed. */
function linkOf(parts: readonly MerchItem[]) {
  const { linkedMusic, linkedMusicId, linkedMusicType } = parts.find((part) => part.linkedMusic) ?? {};
  return {
    linkedMusic: linkedMusic ?? null,
    linkedMusicId: linkedMusicId ?? null,
    linkedMusicType: linkedMusicType ?? null,
  };
}

const unitsAsked = ({ units }: BundlePlan): number => (units ? Math.max(1, Math.trunc(units)) : 50);

/** The bundle as it would be in the store, with as many units as its parts allow. */
function onSale(plan: BundlePlan): MerchItem {
  const { parts, sum, price } = bundlePrices(plan);
  const units = Math.min(unitsAsked(plan), ...parts.map(({ stock }) => count(stock)));
  const quality = parts.reduce((all, part) => all + (part.quality ?? 60), 0) / parts.length;
  return {
    id: 0,
    type: 'bundle',
    isBundle: true,
    name: typedOr(plan.name, inLanguage('Bundle Pack')),
    bundleItems: parts.map(({ id }) => id),
    bundleDiscount: plan.discount,
    bundleInventoryReserved: true,
    ...linkOf(parts),
    sumPrice: Math.round(sum),
    fairBundlePrice: fairBundlePrice(parts),
    price,
    stock: units,
    maxStock: units,
    revenue: 0,
    lastWeekProfit: 0,
    quality: Math.round(quality),
    salesHistory: [],
    status: 'active',
  };
}

/** Creates a bundle. Its units are taken out of the stock of all its parts. */
export function createBundle(plan: BundlePlan): MerchItem {
  const { parts } = bundlePrices(plan);
  if (parts.length < 2) throw new Refusal('Bundles', 'Pick at least 2 items.', 'info');
  const bundle: MerchItem = { ...onSale(plan), id: nextId() };
  const units = count(bundle.stock);
  if (units < 1) {
    throw new Refusal('No Inventory', 'Restock every selected item before launching this bundle.');
  }
  refuseUnread();
  for (const part of parts) part.stock = count(part.stock) - units;
  state.merch.unshift(bundle);
  const live = sentence`${bundle.name} is live for $${formatCompact(bundle.price)}`;
  const fewer = units < unitsAsked(plan) ? ` · stock limited to ${units}` : '';
  showToast('Bundle Created', live + fewer, 'success');
  updateUI();
  return bundle;
}
