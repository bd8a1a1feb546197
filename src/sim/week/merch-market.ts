import { partsOf } from '../../common/bundle-parts';
import { atLuck, uniform } from '../../core/chance';
import { sameId } from '../../core/ids';
import { showToast } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import { partOfWishes } from './merch-purse';
import { partOfBuyers } from './merch-rivals';
import { neighbours } from './neighbours';
import type { Week } from './week';

/** What fans think a thing is worth, in dollars. */
const FAIR_PRICES: Partial<Record<string, number>> = {
  hoodie: 60,
  tshirt: 30,
  vinyl: 40,
  cd: 15,
  poster: 15,
  fragrance: 90,
  beanie: 25,
  tote: 20,
};
const FAIR_PRICE = 30;
/** Worth less beside other things than alone. */
const BUNDLED_CASSETTE = 22;

const fairPrice = (type: string): number => FAIR_PRICES[type] ?? FAIR_PRICE;
const asSpecial = (price: number, { signed, limited }: MerchItem): number =>
  price * (signed ? 1.8 : 1) * (limited ? 1.15 : 1);
/** What fans think one of it is worth. */
export const fairValue = (item: MerchItem): number => asSpecial(fairPrice(item.type), item);

/** Every product sells for a week. Fame bounds how much of each, the price decides, and fans have one purse for all. */
export function sellMerch(week: Week): void {
  week.merchEarnings = 0;
  for (const item of state.merch) {
    item.resellValue = resaleValue(item);
    if (item.isBundle) prepare(item);
  }
  const demands = demandOn(state.merch);
  for (const item of state.merch) {
    const demand = demands.get(item);
    if (demand) item.lastDemandDrivers = demand.drivers;
    const units = demand?.units ?? 0;
    week.merchEarnings += item.status === 'preorder' ? takeOrders(item, units) : sellFromStock(item, units);
  }
  for (const item of state.merch) if (item.campaignWeeks) item.campaignWeeks -= 1;
  neighbours._checkMerchMilestones();
}

const stockOf = ({ stock = 0 }: MerchItem): number => Math.max(0, stock);
const fame = () => ({ fans: Math.max(0, state.fans), buzz: Math.max(0, state.buzz) });

/** What collectors would pay. */
function resaleValue({ price, stock = 0, maxStock, limited, signed }: MerchItem): number {
  const sold = maxStock ? Math.min(1, (maxStock - stock) / maxStock) : 0;
  const hype = Math.min(1.2, state.buzz / 2_000);
  return Math.round(price * (1 + hype + sold * 0.8 + (limited ? 0.4 : 0) + (signed ? 0.6 : 0)));
}

/** How far fans forgive a price above what a thing is worth: from 1 down to 0. */
export function pricePenalty(price: number, fair: number): number {
  const ratio = price / Math.max(1, fair);
  if (!(ratio > 0 && ratio < 8)) return 0;
  return ratio <= 1 ? 1 : Math.exp(-1.35 * (ratio - 1) ** 1.25);
}

interface Reading {
  /** How much they want it at this price, beside what else they could buy. */
  appeal: number;
  /** The most they can take in one week. */
  capacity: number;
  drivers: NonNullable<MerchItem['lastDemandDrivers']>;
}

function readMarket(item: MerchItem, fair: number, shelf: Shelf, isOnTour = false): Reading {
  const { fans, buzz } = fame();
  const drivers = neighbours.getMerchDemandSignals(item);
  const penalty = pricePenalty(item.price, fair);
  const quality = Math.min(1.16, Math.max(0.72, (item.quality ?? 50) / 68));
  const urgency = isOnTour ? 1.15 : item.limited ? 1.08 : 1;
  const crowd = Math.sqrt(fans) * 0.22 + Math.sqrt(buzz) * 0.8;
  const part = partOfBuyers(item, shelf);
  return {
    appeal: penalty * drivers.demandMultiplier * part,
    capacity: Math.max(0, Math.floor(crowd * quality * urgency * penalty * drivers.demandMultiplier * part)),
    drivers: {
      week: state.week,
      ...drivers,
      priceScore: Math.round(penalty * 100),
      tourBoost: isOnTour,
    },
  };
}

/** Everybody who could want it, before price and quality. */
function interested(): number {
  const { fans, buzz } = fame();
  return Math.sqrt(fans) * 0.35 + Math.sqrt(buzz) * 1.4;
}

/** What fans want of a product in a week, however little of it there is, and why. */
interface Demand extends Pick<Reading, 'drivers'> {
  units: number;
}

type Shelf = readonly MerchItem[];

/** What fans buy of everything that is on sale, if there is enough of it. `ample` is never sold out. */
function demandOn(shelf: Shelf, ample?: MerchItem): Map<MerchItem, Demand> {
  const demands = new Map<MerchItem, Demand>();
  for (const item of shelf) {
    // People go on ordering what will not be enough for all.
    const isOffered = item === ample || item.status === 'preorder' || stockOf(item) > 0;
    if (isOffered) demands.set(item, demandFor(item, shelf));
  }
  const part = partOfWishes(
    [...demands].map(([item, { units }]) => ({
      price: item.price,
      units,
      stock: item === ample ? units : leftOf(item),
    })),
  );
  // Where few are sold, what is left of one goes to the next: ten half shirts are five.
  let over = 0;
  for (const demand of demands.values()) {
    if (demand.units === 0) continue;
    const bought = demand.units * part + over;
    demand.units = Math.floor(bought + 1e-6);
    over = bought - demand.units;
  }
  return demands;
}

