import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { campaignPrice, runCountryPromo } from '../evolution/fans/country-campaign';
import { CE_COUNTRIES } from '../evolution/regions.data';

export const choices: Ideas = {
  'campaign in a country': () => {
    const { name } = pick(CE_COUNTRIES)!;
    // The price is read after the tap, because each campaign makes the next one more expensive.
    const price = Object.defineProperty(campaignPrice(), 'cash', { get: () => campaignPrice().cash });
    return { on: name, price, tap: () => runCountryPromo(name) };
  },
};
