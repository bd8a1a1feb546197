/*
 * Draws the finance screen: net worth, recent income, the credit line, sources of income,
 * spending, assets and the newest transactions. Each section is a component without props that
 * reads the shared state through the figure and credit functions, so the sections do not depend on
 * one another. Nothing here changes the career. The buttons open other screens, and the loan
 * itself is made from the sheet behind Repay and Borrow.
 */
import type { ComponentChildren } from 'preact';
import { formatCompact, formatMoney, moneyChange } from '../../core/format';
import { orZero, sumOf } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { weeklyInterest } from '../../sim/week/loan-interest';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Below } from '../../ui/growing';
import { Page } from '../../ui/page';
import { Pill } from '../../ui/pill';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { availableCredit, creditLimit, debt, whyNoLoan } from './credit-line';
import {
  catalogueValue,
  invested,
  merchIncome,
  socialIncome,
  spending,
  streamingIncome,
  tourIncome,
  weeklyIncome,
} from './figures';
import { toneOf } from './gain';
import { MoneyCurve } from './money-curve';
import { NewestEntries } from './newest-entries';

const NEWEST = 8;

/** The player's money, income and expenses. */
export function FinanceView() {
  // The headline uses the net worth stored in the state, not the one from the balance sheet, and
  // falls back to the cash while it is 0. A week of 0 is written as week 1.
  const { cash, netWorth, name, week, date } = state;
  return (
    <Page
      title="Finance"
      line={`Week ${week || 1} · ${date.getFullYear()}`}
      trailing={
        <Pill icon="receipt" onClick={() => open('openLifeStats')}>
          Accounts
        </Pill>
      }
    >
      <h2 dir="auto" class="label truncate">
        {name.toUpperCase() || 'ARTIST'}
      </h2>
      <Figure size={52} class="mt-2.5">
        {formatMoney(netWorth || cash)}
      </Figure>
      <p class="small mt-2">Net worth</p>
      <div class="mt-4 grid grid-cols-3 gap-2">
        <FigureTile label="Cash on Hand" figure={formatMoney(cash)} />
        <FigureTile label="Catalog" figure={formatMoney(catalogueValue())} />
        <FigureTile label="Debt" figure={formatMoney(debt())} tone={debt() > 0 ? 'text-down' : ''} />
      </div>

      <ThisWeek />

      <SectionTitle title="Credit line" />
      <CreditLine />

      <SectionTitle title="Where it comes from" />
      <Sources />

      <Below>
        <SectionTitle title="Where it goes" aside={`WEEK ${week || 1}`} />
        <Wallet />

        <SectionTitle title="Assets" />
        <Assets />

        <SectionTitle title="Recent transactions" />
        <NewestEntries most={NEWEST} empty="No transactions yet." write={moneyChange} />
      </Below>
    </Page>
  );
}