/** Nobody has bought or ordered these. */
const leftOf = (item: MerchItem): number => Math.max(0, stockOf(item) - (item.preorders ?? 0));

const demandFor = (item: MerchItem, shelf: Shelf): Demand => {
  if (item.status === 'preorder') return ordersFor(item, shelf);
  return item.isBundle ? demandForBundle(item, shelf) : demandForOne(item, shelf);
};

/** The store with this product as it is here, or with a new one in front. */
const shelfWith = (item: MerchItem): Shelf =>
  state.merch.some(({ id }) => sameId(id, item.id))
    ? state.merch.map((each) => (sameId(each.id, item.id) ? item : each))
    : [item, ...state.merch];

/** How much of it a week with middling luck would sell beside the others, or take orders for. */
export const likelyWeek = (item: MerchItem): number =>
  atLuck(0.5, () => demandOn(shelfWith(item), item)).get(item)!.units;

/** What such a week would bring the whole store, in dollars, with enough of this product or as it is. */
export function likelyTakings(item?: MerchItem): number {
  const demands = atLuck(0.5, () => demandOn(item ? shelfWith(item) : state.merch, item));
  return [...demands].reduce(
    (sum, [each, { units }]) => sum + each.price * (each === item ? units : Math.min(units, leftOf(each))),
    0,
  );
}

function ordersFor(item: MerchItem, shelf: Shelf): Demand {
  const { appeal, capacity, drivers } = readMarket(item, fairValue(item), shelf);
  const orders = Math.floor(interested() * appeal * uniform(0.7, 1.3));
  return { units: Math.max(0, Math.min(orders, Math.floor(capacity * 0.8))), drivers };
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
    `${item.name || 'Your item'} is out now — ${shipped} pre-orders fulfilled!`,
    'info',
  );
  return revenue;
}

/** What fans think these things are worth together. */
export const fairBundlePrice = (parts: readonly MerchItem[]): number =>
  Math.round(parts.reduce((sum, part) => sum + bundledValue(part), 0));

function demandForBundle(bundle: MerchItem, shelf: Shelf): Demand {
  const fair =
    bundle.fairBundlePrice || fairBundlePrice(partsOf(bundle)) || bundle.sumPrice || bundle.price || 1;
  const { appeal, capacity, drivers } = readMarket(bundle, fair, shelf);
  const { fans, buzz } = fame();
  const audience = fans * 0.0012 + Math.sqrt(buzz) * 7;
  const demand = Math.floor((audience * (bundle.quality ?? 60) * appeal) / 100);
  const most = Math.max(20, Math.floor(fans * 0.0018 + Math.sqrt(buzz) * 9));
  return { units: Math.min(Math.floor(demand * uniform(0.8, 1.2)), most, capacity), drivers };
}

/** Once in its life a bundle takes its units out of its parts, and learns what they are worth. */
function prepare(bundle: MerchItem): void {
  const parts = partsOf(bundle);
  if (!bundle.bundleInventoryReserved) reserve(bundle, parts);
  bundle.fairBundlePrice ||= Math.round(fairBundlePrice(parts) || bundle.sumPrice || bundle.price || 1);
}

const bundledValue = (part: MerchItem): number =>
  asSpecial(part.type === 'cassette' ? BUNDLED_CASSETTE : fairPrice(part.type), part);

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

function demandForOne(item: MerchItem, shelf: Shelf): Demand {
  const { tour } = state;
  const running = tour.active ? tour.id || tour.tourId || 'active-tour' : null;
  const isOnTour = running !== null && Boolean(item.linkedTourId) && sameId(item.linkedTourId, running);
  const { appeal, capacity, drivers } = readMarket(item, fairValue(item), shelf, isOnTour);
  const wanted = Math.floor((interested() * appeal * (item.quality ?? 50)) / 100);
  const onTour = isOnTour ? Math.floor(wanted * 1.35) : wanted;
  const hype = 1 + Math.min(1.2, Math.max(0, resaleValue(item) / Math.max(1, item.price) - 1));
  const demand = Math.floor(Math.floor(onTour * uniform(0.8, 1.2)) * hype);
  return { units: Math.min(demand, capacity), drivers };
}

function sellFromStock(item: MerchItem, wanted: number): number {
  const sold = Math.min(stockOf(item), wanted);
  return sold > 0 ? sell(item, sold, false) : remember(item, 0);
}

function sell(item: MerchItem, sold: number, isPreorder: boolean): number {
  const revenue = take(item, sold);
  // What a bundle is made of was paid with its parts.
  const unitCost = item.isBundle ? 0 : (item.unitCost ?? neighbours.merchUnitCost(item.type));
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
