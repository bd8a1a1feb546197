import { inDollars } from '../../common/price';
import { formatNumber } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { PROMO_STREAMS, REGIONAL_PROMO, runRegionalPromo } from '../charts/regional-promo';
import { openCountryPicker } from '../home-country/country-picker';

/** Asks in which country the player wants to promote their songs. Its chart opens afterwards. */
export function promoteInCountry(): void {
  const offer = sentence`${inDollars(REGIONAL_PROMO)} · ${formatNumber(PROMO_STREAMS)} streams for each song`;
  openCountryPicker('Regional Promotion', state.country, runRegionalPromo, () => offer);
}
