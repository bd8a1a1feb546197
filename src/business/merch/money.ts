import { formatNumber } from '../../core/format';

/** An amount as on a price tag: "$1,234.5". */
export const inStoreMoney = (amount: unknown): string =>
  `$${typeof amount === 'number' && Number.isFinite(amount) ? formatNumber(Math.round(amount * 100) / 100) : 0}`;
