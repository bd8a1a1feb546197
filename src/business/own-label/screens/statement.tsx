import { AGE_YEAR } from '../../../core/calendar';
import { formatMoney } from '../../../core/format';
import type { LabelLedgerWeek, OwnedLabel } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { lblTaxRate, weeksLeftInBank } from '../money';
import { staffOf } from '../staff';
import css from './label.module.css';

const minus = (amount: number): string => `${Math.round(amount) > 0 ? '−' : ''}${formatMoney(amount)}`;

/** Only money that moves has a colour. */
const isNothing = (amount: string): boolean => !/[1-9]/.test(amount);

interface StatementProps {
  label: OwnedLabel;
  ledger: LabelLedgerWeek;
}

/** What the label's records brought in a week, and where the money went. */
export function Statement({ label, ledger }: StatementProps) {
  const { gross, contractualRoy, recoup, share, over, pay, mkt, tax, net } = ledger;
  const heads = staffOf(label).length;
  const rate = Math.round(lblTaxRate(label) * 100);
  const margin = gross > 0 ? Math.round((net / gross) * 100) : 0;
  return (
    <section class={`${css.panel} ${css.statement}`}>
      <header>
        <span class="label">This week (net)</span>
        <b class={`figure block text-[32px] ${net < 0 ? 'text-down' : 'text-up'}`}>{formatMoney(net)}</b>
        {net < 0 && <p class="mt-2 text-down text-small font-[600]">{lasts(label)}</p>}
      </header>
      <Band name="Money in" />
      <Line name="Streaming Revenue" amount={formatMoney(gross)} tone="text-up">
        Gross royalties collected from label masters
      </Line>
      <Line name="Artists’ contracted cut" amount={minus(contractualRoy)} tone="text-down">
        Royalty earned before advance recoupment
      </Line>
      {recoup > 0 && (
        <Line name="Advance recoupment" amount={`+${formatMoney(recoup)}`} tone="text-up">
          Withheld royalties returned to the label bank
        </Line>
      )}
      <Line name="Label keeps" amount={formatMoney(share)}>
        Base label share plus recoupment recovered
      </Line>
      <Band name="Money out" amount={minus(over + pay + mkt + tax)} />
      <Line name="Payroll" amount={minus(pay)}>
        {heads === 1 ? '1 department head' : sentence`${heads} department heads`}
      </Line>
      <Line name="Overhead" amount={minus(over)}>
        Offices, studio time, upkeep
      </Line>
      <Line name="Marketing" amount={minus(mkt)}>
        Campaigns and promo spend
      </Line>
      <Line name="Taxes" amount={minus(tax)}>
        {sentence`${rate}% of taxable profit`}
      </Line>
      <div class="border-line border-t px-4 py-4">
        <p class="flex flex-wrap items-baseline justify-between gap-x-3">
          <b>Into the bank</b>
          <b class={`figure text-[22px] ${net < 0 ? 'text-down' : 'text-up'}`}>{formatMoney(net)}</b>
        </p>
        <p class="small mt-1 text-end">{sentence`${margin}% margin on revenue`}</p>
      </div>
    </section>
  );
}

function lasts(label: OwnedLabel): string {
  const weeks = weeksLeftInBank(label) ?? 0;
  if (label.bank < 0) return 'Running at a loss — the label bank is empty.';
  if (weeks > 2 * AGE_YEAR) return 'Running at a loss — the bank can cover it for years.';
  return weeks === 1
    ? 'Running at a loss — the bank covers 1 more week at this rate.'
    : sentence`Running at a loss — the bank covers ${weeks} more weeks at this rate.`;
}

const Band = ({ name, amount }: { name: string; amount?: string }) => (
  <p class="flex justify-between bg-white/5 px-4 py-2">
    <span class="label">{name}</span>
    {amount && <b class={`text-[13px] ${isNothing(amount) ? 'text-ink-3' : 'text-down'}`}>{amount}</b>}
  </p>
);

interface LineProps {
  name: string;
  amount: string;
  tone?: string;
  children: string;
}

const Line = ({ name, amount, tone = '', children }: LineProps) => (
  <div class="border-line border-b px-4 py-3">
    <p class="flex flex-wrap items-baseline justify-between gap-x-3">
      <span>{name}</span>
      <b class={`text-[17px] ${isNothing(amount) ? 'text-ink-3' : tone}`}>{amount}</b>
    </p>
    <p class="small mt-0.5">{children}</p>
  </div>
);
