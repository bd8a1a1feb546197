import { sameId } from '../../core/ids';
import { count, sumOf } from '../../core/numbers';
import type { MerchDemandSignals, MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import { getMerchDemandSignals } from './market/signals';

type Linked = Pick<MerchItem, 'linkedMusic' | 'linkedMusicId' | 'linkedMusicType'>;
type Counted = Pick<MerchItem, 'stock' | 'maxStock'>;

/** All units that are no longer in stock, including those moved into bundles. */
export const unitsSold = ({ stock, maxStock }: Counted): number =>
  Math.max(0, (count(maxStock) || count(stock)) - count(stock));

export const isSoldOut = ({ stock }: Counted): boolean => count(stock) <= 0;

/** "Sold out" has priority over "Pre-order". */
export const statusOf = (item: MerchItem): 'Sold out' | 'Pre-order' | 'Active' =>
  isSoldOut(item) ? 'Sold out' : item.status === 'preorder' ? 'Pre-order' : 'Active';

/** The current title of the music that belongs to a product, because the player may have renamed it. */
export function linkedTitle({ linkedMusic, linkedMusicId, linkedMusicType }: Linked): string {
  const works: readonly { id: number; title: string }[] =
    linkedMusicType === 'song' ? state.songs : state.projects;
  return works.find(({ id }) => sameId(id, linkedMusicId))?.title || linkedMusic || '';
}

/** The demand as text: "Hot · 1.42×". */
export const inWords = ({ tone, demandMultiplier }: MerchDemandSignals): string =>
  `${tone} · ${(demandMultiplier || 1).toFixed(2)}×`;

/** The cost as a share of the price, for products without a cost of their own. */
const COST_RATE = 0.55;
const WEEKS = 6;

/** The totals of the store, and its last weeks. */
export function storeFigures() {
  const { merch } = state;
  const sold = sumOf(merch, unitsSold);
  const inventory = sumOf(merch, ({ stock }) => count(stock));
  const produced = sold + inventory;
  const ranked = [...merch].sort((one, other) => other.revenue - one.revenue);
  return {
    revenue: sumOf(merch, ({ revenue }) => revenue),
    sold,
    inventory,
    produced,
    sellThrough: produced ? Math.min(100, Math.round((100 * sold) / produced)) : 0,
    weeks: lastWeeks(merch),
    ranked,
    pulse: ranked.slice(0, 4).map((item) => ({
      item,
      signals: item.lastDemandDrivers ?? getMerchDemandSignals(item),
    })),
  };
}

/** The running total of the last six weeks, and the part of it that only covers the cost. */
export function lastWeeks(merch: readonly MerchItem[]): { cost: number; total: number }[] {
  const weeks: { cost: number; total: number }[] = [];
  let [cost, total] = [0, 0];
  for (let week = 0; week < WEEKS; week++) {
    for (const { salesHistory, unitCost, price } of merch) {
      const units = count(salesHistory[salesHistory.length - WEEKS + week]);
      cost += units * Math.min(price, unitCost || COST_RATE * price);
      total += units * price;
    }
    weeks.push({ cost, total });
  }
  return weeks;
}
