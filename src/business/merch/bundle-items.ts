import { count } from '../../core/numbers';
import type { MerchItem } from '../../core/record/merch';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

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
