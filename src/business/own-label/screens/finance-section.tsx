/*
 * Draws the finance section of an owned label from two sources. One call of lblWeeklyLedger
 * supplies the current net, the expense mix and most of the snapshot, while the stored history
 * supplies the line and the paired bars. FinanceSection prepares both and passes the cut history
 * down, so the two charts cover the same weeks. Nothing is changed here, and deposits and
 * withdrawals are handed to the bank-card functions.
 */
import type { OwnedLabel } from '../../../core/record/own-label';
import { sentence } from '../../../i18n/sentence';
import { FigureTile } from '../../../ui/figure-tile';
import { PlainButton } from '../../../ui/plain-button';
import { lblTaxRate, lblWeeklyLedger } from '../money';
import { lblMoney } from '../money-text';
import { openDeposit, openWithdrawal } from './bank-card';
import css from './label.module.css';
import { GoButton, Panel } from './room';

/**
 * The panel below has texts that say 12 weeks outright, so this number and those texts belong
 * together.
 */
const SHOWN = 12;

/** The label's money: the bank, the last weeks, and where it goes. */
export function FinanceSection({ label }: { label: OwnedLabel }) {
  const { gross, share, recoup, roy, pay, over, mkt, tax, net } = lblWeeklyLedger(label);
  // May hold fewer than twelve weeks, or none for a new label. Spark and RevenueAndExpenses each
  // handle the empty case themselves.
  const weeks = label.history.slice(-SHOWN);
  const tone = net < 0 ? 'text-down' : 'text-up';
  // The sign is kept apart from the size so that it can be written with or without a space. A net
  // of −1200 becomes '−' and the text for 1200, and a net of 0 counts as a gain, with '+' and the
  // green tone.
  const sign = net < 0 ? '−' : '+';
  const amount = lblMoney(Math.abs(net));
  // One table feeds both the stacked bar and the list under it, which keeps their order and
  // colours in step. With as const each row is a tuple, so cost is typed as an amount and can be
  // summed, not as a mix of text and number.
  const costs = [
    ['Royalties', roy, '#fb7185'],
    ['Payroll', pay, '#f59e0b'],
    ['Overhead', over, '#60a5fa'],
    ['Marketing', mkt, '#c084fc'],
    ['Tax', tax, '#94a3b8'],
  ] as const;
  // The floor of 1 matters when there are no costs: each width is then 0.00% instead of the result
  // of 0 / 0. Costs of 300, 100, 50, 50 and 0 add up to 500 and give widths of 60%, 20%, 10%, 10%
  // and 0%.
  const all = Math.max(
    1,
    costs.reduce((sum, [, cost]) => sum + cost, 0),
  );
  return (
    <>
      <Panel>
        <h2 class="label">Label Bank</h2>
        <p class="mt-2 flex flex-wrap items-baseline justify-between gap-3">
          <b class={`figure text-[34px] ${label.bank < 0 ? 'text-down' : ''}`}>{lblMoney(label.bank)}</b>
          <b class={tone}>{`${sign} ${amount}/wk`}</b>
        </p>
        <div class="mt-4 grid grid-cols-2 gap-2">
          <GoButton onClick={openDeposit}>Deposit</GoButton>
          <PlainButton onClick={openWithdrawal}>Withdraw</PlainButton>
        </div>
      </Panel>
      <Panel>
        <h2 class="label">Net Performance · 12 Weeks</h2>
        <p class={`figure mt-2 text-[28px] ${tone}`}>{`${sign}${amount}`}</p>
        <Spark values={weeks.map((week) => week.net)} colour={net < 0 ? '#fb7185' : '#4ade80'} />
        <p class="small flex justify-between">
          <span>12 weeks ago</span>
          <span>Current week</span>
        </p>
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
            <b>{lblMoney(cost)}</b>
          </p>
        ))}
      </Panel>
      <Panel>
        <h2 class="label mb-3">Snapshot</h2>
        <div class="grid grid-cols-2 gap-2">
          <FigureTile label="Gross streaming" figure={lblMoney(gross)} />
          <FigureTile label="Label share" figure={lblMoney(share)} tone="text-up" />
          <FigureTile label="Advance recouped" figure={lblMoney(recoup)} tone="text-[#60a5fa]" />
          <FigureTile label="Royalties paid" figure={lblMoney(roy)} tone="text-down" />
          <FigureTile label="Tax rate" figure={`${Math.round(lblTaxRate(label) * 100)}%`} />
          <FigureTile label="Lifetime gross" figure={lblMoney(label.lifetimeRev)} />
        </div>
      </Panel>
    </>
  );
}

