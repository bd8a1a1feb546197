/** A figure of the career. What is missing or no number counts as 0. */
export const orZero = (value: unknown): number => readNumber(value) ?? 0;

/** A figure that can't be below 0: streams, views, people. */
export const count = (value: unknown): number => Math.max(0, orZero(value));

/** The finite number that a stored value is or spells, or null. */
export function readNumber(value: unknown): number | null {
  const read = typeof value === 'string' && value.trim() !== '' ? Number(value) : value;
  return typeof read === 'number' && Number.isFinite(read) ? read : null;
}

export const within = (least: number, value: number, most: number): number =>
  Math.min(most, Math.max(least, value));
