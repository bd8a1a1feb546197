import type { MerchItem } from '../../../core/record/merch';
import { newerRivals, partOfBuyers } from '../market/rivals';

/**
 * The share of buyers that newer products leave: "25%", with "2 newer ones" as the reason. Null for the newest of its
 * kind.
 */
export function buyersLeft(item: MerchItem): { part: string; beside: string } | null {
  const newer = newerRivals(item);
  if (newer === 0) return null;
  return {
    part: `${Math.max(1, Math.round(100 * partOfBuyers(item)))}%`,
    beside: newer === 1 ? 'a newer one' : `${newer} newer ones`,
  };
}
