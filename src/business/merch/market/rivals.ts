import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';

/** Whoever wants a hoodie buys one of them. Pre-orders and bundles each have buyers of their own, and so has each album. */
const buyersOf = ({ type, isBundle, status, vinylData }: MerchItem): string =>
  [isBundle ? 'bundle' : type, status === 'preorder', vinylData?.projectId].join();

/** How many of its kind are on sale beside it. What isn't in the store yet would be the newest. */
export function rivalsOf(
  item: MerchItem,
  shelf: readonly MerchItem[] = state.merch,
): { newer: number; older: number } {
  const place = shelf.findIndex(({ id }) => sameId(id, item.id));
  const buyers = buyersOf(item);
  const rivalsIn = (merch: readonly MerchItem[]): number =>
    merch.filter((other) => count(other.stock) > 0 && buyersOf(other) === buyers).length;
  return {
    newer: rivalsIn(shelf.slice(0, Math.max(0, place))),
    older: rivalsIn(shelf.slice(place + 1)),
  };
}

/** The newest of a kind finds all of its buyers, each older one half as many as the one after it. */
export const partOfBuyers = (item: MerchItem, shelf?: readonly MerchItem[]): number =>
  0.5 ** rivalsOf(item, shelf).newer;
