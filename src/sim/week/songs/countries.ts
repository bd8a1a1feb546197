import { uniform } from '../../../core/chance';
import type { CountryStreams } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { COUNTRY_DATA } from '../../../data/countries';
import { MODEL_CONFIG } from '../../model/model-config.data';
import type { Week } from '../week';

const { REACH_BASE_COUNTRIES, REACH_HOME_BONUS, REACH_PER_LEVEL } = MODEL_CONFIG;

export interface Market {
  country: string;
  /** The size of the country compared with the others. */
  weight: number;
}

const homeMarket = (): string =>
  state.country && Object.hasOwn(COUNTRY_DATA, state.country) ? state.country : 'US';

/** All countries. At home, more people listen to an artist. */
export function allMarkets(): Market[] {
  const home = homeMarket();
  return Object.entries(COUNTRY_DATA).map(([country, { weight }]) => ({
    country,
    weight: weight + (country === home ? REACH_HOME_BONUS : 0),
  }));
}

/**
 * The countries in which the artist is heard: the biggest first, more with every level, and always the home country.
 */
export function marketsInReach({ _ceil }: Pick<Week, '_ceil'>): Market[] {
  const home = homeMarket();
  const markets = allMarkets().sort((a, b) => b.weight - a.weight);
  const reached = markets.slice(0, REACH_BASE_COUNTRIES + Math.floor(_ceil.level * REACH_PER_LEVEL));
  if (reached.some(({ country }) => country === home)) return reached;
  return [...reached.slice(0, -1), ...markets.filter(({ country }) => country === home)];
}

/** Divides a song's week among the countries, by their size and some luck. */
export const shareOverCountries = (streams: number, markets: readonly Market[]): CountryStreams =>
  shareBySize(
    streams,
    markets.map(({ country, weight }) => ({
      country,
      weight: Math.max(0.0001, weight * uniform(0.85, 1.15)),
    })),
  );

/** Divides streams among countries. The last one gets the rounding difference. */
export function shareBySize(streams: number, markets: readonly Market[]): CountryStreams {
  const total = markets.reduce((sum, { weight }) => sum + weight, 0);
  const shares: CountryStreams = {};
  let left = streams;
  for (const [place, { country, weight }] of markets.entries()) {
    const isLast = place === markets.length - 1;
    const share = isLast ? left : Math.min(left, Math.floor((streams * weight) / total));
    shares[country] = share;
    left -= share;
  }
  return shares;
}
