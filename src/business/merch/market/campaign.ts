import { count, within } from '../../../core/numbers';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { isSoldOut } from '../figures';

export const CAMPAIGN_WEEKS = 3;

/** The price of a campaign in dollars. It rises with the number of fans. */
export const campaignCost = (): number =>
  within(250, Math.round(Math.sqrt(count(state.fans) + 1) * 24), 25_000);

export const isPromoted = ({ campaignWeeks }: Pick<MerchItem, 'campaignWeeks'>): boolean =>
  count(campaignWeeks) > 0;

/** Dollars of sales to new customers for each dollar of promotion, for a product with average demand. */
const RETURN = 0.9;

/**
 * How many new customers buy a promoted product in a week. They each buy one thing, so campaigns at the same time share
 * them.
 */
export function newBuyers(item: MerchItem, appeal: number, shelf: readonly MerchItem[]): number {
  if (!isPromoted(item)) return 0;
  const campaigns = shelf.filter((each) => isPromoted(each) && !isSoldOut(each)).length;
  const dollars = (campaignCost() / CAMPAIGN_WEEKS) * RETURN * appeal;
  return dollars / Math.max(1, item.price) / Math.max(1, campaigns);
}
