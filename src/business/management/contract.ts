/*
 * Keeps the manager's contract: signing, monthly salaries, raises and departure. All of it works
 * on state.management, where nextPayWeek decides when money is due and morale whether the manager
 * stays. Signing sets the record up, billMonth() then either pays or pauses, and a paid month can
 * lead to a request for a raise. A departure, for whatever reason, goes through leave(), so that
 * letter, note and open tasks are handled alike.
 */
import { canPay, type Price, pay } from '../../common/price';
import { formatCompact, formatMoney } from '../../core/format';
import { updateUI } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { log, type WeeklyEventLog } from '../../sim/week/week';
import { expireTasks, hired, note, salary, write } from './manager';
import { type ManagerProfile, managerWith } from './roster';

/** The weeks between two salaries, which texts call a month. */
const MONTH = 4;
/**
 * Requests for a raise are cut to this amount, and end once the salary has reached it.
 */
const HIGHEST_SALARY = 20_000_000;

export const firstMonthOf = ({ salary }: ManagerProfile): Price => ({
  cash: salary,
  bookedAs: 'Manager Salary',
  tooPoor: ['Not enough cash', `Need ${formatMoney(salary)} for the first month.`],
});

/**
 * Built anew at each call, because the salary changes when a raise is accepted.
 */
export const monthlySalary = (): Price => ({
  cash: salary(),
  bookedAs: 'Manager Salary',
  tooPoor: ['Not enough cash', `Need ${formatMoney(salary())}`],
});

/** Hires a manager and pays the first month. Also used to accept new terms for an existing manager. */
export function hire(id: string): void {
  const { management, week } = state;
  const manager = managerWith(id);
  // A manager whose contract must be renewed doesn't block the place, but only for themselves.
  const isTaken = hired() && !(management.needsContract && management.managerId === id);
  if (!manager || isTaken) return;
  // Throws if the cash is too low. It comes before all changes, so a failed signing leaves the
  // record as it was.
  pay(firstMonthOf(manager));
  expireTasks();
  Object.assign(management, {
    version: 2,
    managerId: id,
    salary: manager.salary,
    needsContract: false,
    paused: false,
    morale: 80,
    monthsPaid: 1,
    nextPayWeek: week + MONTH,
    lastWeek: week,
    nextRaiseReview: week + 2 * MONTH,
    raise: null,
    lastBillAttempt: null,
    lastMissedPeriod: null,
  });
  note(`Signed ${manager.name} at ${formatMoney(manager.salary)} / month. First month paid.`);
  updateUI();
}

/** Pays the salary if it is due. False if the manager doesn't work this week. */
export function billMonth(weeklyEventsLog: WeeklyEventLog): boolean {
  const { management, week } = state;
  // The second condition keeps a week from being billed twice.
  if (week < management.nextPayWeek || management.lastBillAttempt === week) return true;
  management.lastBillAttempt = week;
  if (!canPay(monthlySalary())) {
    missSalary();
    log({ weeklyEventsLog }, 'caution', 'Management paused: monthly salary unpaid.');
    return false;
  }
  payMonth(5);
  // The week leaves less cash because of it, and no letter says so.
  log({ weeklyEventsLog }, 'cost', sentence`Manager Salary: -$${formatCompact(salary())}`);
  note(`Monthly salary paid: ${formatMoney(salary())}. Next payment in game week ${management.nextPayWeek}.`);
  // Checked after the salary was paid and its 5 points were added: 25 becomes 30 and ends the
  // contract, 26 becomes 31 and goes on. The money is gone either way.
  if (management.morale <= 30) {
    leave('Low morale after unresolved contract disagreements.');
    return false;
  }
  // Comes after payMonth(), so that the month just paid counts towards the three that a request
  // needs.
  askForRaise();
  return true;
}

function payMonth(thanks: number): void {
  const { management, week } = state;
  pay(monthlySalary());
  // Counts from now, not from the week that was due. A salary due in week 14 and paid in week 16
  // makes the next one due in week 20.
  management.nextPayWeek = week + MONTH;
  management.paused = false;
  management.monthsPaid += 1;
  changeMorale(thanks);
}

