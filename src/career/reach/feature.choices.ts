import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { campaignPrice, runCountryPromo } from './country-campaign';
import { MARKETS } from './markets.data';

export const choices: Ideas = {
  'campaign in a country': () => {
    const { name } = pick(MARKETS)!;
    return { on: name, price: campaignPrice(), tap: () => runCountryPromo(name) };
  },
};
