/*
 * Follows a manager's contract from signing to departure: salaries, raises, missed payments and
 * records of older games. The tests hire in week 10, set the cash they need and let weeks pass
 * with play(), which runs only the manager's part of a week. Amounts are written as multiples of
 * one salary, so the remaining cash tells how many were paid.
 */
import { beforeEach, expect, it, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { eventText } from '../../sim/week/end-of-week';
import type { WeeklyEventLog } from '../../sim/week/week';
import { answerRaise, dismiss, hire, payOverdue } from './contract';
import { cvtManagerWeek } from './manager-week';
import type { ManagerRecord } from './record';
import { repairManagement } from './repair-record';
import { ROSTER } from './roster';

/**
 * The monthly salary of "indie", the manager hired in these tests.
 */
const SALARY = 350_000;

beforeEach(() => {
  recordPage();
});

/** A career with this much money, in which a manager was hired in week 10. */
function withManager(cash: number, fields: Partial<ManagerRecord> = {}): ManagerRecord {
  // Just enough for the first month. The cash is replaced after signing, so the amount a test
  // passes is what is left for later salaries. The next one is due in week 14.
  useCareer(career({ week: 10, cash: SALARY }));
  hire('indie');
  state.cash = cash;
  // Returns the record of the state itself, not a copy, so tests can keep reading it after more
  // weeks.
  return Object.assign(state.management, fields);
}

/**
 * Stops after untilWeek has been played, so play(14) includes the payday of week 14.
 */
function play(untilWeek: number): WeeklyEventLog {
  const events: WeeklyEventLog = [];
  while (state.week < untilWeek) {
    state.week += 1;
    cvtManagerWeek(events);
  }
  return events;
}

/**
 * The newest letter comes first.
 */
const letters = () => state.emails.map(({ subject }) => subject);

test('the roster keeps its ids, tiers and prices', () => {
  expect(ROSTER).toHaveLength(123);
  expect(new Set(ROSTER.map(({ name }) => name)).size).toBe(123);
  const [, , , first] = ROSTER;
  expect(first).toMatchObject({ id: 'manager-1', tier: 1, salary: 350_000, lift: 350 });
  expect(ROSTER.find(({ id }) => id === 'manager-41')).toMatchObject({ tier: 2, salary: 1_600_000 });
  expect(ROSTER.at(-1)).toMatchObject({ id: 'manager-120', tier: 3, salary: 10_000_000, lift: 2_436 });
});

it('is paid on signing, with the last dollar, and only once', () => {
  useCareer(career({ week: 10, cash: SALARY - 1 }));
  expect(() => hire('indie')).toThrow('Need $350.0K for the first month.');
  state.cash = 2 * SALARY;
  // Only the first "indie" costs money. An unknown id is ignored, and so is everybody else once
  // the place is taken.
  for (const id of ['nobody', 'indie', 'indie', 'manager-1']) hire(id);
  expect([state.cash, state.management.managerId]).toEqual([SALARY, 'indie']);
});

it('is paid every four weeks, and asks for more with the third salary', () => {
  const record = withManager(3 * SALARY);
  const paid = play(17).filter(({ kind }) => kind === 'cost');
  expect(paid.map(eventText)).toEqual(['Manager Salary: -$350.0K']);
  expect([state.cash, record.monthsPaid, record.raise]).toEqual([2 * SALARY, 2, null]);
  play(18);
  // Paid in weeks 10, 14 and 18. The raise is 15 %: 350,000 becomes 402,500.
  expect(record).toMatchObject({ monthsPaid: 3, nextPayWeek: 22, raise: { amount: 402_500, dueWeek: 22 } });
  answerRaise(true);
  answerRaise(true);
  // Two salaries gave 80 + 5 + 5 = 90, and the 15 for the raise stop at 100. The second answer
  // finds no open request and adds nothing.
  expect([state.cash, record.salary, record.morale]).toEqual([SALARY, 402_500, 100]);
  // There is enough money for the old salary, but not for the higher one.
  play(22);
  expect([state.cash, record.paused]).toEqual([SALARY, true]);
});

it('takes silence on a raise for a no, after the old salary was paid', () => {
  const record = withManager(9 * SALARY);
  play(22);
  expect([record.salary, record.raise, record.morale]).toEqual([SALARY, null, 80 + 3 * 5 - 25]);
  expect(letters()).toEqual(['Contract warning', 'Salary review requested']);
});

test('an unpaid manager rests, is disappointed once, and leaves after four weeks', () => {
  const record = withManager(5);
  // Payment fails in each week from 14 to 17, but the morale falls only once, from 80 to 45, and
  // one letter is sent.
  const events = play(17);
  expect(record).toMatchObject({ paused: true, morale: 45, managerId: 'indie' });
  expect(letters()).toEqual(['Monthly salary unpaid']);
  expect(events.at(-1)?.parts).toEqual(['Management paused: monthly salary unpaid.']);
  play(30);
  expect([record.managerId, record.paused, state.cash]).toEqual([undefined, false, 5]);
  expect(letters()).toEqual(['Mara Ellison has left', 'Monthly salary unpaid']);
});

test('whoever was unpaid works again as soon as there is money', () => {
  const record = withManager(0);
  play(15);
  expect(() => payOverdue()).toThrow('Need $350.0K');
  state.cash = SALARY;
  play(16);
  // The next month counts from the week of payment, 16, not from the missed week 14.
  expect([state.cash, record.nextPayWeek, record.paused, record.morale]).toEqual([0, 20, false, 50]);
  record.morale = 60;
  play(20);
  state.cash = 2 * SALARY;
  payOverdue();
  payOverdue();
  // Missing week 20 takes 60 to 25, and paying by hand gives back 10. The second call does
  // nothing, as the manager is no longer paused.
  expect([state.cash, record.nextPayWeek, record.morale]).toEqual([SALARY, 24, 35]);
});

// Salaries are due in week 14. Paying adds 5, so 25 ends at 30 and is too low, while 26 ends at
// 31. In the last row 55 - 35 = 20, which is the limit for leaving at once.
test.each([
  ['too unhappy to renew', 25, SALARY, false],
  ['just content enough', 26, SALARY, true],
  ['unpaid, and that was too much', 55, 0, false],
])('%s', (_case, morale, cash, stays) => {
  const record = withManager(cash, { morale });
  play(14);
  expect([record.managerId === 'indie', state.cash]).toEqual([stays, 0]);
});

test('a contract of an older game waits for the player and costs nothing until then', () => {
  const old = {
    managerId: 'indie',
    morale: 'happy',
    modes: { social: 'auto', concerts: 'auto' },
    bookings: [{ status: 'reserved' }, { status: 'played' }],
    tasks: [{ key: 'a', category: 'promotion', status: 'pending' }],
    activity: [],
  };
  const { management } = career();
  useCareer(career({ week: 10, cash: SALARY, management: { ...management, ...(old as object) } }));
  repairManagement();
  const record = state.management;
  expect(record).toMatchObject({ version: 2, needsContract: true, paused: true, morale: 80 });
  expect(Object.keys(record.modes).sort()).toEqual([
    'awards',
    'chirp',
    'cliptok',
    'events',
    'instapic',
    'promotion',
  ]);
  expect([record.modes.chirp, record.tasks[0]!.status, record.activity.length]).toEqual([
    'auto',
    'expired',
    1,
  ]);
  play(20);
  expect(state.cash).toBe(SALARY);
  // Signing the same manager again is allowed here because the contract is marked as needed.
  hire('indie');
  expect([state.cash, record.needsContract]).toEqual([0, false]);
  // A second repair must not touch a contract that is already valid.
  repairManagement();
  expect(record).toMatchObject({ needsContract: false, monthsPaid: 1 });
  dismiss();
  expect([record.managerId, letters()[0]]).toEqual([undefined, 'Mara Ellison has left']);
});
