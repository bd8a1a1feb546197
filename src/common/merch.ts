import { sameId } from '../core/ids';
import type { MerchItem } from '../core/record/merch';
import { state } from '../core/state';

/** The products in a bundle that the store still has. */
export const partsOf = ({ bundleItems = [] }: Pick<MerchItem, 'bundleItems'>): MerchItem[] =>
  bundleItems.flatMap((id) => state.merch.find((item) => sameId(item.id, id)) ?? []);

/** How much demand is left if a price is above the fair one, from 1 down to 0. */
export function pricePenalty(price: number, fair: number): number {
  const ratio = price / Math.max(1, fair);
  if (!(ratio > 0 && ratio < 8)) return 0;
  return ratio <= 1 ? 1 : Math.exp(-1.35 * (ratio - 1) ** 1.25);
}
