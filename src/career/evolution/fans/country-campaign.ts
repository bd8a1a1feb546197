import { type Price, pay } from '../../../common/price';
import { whole } from '../../../core/chance';
import { formatCompact, theCountry } from '../../../core/format';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { CE_COUNTRIES } from '../regions.data';
import { settleFans } from './settle-fans';

const FIRST_CAMPAIGN = 15_000;
/** Dollars for each fan the artist already has: with more fans, it gets harder to find people who don't know them. */
const HARDER_TO_FIND = 0.6;
/** The new fans from a campaign. They are the same in every country, and so is the price. */
export const FANS_A_CAMPAIGN = [500, 1_499] as const;

export function campaignPrice(): Price & { cash: number } {
  const cash = 1_000 * Math.max(FIRST_CAMPAIGN / 1_000, Math.round((state.fans * HARDER_TO_FIND) / 1_000));
  return {
    cash,
    bookedAs: 'Promotion',
    activity: 'promotion',
    tooPoor: ['Insufficient Funds', sentence`Need $${formatCompact(cash)} for campaign.`],
  };
}

/** Wins new fans in a country, again and again. For artists with many fans, a regional campaign is cheaper. */
export function runCountryPromo(country: string): void {
  pay(campaignPrice());
  const won = whole(...FANS_A_CAMPAIGN);
  const home = CE_COUNTRIES.find(({ name }) => name === country);
  if (home) settleFans(home, won);
  else state.fans += won;
  state.buzz += whole(5, 9);
  showToast('Campaign Live!', sentence`Gained +${formatCompact(won)} fans in ${theCountry(country)}.`);
  updateUI();
}
