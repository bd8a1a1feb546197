import { type Price, pay } from '../../common/price';
import { whole } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { MARKETS } from './markets.data';

/** The same everywhere, because the fans it brings are. */
export const COUNTRY_CAMPAIGN = {
  cash: 5_000,
  bookedAs: 'Promotion',
  activity: 'promotion',
  tooPoor: ['Insufficient Funds', 'Need $5.0K for campaign.'],
} satisfies Price;

/** One campaign in each market. */
export const WORLD_CAMPAIGN = {
  ...COUNTRY_CAMPAIGN,
  cash: MARKETS.length * COUNTRY_CAMPAIGN.cash,
  tooPoor: ['Insufficient Funds', 'Need $45.0K for campaigns.'],
} satisfies Price;

export function runCountryPromo(country: string): void {
  pay(COUNTRY_CAMPAIGN);
  tellGain(winFans(), country);
}

/** Spares whoever wants many fans a tap for each thousand. */
export function runWorldPromo(): void {
  pay(WORLD_CAMPAIGN);
  tellGain(
    MARKETS.reduce((fans) => fans + winFans(), 0),
    `${MARKETS.length} countries`,
  );
}

function winFans(): number {
  const fans = whole(500, 1_499);
  state.fans += fans;
  state.buzz += whole(5, 9);
  return fans;
}

function tellGain(fans: number, where: string): void {
  showToast('Campaign Live!', `Gained +${formatCompact(fans)} fans in ${where}.`);
  updateUI();
}
