import { count } from '../../core/numbers';
import type { MerchItem } from '../../core/record/merch';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** What can be put into a bundle: no other bundle, and nothing that is yet to ship. */
export const _eligibleBundleItems = (): MerchItem[] =>
  state.merch.filter(({ isBundle, status }) => !isBundle && status !== 'preorder');

export const inStock = (item: MerchItem): boolean => count(item.stock) > 0;

/** Refuses to open the builder for fewer than two things. */
export function checkBundleItems(): void {
  if (_eligibleBundleItems().length < 2) {
    throw new Refusal('Bundles', 'Create two products before making a bundle.');
  }
  if (_eligibleBundleItems().filter(inStock).length < 2) {
    throw new Refusal('Bundles', 'Restock or create at least two available products first.');
  }
}
