import { count, orZero } from '../../core/numbers';
import type { Transaction } from '../../core/record/business';
import { isReleased, wasReleased } from '../../core/record/is-it-out';
import { state } from '../../core/state';

const sum = (values: readonly number[]): number => values.reduce((total, value) => total + value, 0);

/** What somebody would pay for all that is out. */
export const catalogueValue = (): number =>
  0.003 * sum(state.songs.filter(isReleased).map(({ streams }) => count(streams)));

export const invested = (): number => sum(state.investments.map(({ balance }) => orZero(balance)));

export const merchIncome = (): number => sum(state.merch.map(({ revenue }) => orZero(revenue)));

/** A tour that is over has earned it all the same. What its stand has sold of the store's products is merch. */
export const tourIncome = (): number =>
  sum(
    [state.tour, ...state.tourHistory].map(
      ({ earnings, merchEarnings, merchGross }) =>
        // Only what nobody had designed cost something at the stand.
        orZero(earnings) - (merchEarnings === merchGross ? orZero(merchEarnings) : 0),
    ),
  );

/** Older careers only know what their videos have earned. */
export const socialIncome = (): number =>
  count(state.lifetimeSocialRevenue) || sum(state.videos.map(({ revenue }) => orZero(revenue)));

/** The last weeks of a history, the newest last; before the first one stands nothing. */
export function lastWeeks(history: readonly number[], weeks: number): number[] {
  const known = history.slice(-weeks).map(orZero);
  return [...Array<number>(weeks - known.length).fill(0), ...known];
}

/** What came in, week by week, the newest last. */
export function weeklyIncome(weeks: number): number[] {
  const stage = lastWeeks(state.stageHistory, weeks);
  return lastWeeks(state.financialHistory, weeks).map((income, week) => income + stage[week]!);
}

/** What songs have earned, and the copies of albums. What was taken down has earned it all the same. */
const streamingIncome = (): number =>
  sum([...state.songs, ...state.projects].filter(wasReleased).map(({ earnings }) => orZero(earnings)));

const jobIncome = (): number =>
  sum(state.jobHistory.map(({ totalEarned }) => orZero(totalEarned))) + orZero(state.job?.earned);

/** What the career has earned so far, by where it came from, before the label takes its share. */
export function lifetimeIncome() {
  const sources = {
    streaming: streamingIncome(),
    merch: merchIncome(),
    touring: tourIncome(),
    social: socialIncome(),
    job: jobIncome(),
    other: orZero(state.otherIncome),
  };
  return { ...sources, total: sum(Object.values(sources)) };
}

const FOR_MUSIC = /music|studio|release|promo|album|song/i;
const ON_TOUR = /tour|festival|concert/i;

/** What went out, as far as the ledger remembers. An album of a tour belongs to both. */
export function spending(ledger: readonly Transaction[] = state.transactions) {
  const spentOn = (what: RegExp) =>
    sum(ledger.map(({ amount, category }) => (what.test(category) ? Math.max(0, -amount) : 0)));
  const [all, music, tour] = [spentOn(/^/), spentOn(FOR_MUSIC), spentOn(ON_TOUR)];
  return { all, music, tour, other: Math.max(0, all - music - tour) };
}
