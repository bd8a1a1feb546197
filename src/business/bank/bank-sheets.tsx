import { useState } from 'preact/hooks';
import { counted } from '../../common/counted';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { AmountField } from '../../ui/amount-field';
import { Figure } from '../../ui/figure';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { SheetRow } from '../../ui/sheet-row';
import { balanceOf, bankBreakFixed, bankFmt, bankStartFixed, bankTransfer, nameOf, penaltyOf } from './bank';
import css from './bank.module.css';
import type { FixedDeposit } from './record';
import { ACCOUNTS, BANK_TERMS, BREAK_PENALTY, type Purse, SAVINGS_RATE, type Term } from './terms.data';

const PURSES = ['cash', 'current', 'savings', 'safebox'] as const satisfies Purse[];

const percent = (rate: number): string => `${(100 * rate).toFixed(2)}%`;

const NOTES: Record<Purse, string> = {
  cash: 'Spendable right now. This is the balance the taxman looks at.',
  current: 'Instant access, no interest. Your working balance.',
  savings: `${percent(SAVINGS_RATE)} every week, compounding.`,
  safebox: 'No interest, but never counted when tax is assessed.',
};

export function AllAccounts() {
  return (
    <div>
      {PURSES.map((purse) => (
        <SheetRow
          key={purse}
          icon={ACCOUNTS[purse].icon}
          value={nameOf(purse)}
          trailing={<b>{bankFmt(balanceOf(purse))}</b>}
          chevron
          onClick={() => openSheet(nameOf(purse), AccountSheet, { purse })}
        />
      ))}
    </div>
  );
}

export function AccountSheet({ purse }: { purse: Purse }) {
  return (
    <div>
      <Figure size={40} class="text-center">
        {bankFmt(balanceOf(purse))}
      </Figure>
      <p class="small mx-auto my-3 max-w-[300px] text-balance text-center">{NOTES[purse]}</p>
      {PURSES.filter((other) => other !== purse).map((other) => (
        <SheetRow
          key={other}
          icon={ACCOUNTS[other].icon}
          value={`Move to ${nameOf(other)}`}
          line={`${bankFmt(balanceOf(other))} there now`}
          chevron
          onClick={() => openTransfer(purse, other)}
        />
      ))}
    </div>
  );
}

export const openTransfer = (from: Purse, to: Purse): void =>
  openSheet('Move money', TransferSheet, { from, to });

function TransferSheet({ from, to }: { from: Purse; to: Purse }) {
  const [typed, type] = useState<number | null>(null);
  const there = balanceOf(from);
  const amount = typed ?? 0;
  const move = () => {
    bankTransfer(from, to, amount);
    closeBottomSheet();
  };
  return (
    <div class={css.transfer}>
      <p class="text-center font-bold">
        {nameOf(from)} <Icon name="arrow-right" class="mx-2 text-[12px]" /> {nameOf(to)}
      </p>
      <p class="small mt-1 text-center">{bankFmt(there)} available</p>
      <Figure size={40} class="my-4 text-center">
        {bankFmt(amount)}
      </Figure>
      <AmountField label="Amount" value={typed} onChange={type} />
      <div class="my-3 grid grid-cols-4 gap-2">
        {[0.25, 0.5, 0.75, 1].map((share) => (
          <button
            key={share}
            type="button"
            class={css.share}
            onClick={() => type(Math.floor(Math.max(0, there) * share))}
          >
            {share === 1 ? inSense('All', 'of an amount') : `${100 * share}%`}
          </button>
        ))}
      </div>
      <MainButton onClick={move}>Move to {nameOf(to)}</MainButton>
    </div>
  );
}

/** What the whole term brings, in percent. */
const yieldOf = ({ rate, weeks }: Term): string => `+${Math.round(100 * ((1 + rate) ** weeks - 1))}%`;

export function LockSheet() {
  const [typed, type] = useState<number | null>(null);
  const lock = (term: Term) => {
    bankStartFixed(term, typed ?? 0);
    closeBottomSheet();
  };
  return (
    <div>
      <p class="small">
        Locked money earns a fixed rate every week. Breaking a term early costs{' '}
        {Math.round(100 * BREAK_PENALTY)}% of the interest earned so far.
      </p>
      <p class="my-3 font-bold">{bankFmt(state.bank.current)} in Current</p>
      <AmountField label="Amount to lock" placeholder="Amount to lock" value={typed} onChange={type} />
      <div class="mt-3">
        {BANK_TERMS.map((term) => (
          <SheetRow
            key={term.id}
            icon="lock"
            value={term.name}
            line={`${percent(term.rate)} a week, compounding`}
            trailing={<b class="text-up">{yieldOf(term)}</b>}
            onClick={() => lock(term)}
          />
        ))}
      </div>
    </div>
  );
}

export function BreakSheet({ deposit }: { deposit: FixedDeposit }) {
  const { amount, maturesWeek, rate } = deposit;
  const penalty = penaltyOf(deposit);
  const end = () => {
    bankBreakFixed(deposit);
    closeBottomSheet();
  };
  return (
    <div>
      <Figure size={40} class="text-center">
        {bankFmt(amount)}
      </Figure>
      <p class="my-4 text-center text-ink-2">
        Matures in {counted(Math.max(0, maturesWeek - state.week), 'week')} at {percent(rate)} a week.
        Breaking now returns {bankFmt(amount - penalty)} and forfeits {bankFmt(penalty)} of interest.
      </p>
      <PlainButton danger onClick={end}>
        Break this term early
      </PlainButton>
    </div>
  );
}
