import { inWork } from '../../core/in-work';
import { derived } from '../../core/live';
import { count } from '../../core/numbers';
import type { MerchItem } from '../../core/record/merch';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import { drawn } from '../../i18n/sentence';

/** Products that can be part of a bundle: no other bundles, and no pre-orders. */
export const _eligibleBundleItems = (): MerchItem[] =>
  state.merch.filter(({ isBundle, status }) => !isBundle && status !== 'preorder');

export const inStock = (item: MerchItem): boolean => count(item.stock) > 0;

/** Refuses if there are fewer than two such products. */
export function checkBundleItems(): void {
  if (_eligibleBundleItems().length < 2) {
    throw new Refusal('Bundles', 'Create two products before making a bundle.', 'info');
  }
}

/** Refuses if fewer than two of them are in stock. */
export function checkBundleStock(): void {
  if (_eligibleBundleItems().filter(inStock).length < 2) {
    throw new Refusal('Bundles', 'Restock or create at least two available products first.', 'info');
  }
}

export interface BundlePlan {
  name: string;
  /** The ids of the products in the bundle. */
  items: readonly MerchItem['id'][];
  units: number;
  /** How much cheaper the bundle is, as a share of 1. */
  discount: number;
}

const OFFER = { units: 50, discount: 0.15 };

const begun = inWork<BundlePlan>();

const fresh = (): BundlePlan => ({ name: drawn`${state.name || 'Artist'}'s Pack`, items: [], ...OFFER });

/** The bundle that the player is putting together. Products that are sold out by now are no longer in it. */
export const bundlePlan = derived(begun, (made): BundlePlan => {
  const { items, ...offer } = made ?? fresh();
  const offered = _eligibleBundleItems().filter(inStock);
  return { ...offer, items: items.filter((each) => offered.some(({ id }) => id === each)) };
});

export const changeBundle = (fields: Partial<BundlePlan>): void =>
  begun.set({ ...bundlePlan.value, ...fields });

/** For when the player leaves the builder. */
export const forgetBundle = (): void => begun.set(null);
