import { isOneRun } from '../../common/merch';
import { canPay } from '../../common/price';
import { formatNumber } from '../../core/format';
import { count } from '../../core/numbers';
import { open } from '../../core/page';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import type { Invitation } from '../../shell/features';
import { isSoldOut } from './figures';
import { addedTakings, likelySales } from './market/demand';
import { nextRun } from './runs';
import { restockPrice } from './store/actions';
import { linkedToLatest } from './studio/catalogue';
import { newDraft } from './studio/draft';
import { productionPrice } from './studio/launch';
import { storeOutlook } from './studio/outlook';
import { BATCHES } from './vinyl/repress';

/** A product is suggested if its first run pays for itself within this many weeks. */
const PATIENCE = 6;

/** A restock is suggested if it adds this part of the weekly income. Stars would hear of nothing else. */
const NOTICEABLE = 0.03;

/** Suggests a product that the store lacks, or a restock. */
export function worthMaking(): Invitation | undefined {
  if (state.merch.every((item) => isSoldOut(item) && isOneRun(item))) return newProduct();
  const gone = missedMost();
  const advice = gone && anotherRun(gone);
  // Most stores have old products that nobody misses, so a single one being sold out isn't worth a note.
  return advice || state.merch.every(isSoldOut) ? { call: 'Sold out', advice } : undefined;
}

/** For an empty store, and for one that has sold the last of everything. */
function newProduct(): Invitation | undefined {
  // The studio begins with the same shirts.
  const shirts = linkedToLatest(newDraft());
  const price = productionPrice(shirts);
  const aWeek = storeOutlook(shirts).after;
  if (!canPay(price) || aWeek * PATIENCE < price.cash) return undefined;
  const cost = `A hundred cost $${formatNumber(price.cash)}`;
  return {
    call: 'First drop',
    advice: {
      name: state.merch.length === 0 ? 'Sell your first shirts' : 'Fill your empty store',
      why: `${cost}, and fans would pay about $${formatNumber(aWeek)} a week for them.`,
      go: () => open('openFullMerchCreator', { wearsNewest: true }),
    },
  };
}

/** A restock has to last for this many weeks. Stars sell the largest pressing of a record in a few days. */
const LEAST = 2;

const lastsFor = (item: MerchItem): number => {
  const most = item.vinylData ? BATCHES.at(-1)! : Number.POSITIVE_INFINITY;
  return Math.min(most, nextRun(item)) / likelySales(item);
};

export const missedMost = (): MerchItem | undefined =>
  state.merch
    .filter((item) => isSoldOut(item) && !isOneRun(item) && lastsFor(item) >= LEAST)
    .sort((one, other) => other.revenue - one.revenue)[0];

/**
 * Suggests a restock if it earns its price before it's sold out. Fans who would have bought another product don't count.
 */
function anotherRun(item: MerchItem): Invitation['advice'] {
  const units = nextRun(item);
  const price = restockPrice(item, units);
  const aWeek = addedTakings(item);
  const lasts = units / likelySales(item);
  if (!canPay(price) || aWeek * lasts <= price.cash) return undefined;
  if (aWeek < NOTICEABLE * count(state.weeklyFinancials?.netIncome)) return undefined;
  return {
    name: 'Restock your store',
    why: `“${item.name}” is sold out. Fans would pay about $${formatNumber(aWeek)} a week for more.`,
    go: () => open('restockMerch', { id: item.id, units }),
  };
}
