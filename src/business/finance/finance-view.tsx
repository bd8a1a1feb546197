import type { ComponentChildren } from 'preact';
import { inBank } from '../../common/holdings';
import { formatCompact, formatMoney, formatNumber } from '../../core/format';
import { orZero } from '../../core/numbers';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { weeklyInterest } from '../../sim/week/loan-interest';
import { WORTH_OF_A_SONG } from '../../sim/week/net-worth';
import { Change } from '../../ui/change';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Below } from '../../ui/growing';
import { Pill } from '../../ui/pill';
import { PlainButton } from '../../ui/plain-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { SheetRow } from '../../ui/sheet-row';
import { availableCredit, creditLimit, debt, whyNoLoan } from './credit-line';
import { catalogueValue, invested, lifetimeIncome, spending, weeklyIncome } from './figures';
import { MoneyCurve } from './money-curve';
import { NewestEntries } from './newest-entries';

const NEWEST = 8;

/** The player's money, income and expenses. */
export function FinanceView() {
  const { cash, netWorth, name, week, date } = state;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader
        title="Finance"
        line={`Week ${week || 1} · ${date.getFullYear()}`}
        trailing={
          <Pill icon="receipt" onClick={() => open('openLifeStats')}>
            Accounts
          </Pill>
        }
      />
      <div class="min-h-0 flex-1 overflow-y-auto px-edge pb-[max(env(safe-area-inset-bottom),24px)]">
        <h2 dir="auto" class="label mt-3 truncate">
          {name.toUpperCase() || 'ARTIST'}
        </h2>
        <Figure size={52} class="mt-2.5">
          {formatMoney(netWorth || cash)}
        </Figure>
        <p class="small mt-2">
          Net worth: cash, savings, investments, fame and {`$${formatNumber(WORTH_OF_A_SONG)}`} a song, less
          debt
        </p>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <FigureTile label="Cash" figure={formatMoney(cash)} note="on hand" />
          <FigureTile label="Catalog" figure={formatMoney(catalogueValue())} note="if you sold it" />
          <FigureTile
            label="Debt"
            figure={formatMoney(debt())}
            note="to the bank"
            tone={debt() > 0 ? 'text-down' : ''}
          />
        </div>

        <ThisWeek />

        <SectionTitle title="Credit line" />
        <CreditLine />

        <SectionTitle title="Where it comes from" aside={`${formatMoney(lifetimeIncome().total)} so far`} />
        <Sources />

        <Below>
          <SectionTitle title="Where it goes" aside={`WEEK ${week || 1}`} />
          <Wallet />

          <SectionTitle title="Assets" />
          <Assets />

          <SectionTitle title="Recent transactions" />
          <NewestEntries most={NEWEST}>Everything you earn and spend will show up here.</NewestEntries>
        </Below>
      </div>
    </div>
  );
}

function ThisWeek() {
  const weeks = weeklyIncome(12);
  const peak = Math.max(1, ...weeks);
  const hasEarned = weeks.some((value) => value > 0);
  const [before = 0, now = 0] = weeks.slice(-2);
  return (
    <section class="card mt-4">
      <div class="flex items-end justify-between gap-3 large-text:flex-wrap">
        <div class="min-w-0 flex-1 large-text:basis-[55%]">
          <h2 class="label">Income this week</h2>
          <Figure size={32} class="mt-2">
            {formatMoney(now)}
          </Figure>
        </div>
        <p class="small text-right">
          <Change by={now - before} format={formatMoney} class="block text-[15px] font-bold" />
          vs last week
        </p>
      </div>
      {hasEarned && (
        <>
          <MoneyCurve
            class="mt-5 h-20"
            label={`Income in the last 12 weeks: ${weeks.map(formatMoney).join(', ')}`}
            heights={weeks.map((value) => Math.max(4, (value / peak) * 94) / 100)}
            colour="var(--color-violet)"
            marked={weeks.length - 1}
          />
          <p class="small mt-2.5 text-ink-3">The last 12 weeks</p>
        </>
      )}
    </section>
  );
}

function CreditLine() {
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
      {debt() > 0 && state.cash < 0 && (
        <p class="small mt-1">
          You can repay even when your cash is below zero, and that stops the interest.
        </p>
      )}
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

const SOURCES = [
  ['Streaming', 'streaming'],
  ['Merch', 'merch'],
  ['Touring', 'touring'],
  ['Social', 'social'],
  ['Job', 'job'],
  ['Films', 'films'],
] as const;

function Sources() {
  const income = lifetimeIncome();
  return (
    <ul class="card grid gap-4">
      {SOURCES.map(([name, key]) => (
        <li key={key}>
          <p class="mb-2 flex justify-between font-[620]">
            <span>{name}</span>
            <span class={income[key] > 0 ? '' : 'text-ink-3'}>{formatMoney(income[key])}</span>
          </p>
          <ProgressBar value={income[key] / Math.max(1, income.total)} colour="var(--color-up)" />
        </li>
      ))}
    </ul>
  );
}

const SPENT_ON = [
  ['Music', 'music', 'var(--color-violet)'],
  ['Tour', 'tour', 'var(--color-verdict-hit)'],
  ['Other', 'other', 'var(--color-ink-3)'],
] as const;

/** Totals of the entries that the ledger still has. */
function Wallet() {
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
      {/* Explains why the ledger doesn't contain all changes of the cash. */}
      <p class="small mt-3 text-ink-3">
        Loans, savings, investments and luxury don't count here: you'll pay the loans back, and you still own
        the rest.
      </p>
    </div>
  );
}

function Assets() {
  const { cash, videos, ytSubscribers, ownedLabel } = state;
  const catalogue = catalogueValue();
  const rows: (readonly [icon: string, name: ComponentChildren, worth: string, go?: () => void] | false)[] = [
    cash > 0 && ['wallet', 'Cash on Hand', formatMoney(cash)],
    catalogue > 0 && ['compact-disc', 'Music Catalog', formatMoney(catalogue)],
    ['building-columns', 'Bank', formatMoney(inBank()), () => open('bank')],
    ['arrow-trend-up', 'Investments', formatMoney(invested()), () => open('openInvestmentHub')],
    videos.length > 0 && ['video', 'VidTube Channel', `${formatCompact(orZero(ytSubscribers))} subs`],
    Boolean(ownedLabel) && ['building', <span dir="auto">{ownedLabel?.name || 'Label'}</span>, 'Your Label'],
  ];
  const owned = rows.filter((row) => row !== false);
  if (owned.length === 0) return <p class="small">Release music to build assets.</p>;
  return (
    <div class="card py-1">
      {owned.map(([icon, name, worth, go]) => (
        <SheetRow key={icon} icon={icon} value={name} trailing={<b>{worth}</b>} onClick={go} />
      ))}
    </div>
  );
}
