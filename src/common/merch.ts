import { sameId } from '../core/ids';
import type { MerchItem } from '../core/record/merch';
import { state } from '../core/state';

/** What a bundle is made of, as far as the store still has it. */
export const partsOf = ({ bundleItems = [] }: Pick<MerchItem, 'bundleItems'>): MerchItem[] =>
  bundleItems.flatMap((id) => state.merch.find((item) => sameId(item.id, id)) ?? []);

/** How far fans forgive a price above what a thing is worth: from 1 down to 0. */
export function pricePenalty(price: number, fair: number): number {
  const ratio = price / Math.max(1, fair);
  if (!(ratio > 0 && ratio < 8)) return 0;
  return ratio <= 1 ? 1 : Math.exp(-1.35 * (ratio - 1) ** 1.25);
}
