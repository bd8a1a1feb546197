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

/**
 * The countries in which the artist is heard: the biggest first, more with every level, and always the home country.
 */
export function marketsInReach({ COUNTRY_KEYS, _ceil }: Pick<Week, 'COUNTRY_KEYS' | '_ceil'>): Market[] {
  const home = state.country && Object.hasOwn(COUNTRY_DATA, state.country) ? state.country : 'US';
  const markets = COUNTRY_KEYS.map((country) => ({
    country,
    weight: COUNTRY_DATA[country]!.weight + (country === home ? REACH_HOME_BONUS : 0),
  })).sort((a, b) => b.weight - a.weight);
  const reached = markets.slice(0, REACH_BASE_COUNTRIES + Math.floor(_ceil.level * REACH_PER_LEVEL));
  if (reached.some(({ country }) => country === home)) return reached;
  return [...reached.slice(0, -1), ...markets.filter(({ country }) => country === home)];
}

/** Divides the streams among the countries by weight and some luck. The last one gets the rounding difference. */
export function shareOverCountries(streams: number, markets: readonly Market[]): CountryStreams {
  const luck = markets.map(({ weight }) => Math.max(0.0001, weight * uniform(0.85, 1.15)));
  const total = luck.reduce((sum, part) => sum + part, 0);
  const shares: CountryStreams = {};
  let left = streams;
  for (const [place, { country }] of markets.entries()) {
    const isLast = place === markets.length - 1;
    const share = isLast ? left : Math.min(left, Math.floor((streams * luck[place]!) / total));
    shares[country] = share;
    left -= share;
  }
  return shares;
}
