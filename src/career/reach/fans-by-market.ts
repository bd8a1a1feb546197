import { formatNumber } from '../../core/format';
import { MARKETS } from './markets.data';

const fansOf = (share: number, fans: number): number => Math.floor((fans || 0) * share);

export const fansByMarket = (fans: number) =>
  MARKETS.map((market) => ({ ...market, fans: fansOf(market.share, fans) }));

/** Every digit of people who can be counted. */
export const headCount = (people: number): string => formatNumber(Math.max(0, Math.floor(people || 0)));
