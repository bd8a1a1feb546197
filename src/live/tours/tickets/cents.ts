/** Every price and every sum of a tour is rounded to cents at once, so that its books add up. */
export const cents = (dollars: number): number => Math.round(dollars * 100) / 100;

export const sumOf = <Item>(items: readonly Item[], figure: (item: Item) => number): number =>
  items.reduce((sum, item) => sum + figure(item), 0);

/** The same in dollars. */
export const dollarsOf = <Item>(items: readonly Item[], figure: (item: Item) => number): number =>
  cents(sumOf(items, figure));
