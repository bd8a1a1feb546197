/*
 * Splits a number of fans among the markets, rounding each part down, so the parts can add up to
 * less than the whole.
 */
import { formatNumber } from '../../core/format';
import { MARKETS } from './markets.data';

const fansOf = (share: number, fans: number): number => Math.floor((fans || 0) * share);

export const fansByMarket = (fans: number) =>
  MARKETS.map((market) => ({ ...market, fans: fansOf(market.share, fans) }));

/** A number of people, written out in full. */
export const headCount = (people: number): string => formatNumber(Math.max(0, Math.floor(people || 0)));
