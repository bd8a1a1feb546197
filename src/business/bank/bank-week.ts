import { sendMail } from '../../common/mail';
import { charge } from '../../common/price';
import { showToast } from '../../core/page';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import { bankEnsure, bankFmt, FEE_EVERY, inBank, logEntry, tierFor } from './bank';
import type { PlayerBank } from './record';
import { SAVINGS_RATE } from './terms.data';

/** Interest is made up for at most this many weeks. */
const MOST_WEEKS = 200;

/** Pays the interest of every week since the last one. It waits while a week is being worked out. */
export function catchUpBankWeeks(): void {
  if (session.isWeekRunning) return;
  const bank = bankEnsure();
  for (let rounds = 0; bank.lastWeek < state.week && rounds < MOST_WEEKS; rounds++) {
    bank.lastWeek += 1;
    processBankWeek(bank, bank.lastWeek);
  }
  bank.lastWeek = Math.max(bank.lastWeek, state.week);
}

function processBankWeek(bank: PlayerBank, week: number): void {
  const interest = Math.floor(bank.savings * SAVINGS_RATE);
  bank.savings += interest;
  bank.interestPaid += interest;
  payDeposits(bank, week);
  sweepCash(bank, week);
  warnOfFee(bank, week);
  if (week >= bank.nextFeeWeek) takeFee(bank, week);
}

function payDeposits(bank: PlayerBank, week: number): void {
  for (const deposit of [...bank.deposits]) {
    const interest = Math.floor(deposit.amount * deposit.rate);
    deposit.accrued += interest;
    deposit.amount += interest;
    bank.interestPaid += interest;
    if (week < deposit.maturesWeek) continue;
    bank.current += deposit.amount;
    bank.deposits = bank.deposits.filter((other) => other !== deposit);
    logEntry({
      icon: 'fa-lock-open',
      color: '#16a34a',
      title: 'Deposit matured',
      sub: `${deposit.termName} term`,
      amount: deposit.amount,
      week,
    });
    showToast('Deposit matured', `${bankFmt(deposit.amount)} released into Current.`);
  }
}

function sweepCash(bank: PlayerBank, week: number): void {
  const { on, pct } = bank.sweep;
  const moved = on ? Math.floor((Math.max(0, state.cash) * pct) / 100) : 0;
  if (moved <= 0) return;
  charge({ cash: moved, bookedAs: 'exchange' });
  bank.savings += moved;
  logEntry({
    icon: 'fa-arrows-rotate',
    color: '#2563eb',
    title: 'Auto-save',
    sub: `${pct}% of cash on hand`,
    amount: moved,
    week,
  });
}

const WARNING = 4;

/** A fee can be more than the cash, so the player hears of it a month ahead. */
function warnOfFee(bank: PlayerBank, week: number): void {
  const { fee } = tierFor(inBank());
  if (fee <= 0 || week !== bank.nextFeeWeek - WARNING) return;
  sendMail('warning', {
    sender: 'Your Bank',
    subject: 'Storage fee in 4 weeks',
    body: `You keep ${bankFmt(inBank())} with us. In 4 weeks we'll charge the storage fee for two years: ${bankFmt(fee)}.\n\nWe take it from Current, then from Savings, and the rest from your cash. Up to $100M, storage is free.`,
  });
}

/** The safebox and locked money are never touched. */
function takeFee(bank: PlayerBank, week: number): void {
  const { fee } = tierFor(inBank());
  bank.nextFeeWeek = week + FEE_EVERY;
  if (fee <= 0) return;
  let due = fee;
  for (const account of ['current', 'savings'] as const) {
    const taken = Math.min(due, bank[account]);
    bank[account] -= taken;
    due -= taken;
  }
  charge({ cash: due, bookedAs: 'exchange' });
  bank.feesPaid += fee;
  logEntry({
    icon: 'fa-file-invoice-dollar',
    color: '#dc2626',
    title: 'Storage fee',
    sub: 'Two-year charge',
    amount: -fee,
    week,
  });
  showToast('Storage fee', `${bankFmt(fee)} charged for the last two years.`);
}
