/*
 * Works out how many units of a product people want in a week. demandFor picks a path for
 * pre-orders, bundles or single products; each path hands a fair price to readMarket, which
 * returns appeal and capacity, and then scales its own audience by a random factor. So two calls
 * for the same product can differ. The drivers pass through unchanged beside the units, as the
 * explanation of the result.
 */
import { partsOf, pricePenalty } from '../../../common/merch';
import { uniform } from '../../../core/chance';
import { sameId } from '../../../core/ids';
import type { MerchItem } from '../../../core/record/merch';
import { state } from '../../../core/state';
import { getMerchDemandSignals } from './signals';
import { fairBundlePrice, fairValue, resaleValue } from './worth';

export const stockOf = ({ stock = 0 }: MerchItem): number => Math.max(0, stock);
const fame = () => ({ fans: Math.max(0, state.fans), buzz: Math.max(0, state.buzz) });

interface Reading {
  /** How much people want it at this price, compared with other products. */
  appeal: number;
  /** The most that can be sold in one week. */
  capacity: number;
  drivers: NonNullable<MerchItem['lastDemandDrivers']>;
}

function readMarket(item: MerchItem, fair: number, isOnTour = false): Reading {
  const { fans, buzz } = fame();
  const drivers = getMerchDemandSignals(item);
  const penalty = pricePenalty(item.price, fair);
  // Quality 50 gives 0.735 and 80 gives 1.18, cut to 1.16; below 49 the factor stays at 0.72.
  const quality = Math.min(1.16, Math.max(0.72, (item.quality ?? 50) / 68));
  const urgency = isOnTour ? 1.15 : item.limited ? 1.08 : 1;
  const crowd = Math.sqrt(fans) * 0.22 + Math.sqrt(buzz) * 0.8;
  return {
    appeal: penalty * drivers.demandMultiplier,
    capacity: Math.max(0, Math.floor(crowd * quality * urgency * penalty * drivers.demandMultiplier)),
    drivers: {
      week: state.week,
      ...drivers,
      priceScore: Math.round(penalty * 100),
      tourBoost: isOnTour,
    },
  };
}

/** The number of possible buyers, before price and quality are considered. */
function interested(): number {
  const { fans, buzz } = fame();
  return Math.sqrt(fans) * 0.35 + Math.sqrt(buzz) * 1.4;
}

/** The weekly demand for a product, regardless of its stock, and the reasons for it. */
interface Demand extends Pick<Reading, 'drivers'> {
  units: number;
}

/** What people want of a product in a week. Each product sells by itself. */
export const demandFor = (item: MerchItem): Demand => {
  // This must come first: a bundle on pre-order takes this path too.
  if (item.status === 'preorder') return ordersFor(item);
  return item.isBundle ? demandForBundle(item) : demandForOne(item);
};

function ordersFor(item: MerchItem): Demand {
  const { appeal, capacity, drivers } = readMarket(item, fairValue(item));
  const orders = Math.floor(interested() * appeal * uniform(0.7, 1.3));
  return { units: Math.max(0, Math.min(orders, Math.floor(capacity * 0.8))), drivers };
}

function demandForBundle(bundle: MerchItem): Demand {
  // Each || also skips a 0, and the final 1 keeps the fair price from being zero.
  const fair =
    bundle.fairBundlePrice || fairBundlePrice(partsOf(bundle)) || bundle.sumPrice || bundle.price || 1;
  const { appeal, capacity, drivers } = readMarket(bundle, fair);
  const { fans, buzz } = fame();
  const audience = fans * 0.0012 + Math.sqrt(buzz) * 7;
  const demand = Math.floor((audience * (bundle.quality ?? 60) * appeal) / 100);
  const most = Math.max(20, Math.floor(fans * 0.0018 + Math.sqrt(buzz) * 9));
  // The floor of 20 in most creates no demand: without fans and buzz, demand and capacity are both
  // 0.
  return { units: Math.min(Math.floor(demand * uniform(0.8, 1.2)), most, capacity), drivers };
}

function demandForOne(item: MerchItem): Demand {
  const { tour } = state;
  const running = tour.active ? tour.id || tour.tourId || 'active-tour' : null;
  // A product without a linked tour never gets the boost, even while a tour is running.
  const isOnTour = running !== null && Boolean(item.linkedTourId) && sameId(item.linkedTourId, running);
  const { appeal, capacity, drivers } = readMarket(item, fairValue(item), isOnTour);
  const wanted = Math.floor((interested() * appeal * (item.quality ?? 50)) / 100);
  const onTour = isOnTour ? Math.floor(wanted * 1.35) : wanted;
  // The resale premium raises demand by at most 1.2. A $60 hoodie that resells for $120 gives 120
  // / 60 - 1 = 1, so demand doubles.
  const hype = 1 + Math.min(1.2, Math.max(0, resaleValue(item) / Math.max(1, item.price) - 1));
  const demand = Math.floor(Math.floor(onTour * uniform(0.8, 1.2)) * hype);
  return { units: Math.min(demand, capacity), drivers };
}
