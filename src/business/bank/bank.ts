import { pay, receive } from '../../common/price';
import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { orZero, within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { Refusal } from '../../core/refusal';
import { state } from '../../core/state';
import type { BankLogEntry, FixedDeposit, PlayerBank } from './record';
import './record';
import { inSense } from '../../i18n/in-language';
import {
  ACCOUNTS,
  BANK_FEE_TIERS,
  BANK_TERMS,
  BREAK_PENALTY,
  type FeeTier,
  type Purse,
  type Term,
} from './terms.data';

/** The weeks from one storage fee to the next. */
export const FEE_EVERY = 104;

const FIGURES = ['current', 'savings', 'safebox', 'interestPaid', 'feesPaid'] as const;

/** The bank of this career. Its calendar begins when it is first asked. */
export function bankEnsure(): PlayerBank {
  const { bank, week } = state;
  for (const figure of FIGURES) bank[figure] = orZero(bank[figure]);
  // Without its calendar, a bank would make up for weeks that it has already paid.
  bank.opened ||= week;
  bank.lastWeek ||= week;
  bank.nextFeeWeek ||= week + FEE_EVERY;
  bank.deposits.forEach(bringToTerm);
  return bank;
}

/** In older careers, the length of a deposit, its name and its end can contradict each other. */
function bringToTerm(deposit: FixedDeposit): void {
  const named = deposit.termName.toLowerCase();
  const term =
    BANK_TERMS.find(({ weeks, name }) => weeks === Number(deposit.term) || name === named) ??
    BANK_TERMS.find(({ weeks }) => named.startsWith(String(weeks)));
  if (!term) return;
  deposit.term = term.weeks;
  deposit.termName = term.name;
  deposit.openedWeek ||= Math.max(1, (deposit.maturesWeek || state.week) - term.weeks);
  deposit.maturesWeek = deposit.openedWeek + term.weeks;
}

export const lockedAway = (): number =>
  state.bank.deposits.reduce((sum, { amount }) => sum + orZero(amount), 0);

/** All that the bank holds for the player. */
export function inBank(): number {
  const { current, savings, safebox } = state.bank;
  return orZero(current) + orZero(savings) + orZero(safebox) + lockedAway();
}

export const balanceOf = (purse: Purse): number => orZero(purse === 'cash' ? state.cash : state.bank[purse]);

export const tierFor = (total: number): FeeTier => BANK_FEE_TIERS.find(({ upTo }) => total <= upTo)!;

const STEPS = [
  [1e12, 2, 'T'],
  [1e9, 2, 'B'],
  [1e6, 2, 'M'],
  [1e3, 1, 'K'],
] as const;

/** How the bank writes amounts: "$1.50M", "$2M", "$1.2K", "-$350". */
export function bankFmt(amount: number): string {
  const dollars = Math.floor(orZero(amount));
  const size = Math.abs(dollars);
  const [unit, digits, letter] = STEPS.find(([from]) => size >= from) ?? [1, 0, ''];
  return `${dollars < 0 ? '-' : ''}$${(size / unit).toFixed(digits).replace(/\.0+$/, '')}${letter}`;
}

export function logEntry(entry: Omit<BankLogEntry, 'week'> & { week?: number }): void {
  addNewest('bank.log', { week: state.week, ...entry });
}

/** Call it while you draw. */
export const nameOf = (purse: Purse): string =>
  purse === 'current' ? inSense('Current', 'account') : ACCOUNTS[purse].name;

/** Moves money between two accounts, or the cash and one of them. If there is less, all of it is moved. */
export function bankTransfer(from: Purse, to: Purse, typed: number): void {
  if (!(typed > 0)) throw new Refusal('Enter an amount', 'Type how much to move.');
  const amount = Math.min(typed, Math.floor(balanceOf(from)));
  // "Current" alone means something else in other languages.
  if (amount <= 0)
    throw new Refusal(
      'Nothing to move',
      from === 'current' ? 'Current is empty.' : `${ACCOUNTS[from].name} is empty.`,
    );
  if (from === 'cash') pay({ cash: amount, bookedAs: 'exchange' });
  else state.bank[from] -= amount;
  if (to === 'cash') receive({ cash: amount, bookedAs: 'exchange' });
  else state.bank[to] += amount;
  logEntry({
    icon: 'fa-right-left',
    color: '#7c3aed',
    title: `${ACCOUNTS[from].short} to ${ACCOUNTS[to].short}`,
    sub: 'Transfer',
    amount: to === 'cash' ? -amount : amount,
  });
  const moved = bankFmt(amount);
  showToast('Moved', to === 'current' ? `${moved} to Current.` : `${moved} to ${ACCOUNTS[to].name}.`);
  updateUI();
}

/** Locks money from Current. */
export function bankStartFixed({ weeks, rate, name }: Term, typed: number): void {
  if (!(typed > 0)) throw new Refusal('Enter an amount', 'Type how much to lock.');
  const { bank, week } = state;
  const amount = Math.min(typed, Math.floor(bank.current));
  if (amount <= 0) throw new Refusal('Current is empty', 'Move money into Current first.');
  bank.current -= amount;
  bank.deposits.push({
    id: `fd${nextId()}`,
    amount,
    principal: amount,
    rate,
    term: weeks,
    termName: name,
    openedWeek: week,
    maturesWeek: week + weeks,
    accrued: 0,
  });
  logEntry({
    icon: 'fa-lock',
    color: '#b45309',
    title: `Locked ${name}`,
    sub: 'Fixed term opened',
    amount: -amount,
  });
  showToast('Locked', `${bankFmt(amount)} for ${name}.`);
  updateUI();
}

/** The interest that is lost if the term is broken now. */
export const penaltyOf = ({ accrued }: FixedDeposit): number => Math.floor(accrued * BREAK_PENALTY);

export function bankBreakFixed(deposit: FixedDeposit): void {
  const { bank } = state;
  if (!bank.deposits.includes(deposit)) return;
  const penalty = penaltyOf(deposit);
  const payout = Math.max(0, deposit.amount - penalty);
  bank.current += payout;
  bank.deposits = bank.deposits.filter((other) => other !== deposit);
  logEntry({
    icon: 'fa-lock-open',
    color: '#dc2626',
    title: 'Term broken early',
    sub: `${bankFmt(penalty)} interest forfeited`,
    amount: payout,
  });
  showToast('Term broken', `${bankFmt(payout)} returned to Current.`);
  updateUI();
}

export function bankToggleSweep(): void {
  const { sweep } = state.bank;
  sweep.on = !sweep.on;
  const text = sweep.on ? `${sweep.pct}% of your cash moves to Savings each week.` : 'Auto-save is off.';
  showToast('Auto-save', text);
  updateUI();
}

export function bankSetSweepPct(percent: number): void {
  state.bank.sweep.pct = within(1, percent, 90);
  updateUI();
}
