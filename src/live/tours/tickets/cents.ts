import { sumOf } from '../../../core/numbers';

/** Rounds to cents. Round every price and every sum of a tour at once, so that its totals are exact. */
export const cents = (dollars: number): number => Math.round(dollars * 100) / 100;

/** The sum of a figure over all items, rounded to cents. */
export const dollarsOf = <Item>(items: readonly Item[], figure: (item: Item) => number): number =>
  cents(sumOf(items, figure));
