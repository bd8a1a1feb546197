import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';

/**
 * Products with the same key compete for buyers, such as two hoodies. Pre-orders, bundles and each album have buyers of
 * their own.
 */
const buyersOf = ({
  type,
  isBundle,
  status,
  vinylData,
  linkedMusicId,
  linkedMusicType,
}: MerchItem): string => {
  const album =
    vinylData?.projectId ?? (linkedMusicType === 'album' && type === 'vinyl' ? linkedMusicId : null);
  return [isBundle ? 'bundle' : type, status === 'preorder', album].join();
};

/** How many newer products on sale compete with this one. One that isn't in the store yet counts as the newest. */
export function newerRivals(item: MerchItem, shelf: readonly MerchItem[] = state.merch): number {
  const place = shelf.findIndex(({ id }) => sameId(id, item.id));
  const buyers = buyersOf(item);
  return shelf
    .slice(0, Math.max(0, place))
    .filter((other) => count(other.stock) > 0 && buyersOf(other) === buyers).length;
}

/** The share of buyers that a product reaches: all for the newest of its kind, and half as many for each older one. */
export const partOfBuyers = (item: MerchItem, shelf?: readonly MerchItem[]): number =>
  0.5 ** newerRivals(item, shelf);
