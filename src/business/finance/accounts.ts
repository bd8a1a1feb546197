import { count, orZero } from '../../core/numbers';
import { state } from '../../core/state';
import { debt } from './credit-line';
import { catalogueValue, invested, lastWeeks, weeklyIncome } from './figures';

/** What a label is worth that nobody has valued yet. */
const OWN_LABEL = 50_000;

/** What the career would be worth to a buyer. The week's own net worth counts fame instead. */
export function balanceSheet() {
  const { cash, ytSubscribers, ownedLabel } = state;
  const assets = {
    cash: orZero(cash),
    catalogue: catalogueValue(),
    investments: invested(),
    channel: 0.5 * count(ytSubscribers),
    label: ownedLabel ? orZero(ownedLabel.value) || OWN_LABEL : 0,
  };
  const total = Object.values(assets).reduce((sum, value) => sum + value, 0);
  return { ...assets, total, debt: debt(), netWorth: total - debt() };
}

/** What the last week has brought, and what was taken of it. */
export function lastWeek() {
  const { weeklyFinancials } = state;
  const gross = orZero(weeklyFinancials?.gross);
  const tax = orZero(weeklyFinancials?.taxPaid);
  const net = orZero(weeklyFinancials?.netIncome ?? gross - tax);
  // Nothing is taken of it any more.
  const stage = orZero(state.stageHistory.at(-1));
  return {
    gross: gross + stage,
    tax,
    rate: gross > 0 ? Math.round((tax / gross) * 100) : 0,
    labelSplit: Math.round(gross - tax - net),
    net: net + stage,
  };
}

export type Series = 'income' | 'expense' | 'net';
export const WEEKS = 12;

/** Twelve weeks, the newest last. The two histories may differ in length: their ends belong together. */
export function seriesOf(kind: Series): number[] {
  const income = weeklyIncome(WEEKS);
  const expense = lastWeeks(state.expenseHistory, WEEKS);
  if (kind === 'expense') return expense;
  return kind === 'net' ? income.map((earned, week) => earned - expense[week]!) : income;
}

/** The week that a column stands for; none before the career began. */
export function weekOfColumn(column: number): number | null {
  const week = (state.week || WEEKS) - (WEEKS - 1 - column);
  return week >= 1 ? week : null;
}