/** The size of the drawing, which is stretched to the width of its panel. */
const [WIDTH, HEIGHT] = [320, 130];

/** The last weeks as a line. Nothing earned and nothing lost is always on it. */
function Spark({ values, colour }: { values: readonly number[]; colour: string }) {
  // Without history, six zeros stand in, which draws a flat line along the bottom instead of an
  // empty panel.
  const shown = values.length > 0 ? values : Array<number>(6).fill(0);
  // The range is widened to take in 0 whatever the values are. Weeks of 400 and 900 are drawn on 0
  // to 900, and weeks of −300 and −100 on −300 to 1.
  const [most, least] = [Math.max(1, ...shown), Math.min(0, ...shown)];
  // The points are used twice: the polyline draws them as they are, and the polygon adds the two
  // bottom corners to close the area that the gradient fills.
  const points = shown.map((value, place) => {
    // Spreads the points evenly from edge to edge, so six values stand 64 apart. A lone value goes
    // to the left edge, since the division would otherwise be 0 / 0.
    const x = shown.length > 1 ? (place * WIDTH) / (shown.length - 1) : 0;
    // SVG counts y downwards, hence the subtraction from HEIGHT. The values use 120 of the 130
    // units, with 5 left free at either end so that the thick stroke is not cut off. On a range of
    // 0 to 1000, a value of 1000 lands at 5, 500 at 65 and 0 at 125.
    const y = HEIGHT - ((value - least) / Math.max(1, most - least)) * (HEIGHT - 10) - 5;
    return `${x.toFixed(1)},${y.toFixed(1)}`;
  });
  return (
    <svg
      viewBox={`0 0 ${WIDTH} ${HEIGHT}`}
      preserveAspectRatio="none"
      class="my-3 block w-full"
      style={{ height: `${HEIGHT}px` }}
      aria-hidden="true"
    >
      <defs>
        <linearGradient id="label-net" x1="0" y1="0" x2="0" y2="1">
          <stop offset="0" stop-color={colour} stop-opacity="0.34" />
          <stop offset="1" stop-color={colour} stop-opacity="0" />
        </linearGradient>
      </defs>
      <polygon points={`0,${HEIGHT} ${points.join(' ')} ${WIDTH},${HEIGHT}`} fill="url(#label-net)" />
      <polyline
        points={points.join(' ')}
        fill="none"
        stroke={colour}
        stroke-width="3"
        stroke-linecap="round"
        stroke-linejoin="round"
      />
    </svg>
  );
}

function RevenueAndExpenses({ weeks }: { weeks: OwnedLabel['history'] }) {
  // Revenue and costs share one scale, so a pair can be compared by height, and so can different
  // weeks. With no weeks the spread adds nothing and the result is 1.
  const most = Math.max(1, ...weeks.flatMap(({ rev, costs }) => [rev, costs]));
  // Heights run from 3 to 76 pixels. Against a largest amount of 2000, an amount of 500 gives
  // 19px, and 0 still gives a 3px stub.
  const height = (amount: number) => `${Math.max(3, Math.round((amount / most) * 76))}px`;
  return (
    <Panel>
      <h2 class="label mb-4">Revenue vs Expenses</h2>
      {weeks.length === 0 && <p class="small">More history will appear after weekly updates.</p>}
      <div class="flex items-end gap-1.5">
        {weeks.map(({ week, rev, costs }) => (
          <span key={week} class="flex flex-1 items-end gap-0.5">
            <i
              class="flex-1 rounded-t-[3px] bg-(--accent)"
              title={sentence`Revenue ${lblMoney(rev)}`}
              style={{ height: height(rev) }}
            />
            <i
              class={`flex-1 rounded-t-[3px] ${css.minus}`}
              title={sentence`Costs ${lblMoney(costs)}`}
              style={{ height: height(costs) }}
            />
          </span>
        ))}
      </div>
      <p class="small mt-3 flex gap-4">
        <span class="flex items-center gap-1.5">
          <i class="size-2.5 rounded-full bg-(--accent)" /> Revenue
        </span>
        <span class="flex items-center gap-1.5">
          <i class={`size-2.5 rounded-full ${css.minus}`} /> Expenses
        </span>
      </p>
    </Panel>
  );
}
