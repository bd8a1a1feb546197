/*
 * Carries out what the player does with a product that is already in the store: restock, promote
 * or remove it. Each action finds the product by its id and ends quietly if there is none. It then
 * changes the state, shows a toast and calls updateUI last. The prices have functions of their
 * own, so that other code, such as nextRun in runs.ts, can weigh a price without paying it.
 */
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { count, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { dropFromTours } from '../../../live/tours/tour-merch';
import { costOfSet } from '../costs';
import { returnExclusives } from '../exclusives';

/**
 * The toast in promoteMerch has "3 weeks" in its text, so change both together.
 */
const CAMPAIGN_WEEKS = 3;

/** The price of a campaign in dollars. It rises with the number of fans. */
const campaignCost = (): number => within(250, Math.round(Math.sqrt(count(state.fans) + 1) * 24), 25_000);

export const productWith = (id: number | string): MerchItem | undefined =>
  state.merch.find((item) => sameId(item.id, id));

/**
 * Just the fields that the price depends on, so a caller doesn't need a complete product.
 */
type Restocked = Pick<MerchItem, 'type' | 'price' | 'discCount'>;

/** The price of a restock, as a share of the selling price. */
const RESTOCK_RATE = 0.4;

/**
 * At a price of $25 and a set factor of 1, 100 units cost 25 × 0.4 × 100 = $1,000. Fractions of a
 * dollar are dropped.
 */
export function restockPrice(item: Restocked, units: number): Price & { cash: number } {
  const cash = Math.floor(item.price * RESTOCK_RATE * units * costOfSet(item));
  return {
    cash,
    bookedAs: 'nowhere',
    tooPoor: ['Broke', `Need $${formatCompact(cash)} to restock ${units} units.`, 'info'],
  };
}

/** Produces more units of a product. */
export function confirmRestockMerch(id: MerchItem['id'], units: number): void {
  const item = productWith(id);
  if (!item) return;
  // The condition is negated as a whole so that NaN is refused too.
  if (!(units >= 1 && Number.isInteger(units))) {
    throw new Refusal('Invalid', 'Enter a valid quantity.', 'info');
  }
  // Paid before the stock changes: if this throws, the product stays as it was.
  pay(restockPrice(item, units));
  item.stock = count(item.stock) + units;
  // Grows by the same number as the stock, so the difference between them is kept. With 20 of 100
  // left, 50 more make it 70 of 150, and 80 are still gone.
  item.maxStock = count(item.maxStock) + units;
  if (item.vinylData) item.vinylData.soldOutPosted = false;
  showToast('Restocked', `${units} units added.`, 'success');
  updateUI();
}

export function campaignPrice(): Price & { cash: number } {
  const cash = campaignCost();
  return {
    cash,
    bookedAs: 'nowhere',
    tooPoor: ['Campaign Budget', `You need $${formatCompact(cash)} to promote this drop.`],
  };
}

/**
 * A quarter of the square root of the price: a campaign for $2,400 brings 12 buzz, and the dearest
 * one, for $25,000, brings 40.
 */
const buzzOf = ({ cash }: { cash: number }): number => Math.max(3, Math.round(Math.sqrt(cash) / 4));

/** Promotes a product for some weeks. Each campaign is paid in full, also while another one runs. */
export function promoteMerch(id: MerchItem['id']): void {
  const item = productWith(id);
  if (!item) return;
  const price = campaignPrice();
  pay(price);
  // Campaigns don't add up in length. With one week left, a new one sets 3 weeks, not 4.
  item.campaignWeeks = Math.max(count(item.campaignWeeks), CAMPAIGN_WEEKS);
  item.campaignSpend = count(item.campaignSpend) + price.cash;
  state.buzz += buzzOf(price);
  addPostToFeed(state.name, `${item.name} is available now. New campaign live. #merch #newdrop`);
  showToast('Campaign Live', sentence`${item.name} gets a discovery boost for 3 weeks.`, 'success');
  updateUI();
}

/** Removes a product for good. Bundles keep their units of it. */
export function discontinue(id: MerchItem['id']): void {
  // Without this, an unknown id would still get the toast about a removal.
  if (!productWith(id)) return;
  state.merch = state.merch.filter((item) => !sameId(item.id, id));
  dropFromTours(id);
  returnExclusives();
  showToast('Deleted', 'Item removed from store.', 'info');
  updateUI();
}
