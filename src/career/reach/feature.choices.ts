import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { campaignPrice, runCountryPromo } from './country-campaign';
import { MARKETS } from './markets.data';

export const choices: Ideas = {
  'campaign in a country': () => {
    const { name } = pick(MARKETS)!;
    // The next one costs more: there are fewer people left who don't know the artist.
    const price = Object.defineProperty(campaignPrice(), 'cash', { get: () => campaignPrice().cash });
    return { on: name, price, tap: () => runCountryPromo(name) };
  },
};
