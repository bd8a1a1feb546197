import { type Price, pay } from '../../common/price';
import { whole } from '../../core/chance';
import { formatCompact } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { fansNow } from '../evolution/fanbase';
import type { ReachMarket } from './markets.data';

/** How many of the player's fans live in this market. */
export const fansIn = ({ share }: ReachMarket): number => Math.floor(fansNow() * share);

const COST = 15_000;

export const COUNTRY_CAMPAIGN = {
  cash: COST,
  bookedAs: 'Promotion',
  activity: 'promotion',
  tooPoor: ['Insufficient Funds', sentence`Need $${formatCompact(COST)} for campaign.`],
} satisfies Price;

/** Wins new fans with a campaign in a country. Their number is the same everywhere. */
export function runCountryPromo(country: string): void {
  pay(COUNTRY_CAMPAIGN);
  const won = whole(500, 1_499);
  state.fans += won;
  state.buzz += whole(5, 9);
  showToast('Campaign Live!', sentence`Gained +${formatCompact(won)} fans in ${country}.`);
  updateUI();
}
