import { businessesWorth, sharesWorth } from '../../common/holdings';
import { count, orZero } from '../../core/numbers';
import type { Transaction } from '../../core/record/business';
import { wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';
import { incomeOfTour } from '../../live/tours/archive/archive';
import { masters } from '../../music/catalog/works/masters';

const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

/** What a buyer would pay for all released music. The catalog's own page shows the same figure. */
export const catalogueValue = (): number => masters().value;

/** What the businesses and shares are worth. */
export const invested = (): number => businessesWorth() + sharesWorth();

export const merchIncome = (): number => sum(state.merch.map(({ revenue }) => orZero(revenue)));

export const tourIncome = (): number => sum([state.tour, ...state.tourHistory].map(incomeOfTour));

/** In older careers, only the income from videos is known. */
export const socialIncome = (): number =>
  count(state.lifetimeSocialRevenue) || sum(state.videos.map(({ revenue }) => orZero(revenue)));

/** The last weeks of a history, newest last. Missing weeks are 0. */
export function lastWeeks(history: readonly number[], weeks: number): number[] {
  const known = history.slice(-weeks).map(orZero);
  return [...Array<number>(weeks - known.length).fill(0), ...known];
}

/** The weekly income, newest last. */
export const weeklyIncome = (weeks: number): number[] => lastWeeks(state.financialHistory, weeks);

/** The income from songs and from copies of albums. */
const streamingIncome = (): number =>
  sum([...state.songs, ...state.projects].filter(wasReleased).map(({ earnings }) => orZero(earnings)));

const jobIncome = (): number =>
  sum(state.jobHistory.map(({ totalEarned }) => orZero(totalEarned))) + orZero(state.job?.earned);

/** All income so far by source, before the label's share. */
export function lifetimeIncome() {
  const sources = {
    streaming: streamingIncome(),
    merch: merchIncome(),
    touring: tourIncome(),
    social: socialIncome(),
    job: jobIncome(),
    films: orZero(state.filmIncome),
  };
  return { ...sources, total: sum(Object.values(sources)) };
}

const FOR_MUSIC = /music|studio|release|promo|album|song/i;
const ON_TOUR = /tour|festival|concert/i;

/**
 * Expenses by purpose, as far back as the ledger goes. The recording of a live album counts for both music and touring.
 */
export function spending(ledger: readonly Transaction[] = state.transactions) {
  const spentOn = (what: RegExp) =>
    sum(ledger.map(({ amount, category }) => (what.test(category) ? Math.max(0, -amount) : 0)));
  const [all, music, tour] = [spentOn(/^/), spentOn(FOR_MUSIC), spentOn(ON_TOUR)];
  return { all, music, tour, other: Math.max(0, all - music - tour) };
}
