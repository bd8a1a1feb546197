import { inBank, inLabelBank } from '../../common/holdings';
import { count, orZero } from '../../core/numbers';
import { weekOfEntry } from '../../core/past-weeks';
import { state } from '../../core/state';
import { debt } from './credit-line';
import { catalogueValue, invested, lastWeeks, weeklyIncome } from './figures';

/** What a buyer would pay for the career. This differs from the weekly net worth, which includes fame. */
export function balanceSheet() {
  const { cash, ytSubscribers } = state;
  const assets = {
    cash: orZero(cash),
    catalogue: catalogueValue(),
    bank: inBank(),
    investments: invested(),
    channel: 0.5 * count(ytSubscribers),
    label: inLabelBank(),
  };
  const total = Object.values(assets).reduce((sum, value) => sum + value, 0);
  return { ...assets, total, debt: debt(), netWorth: total - debt() };
}

/** Last week's income, and the deductions from it. */
export function lastWeek() {
  const { weeklyFinancials } = state;
  const gross = orZero(weeklyFinancials?.gross);
  const tax = orZero(weeklyFinancials?.taxPaid);
  const net = orZero(weeklyFinancials?.netIncome ?? gross - tax);
  return {
    gross,
    tax,
    rate: gross > 0 ? Math.round((tax / gross) * 100) : 0,
    labelSplit: Math.round(gross - tax - net),
    net,
  };
}

export type Series = 'income' | 'expense' | 'net';
export const WEEKS = 12;

/** The last twelve weeks, newest last. If the two histories differ in length, their ends match. */
export function seriesOf(kind: Series): number[] {
  const income = weeklyIncome(WEEKS);
  const expense = lastWeeks(state.expenseHistory, WEEKS);
  if (kind === 'expense') return expense;
  return kind === 'net' ? income.map((earned, week) => earned - expense[week]!) : income;
}

/** The week of a column, or null if it was before the career. */
export const weekOfColumn = (column: number): number | null => weekOfEntry(WEEKS - 1 - column);
