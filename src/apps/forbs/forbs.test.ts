import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { gameDay } from '../../core/calendar';
import { replaceChartWorld } from '../../core/chart-world';
import { daysSoFar } from '../../core/past-weeks';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { editorsNotes, weeklyChange } from './profile-facts';
import { forbsSaveQuote, quote } from './quote';
import { richList } from './rich-list';
import { estimateEarlierYears, wealthHistory } from './wealth-history';

const rival = (name: string, totalFans: number) => ({ id: name, name, totalFans }) as ChartArtist;
const NAMES = Array.from({ length: 60 }, (_, place) => `Rival ${place}`);

beforeEach(() => {
  replaceChartWorld({
    songs: [],
    albums: [],
    artists: NAMES.map((name, place) => rival(name, place * 4_000_000)),
  });
  useCareer(career());
});

it('ranks the player among everybody, also below the printed places', () => {
  const names = ({ entries }: ReturnType<typeof richList>) => entries.map(({ name }) => name);
  state.netWorth = 0;
  expect([richList().place, names(richList()).at(-1)]).toEqual([61, state.name]);
  const order = names(richList()).slice(0, 60);
  state.netWorth = 900e6;
  expect([richList().place, names(richList()).slice(1)]).toEqual([1, order]);
});

it('shows a week that cost more than it brought as a loss', () => {
  Object.assign(state, { netWorth: 1e6, financialHistory: [4_000], expenseHistory: [54_000] });
  expect(weeklyChange()).toEqual({ amount: -50_000, share: '5.00' });
  expect(richList().entries.find(({ isPlayer }) => isPlayer)!.change).toBeLessThan(0);
});

it('counts hits by the best place that a song ever had', () => {
  const run = { chartRun: [{ week: 1, rank: 4 }], peakRank: 63 };
  useCareer(
    career({
      songs: [song(run), song({ ...run, id: 2 }), song({ id: 3 })],
      projects: [project({ status: 'released' })],
    }),
  );
  const [, hits, albums] = editorsNotes(7);
  expect(hits).toMatch(/^They have 2 top-10 hits,/);
  expect(albums).toMatch(/^1 studio project has been released/);
});

it('knows the end of last year, and keeps its estimates of earlier ones while the fortune grows', () => {
  // June has begun, so 20 weeks of the year are over.
  const netWorthHistory = [1, 3_000_000, ...Array.from({ length: 20 }, () => 4_000_000)];
  useCareer(career({ week: 117, date: gameDay(2030, 5, 1), netWorth: 5_000_000, netWorthHistory }));
  estimateEarlierYears();
  const [before] = wealthHistory();
  state.netWorth = 80_000_000;
  estimateEarlierYears();
  expect(wealthHistory()).toEqual([
    { ...before, year: 2028, isEstimate: true },
    { year: 2029, worth: 3_000_000, isEstimate: false },
    { year: 2030, worth: 80_000_000, isEstimate: false },
  ]);
});

it('knows the end of last year, although nobody counted while the artist was in prison', () => {
  const prisonTerms = [{ job: '', year: 2029, week: 50, served: 8 }];
  const netWorthHistory = [1, 3_000_000, 4_000_000, 4_000_000];
  // The year began in week 49. One more week outside, eight in prison, and one at home again.
  useCareer(career({ week: 59, date: gameDay(2029, 2, 12), prisonTerms, netWorthHistory }));
  expect(daysSoFar()).toHaveLength(59);
  expect(wealthHistory()[0]).toMatchObject({ year: 2028, worth: 3_000_000 });
});

it('takes back its own words when the player leaves none', () => {
  const theirs = quote();
  forbsSaveQuote('  Money is loud.  ');
  expect(quote()).toBe('Money is loud.');
  forbsSaveQuote('   ');
  expect(quote()).toBe(theirs);
});
