import { count, orZero, sumOf } from '../../core/numbers';
import { weekOfEntry } from '../../core/past-weeks';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { debt } from './credit-line';
import {
  catalogueValue,
  invested,
  lastWeeks,
  merchIncome,
  socialIncome,
  tourIncome,
  weeklyIncome,
} from './figures';

const WORTH_OF_A_LABEL = 50_000;

const inAll = (parts: Record<string, number>): number => sumOf(Object.values(parts), (dollars) => dollars);

/** What the career owns and owes. This differs from the weekly net worth, which includes fame. */
export function balanceSheet() {
  const { cash, ytSubscribers, ownedLabel } = state;
  const assets = {
    cash: orZero(cash),
    catalogue: catalogueValue(),
    investments: invested(),
    channel: 0.5 * count(ytSubscribers),
    label: ownedLabel ? WORTH_OF_A_LABEL : 0,
  };
  const total = inAll(assets);
  return { ...assets, total, debt: debt(), netWorth: total - debt() };
}

/** What the career has earned so far, as it was booked. */
export function revenue() {
  const sources = {
    streaming: sumOf(releasedSongs(), ({ earnings }) => orZero(earnings)),
    merch: merchIncome(),
    touring: tourIncome(),
    social: socialIncome(),
  };
  return { ...sources, gross: inAll(sources) };
}

/** Last week's income, and what was left of it. */
export function lastWeek() {
  const { weeklyFinancials } = state;
  const gross = orZero(weeklyFinancials?.gross);
  const tax = orZero(weeklyFinancials?.taxPaid);
  const net = orZero(weeklyFinancials?.netIncome ?? gross - tax);
  return { gross, tax, rate: gross > 0 ? Math.round((tax / gross) * 100) : 0, net };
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
