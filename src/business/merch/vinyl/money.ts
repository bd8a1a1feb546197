import { formatNumber } from '../../../core/format';

/** An amount in whole dollars, as the vinyl studio writes it: "$1,200". A loss is "$-1,400". */
export const inWholeDollars = (amount: number): string => `$${formatNumber(Math.round(amount) || 0)}`;
