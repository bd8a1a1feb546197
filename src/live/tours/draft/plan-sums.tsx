import { canPay } from '../../../common/price';
import { formatBeside, formatCompact, formatMoney, formatNumber, withSign } from '../../../core/format';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { openSheet } from '../../../shell/overlays/sheet';
import { ProgressBar } from '../../../ui/progress-bar';
import type { TourDraft } from './draft';
import { outlookNow } from './outlook';
import { quote } from './quote';

/** The price of the plan and its expected profit. */
export function PlanSums({ plan }: { plan: TourDraft }) {
  const { total } = quote(plan);
  return <LikelySums cost={total} result={outlookNow(plan).net - total} />;
}

/** The same for additional dates of a running tour. */
export function LikelySums({ cost, result }: { cost: number; result: number }) {
  const isTooDear = !canPay({ cash: cost });
  return (
    <>
      <span class="min-w-0 flex-1">
        <span class="small block">Likely result</span>
        <span
          class={`figure mt-1.5 block text-[22px] whitespace-nowrap ${result < 0 ? 'text-down' : 'text-up'}`}
        >
          {withSign(result, formatMoney)}
        </span>
      </span>
      <span class="text-right">
        <span id="tour-plan-cost" class={`figure block text-[19px] ${isTooDear ? 'text-down' : ''}`}>
          ${formatNumber(Math.round(cost))}
        </span>
        <span class="small mt-1.5 block whitespace-nowrap">
          You have <span class={isTooDear ? 'text-down' : ''}>{formatBeside(state.cash, cost)}</span>
        </span>
      </span>
    </>
  );
}

export const openPlanMoney = (): void => openSheet('What this tour costs and earns', PlanMoney);

const PARTS = [
  ['venues', 'Venues'],
  ['travel', 'Travel'],
  ['production', 'Production'],
  ['crew', 'Crew'],
  ['support', 'Other artists'],
] as const;

function PlanMoney() {
  const plan = state.tourDraft;
  return plan && <PlanAccount plan={plan} />;
}

/** A list of all expenses and expected income. */
export function PlanAccount({ plan }: { plan: TourDraft }) {
  const costs = quote(plan);
  const { sold, seats, net, fans } = outlookNow(plan);
  const parts = PARTS.map(([part, name]) => [name, costs[part]] as const);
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
      <dl class="mt-1 border-line border-t pt-2">
        <Sum name="To pay at launch" dollars={-costs.total} />
        <Sum name={`Your share of ${formatCompact(sold)} tickets`} dollars={net} />
        <Sum name="Likely result" dollars={net - costs.total} isLast />
      </dl>
      <p class="small">
        {formatCompact(sold)} of {formatCompact(seats)} seats, at today's demand.{' '}
        {sentence`You'll also get about ${<b class="text-ink">{counted(fans, 'new fan')}</b>} and your merch sales. No one can promise a full house.`}
      </p>
    </>
  );
}

const Sum = ({ name, dollars, isLast }: { name: string; dollars: number; isLast?: boolean }) => (
  <div class={`flex justify-between gap-3 py-1 ${isLast ? 'font-[720]' : ''}`}>
    <dt>{name}</dt>
    <dd class={isLast ? (dollars < 0 ? 'text-down' : 'text-up') : ''}>{withSign(dollars, formatMoney)}</dd>
  </div>
);
