import { type Price, pay } from '../../common/price';
import { whole } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';

/** The same everywhere, because the fans it brings are. */
export const COUNTRY_CAMPAIGN = {
  cash: 5_000,
  bookedAs: 'Promotion',
  tooPoor: ['Insufficient Funds', 'Need $5.0K for campaign.'],
} satisfies Price;

export function runCountryPromo(country: string): void {
  pay(COUNTRY_CAMPAIGN);
  const fans = whole(500, 1_499);
  state.fans += fans;
  state.buzz += whole(5, 9);
  showToast('Campaign Live!', `Gained +${formatCompact(fans)} fans in ${country}.`);
  updateUI();
}
