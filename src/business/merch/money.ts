import { formatNumber, withMinus } from '../../core/format';

/** An amount as on a price tag: "$1,234.5". A loss is "-$20". */
export function inStoreMoney(amount: unknown): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '$0';
  return withMinus(amount, (size) => `$${formatNumber(Math.round(size * 100) / 100)}`);
}

/** An amount in whole dollars, as the vinyl studio writes it: "$1,200". A loss is "-$1,400". */
export const inWholeDollars = (amount: number): string =>
  withMinus(amount || 0, (size) => `$${formatNumber(Math.round(size))}`);
