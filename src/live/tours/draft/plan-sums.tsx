/*
 * Shows what a plan costs, as one figure beside the player's cash and as a list of expenses in a
 * sheet. Both get their numbers from `quote` at each render, so they agree with what a launch
 * charges. The sheet takes the plan from `state`, while the other components are handed theirs.
 */
import { canPay } from '../../../common/price';
import { formatBeside, formatMoney, formatNumber } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { ProgressBar } from '../../../ui/progress-bar';
import { openTourSheet } from '../tour-sheet';
import type { TourDraft } from './draft';
import { quote } from './quote';

/** The price of the plan, all of which is paid at its launch. */
export function PlanSums({ plan }: { plan: TourDraft }) {
  const cost = quote(plan).total;
  // Only colours the figures; it doesn't block anything here.
  const isTooDear = !canPay({ cash: cost });
  return (
    <>
      <span class="min-w-0 flex-1">
        <span class="small block">Prepaid cost</span>
        <span
          id="tour-plan-cost"
          class={`figure mt-1.5 block text-[22px] whitespace-nowrap ${isTooDear ? 'text-down' : ''}`}
        >
          ${formatNumber(Math.round(cost))}
        </span>
      </span>
      <span class="small text-right whitespace-nowrap">
        {sentence`You have ${<span class={isTooDear ? 'text-down' : ''}>{formatBeside(state.cash, cost)}</span>}`}
      </span>
    </>
  );
}

export const openPlanMoney = (): void => openTourSheet('What this tour costs', PlanMoney);

/**
 * Keys of the quote with their labels. `routing` is left out because `travel` already contains it,
 * and a row of its own would count it twice.
 */
const PARTS = [
  ['venues', 'Venues'],
  ['travel', 'Travel'],
  ['production', 'Production'],
  ['crew', 'Crew'],
  ['support', 'Other artists'],
] as const;

function PlanMoney() {
  const plan = state.tourDraft;
  // Without a draft, for example after the launch, the sheet stays empty.
  return plan && <PlanAccount plan={plan} />;
}

/** A list of all expenses. */
export function PlanAccount({ plan }: { plan: TourDraft }) {
  const costs = quote(plan);
  const parts = PARTS.map(([part, name]) => [name, costs[part]] as const);
  // What no part covers, which is the fixed cost of the tour's scale: with a total of 1,500 and
  // parts of 700, 300 and 200, 300 remain.
  const rest = costs.total - parts.reduce((sum, [, dollars]) => sum + dollars, 0);
  const lines = [...parts, ['Getting started', rest] as const].filter(([, dollars]) => dollars > 0);
  return (
    <>
      {lines.map(([name, dollars]) => (
        <div key={name} class="flex items-center gap-3 py-1.5">
          <span class="bar-text w-28 shrink-0 text-[14px]">{name}</span>
          <ProgressBar value={dollars / costs.total} />
          <b class="bar-text min-w-16 shrink-0 text-right text-body">{formatMoney(dollars)}</b>
        </div>
      ))}
      <p class="mt-1 flex justify-between gap-3 border-line border-t pt-3 font-[720]">
        <span>To pay at launch</span>
        <span>{formatMoney(costs.total)}</span>
      </p>
    </>
  );
}
