import { count, within } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { isSoldOut } from '../figures';

export const CAMPAIGN_WEEKS = 3;

/** In dollars. More people cost more to reach. */
export const campaignCost = (): number =>
  within(250, Math.round(Math.sqrt(count(state.fans) + 1) * 24), 25_000);

export const isPromoted = ({ campaignWeeks }: Pick<MerchItem, 'campaignWeeks'>): boolean =>
  count(campaignWeeks) > 0;

/** What a dollar of promotion sells to people who are no fans yet, of something that is wanted as most things are. */
const RETURN = 0.9;

/**
 * How many such people buy it in a week of its campaign. They bring money of their own, and come for one thing: beside
 * another campaign it finds half of them.
 */
export function newBuyers(item: MerchItem, appeal: number, shelf: readonly MerchItem[]): number {
  if (!isPromoted(item)) return 0;
  const campaigns = shelf.filter((each) => isPromoted(each) && !isSoldOut(each)).length;
  const dollars = (campaignCost() / CAMPAIGN_WEEKS) * RETURN * appeal;
  return dollars / Math.max(1, item.price) / Math.max(1, campaigns);
}
