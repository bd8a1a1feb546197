import { count } from '../../core/numbers';

/**
 * Everybody who makes a song or an album that is not out more eagerly awaited does it here. Hype has no ceiling, and
 * nothing takes it away again.
 */
export function raiseHype(item: { promotionBudget: number }, hype: number): void {
  item.promotionBudget = count(item.promotionBudget) + Math.floor(count(hype));
}
