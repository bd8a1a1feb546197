import { whole } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';

/** The same everywhere, because the fans it brings are. */
export const COUNTRY_CAMPAIGN_PRICE = 5_000;

export function runCountryPromo(country: string, cost: number): void {
  if (state.cash < cost) {
    throw new Refusal('Insufficient Funds', `Need $${formatCompact(cost)} for campaign.`);
  }
  const fans = whole(500, 1_499);
  state.cash -= cost;
  state.fans += fans;
  state.buzz += whole(5, 9);
  showToast('Campaign Live!', `Gained +${formatCompact(fans)} fans in ${country}.`);
  updateUI();
}
