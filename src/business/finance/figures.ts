import { count, orZero, sumOf } from '../../core/numbers';
import type { Transaction } from '../../core/record/business';
import type { PlatformStreams } from '../../core/record/streams';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';

/** What a stream adds to the value of the catalogue. */
const WORTH_OF_A_STREAM = 0.003;

export const catalogueValue = (): number =>
  WORTH_OF_A_STREAM * sumOf(releasedSongs(), ({ streams }) => orZero(streams));

/** The capital of all businesses. */
export const invested = (): number => sumOf(state.investments, ({ balance }) => orZero(balance));

export const merchIncome = (): number => sumOf(state.merch, ({ revenue }) => orZero(revenue));

/** Of the running tour, or else the last one. */
export const tourIncome = (): number =>
  orZero((state.tour?.active ? state.tour : state.tourHistory[0])?.earnings);

/** In older careers, only the income from videos is known. */
export const socialIncome = (): number =>
  count(state.lifetimeSocialRevenue) || sumOf(state.videos, ({ revenue }) => orZero(revenue));

/** What each service pays for a stream, roughly. The accounts have what the songs really earned. */
const PAY_PER_STREAM: PlatformStreams = {
  spotify: 0.004,
  apple: 0.003,
  youtube: 0.002,
  tidal: 0.002,
  soundcloud: 0.006,
  pulse: 0.005,
};
const SERVICES = Object.keys(PAY_PER_STREAM) as (keyof PlatformStreams)[];

export const streamingIncome = (): number =>
  sumOf(
    releasedSongs().flatMap(({ platStreams }) =>
      SERVICES.map((service) => orZero(platStreams[service]) * PAY_PER_STREAM[service]),
    ),
    (dollars) => dollars,
  );

/** The last weeks of a history, newest last. Missing weeks are 0. */
export function lastWeeks(history: readonly number[], weeks: number): number[] {
  const known = history.slice(-weeks).map(orZero);
  return [...Array<number>(weeks - known.length).fill(0), ...known];
}

/** The weekly income, newest last. */
export const weeklyIncome = (weeks: number): number[] => lastWeeks(state.financialHistory, weeks);

const FOR_MUSIC = /music|studio|release|promo|album|song/i;
const ON_TOUR = /tour|festival|concert/i;

/**
 * Expenses by purpose, as far back as the ledger goes. The recording of a live album counts for both music and touring.
 */
export function spending() {
  const spentOn = (what: RegExp) =>
    sumOf(state.transactions, ({ amount, category }) => (what.test(category) ? Math.max(0, -amount) : 0));
  const [all, music, tour] = [spentOn(/^/), spentOn(FOR_MUSIC), spentOn(ON_TOUR)];
  return { all, music, tour, other: Math.max(0, all - music - tour) };
}

/** The change of the cash. Older entries store expenses as positive amounts. */
export function changeOf({ amount, type }: Pick<Transaction, 'amount' | 'type'>): number {
  const isIncome = type === 'Income' || (amount > 0 && type !== 'Expense');
  return isIncome ? Math.abs(amount) : -Math.abs(amount);
}

/** The name of an entry's icon. Stored entries contain a full class, sometimes with the logo of a real company. */
export function glyphOf({ icon }: Pick<Transaction, 'icon'>): string {
  const glyph = /fa-[a-z-]+/.exec(icon)?.[0] ?? 'fa-dollar-sign';
  return glyph === 'fa-spotify' ? 'music' : glyph;
}
