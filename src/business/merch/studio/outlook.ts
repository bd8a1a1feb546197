import type { MerchItem } from '../../../core/record/merch';
import { merchCreatorVinylDiscCount } from '../costs';
import { likelySales, likelyTakings } from '../market/demand';
import { outshone } from '../market/rivals';
import { getMerchDemandSignals } from '../market/signals';
import { fairValue } from '../market/worth';
import type { MerchDraft } from './draft';
import { productionPrice } from './launch';

/** Products from the studio have a quality from 90 to 99. */
const MIDDLING_QUALITY = 90;

/** The product as it would be in the store. */
function onSale({ isPreorder, ...draft }: MerchDraft): MerchItem {
  return {
    ...draft,
    id: 0,
    maxStock: draft.stock,
    discCount: merchCreatorVinylDiscCount(draft.vinylFormat),
    revenue: 0,
    lastWeekProfit: 0,
    salesHistory: [],
    quality: MIDDLING_QUALITY,
    status: isPreorder ? 'preorder' : 'active',
  };
}

/** What fans find a fair price for the product. */
export const fairPriceOf = (draft: MerchDraft): number => Math.round(fairValue(onSale(draft)));

/** A forecast for the first run, made with the real rules. */
export function outlook(draft: MerchDraft) {
  const { price, stock, preorderWeeks } = draft;
  const item = onSale(draft);
  const aWeek = likelySales(item);
  const { cash } = productionPrice(draft);
  return {
    signals: getMerchDemandSignals(item),
    /** The fair price of one unit. */
    fair: fairPriceOf(draft),
    /** The expected weekly sales, or orders for a pre-order. */
    aWeek,
    /** The pre-orders that can be delivered. */
    ships: Math.min(stock, aWeek * preorderWeeks),
    /** The weeks until it is sold out. Null if nobody wants it. */
    weeks: aWeek > 0 ? Math.ceil(stock / aWeek) : null,
    cost: cash,
    /** The cost of one unit, including its share of the fixed costs. */
    costEach: Math.ceil(cash / Math.max(1, stock)),
    /** The profit when everything is sold. */
    profit: stock * price - cash,
  };
}

/** The store's expected weekly income, without and with this product. */
export const storeOutlook = (draft: MerchDraft) => ({
  before: likelyTakings(),
  after: likelyTakings(onSale(draft)),
  /** The products that would lose half of their buyers to this one. */
  outshone: outshone(onSale({ ...draft, isPreorder: false })),
});
