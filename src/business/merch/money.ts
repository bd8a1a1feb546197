import { formatNumber } from '../../core/format';

/** An amount as on a price tag: "$1,234". A loss is "−$20". */
export function inStoreMoney(amount: unknown): string {
  if (typeof amount !== 'number' || !Number.isFinite(amount)) return '$0';
  const dollars = Math.round(amount);
  return `${dollars < 0 ? '−' : ''}$${formatNumber(Math.abs(dollars))}`;
}
