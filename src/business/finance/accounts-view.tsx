/*
 * Draws the balance sheet, a twelve-week chart and the income statement, followed by the newest
 * ledger entries. The amounts are worked out from the shared state by the account functions
 * whenever the view is drawn. Only the chart has a choice of its own, a series and a column, which
 * lives outside the components and so outlasts closing the view. Taps on the chips and columns
 * write to that choice, and the chart reads it back to pick its values and its mark.
 */
import type { ComponentChildren } from 'preact';
import { formatMoney, moneyChange } from '../../core/format';
import { live } from '../../core/live';
import { state } from '../../core/state';
import { Chip } from '../../ui/chip';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Page } from '../../ui/page';
import { SectionTitle } from '../../ui/section-title';
import { useLive } from '../../ui/use-live';
import { balanceSheet, lastWeek, revenue, type Series, seriesOf, WEEKS, weekOfColumn } from './accounts';
import { MoneyCurve } from './money-curve';
import { NewestEntries } from './newest-entries';

/**
 * This counts ledger entries and is independent of the number of weeks in the chart.
 */
const NEWEST = 12;

/** The chosen chart and column, kept while the game is open. */
const chart = live<{ filter: Series; column: number }>({ filter: 'income', column: WEEKS - 1 });

/** The finances of the career, shown like those of a company. */
export function AccountsView() {
  // An empty name gives way to the word ARTIST. The bdi element keeps a right-to-left name from
  // reordering the text around it.
  const { name, week } = state;
  // Taken once for the whole view, so the headline, the tiles and the lists below show the same
  // totals.
  const sheet = balanceSheet();
  return (
    <Page
      title={name ? <bdi>{name.toUpperCase()}</bdi> : 'ARTIST'}
      line={`Account · Week ${week}`}
      trailing={<Icon name="user" class="pr-2 text-[16px]" />}
    >
      <h2 class="label">Net Worth</h2>
      <Figure size={52} class="mt-2.5">
        {formatMoney(sheet.netWorth)}
      </Figure>
      <p class="small mt-2">Assets − Liabilities</p>
      <Chart />
      <div class="mt-5 grid grid-cols-3 gap-2">
        <FigureTile label="Total Assets" figure={formatMoney(sheet.total)} />
        <FigureTile
          label="Liabilities"
          figure={formatMoney(sheet.debt)}
          tone={sheet.debt > 0 ? 'text-down' : 'text-ink-3'}
        />
        <FigureTile label="Cash" figure={formatMoney(sheet.cash)} />
      </div>

      <SectionTitle title="Assets" />
      <dl class="card py-1">
        <Line name="Cash on Hand">{formatMoney(sheet.cash)}</Line>
        <Asset name="Music Catalog" worth={sheet.catalogue} />
        <Asset name="Investments" worth={sheet.investments} />
        <Asset name="VidTube Channel" worth={sheet.channel} />
        <Asset name="Record Label" worth={sheet.label} />
        <Line name="Total Assets" isTotal>
          {formatMoney(sheet.total)}
        </Line>
      </dl>

      <SectionTitle title="Liabilities" />
      <dl class="card py-1">
        {sheet.debt > 0 ? (
          <Line name="Bank Loan">{formatMoney(sheet.debt)}</Line>
        ) : (
          <Line name="No Outstanding Debt">—</Line>
        )}
        <Line name="Total Liabilities" isTotal>
          {formatMoney(sheet.debt)}
        </Line>
      </dl>

      <Below>
        <SectionTitle title="Income Statement (Lifetime)" />
        <Statement />

        <SectionTitle title="Recent Activity" />
        <NewestEntries
          most={NEWEST}
          empty="No transactions yet. Play a week to see activity."
          write={moneyChange}
        />
      </Below>
    </Page>
  );
}

/**
 * The first item of each pair is a key for seriesOf, the second its label. The chart looks its
 * label up here without a fallback, so each Series needs a row.
 */
const FILTERS = [
  ['income', 'Income'],
  ['expense', 'Expense'],
  ['net', 'Net'],
] as const;

/**
 * The curve itself takes no taps here. A row of equally wide, empty buttons lies over it, one for
 * each week, and a tap marks that column. Choosing another series moves the mark back to the
 * newest week.
 */
