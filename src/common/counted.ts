import { formatNumber } from '../core/format';

/** A number with its noun: "1 song", "1,204 songs". */
export const counted = (count: number, one: string): string =>
  `${formatNumber(count)} ${one}${count === 1 ? '' : 's'}`;
