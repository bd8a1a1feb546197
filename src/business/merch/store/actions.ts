import { isOneRun, partsOf } from '../../../common/merch';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { dropFromTours } from '../../../live/tours/road/stand';
import { oneMoreCost } from '../costs';
import { checkRestock } from '../editions';
import { returnExclusives } from '../exclusives';
import { isSoldOut } from '../figures';
import { CAMPAIGN_WEEKS, campaignCost } from '../market/campaign';

export const productWith = (id: number | string): MerchItem | undefined =>
  state.merch.find((item) => sameId(item.id, id));

type Restocked = Pick<MerchItem, 'type' | 'price' | 'discCount' | 'vinylData' | 'isBundle' | 'name'>;

/** The price of a restock, as a share of the selling price. That already contains all records of an album. */
const RESTOCK_RATE = 0.4;

/** What one more costs. It is never cheaper than it is to make. */
function restockCost(item: Restocked): number {
  const share = RESTOCK_RATE * item.price;
  return item.isBundle ? share : Math.max(share, oneMoreCost(item));
}

export function restockPrice(item: Restocked, units: number): Price & { cash: number } {
  const cash = Math.floor(restockCost(item) * units);
  return {
    cash,
    bookedAs: 'Merch Production',
    of: item.name,
    tooPoor: ['Broke', `Need $${formatCompact(cash)} to restock ${units} units.`],
  };
}

/** Produces more units of a product. */
export function confirmRestockMerch(id: MerchItem['id'], units: number): void {
  const item = productWith(id);
  if (!item) return;
  checkRestock(item);
  if (!(units >= 1 && Number.isInteger(units))) throw new Refusal('Invalid', 'Enter a valid quantity.');
  pay(restockPrice(item, units));
  item.stock = count(item.stock) + units;
  item.maxStock = count(item.maxStock) + units;
  if (item.vinylData) item.vinylData.soldOutPosted = false;
  showToast('Restocked', `${units} units added.`, 'success');
  updateUI();
}

export function campaignPrice({ name }: Pick<MerchItem, 'name'>): Price & { cash: number } {
  const cash = campaignCost();
  return {
    cash,
    activity: 'promotion',
    bookedAs: 'Merch Campaign',
    of: name,
    tooPoor: ['Campaign Budget', `You need $${formatCompact(cash)} to promote this drop.`],
  };
}

const buzzOf = ({ cash }: { cash: number }): number => Math.max(3, Math.round(Math.sqrt(cash) / 4));

/** Refuses a campaign without effect: one that was just started, or for a sold-out product. */
export function checkCampaign(item: MerchItem): void {
  if (isSoldOut(item)) {
    const next = isOneRun(item) ? '' : ' Restock it first.';
    throw new Refusal('Sold out', `There's nothing left to promote.${next}`);
  }
  if (count(item.campaignWeeks) >= CAMPAIGN_WEEKS) {
    throw new Refusal(
      'Campaign active',
      'This promotion has only just started. You can promote it again next week.',
    );
  }
}

/** Promotes a product for some weeks. This is possible once a week. */
export function promoteMerch(id: MerchItem['id']): void {
  const item = productWith(id);
  if (!item) return;
  checkCampaign(item);
  const price = campaignPrice(item);
  pay(price);
  item.campaignWeeks = Math.max(count(item.campaignWeeks), CAMPAIGN_WEEKS);
  item.campaignSpend = count(item.campaignSpend) + price.cash;
  state.buzz += buzzOf(price);
  const offer = item.status === 'preorder' ? 'is open for pre-order' : 'is available now';
  addPostToFeed(state.name, `${item.name} ${offer}. New campaign live. #merch #newdrop`);
  showToast('Campaign Live', sentence`${item.name} gets a discovery boost for 3 weeks.`, 'success');
  updateUI();
}

/** Removes a product for good. Bundles keep their units of it. */
export function discontinue(id: MerchItem['id']): void {
  const item = productWith(id);
  if (!item) return;
  // A bundle with a signed shirt can never be made again, not even when the shirt itself is gone from the store.
  for (const bundle of state.merch)
    if (partsOf(bundle).includes(item) && isOneRun(bundle)) bundle.limited = true;
  state.merch = state.merch.filter((item) => !sameId(item.id, id));
  dropFromTours(id);
  returnExclusives();
  showToast('Deleted', 'Item removed from store.', 'info');
  updateUI();
}
