import { partsOf, pricePenalty } from '../../common/merch';
import { sameId } from '../../core/ids';
import { count, orZero, sumOf, within } from '../../core/numbers';
import type { MerchItem } from '../../core/record/merch';
import type { Tour } from '../../core/record/tour';
import { state } from '../../core/state';
import { usualPrice } from '../../data/merch-types';

export interface StandSales {
  merchGross: number;
  merchCost: number;
  units: number;
}

const NOTHING: StandSales = { merchGross: 0, merchCost: 0, units: 0 };

/** Whether a product can be sold. Products on pre-order have a stock, too, but don't exist yet. */
const isThere = ({ status, stock }: Pick<MerchItem, 'status' | 'stock'>): boolean =>
  status !== 'preorder' && count(stock) > 0;

/** Sells products at one show and reduces their stock. */
export function sellAtStand(tour: Tour, tickets: number, luck: number): StandSales {
  const { merch, merchItemIds } = tour.setup;
  if (!merch) return NOTHING;
  const brought = state.merch.filter(
    (item) => merchItemIds?.some((id) => sameId(id, item.id)) && isThere(item),
  );
  const buyers = Math.max(0, Math.floor(tickets * buyingShare(brought.length || state.merch.length) * luck));
  const sales =
    brought.length > 0 ? sellProducts(brought, buyers) : merchItemIds ? NOTHING : sellAnything(buyers);
  tour.merchEarnings += sales.merchGross - sales.merchCost;
  tour.merchGross += sales.merchGross;
  tour.merchUnitsSold += sales.units;
  return sales;
}

const buyingShare = (designs: number): number =>
  0.08 + Math.min(0.08, count(state.buzz) / 200_000) + Math.min(0.06, designs * 0.008);

/** For tours of older careers, which sold simple shirts instead of the player's products. */
function sellAnything(buyers: number): StandSales {
  const merchGross = Math.floor(buyers * (18 + Math.min(22, count(state.buzz) / 3_000)));
  return { merchGross, merchCost: Math.floor(merchGross * 0.42), units: buyers };
}

function sellProducts(brought: readonly MerchItem[], buyers: number): StandSales {
  const offers = brought.map((item) => {
    const appeal = appealOf(item);
    return { item, appeal, weight: appeal / Math.sqrt(Math.max(5, orZero(item.price))) };
  });
  const allWeights = sumOf(offers, ({ weight }) => weight) || 1;
  let [merchGross, units] = [0, 0];
  for (const { item, appeal, weight } of offers) {
    const wanted = Math.floor(((buyers * weight) / allWeights) * appeal);
    const sold = Math.min(count(item.stock), wanted, standCapacity(item, appeal));
    const gross = Math.floor(sold * orZero(item.price));
    item.stock = count(item.stock) - sold;
    item.revenue = count(item.revenue) + gross;
    item.salesHistory = [...(item.salesHistory ?? []), sold].slice(-5);
    merchGross += gross;
    units += sold;
  }
  return { merchGross, merchCost: 0, units };
}

/** How many of one product can be sold in an evening. Famous artists have more stands with more customers. */
function standCapacity({ limited }: MerchItem, appeal: number): number {
  const [fans, buzz] = [count(state.fans), count(state.buzz)];
  const fame = within(0, (Math.log10(fans + 1) - 4) / 4, 1);
  const heat = within(0, Math.log10(buzz + 1) / 5, 1);
  const power = within(0, fame * 0.88 + heat * 0.12, 1);
  const people = Math.sqrt(fans) * 0.26 + Math.sqrt(buzz);
  return Math.floor(people * (limited ? 1.08 : 1) * appeal * (0.55 + 0.45 * power));
}

/** How well the price suits people, from 0 to 1.2. */
function appealOf(item: MerchItem): number {
  const [price, fair] = [count(item.price), fairPrice(item)];
  if (price === 0 || price > fair) return pricePenalty(price, fair);
  return Math.min(1.2, 1 + (1 - price / fair) * 0.2);
}

/** The price that people find fair after a show. Limited and signed products are worth more there than in the store. */
const fairPrice = (item: MerchItem): number =>
  item.isBundle
    ? item.fairBundlePrice || bundleValue(item)
    : usualPrice(item.type) * (item.limited ? 1.35 : 1) * (item.signed ? 1.6 : 1);

function bundleValue(bundle: MerchItem): number {
  const saved = within(0, orZero(bundle.bundleDiscount), 0.5) || 0.15;
  return Math.max(1, Math.round(sumOf(partsOf(bundle), ({ type }) => usualPrice(type)) * (1 - saved)));
}
