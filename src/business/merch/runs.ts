import { isOneRun } from '../../common/merch';
import { canPay } from '../../common/price';
import { count, within } from '../../core/numbers';
import type { MerchItem } from '../../core/record/merch';
import { state } from '../../core/state';
import { addedTakings, likelySales, likelyWeek } from './market/demand';
import { restockPrice } from './store/actions';

/** The number of units that is suggested at first. */
export const FIRST_RUN = 100;
const RUNS = [50, FIRST_RUN, 250, 500, 1_000];
/** A restock should last for this many weeks. */
const LASTS = 3;
/** With many products, each run has to last longer, or the player would do nothing but restock. */
const LASTS_AT_MOST = 12;
/** A run for more weeks may cost this part of the cash, and the longest one this part. */
const EASILY = 0.02;
const A_TRIFLE = 0.002;

/** Suggested numbers of units. They grow with the weekly sales, and the largest one lasts. */
export function runsFor(aWeek: number): number[] {
  const scale = 10 ** Math.floor(Math.log10(Math.max(100, LASTS * aWeek) / 100));
  return RUNS.map((run) => run * scale);
}

/** The suggested restock: enough for some weeks, but not more than the player can afford. */
export function nextRun(item: MerchItem): number {
  const aWeek = likelySales(item);
  const enoughFor = (weeks: number) =>
    runsFor((weeks * aWeek) / LASTS).find((run) => run >= Math.max(FIRST_RUN, weeks * aWeek))!;
  const longest = enoughFor(LASTS_AT_MOST);
  if (restockPrice(item, longest).cash <= state.cash * A_TRIFLE) return longest;
  const products = state.merch.filter((each) => !isOneRun(each)).length;
  const long = enoughFor(within(LASTS, products, LASTS_AT_MOST));
  if (restockPrice(item, long).cash <= state.cash * EASILY) return long;
  const enough = enoughFor(LASTS);
  return (
    runsFor(aWeek).findLast((run) => run >= FIRST_RUN && run <= enough && canPay(restockPrice(item, run))) ??
    FIRST_RUN
  );
}

/** Whether more units bring more than they cost. They don't if most buyers would take another product instead. */
export const restockPays = (item: MerchItem, week = likelyWeek(item)): boolean =>
  addedTakings(item, week) > restockPrice(item, week.sales).cash;

/** Whether the product sells out next week, and the player should and can pay for more. */
export function needsRestock(item: MerchItem): boolean {
  if (isOneRun(item) || !canPay(restockPrice(item, FIRST_RUN))) return false;
  const week = likelyWeek(item);
  return count(item.stock) < week.sales && restockPays(item, week);
}
