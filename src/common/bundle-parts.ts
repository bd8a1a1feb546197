import { sameId } from '../core/ids';
import type { MerchItem } from '../core/record/merch';
import { state } from '../core/state';

/** What a bundle is made of, as far as the store still has it. */
export const partsOf = ({ bundleItems = [] }: Pick<MerchItem, 'bundleItems'>): MerchItem[] =>
  bundleItems.flatMap((id) => state.merch.find((item) => sameId(item.id, id)) ?? []);
