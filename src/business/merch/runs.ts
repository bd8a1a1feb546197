import { canPay } from '../../common/price';
import type { MerchItem } from '../../core/record/merch';
import { likelySales } from './market/demand';
import { restockPrice } from './store/actions';

/** The run that the studio and the restock sheet begin with. */
export const FIRST_RUN = 100;
const RUNS = [50, FIRST_RUN, 250, 500, 1_000];
/** Whoever restocks because something was sold out doesn't want to do so again next week. */
const LASTS = 3;

/** How many to make: a week of a star sells a hundred times more than one of a newcomer. */
export function runsFor(aWeek: number): number[] {
  const scale = 10 ** Math.floor(Math.log10(Math.max(100, aWeek) / 100));
  return RUNS.map((run) => run * scale);
}

/** What sells for some weeks, as far as the money goes. */
export function nextRun(item: MerchItem): number {
  const aWeek = likelySales(item);
  const runs = runsFor(aWeek).filter((run) => run >= FIRST_RUN);
  const enough = runs.find((run) => run >= LASTS * aWeek) ?? runs.at(-1)!;
  return runs.findLast((run) => run <= enough && canPay(restockPrice(item, run))) ?? FIRST_RUN;
}
