import { useLayoutEffect, useRef } from 'preact/hooks';
import { counted } from '../../common/counted';
import { live } from '../../core/live';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { openSheet } from '../../shell/overlays/sheet';
import { neighbours } from '../../sim/week/neighbours';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { SectionTitle } from '../../ui/section-title';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SignButton } from '../../ui/sign-button';
import { Switch } from '../../ui/switch';
import { useLive } from '../../ui/use-live';
import {
  balanceOf,
  bankEnsure,
  bankFmt,
  bankSetSweepPct,
  bankToggleSweep,
  inBank,
  lockedAway,
  nameOf,
  tierFor,
} from './bank';
import css from './bank.module.css';
import { AccountSheet, AllAccounts, BreakSheet, LockSheet, openTransfer } from './bank-sheets';
import type { FixedDeposit } from './record';
import { ACCOUNTS, type Account, BANK_FEE_TIERS } from './terms.data';

const TABS = [
  ['activity', 'Activity', 'receipt'],
  ['locked', 'Locked', 'lock'],
  ['auto', 'Auto-save', 'arrows-rotate'],
  ['fees', 'Fees', 'percent'],
] as const;
type Tab = (typeof TABS)[number][0];

const bankTab = live<Tab>('activity');
const PANELS = { activity: Activity, locked: Locked, auto: AutoSave, fees: Fees };

export function BankView() {
  const tab = useLive(bankTab);
  bankEnsure();
  const Panel = PANELS[tab];
  const isExempt = neighbours.bankTaxExempt();
  const [shown, panel] = [useRef(tab), useRef<HTMLDivElement>(null)];
  // On small phones, a chosen panel would stay below the screen.
  useLayoutEffect(() => {
    if (shown.current !== tab) panel.current?.scrollIntoView({ block: 'nearest' });
    shown.current = tab;
  }, [tab]);
  return (
    <div class={css.bank}>
      <ScreenHeader
        title={
          <span class={css.tag}>
            <span class="sr-only">Bank</span>
            <Icon name={isExempt ? 'shield-halved' : 'building-columns'} />{' '}
            {isExempt ? 'Tax exempt' : 'Taxed'}
          </span>
        }
        trailing={
          <SignButton
            icon="chart-simple"
            label="Fees"
            class="rounded-full bg-riser text-ink"
            onClick={() => bankTab.set('fees')}
          />
        }
      />
      <div class="flex min-h-0 flex-1 flex-col overflow-y-auto px-edge">
        <div class="pt-3 text-center">
          <Figure size={50}>{bankFmt(inBank())}</Figure>
          <p class="small mt-1.5">Total held</p>
          <p class="mt-3 flex justify-center gap-5 text-[14px]">
            <span>
              <Icon name="wallet" label="Cash" /> {bankFmt(state.cash)}
            </span>
            <span>
              <Icon name="lock" label={inSense('Locked', 'money')} /> {bankFmt(lockedAway())}
            </span>
          </p>
        </div>
        <div class={css.deck}>
          {(['current', 'savings', 'safebox'] as const).map((key) => (
            <Card key={key} account={key} />
          ))}
        </div>
        <div class="mt-3 flex justify-center">
          <Pill icon="layer-group" onClick={openAccounts}>
            All accounts
          </Pill>
        </div>
        <div class={css.actions}>
          <Action
            icon="arrow-down"
            name="Deposit"
            line="to bank"
            go={() => openTransfer('cash', 'current')}
          />
          <Action icon="arrow-up" name="Withdraw" line="to cash" go={() => openTransfer('current', 'cash')} />
          <Action icon="lock" name="Lock" line="a term" go={openLock} />
        </div>
        <div key={tab} ref={panel} class={css.panel} data-theme="light">
          <Panel />
        </div>
      </div>
      <div class={css.bar}>
        <SegmentedTabs
          label="Bank"
          tabs={TABS.map(([id, name, icon]) => [id, inSense(name, 'money'), icon] as const)}
          current={tab}
          onChange={bankTab.set}
        />
      </div>
    </div>
  );
}

const openLock = (): void => openSheet('Lock money away', LockSheet);
const openAccounts = (): void => openSheet('All accounts', AllAccounts);

/** Four digits that belong to this name and account. They are only there to look like a card. */
function digits(seed: string): string {
  const text = `${state.name || 'PLAYER'}${seed}`;
  let sum = 7;
  for (let place = 0; place < text.length; place++) sum = (sum * 31 + text.charCodeAt(place)) % 10_000;
  return String(sum).padStart(4, '0');
}

function Card({ account }: { account: Account }) {
  const name = nameOf(account);
  return (
    <button
      type="button"
      class={`${css.card} ${css[account] ?? ''}`}
      onClick={() => openSheet(name, AccountSheet, { purse: account })}
    >
      <span class="flex justify-between">
        {name} <Icon name={ACCOUNTS[account].icon} class="text-[19px]" />
      </span>
      <b class="figure my-auto text-[26px]">{bankFmt(balanceOf(account))}</b>
      <span class="text-[12px] tracking-widest opacity-75">
        {digits(account)} •••• •••• {digits(`${account}x`)}
      </span>
    </button>
  );
}

