import { typeOf } from '../../data/merch-types';

/** The most that anybody pays for one, in dollars. */
export const highestPrice = (type: string): number =>
  Math.min(2_500, Math.max(250, Math.round((typeOf(type)?.basePrice ?? 25) * 8)));

/** What the record of an album can cost. */
export const RECORD_PRICES = [10, 500] as const;
