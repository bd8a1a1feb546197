/*
 * Shows the cost of the first run and the margin per unit, from runCost, the draft's price and the
 * player's cash.
 */
import { state } from '../../../core/state';
import { FactList } from '../../../ui/fact-list';
import { inStoreMoney } from '../money';
import type { MerchDraft } from './draft';
import { runCost } from './launch';

/** What the first run costs, and what is left of the price of each unit. */
export function PriceSummary({ product }: { product: MerchDraft }) {
  const { cost, costEach } = runCost(product);
  // With a price of 5 and a unit cost of 5.4 the margin is -0.4: its amount rounds to zero, but
  // the unrounded value still marks it 'down'.
  const margin = product.price - costEach;
  return (
    <>
      <FactList
        class=""
        facts={[
          ['Manufacturing upfront', inStoreMoney(cost), cost > state.cash ? 'down' : undefined],
          ['Effective cost / unit', inStoreMoney(costEach)],
          ['Margin if sold / unit', inStoreMoney(Math.round(margin)), margin < 0 ? 'down' : 'up'],
        ]}
      />
      <p class="small mt-2">
        Unit cost includes the setup fee spread across this initial run. Revenue is not guaranteed; demand
        depends on fan interest, price, and promotion.
      </p>
    </>
  );
}
