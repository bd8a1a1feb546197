import { count } from '../../core/numbers';

/** Raises the hype of an unreleased song or album. Always use this. Hype has no limit and never falls. */
export function raiseHype(item: { promotionBudget: number }, hype: number): void {
  item.promotionBudget = count(item.promotionBudget) + Math.floor(count(hype));
}
