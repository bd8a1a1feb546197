import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { inBank } from '../../common/holdings';
import type { PlayerBank } from '../../core/record/business';
import { Refusal } from '../../core/refusal';
import { session } from '../../core/saving/session';
import { state } from '../../core/state';
import {
  bankBreakFixed,
  bankEnsure,
  bankStartFixed,
  bankToggleSweep,
  bankTransfer,
  feeAfter,
  feeDue,
  tierFor,
} from './bank';
import { catchUpBankWeeks } from './bank-week';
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

test('an inmate keeps their cash, because they can only spend that', () => {
  bankToggleSweep();
  state.jail.active = true;
  pass(3);
  expect(state.cash).toBe(10_000);
  state.jail.active = false;
  pass(1);
  expect(state.cash).toBe(9_000);
});

test('a term earns every week of it, however late the bank is asked', () => {
  have({ current: 2e6 });
  const [month, quarter] = BANK_TERMS as [(typeof BANK_TERMS)[number], (typeof BANK_TERMS)[number]];
  bankStartFixed(month, 1e6);
  bankStartFixed(quarter, 1e6);
  pass(7);
  expect(state.bank.current).toBe(1_002_401);
  const [left] = state.bank.deposits;
  expect(left).toMatchObject({ accrued: 5_610, maturesWeek: 312 });
  bankBreakFixed(left!);
  bankBreakFixed(left!);
  expect(inBank()).toBe(1_002_401 + 1e6 + 5_610 - 1_963);
});

test('savings grow and take their share of the cash, but not in the middle of a week', () => {
  have({ savings: 10_000 });
  bankToggleSweep();
  session.isWeekRunning = true;
  pass(1);
  expect(state.cash).toBe(10_000);
  session.isWeekRunning = false;
  catchUpBankWeeks();
  expect([state.cash, state.bank.savings]).toEqual([9_000, 11_005]);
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
  state.bank.safebox = 0;
  expect([1e8, 1e8 + 1].map(feeAfter)).toEqual([null, { above: 1e8, fee: 1e7 }]);
  state.bank.safebox = 2e8;
  expect([1e9, 1e10].map(feeAfter)).toEqual([null, { above: 1e10, fee: 1.02e9 }]);
});

test.each([
  [1e8, 0],
  [1.5e8, 1e7],
  [1e10, 1e7],
  [1.2e10, 1.2e9],
  [1e11, 1e10],
  [6e14, 5e10],
])('whoever keeps $%d pays $%d, which is never more than a tenth', (kept, fee) => {
  have({ safebox: kept, nextFeeWeek: 301 });
  expect(feeDue()).toBe(fee);
  pass(1);
  expect(state.bank.feesPaid).toBe(fee);
});

test('interest is income, fees and lost interest are expenses, and every week has its own line', () => {
  have({ savings: 1e6, sweep: { on: true, pct: 10 } });
  pass(2);
  expect(state.bank.log.map(({ week }) => week)).toEqual([302, 301]);
  have({ current: 1e8, savings: 1e8, nextFeeWeek: 303 });
  pass(1);
  expect(state.transactions.map(({ category, amount }) => [category, amount])).toEqual([
    ['Interest', 50_000],
    ['Bank Fee', -1e7],
    ['Interest', 1_000],
  ]);
});

test('a bank that has lost its calendar makes up for nothing', () => {
  have({ savings: 1e6, lastWeek: 0, nextFeeWeek: 0 });
  pass(0);
  expect(state.bank).toMatchObject({ savings: 1e6, lastWeek: 300, nextFeeWeek: 404 });
});
