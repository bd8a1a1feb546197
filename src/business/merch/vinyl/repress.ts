/*
 * Prices and books another batch of an edition that is already in the store. The payment comes
 * first, and then stock, totals and history of the same item are changed in place.
 */
import { type Price, pay } from '../../../common/price';
import { formatNumber } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { pressingType } from '../pressing-types.data';
import type { Edition } from './editions';

export const BATCHES = [100, 250, 500, 1_000, 2_500] as const;
const SETUP = 750;

export function repressPrice({ vinylData }: Edition, copies: number): Price & { cash: number } {
  // 100 copies of Eco Mix cost 750 + 7.5 × 100 = 1,500.
  const cash = Math.round(SETUP + pressingType(vinylData.editionType).unitCost * copies);
  return {
    cash,
    bookedAs: 'Vinyl Repress',
    tooPoor: ['Not Enough Cash', `This repress costs $${formatNumber(cash)}.`],
  };
}

/** Orders another numbered batch. The story of the first pressing stays as it was. */
export function vinylRepress(item: Edition, copies: number): void {
  const price = repressPrice(item, copies);
  // Must stay ahead of the changes below, so that a throw here leaves the edition as it was.
  pay(price);
  const { vinylData } = item;
  const pressing = (vinylData.pressingNumber || 1) + 1;
  item.stock = count(item.stock) + copies;
  item.maxStock = count(item.maxStock) + copies;
  vinylData.pressingNumber = pressing;
  vinylData.totalManufacturingCost = count(vinylData.totalManufacturingCost) + price.cash;
  vinylData.soldOutPosted = false;
  // Builds a new list, which also covers editions without a history.
  vinylData.manufacturingHistory = [
    ...(vinylData.manufacturingHistory ?? []),
    { week: state.week, quantity: copies, cost: price.cash, pressing },
  ];
  showToast('Repress Ordered', `${formatNumber(copies)} copies added to inventory.`, 'success');
  updateUI();
}
