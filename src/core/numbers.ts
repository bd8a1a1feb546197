/** A stored value as a number, or 0 if it is none. */
export const orZero = (value: unknown): number => readNumber(value) ?? 0;

/** A figure that can't be below 0: streams, views, people. */
export const count = (value: unknown): number => Math.max(0, orZero(value));

/** Interest doesn't get there in 170 years, and no week could work with much more. */
export const LARGEST_FIGURE = 1e100;

/**
 * The number in a stored value, which may also be text. Null if there is none. Text can come from anybody, so it may only
 * say what a week can work with.
 */
export function readNumber(value: unknown): number | null {
  const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  const most = typeof value === 'string' ? LARGEST_FIGURE : Number.MAX_VALUE;
  return typeof read === 'number' && Math.abs(read) <= most ? read : null;
}

export const within = (least: number, value: number, most: number): number =>
  Math.min(most, Math.max(least, value));

export const sumOf = <Item>(items: readonly Item[], figure: (item: Item) => number): number =>
  items.reduce((sum, item) => sum + figure(item), 0);