/** The last seven weeks as bars, and the last twelve as a line. */
function ThisWeek() {
  // One series feeds both charts, so the last bar, the end of the line and the figure above them
  // show the same week.
  const weeks = weeklyIncome(12);
  // The number of letters also decides how many bars there are. A translation therefore has to
  // keep seven parts with single spaces between them.
  const days = inSense('M T W T F S S', 'weekdays').split(' ');
  const bars = weeks.slice(-days.length);
  // Small incomes are measured against at least 100 dollars, so a best week of 50 fills half the
  // height instead of all of it. Each bar keeps at least 6%, which leaves a stub for weeks without
  // income.
  const scale = Math.max(100, ...bars);
  // The floor of 1 prevents a division by zero in a career without income. The best week reaches
  // 80/88 of the curve's height and an empty one 4/88, so the line stays clear of both edges.
  const peak = Math.max(1, ...weeks);
  // The newest two weeks give the change: 300 followed by 450 shows a gain of 150. The same
  // comparison colours the curve, where an unchanged week counts as up.
  const [before = 0, now = 0] = weeks.slice(-2);
  // Without income in these twelve weeks, the bars and the curve shrink to a low strip.
  const hasEarned = weeks.some(Boolean);
  return (
    <section class="card mt-4">
      <div class="flex items-end justify-between gap-3 large-text:flex-wrap">
        <div class="min-w-0 flex-1 large-text:basis-[55%]">
          <h2 class="label">This week</h2>
          <Figure size={32} class="mt-2">
            {formatMoney(now)}
          </Figure>
        </div>
        <p class="small text-right">
          <b class={`block text-[15px] ${toneOf(now - before)}`}>{moneyChange(now - before)}</b>
          vs last week
        </p>
      </div>
      <ol
        class={`mt-5 flex gap-2 ${hasEarned ? 'h-24' : 'h-8'}`}
        aria-label={`Income in the last 7 weeks: ${bars.map(formatMoney).join(', ')}`}
      >
        {bars.map((value, at) => (
          <li key={at} class="flex flex-1 flex-col items-center justify-end gap-1.5" aria-hidden="true">
            <span class="flex w-full flex-1 items-end">
              <i
                class={`w-full rounded-[6px] ${at === bars.length - 1 ? 'bg-violet' : 'bg-track'}`}
                style={{ height: `${Math.max(6, Math.round((100 * value) / scale))}%` }}
              />
            </span>
            <span class="small leading-none">{days[at]}</span>
          </li>
        ))}
      </ol>
      <MoneyCurve
        class={`mt-7 ${hasEarned ? 'h-20' : 'h-6'}`}
        label={`Income in the last 12 weeks: ${weeks.map(formatMoney).join(', ')}`}
        heights={weeks.map((value) => Math.max(4, (80 * value) / peak) / 88)}
        colour={now >= before ? 'var(--color-up)' : 'var(--color-down)'}
        marked={weeks.length - 1}
        mark={formatMoney(now)}
      />
    </section>
  );
}

/**
 * The reason for refusing a loan goes to the buttons as their obstacle, from the same function
 * that guards the opening of the loan sheet.
 */
function CreditLine() {
  // The bar shows the debt as a share of this limit: 2,500 owed with no fans is half of 5,000. The
  // limit falls when fans leave while the debt stays, so the share can exceed 1, and the available
  // credit then reads 0.
  const limit = creditLimit();
  return (
    <div class="card">
      <div class="flex items-baseline justify-between gap-3">
        <p>
          <b class="text-[20px]">{formatMoney(availableCredit())}</b> <span class="small">available</span>
        </p>
        <p class="small">
          <b class={debt() > 0 ? 'text-down' : 'text-ink'}>{formatMoney(debt())}</b> loan
        </p>
      </div>
      <ProgressBar class="mt-3" value={debt() / limit} colour="var(--color-down)" />
      <p class="small mt-3">Next week's interest charge: {formatMoney(weeklyInterest())}</p>
      <div class="mt-4 grid grid-cols-2 gap-2">
        <PlainButton obstacle={whyNoLoan('repay')} onClick={() => open('openLoanModal', { kind: 'repay' })}>
          Repay
        </PlainButton>
        <PlainButton obstacle={whyNoLoan('borrow')} onClick={() => open('openLoanModal', { kind: 'borrow' })}>
          Borrow
        </PlainButton>
      </div>
    </div>
  );
}

/**
 * The functions themselves are stored, not their results. They run when the list is drawn and so
 * see the current career.
 */
const SOURCES = [
  ['Streaming', streamingIncome],
  ['Merch', merchIncome],
  ['Tour', tourIncome],
  ['Social', socialIncome],
] as const;

/**
 * Streaming is an estimate here, made from streams and a rate for each service. It can differ from
 * the accounts, which add up what the songs have earned.
 */
