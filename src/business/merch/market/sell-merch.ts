import { partsOf } from '../../../common/merch';
import { showToast } from '../../../core/page';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { neighbours } from '../../../sim/week/neighbours';
import { merchUnitCost } from '../costs';
import { _checkMerchMilestones } from '../milestones';
import { demandOn, stockOf } from './demand';
import { fairBundlePrice, resaleValue } from './worth';

/**
 * Every product sells for a week. Fame bounds how much of each, the price decides, and fans have one purse for all.
 * Answers what the store has taken, in dollars: the week pays it out.
 */
export function sellMerch(): number {
  let taken = 0;
  for (const item of state.merch) {
    item.resellValue = resaleValue(item);
    if (item.isBundle) prepare(item);
  }
  const demands = demandOn(state.merch);
  for (const item of state.merch) {
    const demand = demands.get(item);
    if (demand) item.lastDemandDrivers = demand.drivers;
    const units = demand?.units ?? 0;
    taken += item.status === 'preorder' ? takeOrders(item, units) : sellFromStock(item, units);
  }
  for (const item of state.merch) if (item.campaignWeeks) item.campaignWeeks -= 1;
  _checkMerchMilestones();
  return taken;
}

/** Once in its life a bundle takes its units out of its parts, and learns what they are worth. */
function prepare(bundle: MerchItem): void {
  const parts = partsOf(bundle);
  if (!bundle.bundleInventoryReserved) reserve(bundle, parts);
  // Older bundles know their music by its title alone.
  const linked = parts.find(({ linkedMusic }) => linkedMusic === bundle.linkedMusic);
  bundle.linkedMusicId ??= linked?.linkedMusicId;
  bundle.linkedMusicType ??= linked?.linkedMusicType;
  bundle.fairBundlePrice ||= Math.round(fairBundlePrice(parts) || bundle.sumPrice || bundle.price || 1);
}

/** Nothing is sold both alone and inside a bundle. */
function reserve(bundle: MerchItem, parts: readonly MerchItem[]): void {
  bundle.bundleInventoryReserved = true;
  if (parts.length === 0) return;
  const available = Math.min(...parts.map(stockOf));
  const stock = Math.min(stockOf(bundle), available);
  bundle.maxStock = Math.max(stock, Math.min(bundle.maxStock || stockOf(bundle), available));
  bundle.stock = stock;
  for (const part of parts) part.stock = Math.max(0, stockOf(part) - stock);
}

function takeOrders(item: MerchItem, orders: number): number {
  item.preorders = (item.preorders ?? 0) + orders;
  item.releaseIn = (item.releaseIn ?? 0) - 1;
  return item.releaseIn > 0 ? 0 : ship(item);
}

/** Orders beyond the stock lapse unpaid. */
function ship(item: MerchItem): number {
  const shipped = Math.min(stockOf(item), item.preorders ?? 0);
  const revenue = shipped > 0 ? sell(item, shipped, true) : 0;
  Object.assign(item, { status: 'active', preorders: 0, resellValue: Math.round(item.price * 1.6) });
  showToast(
    'Merch Drop',
    sentence`${item.name || 'Your item'} is out now — ${shipped} pre-orders fulfilled!`,
    'info',
  );
  return revenue;
}

function sellFromStock(item: MerchItem, wanted: number): number {
  const sold = Math.min(stockOf(item), wanted);
  return sold > 0 ? sell(item, sold, false) : remember(item, 0);
}

function sell(item: MerchItem, sold: number, isPreorder: boolean): number {
  const revenue = take(item, sold);
  // What a bundle is made of was paid with its parts.
  const unitCost = item.isBundle ? 0 : (item.unitCost ?? merchUnitCost(item.type));
  item.lastWeekProfit = Math.max(0, Math.round(revenue - sold * unitCost));
  remember(item, sold);
  if (item.vinylData && !item.isBundle) neighbours.cvtRecordVinylSale(item, sold, isPreorder);
  return revenue;
}

function take(item: MerchItem, sold: number): number {
  const revenue = sold * item.price;
  item.stock = stockOf(item) - sold;
  item.revenue += revenue;
  return revenue;
}

/** Five weeks are kept. Answers what a week without sales brings. */
function remember(item: MerchItem, sold: number): 0 {
  item.salesHistory = [...item.salesHistory, sold].slice(-5);
  return 0;
}
