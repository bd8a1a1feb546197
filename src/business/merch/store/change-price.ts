/*
 * Changes the price of a product that is already in the store. The rules for a refusal stand apart
 * from the change, so that the price sheet can ask them beforehand, and changePrice asks them
 * again before it touches the product. An unknown id ends without a message, while a refused
 * change throws.
 */
import { count, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { pricesOf } from '../prices';
import { productWith } from './actions';

export function checkNewPrice({ isBundle, status, preorders }: MerchItem): void {
  if (isBundle) throw new Refusal('Bundle', 'A bundle keeps the price that it was offered for.');
  // A pre-order that nobody has placed yet may still get another price.
  if (status === 'preorder' && count(preorders) > 0) {
    throw new Refusal(
      'Already ordered',
      'People have ordered it at this price. You can change it once it ships.',
    );
  }
}

/** From now on, fans pay this price. */
export function changePrice(id: MerchItem['id'], wanted: number): void {
  const item = productWith(id);
  if (!item) return;
  checkNewPrice(item);
  const [least, most] = pricesOf(item);
  // Cents go before the limits apply, so the result stays within the range that pricesOf gives.
  const price = within(least, Math.trunc(wanted), most);
  // Leaving here keeps an unchanged price from setting launchPrice or showing a toast.
  if (price === item.price) return;
  // Must come before the new price is stored. It is filled once: going from 30 to 60 and then to
  // 40 leaves it at 30.
  item.launchPrice ??= item.price;
  item.price = price;
  showToast('Price changed', sentence`${item.name} costs $${price} now.`, 'success');
  updateUI();
}
