import { partsOf } from '../../common/merch';
import { addPostToFeed } from '../../common/posts';
import { showToast } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { merchUnitCost } from './costs';
import { demandFor, stockOf } from './market/demand';
import { fairBundlePrice, resaleValue } from './market/worth';
import { cvtRecordVinylSale } from './vinyl/sales';

/** Sells all products for one week and returns the income in dollars, which the week then pays out. */
export function sellMerch(): number {
  let taken = 0;
  for (const item of state.merch) {
    item.resellValue = resaleValue(item);
    if (item.isBundle) prepare(item);
    // Pre-orders go on even if there won't be enough for everybody, and people still ask for a bundle that is sold out.
    const isOffered = item.status === 'preorder' || item.isBundle || stockOf(item) > 0;
    const demand = isOffered ? demandFor(item) : null;
    if (demand) item.lastDemandDrivers = demand.drivers;
    const units = demand?.units ?? 0;
    taken += item.status === 'preorder' ? takeOrders(item, units) : sellFromStock(item, units);
  }
  for (const item of state.merch) if (item.campaignWeeks) item.campaignWeeks -= 1;
  _checkMerchMilestones();
  return taken;
}

/** Prepares a bundle before its first sale: takes its stock out of its parts and works out its value. */
function prepare(bundle: MerchItem): void {
  const parts = partsOf(bundle);
  if (!bundle.bundleInventoryReserved) reserve(bundle, parts);
  // Older bundles only store the title of their music.
  const linked = parts.find(({ linkedMusic }) => linkedMusic === bundle.linkedMusic);
  bundle.linkedMusicId ??= linked?.linkedMusicId;
  bundle.linkedMusicType ??= linked?.linkedMusicType;
  bundle.fairBundlePrice ||= Math.round(fairBundlePrice(parts) || bundle.sumPrice || bundle.price || 1);
}

/** Takes the bundle's units out of the stock of its parts, so that nothing is sold twice. */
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

/** Ships pre-orders. If there are more orders than units, the rest are cancelled and not paid. */
function ship(item: MerchItem): number {
  const shipped = Math.min(stockOf(item), item.preorders ?? 0);
  const revenue = shipped > 0 ? sell(item, shipped) : 0;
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
  return sold > 0 ? sell(item, sold) : remember(item, 0);
}

function sell(item: MerchItem, sold: number): number {
  const revenue = sold * item.price;
  item.stock = stockOf(item) - sold;
  item.revenue += revenue;
  // The parts of a bundle were paid for when they were made.
  const unitCost = item.isBundle ? 0 : (item.unitCost ?? merchUnitCost(item.type));
  item.lastWeekProfit = Math.max(0, Math.round(revenue - sold * unitCost));
  remember(item, sold);
  if (item.vinylData && !item.isBundle) cvtRecordVinylSale(item, sold);
  return revenue;
}

/** Stores the sales of the last five weeks. Returns 0, the income of a week without sales. */
function remember(item: MerchItem, sold: number): 0 {
  item.salesHistory = [...item.salesHistory, sold].slice(-5);
  return 0;
}

const REVENUES = [
  [100_000, '$100K'],
  [1_000_000, '$1M'],
  [10_000_000, '$10M'],
] as const;

/** Announces milestones that the store has just reached. Each is announced once. */
export function _checkMerchMilestones(): void {
  state.merchMilestones ??= {};
  const reached = state.merchMilestones;
  const soldOut = state.merch.some(({ maxStock = 0, stock = 0 }) => maxStock > 0 && stock <= 0);
  if (!reached.firstSellout && soldOut) {
    reached.firstSellout = true;
    showToast('Merch Milestone', 'First item sold out! Resale value is climbing.');
    addPostToFeed(state.name, 'SOLD OUT. Restock incoming. Thank you. 🙏 #merch');
  }
  const revenue = state.merch.reduce((sum, item) => sum + item.revenue, 0);
  reached.rev ??= {};
  for (const [dollars, inWords] of REVENUES) {
    if (reached.rev[dollars] || revenue < dollars) continue;
    reached.rev[dollars] = true;
    showToast('Merch Milestone', `${inWords} in merch revenue!`);
  }
}
