/*
 * Turns the forecast for the draft into rows of facts for the player, with a note on how the
 * product would affect the rest of the store. The numbers come from outlook and storeOutlook; only
 * the margin is worked out here.
 */
import type { ComponentProps } from 'preact';
import { formatMoney, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { FactList } from '../../../ui/fact-list';
import { inStoreMoney } from '../money';
import { OneBudget } from '../one-budget';
import type { MerchDraft } from './draft';
import { outlook, storeOutlook } from './outlook';

const dollars = (amount: number): string => inStoreMoney(Math.round(amount));

/** The price of the first run, and its expected result. */
export function OutlookRows({ product }: { product: MerchDraft }) {
  const { aWeek, ships, weeks, fair, cost, costEach, profit, signals } = outlook(product);
  const { before, after, outshone } = storeOutlook(product);
  // The cost of one unit is rounded up, so this can be a little low. A run of 100 for $1,050 costs
  // $11 each, and at a price of $25 the margin is $14. The profit row uses the exact cost and
  // shows $1,450, not $1,400.
  const margin = product.price - costEach;
  // A cost equal to the player's cash is not marked, as it can still be paid. Pre-orders show how
  // many can be filled in place of how long the stock lasts. Weeks are rounded up, so 100 units at
  // 30 a week last 4, and null means that no sales are expected.
  const facts: ComponentProps<typeof FactList>['facts'] = [
    ['Manufacturing upfront', dollars(cost), cost > state.cash ? 'down' : undefined],
    ['Effective cost / unit', dollars(costEach)],
    ['Margin if sold / unit', dollars(margin), margin < 0 ? 'down' : 'up'],
    ['Fans expect to pay', `~${dollars(fair)}`],
    ['Likely demand', aWeek > 0 ? `${signals.tone} · ${formatNumber(aWeek)} a week` : 'Nobody at this price'],
    product.isPreorder
      ? ['Pre-orders you can fill', formatNumber(ships)]
      : [
          'Stock lasts',
          weeks === null ? 'No one wants it yet' : `${formatNumber(weeks)} ${weeks === 1 ? 'week' : 'weeks'}`,
        ],
    ['Profit if they all sell', dollars(profit), profit < 0 ? 'down' : 'up'],
  ];
  // The note on the budget needs expected income without this product. If there is none, the
  // sentences about outshone products are left out as well.
  return (
    <>
      <FactList facts={facts} class="" />
      {before > 0 && (
        <p class="mt-2">
          <OneBudget before={before} after={after} />{' '}
          {outshone.length === 1 &&
            sentence`They go for what's new, so ${<bdi>{outshone[0]?.name}</bdi>} will sell half as much.`}
          {outshone.length > 1 &&
            sentence`They go for what's new, so your ${outshone.length} older ones will sell half as much.`}
        </p>
      )}
      <p class="small mt-2">
        You have {formatMoney(state.cash)}. Unit cost includes the setup fee spread across this initial run.
        Revenue is not guaranteed; demand depends on fan interest, price, and promotion.
      </p>
    </>
  );
}