function Chart() {
  const { filter, column } = useLive(chart);
  const values = seriesOf(filter);
  // Zero is part of the range even if no week reaches it, so a series of gains is measured from
  // zero and not from its smallest week.
  const lowest = Math.min(0, ...values);
  // The floor of 1 keeps the span above zero when no week has a value. For weeks of -250 and 38
  // the lowest is -250 and the span 288. The heights below then run from 7/56 for -250 to 49/56
  // for 38, which leaves a margin at both ends.
  const span = Math.max(1, ...values) - lowest;
  // Columns older than the career have no week number. In week 5, column 11 is week 5 and column 7
  // is week 1, while column 6 reads Before.
  const weekName = (at: number) => (weekOfColumn(at) ? `Week ${weekOfColumn(at)}` : 'Before');
  return (
    <>
      <div class="mt-5 flex flex-wrap gap-2">
        {FILTERS.map(([id, name]) => (
          <Chip key={id} isOn={id === filter} onClick={() => chart.set({ filter: id, column: WEEKS - 1 })}>
            {name}
          </Chip>
        ))}
      </div>
      <div class={values.some(Boolean) ? 'relative mt-10' : 'relative mt-4'}>
        <MoneyCurve
          class={values.some(Boolean) ? 'h-[132px]' : 'h-14'}
          label={`${FILTERS.find(([id]) => id === filter)![1]} in the last 12 weeks`}
          heights={values.map((value) => (7 + ((value - lowest) / span) * 42) / 56)}
          colour={filter === 'expense' ? 'var(--color-down)' : '#60a5fa'}
          marked={column}
          guide
          mark={
            <>
              {formatMoney(values[column])} <span class="font-normal text-ink-2">{weekName(column)}</span>
            </>
          }
        />
        <div class="absolute inset-0 flex">
          {values.map((value, at) => (
            <button
              key={at}
              type="button"
              aria-label={`${weekName(at)}: ${formatMoney(value)}`}
              aria-pressed={at === column}
              class="flex-1"
              onClick={() => chart.set({ filter, column: at })}
            />
          ))}
        </div>
      </div>
      <p class="small mt-2 flex justify-between">
        <span>Week {weekOfColumn(0) ?? 1}</span>
        <span>Week {state.week}</span>
      </p>
    </>
  );
}

/**
 * The statement joins two periods. The four sources add up to the lifetime gross, whereas the
 * lines after it concern last week alone and are not deducted from that sum.
 */
function Statement() {
  const earned = revenue();
  // The net need not be gross minus tax, because a recorded net income takes precedence. With a
  // gross of 900, a tax of 27 and a recorded net of 0, the lines show 900, -27 at 3% and 0.
  const { gross, tax, rate, net } = lastWeek();
  return (
    <dl class="card py-1">
      <Line name="Streaming">{formatMoney(earned.streaming)}</Line>
      <Line name="Merch">{formatMoney(earned.merch)}</Line>
      <Line name="Touring">{formatMoney(earned.touring)}</Line>
      <Line name="Social / Video">{formatMoney(earned.social)}</Line>
      <Line name="Gross Revenue" isTotal>
        {formatMoney(earned.gross)}
      </Line>
      <Line name="Last Week Gross">{formatMoney(gross)}</Line>
      <Line name={`Tax (${rate}% rate)`}>{formatMoney(-tax)}</Line>
      <Line name="Net (Last Week)" isTotal tone={net < 0 ? 'text-down' : 'text-up'}>
        {formatMoney(net)}
      </Line>
    </dl>
  );
}

/**
 * Leaves out assets without worth, which add nothing to the total. Cash is written with Line
 * directly, so it stays visible at zero or below.
 */
const Asset = ({ name, worth }: { name: string; worth: number }) =>
  worth > 0 ? <Line name={name}>{formatMoney(worth)}</Line> : null;

interface LineProps {
  name: string;
  children: ComponentChildren;
  /**
   * Sets the line in bold with a rule above it. The caller still supplies the sum.
   */
  isTotal?: boolean;
  /**
   * A colour class for the value alone. If it is empty, the usual ink colour applies.
   */
  tone?: string;
}

/**
 * Each pair sits in a div of its own, which HTML permits inside a dl, so that a term and its value
 * share one row.
 */
const Line = ({ name, children, isTotal, tone = '' }: LineProps) => (
  <div
    class={`flex items-baseline justify-between gap-4 py-3 ${isTotal ? 'border-track border-t font-bold last:border-b-0' : 'text-ink-2'}`}
  >
    <dt>{name}</dt>
    <dd class={`font-[650] ${tone || 'text-ink'}`}>{children}</dd>
  </div>
);
