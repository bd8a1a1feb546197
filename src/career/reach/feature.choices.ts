/*
 * Offers a campaign in a randomly picked country.
 */
import type { Ideas } from '../../../testing/choice';
import { pick } from '../../core/chance';
import { COUNTRY_CAMPAIGN, runCountryPromo } from './in-a-country';
import { MARKETS } from './markets.data';

export const choices: Ideas = {
  'campaign in a country': () => {
    const { name } = pick(MARKETS)!;
    // One pick serves both uses, so the choice names the country that the campaign runs in.
    return { on: name, price: COUNTRY_CAMPAIGN, tap: () => runCountryPromo(name) };
  },
};
