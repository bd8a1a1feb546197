import { formatMoney } from '../../../core/format';
import type { OwnedLabel } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { openSheet } from '../../../shell/overlays/sheet';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { Trend } from '../../finance/trend';
import { lblTaxRate, statementOf } from '../money';
import { BankSheet } from './bank-sheet';
import css from './label.module.css';
import { GoButton, Panel } from './room';

const SHOWN = 12;

/** The label's money: the bank, the last weeks, and where it goes. */
export function FinanceSection({ label }: { label: OwnedLabel }) {
  const { gross, share, recoup, roy, pay, over, mkt, tax, net } = statementOf(label);
  const weeks = label.history.slice(-SHOWN);
  const tone = net < 0 ? 'text-down' : 'text-up';
  const sign = net < 0 ? '−' : '+';
  const amount = formatMoney(Math.abs(net));
  const costs = [
    ['Royalties', roy, '#fb7185'],
    ['Payroll', pay, '#f59e0b'],
    ['Overhead', over, '#60a5fa'],
    ['Marketing', mkt, '#c084fc'],
    ['Tax', tax, '#94a3b8'],
  ] as const;
  const all = Math.max(
    1,
    costs.reduce((sum, [, cost]) => sum + cost, 0),
  );
  return (
    <>
      <Panel>
        <h2 class="label">Label Bank</h2>
        <p class="mt-2 flex flex-wrap items-baseline justify-between gap-3">
          <b class={`figure text-[34px] ${label.bank < 0 ? 'text-down' : ''}`}>{formatMoney(label.bank)}</b>
          <b class={tone}>{sentence`${sign + amount} a week`}</b>
        </p>
        <div class="mt-4 grid grid-cols-2 gap-2">
          <GoButton onClick={() => openSheet('Deposit to Label', BankSheet, { moves: 'in' })}>
            Deposit
          </GoButton>
          <PlainButton onClick={() => openSheet('Withdraw from Label', BankSheet, { moves: 'out' })}>
            Withdraw
          </PlainButton>
        </div>
      </Panel>
      <Panel>
        <h2 class="label">Net Performance · 12 Weeks</h2>
        <p class={`figure mt-2 text-[28px] ${tone}`}>{`${sign}${amount}`}</p>
        <Trend
          values={weeks.map((week) => week.net)}
          label="Net"
          class="my-4 h-[110px]"
          empty="More history will appear after weekly updates."
        />
        {weeks.length >= 2 && (
          <p class="small flex justify-between">
            <span>{`${weeks.length} weeks ago`}</span>
            <span>Current week</span>
          </p>
        )}
      </Panel>
      <RevenueAndExpenses weeks={weeks} />
      <Panel>
        <h2 class="label mb-3">Current Expense Mix</h2>
        <div class={css.mix}>
          {costs.map(([name, cost, colour]) => (
            <i key={name} style={{ width: `${((cost / all) * 100).toFixed(2)}%`, background: colour }} />
          ))}
        </div>
        {costs.map(([name, cost, colour]) => (
          <p key={name} class="mt-2.5 flex items-center gap-2.5">
            <i class="size-2.5 rounded-full" style={{ background: colour }} />
            <span class="flex-1">{name}</span>
            <b>{formatMoney(cost)}</b>
          </p>
        ))}
      </Panel>
      <Panel>
        <h2 class="label mb-3">Snapshot</h2>
        <div class="grid grid-cols-2 gap-2">
          <FigureTile label="Gross streaming" figure={formatMoney(gross)} />
          <FigureTile label="Label share" figure={formatMoney(share)} tone="text-up" />
          <FigureTile label="Advance recouped" figure={formatMoney(recoup)} />
          <FigureTile label="Royalties paid" figure={formatMoney(roy)} tone="text-down" />
          <FigureTile label="Tax rate" figure={`${Math.round(lblTaxRate(label) * 100)}%`} />
          <FigureTile label="Lifetime gross" figure={formatMoney(label.lifetimeRev)} />
        </div>
      </Panel>
    </>
  );
}

function RevenueAndExpenses({ weeks }: { weeks: OwnedLabel['history'] }) {
  const most = Math.max(1, ...weeks.flatMap(({ rev, costs }) => [rev, costs]));
  const height = (amount: number) => `${Math.max(3, Math.round((amount / most) * 76))}px`;
  return (
    <Panel>
      <h2 class="label mb-4">Revenue vs Expenses</h2>
      {weeks.length === 0 && <p class="small">More history will appear after weekly updates.</p>}
      <div class="flex items-end gap-1.5">
        {weeks.map(({ week, rev, costs }) => (
          <span key={week} class="flex flex-1 items-end gap-0.5">
            <i class="flex-1 rounded-t-[3px] bg-(--accent)" style={{ height: height(rev) }} />
            <i class="flex-1 rounded-t-[3px] bg-down" style={{ height: height(costs) }} />
          </span>
        ))}
      </div>
      <p class="small mt-3 flex gap-4">
        <span class="flex items-center gap-1.5">
          <i class="size-2.5 rounded-full bg-(--accent)" /> Revenue
        </span>
        <span class="flex items-center gap-1.5">
          <i class="size-2.5 rounded-full bg-down" /> Expenses
        </span>
      </p>
    </Panel>
  );
}