interface ActionProps {
  icon: string;
  name: string;
  line: string;
  go: () => void;
}

const Action = ({ icon, name, line, go }: ActionProps) => (
  <button type="button" class={css.action} onClick={go}>
    <span class={css.round}>
      <Icon name={icon} />
    </span>
    <b>{name}</b>
    <span class="small">{line}</span>
  </button>
);

function Activity() {
  const { log } = state.bank;
  return (
    <>
      <SectionTitle
        title={inSense('Activity', 'money')}
        aside={<Pill onClick={openAccounts}>Accounts ›</Pill>}
      />
      {log.length === 0 && (
        <EmptyState icon="receipt" title="No activity yet.">
          Move money in to get started.
        </EmptyState>
      )}
      <ul class="divide-y divide-line">
        {log.slice(0, 20).map(({ icon, color, title, sub, amount, week }, place) => (
          <li key={log.length - place} class="flex items-center gap-3 py-3">
            <span class={css.disc} style={{ '--tone': color }}>
              <Icon name={icon} />
            </span>
            <span class="min-w-0 flex-1">
              <b class="block">{title}</b>
              <span class="small">
                {sub} • week {week}
              </span>
            </span>
            <b class={`shrink-0 ${amount >= 0 ? 'text-up' : ''}`}>
              {amount >= 0 ? '+' : ''}
              {bankFmt(amount)}
            </b>
          </li>
        ))}
      </ul>
    </>
  );
}

function Locked() {
  const { deposits } = state.bank;
  return (
    <>
      <SectionTitle
        title={inSense('Locked', 'money')}
        aside={
          <Pill icon="lock" onClick={openLock}>
            Lock money
          </Pill>
        }
      />
      {deposits.length === 0 && (
        <EmptyState icon="lock" title="Nothing locked yet.">
          Lock money to earn a fixed rate.
        </EmptyState>
      )}
      {deposits.map((deposit) => (
        <Deposit key={deposit.id} deposit={deposit} />
      ))}
    </>
  );
}

function Deposit({ deposit }: { deposit: FixedDeposit }) {
  const { termName, term, maturesWeek, accrued, amount } = deposit;
  const left = Math.max(0, maturesWeek - state.week);
  return (
    <button
      type="button"
      class="card mb-2 w-full text-start"
      onClick={() => openSheet(`${termName} term`, BreakSheet, { deposit })}
    >
      <span class="flex items-center gap-3">
        <Icon name="lock" class="text-gold" />
        <span class="min-w-0 flex-1">
          <b class="block">{termName} term</b>
          <span class="small">
            {counted(left, 'week')} left • +{bankFmt(accrued)} earned
          </span>
        </span>
        <b>{bankFmt(amount)}</b>
      </span>
      <ProgressBar value={(term - left) / term} class="mt-3" />
    </button>
  );
}

function AutoSave() {
  const { on, pct } = state.bank.sweep;
  return (
    <>
      <SectionTitle title="Auto-save" />
      <label for="auto-save" class="card flex items-center gap-3">
        <span class="min-w-0 flex-1">
          <b class="block">{on ? 'On' : inSense('Off', 'of auto-save')}</b>
          <span class="small">Sweeps {pct}% of your cash into Savings weekly</span>
        </span>
        <Switch id="auto-save" label="Auto-save" isOn={on} onChange={bankToggleSweep} />
      </label>
      <div class="mt-3 grid grid-cols-5 gap-2">
        {[5, 10, 20, 35, 50].map((percent) => (
          <button
            key={percent}
            type="button"
            aria-pressed={percent === pct}
            class={`${css.share} ${percent === pct ? css.chosen : ''}`}
            onClick={() => bankSetSweepPct(percent)}
          >
            {percent}%
          </button>
        ))}
      </div>
    </>
  );
}

function Fees() {
  const { nextFeeWeek, interestPaid, feesPaid } = state.bank;
  const left = Math.max(0, nextFeeWeek - state.week);
  const years = Math.round(left / 52);
  const next = left < 52 ? `Next in ${left} wk` : years === 1 ? 'Next in 1 yr' : `Next in ${years} yr`;
  const mine = tierFor(inBank());
  return (
    <>
      <SectionTitle title="Storage fee" aside={next} />
      <p class="small mb-3">Charged once every two years on the total you hold.</p>
      {BANK_FEE_TIERS.map((tier) => (
        <p key={tier.label} class={`${css.tier} ${tier === mine ? css.chosen : ''}`}>
          {tier.label} <b class={tier.fee > 0 ? 'text-down' : 'text-up'}>{tier.note}</b>
        </p>
      ))}
      <div class="mt-4 grid grid-cols-2 gap-2">
        <FigureTile
          label="Interest earned"
          figure={bankFmt(interestPaid)}
          tone="text-up"
          toneOfZero="text-up"
        />
        <FigureTile label="Fees paid" figure={bankFmt(feesPaid)} tone="text-down" toneOfZero="text-down" />
      </div>
    </>
  );
}
