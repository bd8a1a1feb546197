import type { MerchItem } from '../../../core/record/merch';
import { likelySales, likelyTakings } from '../market/demand';
import { rivalsOf } from '../market/rivals';
import { getMerchDemandSignals } from '../market/signals';
import { fairValue } from '../market/worth';
import type { MerchDraft } from './draft';
import { productionPrice } from './launch';

/** Whatever the studio makes is at least this good, and at most 99. */
const MIDDLING_QUALITY = 90;

/** As it would stand in the store. */
function onSale({ isPreorder, ...draft }: MerchDraft): MerchItem {
  return {
    ...draft,
    id: 0,
    maxStock: draft.stock,
    revenue: 0,
    lastWeekProfit: 0,
    salesHistory: [],
    quality: MIDDLING_QUALITY,
    status: isPreorder ? 'preorder' : 'active',
  };
}

/** What the market would make of the first run this week, by its own rule. */
export function outlook(draft: MerchDraft) {
  const { price, stock, preorderWeeks } = draft;
  const item = onSale(draft);
  const aWeek = likelySales(item);
  const { cash } = productionPrice(draft);
  return {
    signals: getMerchDemandSignals(item),
    /** What fans think one of it is worth. */
    fair: Math.round(fairValue(item)),
    /** How many they buy in a week beside everything else, or order in each week until it ships. */
    aWeek,
    /** Orders that ship in the end. */
    ships: Math.min(stock, aWeek * preorderWeeks),
    /** Until the run is gone, if weeks go on like the first. Null when nobody wants it. */
    weeks: aWeek > 0 ? Math.ceil(stock / aWeek) : null,
    cost: cash,
    /** What one costs with the setting-up spread over the run. */
    costEach: Math.ceil(cash / Math.max(1, stock)),
    /** What is left when all of it is sold. */
    profit: stock * price - cash,
  };
}

/** What the whole store takes in a week, in dollars, and what it would take with this product in it. */
export const storeOutlook = (draft: MerchDraft) => ({
  before: likelyTakings(),
  after: likelyTakings(onSale(draft)),
  /** Products that lose half of their buyers to it once it is on sale. */
  outshone: rivalsOf(onSale({ ...draft, isPreorder: false })).older,
});
