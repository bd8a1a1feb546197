import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { answerTap, Refusal } from '../../core/refusal';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import {
  bankBreakFixed,
  bankEnsure,
  bankFmt,
  bankStartFixed,
  bankToggleSweep,
  bankTransfer,
  inBank,
  tierFor,
} from './bank';
import { catchUpBankWeeks } from './bank-week';
import type { PlayerBank } from './record';
import { BANK_TERMS } from './terms.data';

beforeEach(() => {
  recordPage();
  useCareer(career({ week: 300, cash: 10_000 }));
  bankEnsure();
});

const have = (fields: Partial<PlayerBank>) => Object.assign(state.bank, fields);

function pass(weeks: number): void {
  state.week += weeks;
  catchUpBankWeeks();
}

test('a bank begins with the week in which it is opened', () => {
  catchUpBankWeeks();
  expect(state.bank).toMatchObject({ opened: 300, lastWeek: 300, nextFeeWeek: 404, log: [] });
});

test('money moves as a whole, at most what is there', () => {
  expect(() => bankTransfer('cash', 'savings', 0)).toThrow(Refusal);
  expect(() => bankTransfer('current', 'cash', 5)).toThrow(Refusal);
  bankTransfer('cash', 'savings', 50_000);
  expect([state.cash, state.bank.savings, inBank()]).toEqual([0, 10_000, 10_000]);
  bankTransfer('savings', 'cash', 4_000);
  expect([state.cash, state.bank.savings, state.bank.log.length]).toEqual([4_000, 6_000, 2]);
});

test.each([
  ['4 weeks', 1_000_000, 1_024_216],
  ['52 weeks', 1_000_000, 3_432_351],
  ['4 weeks', 100, 100],
])('%s turn $%d into $%d', (name, amount, payout) => {
  have({ current: amount });
  const term = BANK_TERMS.find((each) => each.name === name)!;
  bankStartFixed(term, amount);
  for (let week = 0; week < term.weeks; week++) pass(1);
  expect([state.bank.current, state.bank.deposits]).toEqual([payout, []]);
});

test('a term earns every week of it, however late the bank is asked', () => {
  have({ current: 2e6 });
  const [month, quarter] = BANK_TERMS as [(typeof BANK_TERMS)[number], (typeof BANK_TERMS)[number]];
  bankStartFixed(month, 1e6);
  bankStartFixed(quarter, 1e6);
  pass(7);
  expect(state.bank.current).toBe(1_024_216);
  const [left] = state.bank.deposits;
  Object.assign(left!, { accrued: 1_000, amount: 1_001_000 });
  bankBreakFixed(left!);
  bankBreakFixed(left!);
  expect(inBank()).toBe(1_024_216 + 1_000_650);
});

test('savings grow and take their share of the cash, but not in the middle of a week', () => {
  have({ savings: 10_000 });
  bankToggleSweep();
  session.isWeekRunning = true;
  pass(1);
  expect(state.cash).toBe(10_000);
  session.isWeekRunning = false;
  // The tap that leads on to the next week may come too early to pay for anything.
  answerTap(() => false);
  catchUpBankWeeks();
  answerTap();
  expect([state.cash, state.bank.savings]).toEqual([9_000, 11_035]);
});

test('storage is announced, and never taken from the safebox', () => {
  have({ current: 3e6, savings: 4e6, safebox: 2e8 });
  pass(100);
  expect(state.emails).toMatchObject([{ subject: 'Storage fee in 4 weeks' }]);
  have({ savings: 4e6 });
  pass(4);
  expect(state.bank).toMatchObject({ current: 0, savings: 0, safebox: 2e8, feesPaid: 1e7, nextFeeWeek: 508 });
  expect(state.cash).toBeLessThan(-2_900_000);
  expect([1e8, 1e8 + 1].map((total) => tierFor(total).fee)).toEqual([0, 1e7]);
});

test.each([
  [1_500_000, '$1.50M'],
  [2_000_000, '$2M'],
  [1_234, '$1.2K'],
  [12_000, '$12K'],
  [999_999, '$1000K'],
  [-350, '-$350'],
  [Number.NaN, '$0'],
])('the bank writes %d as %s', (amount, text) => {
  expect(bankFmt(amount)).toBe(text);
});

test('interest and fees only stand in the books of the bank', () => {
  have({ current: 1e8, savings: 1e8, nextFeeWeek: 301 });
  pass(1);
  expect(state.bank).toMatchObject({ interestPaid: 350_000, feesPaid: 1e7 });
  expect(state.transactions).toEqual([]);
});

test('a deposit lasts as long as its term', () => {
  const older = { id: 'fd1', amount: 5, principal: 5, rate: 0.01, accrued: 0, openedWeek: 290 };
  have({ deposits: [{ ...older, term: 0, termName: '26 weeks fixed', maturesWeek: 900 }] });
  expect(bankEnsure().deposits).toMatchObject([{ term: 26, termName: '26 weeks', maturesWeek: 316 }]);
  have({ deposits: [{ ...older, term: 12, termName: '', openedWeek: Number.NaN, maturesWeek: 320 }] });
  expect(bankEnsure().deposits).toMatchObject([{ openedWeek: 308, maturesWeek: 320 }]);
});

test('a bank that has lost its calendar makes up for nothing', () => {
  have({ savings: 1e6, lastWeek: 0, nextFeeWeek: 0 });
  pass(0);
  expect(state.bank).toMatchObject({ savings: 1e6, lastWeek: 300, nextFeeWeek: 404 });
});
