import { isOneRun } from '../../common/merch';
import { canPay } from '../../common/price';
import { count } from '../../core/numbers';
import type { MerchItem } from '../../core/record/merch';
import { likelySales } from './market/demand';
import { restockPrice } from './store/actions';

/** The number of units that is suggested at first. */
export const FIRST_RUN = 100;
const RUNS = [50, FIRST_RUN, 250, 500, 1_000];
/** A restock should last for this many weeks. */
const LASTS = 3;

/** Suggested numbers of units. They grow with the weekly sales. */
export function runsFor(aWeek: number): number[] {
  const scale = 10 ** Math.floor(Math.log10(Math.max(100, aWeek) / 100));
  return RUNS.map((run) => run * scale);
}

/** The suggested restock: enough for some weeks, but not more than the player can afford. */
export function nextRun(item: MerchItem): number {
  const aWeek = likelySales(item);
  const runs = runsFor(aWeek).filter((run) => run >= FIRST_RUN);
  const enough = runs.find((run) => run >= LASTS * aWeek) ?? runs.at(-1)!;
  return runs.findLast((run) => run <= enough && canPay(restockPrice(item, run))) ?? FIRST_RUN;
}

/** Whether the product sells out next week, and the player can pay for more. */
export const needsRestock = (item: MerchItem): boolean =>
  !isOneRun(item) && count(item.stock) < likelySales(item) && canPay(restockPrice(item, FIRST_RUN));