function Sources() {
  // Each source is computed once, so the amounts and the total that scales the bars agree.
  const incomes = SOURCES.map(([name, income]) => [name, income()] as const);
  // A running tour can have negative earnings and then lowers this sum. The bars divide by at
  // least 1, so a career without income causes no division by zero.
  const total = sumOf(incomes, ([, dollars]) => dollars);
  return (
    <ul class="card grid gap-4">
      {incomes.map(([name, dollars]) => (
        <li key={name}>
          <p class="mb-2 flex justify-between font-[620]">
            <span>{inSense(name, 'an income')}</span>
            <span class={dollars > 0 ? '' : 'text-ink-3'}>{formatMoney(dollars)}</span>
          </p>
          <ProgressBar value={dollars / Math.max(1, total)} colour="var(--color-up)" />
        </li>
      ))}
    </ul>
  );
}

/**
 * The second item is a key of the result of spending. The order and colours serve both the bar and
 * its legend, which keeps the two matched.
 */
const SPENT_ON = [
  ['Music', 'music', 'var(--color-violet)'],
  ['Tour', 'tour', 'var(--color-verdict-hit)'],
  ['Other', 'other', 'var(--color-ink-3)'],
] as const;

/** Totals of the entries that the ledger still has. */
function Wallet() {
  // The segments share the width by amount: 300 for music and 100 for a tour take three quarters
  // and one quarter. A purpose without spending gets no segment, as it would still add a gap. An
  // expense that counts for both music and touring appears in both, so the parts can exceed the
  // total.
  const spent = spending();
  return (
    <div class="card">
      <div class="flex items-baseline justify-between gap-3">
        <p>
          <b class="text-[20px]">{formatMoney(spent.all)}</b> <span class="small">spent lately</span>
        </p>
        <p class="small">
          <b class="text-ink">{formatMoney(state.cash)}</b> balance
        </p>
      </div>
      <div class="mt-3 flex h-2 gap-[3px] overflow-hidden rounded-full bg-track">
        {SPENT_ON.map(
          ([name, key, colour]) =>
            spent[key] > 0 && <i key={name} style={{ flexGrow: spent[key], background: colour }} />,
        )}
      </div>
      <ul class="mt-3 grid grid-cols-3 gap-2">
        {SPENT_ON.map(([name, key, colour]) => (
          <li key={name} class="min-w-0">
            <b class="block">{formatMoney(spent[key])}</b>
            <span class="small flex items-center gap-1.5">
              <i class="size-2 shrink-0 rounded-full" style={{ background: colour }} />
              {name}
            </span>
          </li>
        ))}
      </ul>
    </div>
  );
}

const openInvestments = () => open('openInvestmentHub');

/**
 * Lists what the player has, leaving out empty kinds. The channel shows its subscribers and the
 * label a fixed text, so the rows are not meant to be added up. Only the investments lead to
 * another screen.
 */
function Assets() {
  const { cash, investments, videos, ytSubscribers, ownedLabel } = state;
  const catalogue = catalogueValue();
  // A condition that fails leaves false in its place. The icon also serves as the key of its row,
  // so no two rows may share one.
  const rows: (readonly [icon: string, name: ComponentChildren, worth: string, go?: () => void] | false)[] = [
    cash > 0 && ['wallet', 'Cash on Hand', formatMoney(cash)],
    catalogue > 0 && ['compact-disc', 'Music Catalog', formatMoney(catalogue)],
    investments.length > 0 && ['arrow-trend-up', 'Investments', formatMoney(invested()), openInvestments],
    videos.length > 0 && ['video', 'VidTube Channel', `${formatCompact(orZero(ytSubscribers))} subs`],
    Boolean(ownedLabel) && ['building', <span dir="auto">{ownedLabel?.name || 'Label'}</span>, 'Your Label'],
  ];
  // Comparing with false removes the failed conditions and leaves only tuples to unpack below.
  const owned = rows.filter((row) => row !== false);
  // Reached only when all five conditions fail. Cash above zero is enough to show the list, while
  // a negative balance adds no row.
  if (owned.length === 0) return <p class="small">Release music to build assets.</p>;
  return (
    <div class="card py-1">
      {owned.map(([icon, name, worth, go]) => (
        <SheetRow key={icon} icon={icon} value={name} trailing={<b>{worth}</b>} onClick={go} />
      ))}
    </div>
  );
}