function missSalary(): void {
  const { management, week } = state;
  management.paused = true;
  // Payment is tried every week, but the missed one lowers the morale only once.
  if (management.lastMissedPeriod !== management.nextPayWeek) {
    management.lastMissedPeriod = management.nextPayWeek;
    changeMorale(-35);
    const request = `Management is paused. Pay ${formatMoney(salary())} in Management.`;
    write('Monthly salary unpaid', `${request} Continued nonpayment can cause departure.`);
    note('Monthly salary unpaid; work paused.');
  }
  // A salary due in week 14 can stay unpaid until week 17, and in week 18 the manager leaves. With
  // a morale of 55 or less the first miss is enough, since 55 - 35 = 20.
  if (week >= management.nextPayWeek + MONTH || management.morale <= 20) {
    leave('Monthly salary remained unpaid.');
  }
}

function askForRaise(): void {
  const { management, week } = state;
  const { raise, monthsPaid, nextRaiseReview } = management;
  // Hired in week 10 and paid on time, a manager can first ask in week 18, with the third salary.
  if (raise || monthsPaid < 3 || week < nextRaiseReview || salary() >= HIGHEST_SALARY) return;
  const amount = Math.min(HIGHEST_SALARY, Math.round(salary() * 1.15));
  // Due when the next salary is, if all are paid on time. Until the player accepts, the old salary
  // applies.
  management.raise = { amount, dueWeek: week + MONTH };
  management.nextRaiseReview = week + 3 * MONTH;
  const wish = `${hired()?.name} requests ${formatMoney(amount)} per month. Review within four game weeks.`;
  write('Salary review requested', `${wish} No raise is charged without approval.`);
  note(`Salary raise requested: ${formatMoney(amount)} / month.`);
}

/** If the player ignores a request for a raise, that counts as a refusal. */
export function closeRaiseReview(): void {
  const { management, week } = state;
  // The request is still open in the weeks before dueWeek and closes in that week itself.
  if (!management.raise || week < management.raise.dueWeek) return;
  management.raise = null;
  changeMorale(-25);
  note('Salary review ignored; morale fell by 25.');
  const warning = 'An unanswered salary review reduced morale.';
  write('Contract warning', `${warning} At 30 or below, departure can happen at the next renewal.`);
}

export function answerRaise(isAccepted: boolean): void {
  const { management } = state;
  if (!management.raise) return;
  if (isAccepted) {
    // Nothing is charged here. The next payment reads the new salary.
    management.salary = management.raise.amount;
    changeMorale(15);
    note(`Raise accepted. ${formatMoney(management.salary)} applies at the next monthly renewal.`);
  } else {
    changeMorale(-20);
    note('Raise declined; morale fell by 20. Low morale can lead to departure at renewal.');
  }
  management.raise = null;
  updateUI();
}

/** Pays an overdue salary at once. */
export function payOverdue(): void {
  const { paused, needsContract } = state.management;
  if (!hired() || needsContract || !paused) return;
  // Throws if there isn't enough cash, and then the manager stays paused. It gives 10 points
  // instead of the usual 5, which wins back part of the 35 lost.
  payMonth(10);
  note('Outstanding monthly salary paid; management resumed.');
  updateUI();
}

/** Dismisses the manager. The salary isn't paid back, and finished tasks stay as they are. */
export function dismiss(): void {
  if (!hired()) return;
  leave('Contract ended by the artist.');
  updateUI();
}

function leave(reason: string): void {
  const { management } = state;
  // Read before managerId is deleted, as the letter and the note need the name.
  const name = hired()?.name ?? 'Manager';
  write(`${name} has left`, reason);
  note(`${name} left: ${reason}`);
  delete management.managerId;
  management.raise = null;
  management.paused = false;
  expireTasks();
}

/**
 * Keeps the morale between 0 and 100: 90 + 15 gives 100, and what is above that is lost.
 */
function changeMorale(by: number): void {
  const { management } = state;
  management.morale = Math.min(100, Math.max(0, management.morale + by));
}
