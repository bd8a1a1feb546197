/*
 * Lays out one week of the label's money as a statement: what comes in, what the artists and the
 * running costs take, and what reaches the bank. The figures come from a ledger that the caller
 * has worked out; here they only become text, apart from the margin and the total of the costs. A
 * week with a loss also gets a warning that tells how long the bank will last.
 */
import { counted } from '../../../common/counted';
import { formatNumber } from '../../../core/format';
import type { OwnedLabel } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { type LabelLedgerWeek, lblTaxRate, weeksLeftInBank } from '../money';
import { _lblStmt } from '../money-text';
import { staffOf } from '../staff';
import css from './label.module.css';

/** With a minus, unless it's nothing. */
const minus = (amount: number): string => `${Math.round(amount) > 0 ? '−' : ''}${_lblStmt(amount)}`;

interface StatementProps {
  label: OwnedLabel;
  ledger: LabelLedgerWeek;
}

/** What the label's records bring in a week, and where the money goes. */
export function Statement({ label, ledger }: StatementProps) {
  // share and net are taken from the ledger as they stand and aren't recomputed from the lines
  // shown. Only over, pay, mkt and tax are added up here, for the Money out total.
  const { gross, contractualRoy, recoup, share, over, pay, mkt, tax, net } = ledger;
  // The rate is a fraction, so 0.21 shows as 21. Rounding also removes the tail of a product such
  // as 0.07 * 100, which isn't exactly 7 in floating point.
  const rate = Math.round(lblTaxRate(label) * 100);
  // Without revenue the division would give infinity or NaN, so the margin is then 0 even if costs
  // made a loss. With a gross of 2,000 and a net of -500 it is -25.
  const margin = gross > 0 ? Math.round((net / gross) * 100) : 0;
  // Made once for the header and the last line, so both show the same figure. A net of exactly 0
  // gets no minus.
  const result = `${net < 0 ? '−' : ''}${_lblStmt(net)}`;
  return (
    <section class={css.statement}>
      <header class={net < 0 ? css.isLoss : ''}>
        <span class="block font-[620] text-[13px]">This week (net)</span>
        <b class="figure block break-words text-[30px]">{result}</b>
      </header>
      {net < 0 && <p class={css.strip}>{lasts(label)}</p>}
      <p class={css.band}>Money in</p>
      <Line name="Streaming revenue" amount={_lblStmt(gross)} tone={css.gain}>
        Gross royalties collected from label masters
      </Line>
      <Line name="Artists’ contracted cut" amount={minus(contractualRoy)} tone={css.loss}>
        Royalty earned before advance recoupment
      </Line>
      {recoup > 0 && (
        <Line name="Advance recoupment" amount={`+${_lblStmt(recoup)}`} tone={css.gain}>
          Withheld royalties returned to the label bank
        </Line>
      )}
      <Line name="Label keeps" amount={_lblStmt(share)}>
        Base label share plus recoupment recovered
      </Line>
      <p class={css.band}>
        <span>Money out</span>
        <span class={css.loss}>{minus(over + pay + mkt + tax)}</span>
      </p>
      <Line name="Payroll" amount={minus(pay)}>
        {counted(staffOf(label).length, 'department head')}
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
      <div class={css.landing}>
        <p class="flex flex-wrap items-baseline justify-between gap-x-3">
          <b>Into the bank</b>
          <b class={`figure text-[22px] ${net < 0 ? css.loss : css.gain}`}>{result}</b>
        </p>
        <small class="text-end">{sentence`${margin}% margin on revenue`}</small>
      </div>
    </section>
  );
}

function lasts(label: OwnedLabel): string {
  // Called only when the week's net is below zero. If there is no number of weeks to be had, it
  // counts as 0.
  const weeks = weeksLeftInBank(label) ?? 0;
  // A bank already below zero gets its own sentence, whatever the number of weeks.
  if (label.bank < 0) return 'Running at a loss — the label bank is empty.';
  return weeks === 1
    ? 'Running at a loss — the bank covers 1 more week at this rate.'
    : sentence`Running at a loss — the bank covers ${formatNumber(weeks)} more weeks at this rate.`;
}

interface LineProps {
  name: string;
  /**
   * Finished text with its sign, since some lines add to the money and others take from it.
   */
  amount: string;
  tone?: string;
  children: string;
}

/**
 * The empty default for tone keeps the word "undefined" out of the class list.
 */
const Line = ({ name, amount, tone = '', children }: LineProps) => (
  <div class={css.line}>
    <p class="flex flex-wrap items-baseline justify-between gap-x-3">
      <span>{name}</span>
      <b class={`ml-auto text-[18px] ${tone}`}>{amount}</b>
    </p>
    <small>{children}</small>
  </div>
);
