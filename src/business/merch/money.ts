import { formatNumber } from '../../core/format';

/** An amount as on a price tag: "$1,234.5". A loss is "-$20". */
export function inStoreMoney(amount: unknown): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '$0';
  const dollars = Math.round(Math.abs(amount) * 100) / 100;
  return `${amount < 0 && dollars > 0 ? '-' : ''}$${formatNumber(dollars)}`;
}

/** An amount in whole dollars, as the vinyl studio writes it: "$1,200". A loss is "$-1,400". */
export const inWholeDollars = (amount: number): string => `$${formatNumber(Math.round(amount) || 0)}`;
