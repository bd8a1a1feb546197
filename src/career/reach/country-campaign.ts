import { type Price, pay } from '../../common/price';
import { whole } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';

const FIRST_CAMPAIGN = 15_000;
/** Dollars for each fan the artist already has: with more fans, it gets harder to find people who don't know them. */
const HARDER_TO_FIND = 0.6;

/**
 * The price is the same in every country, because a campaign brings the same number of fans everywhere. Winning fans
 * with music is cheaper.
 */
export function campaignPrice(): Price & { cash: number } {
  const cash = 1_000 * Math.max(FIRST_CAMPAIGN / 1_000, Math.round((state.fans * HARDER_TO_FIND) / 1_000));
  return {
    cash,
    bookedAs: 'Promotion',
    activity: 'promotion',
    tooPoor: ['Insufficient Funds', `Need $${formatCompact(cash)} for campaign.`],
  };
}

export function runCountryPromo(country: string): void {
  pay(campaignPrice());
  const fans = whole(500, 1_499);
  state.fans += fans;
  state.buzz += whole(5, 9);
  showToast('Campaign Live!', `Gained +${formatCompact(fans)} fans in ${country}.`);
  updateUI();
}
