/*
 * Checks the figures of the app against a small world of 60 rivals: ranking, amounts, weekly
 * change, notes, wealth curve and quote. The world and the career are set anew before each test,
 * so a test may write to `state` and `CHART_DATA` freely. Tests that need another world or career
 * replace them once more.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { CHART_DATA, replaceChartWorld } from '../../core/chart-world';
import { setClock } from '../../core/clock';
import type { ChartArtist } from '../../core/record/chart';
import { state } from '../../core/state';
import { speak } from '../../i18n/translate';
import { listed, onProfile } from './amounts';
import { editorsNotes, weeklyChange } from './profile-facts';
import { forbsSaveQuote, quote } from './quote';
import { richList } from './rich-list';
import { wealthHistory } from './wealth-history';

/**
 * Has just these three fields. The cast hides that the others are missing, so code that reads
 * another field of an artist gets `undefined` here.
 */
const rival = (name: string, totalFans: number) => ({ id: name, name, totalFans }) as ChartArtist;
/**
 * More than the 50 printed places, so that a poor player can fall off the list.
 */
const NAMES = Array.from({ length: 60 }, (_, place) => `Rival ${place}`);

beforeEach(() => {
  // The fans grow with the place: Rival 0 has none and Rival 59 has 236 million, so the last one
  // is the richest.
  replaceChartWorld({
    songs: [],
    albums: [],
    artists: NAMES.map((name, place) => rival(name, place * 4_000_000)),
  });
  useCareer(career());
});

// With 60 rivals, a player without money is 61st and isn't printed. With 900 million the player
// comes first, and the 49 richest rivals fill the other places, so the list still has 50.
it('ranks the player among everybody, also below the printed places', () => {
  const names = () => richList().printed.map(({ name }) => name);
  state.netWorth = 0;
  expect(richList().place).toBe(61);
  const before = names();
  expect(before).not.toContain(state.name);
  state.netWorth = 900e6;
  expect([richList().place, names()]).toEqual([1, [state.name, ...before.slice(0, 49)]]);
});

it('knows the others as on the first day, until the game is closed', () => {
  const [first] = richList().printed;
  // At least 2.50 dollars for each of the 236 million fans, which makes 590 million.
  expect(first!.netWorth).toBeGreaterThanOrEqual(59 * 4_000_000 * 2.5);
  // Takes nearly all fans from the richest rival after the list has been read once. The fortune
  // has to stay, because it isn't worked out again.
  CHART_DATA.artists[59]!.totalFans = 1;
  expect(richList().printed[0]).toEqual(first);
});

it('shows the player with a rising fortune above a million, and counts 52 weeks as a year', () => {
  const player = () => richList().printed.find(({ isPlayer }) => isPlayer)!;
  // Without rivals, the player is sure to be on the printed list.
  replaceChartWorld({ songs: [], albums: [], artists: [] });
  // By week 103, 52 weeks have passed once but not twice, so a player who started at 20 is 21.
  Object.assign(state, { netWorth: 1_000_000, startingAge: 20, week: 103, country: 'GH' });
  expect(player()).toMatchObject({ change: 0, age: 21, country: 'GH' });
  // Exactly a million doesn't count as above it. One dollar more turns the change from 0 to 2.
  state.netWorth += 1;
  expect(player().change).toBe(2);
});

// The unit is chosen before rounding, so 999,999,999 stays in millions and becomes "$1000.0 M".
// The list keeps one decimal for millions, where the profile rounds 1.5 to 2. The list has no unit
// below thousands, so 523.45 is rounded up to "$1 K" there.
it.each([
  [1_530_000_000, '$1.5 B', '$1.5B'],
  [1_500_000, '$1.5 M', '$2M'],
  [999_999_999, '$1000.0 M', '$1000M'],
  [999_999, '$1000 K', '$1000K'],
  [523.45, '$1 K', '$523'],
  [-250_000, '-$250 K', '-$250K'],
])('%d dollars are %s on the list and %s on the profile', (dollars, onList, there) => {
  expect([listed(dollars), onProfile(dollars)]).toEqual([onList, there]);
});

it('estimates the week from the cash', () => {
  // The amount is 0.5% of the cash: 5,000 of 1,000,000. The share compares it with the net worth:
  // 5,000 of 400,000 is 1.25%.
  Object.assign(state, { netWorth: 400_000, cash: 1_000_000 });
  expect(weeklyChange()).toEqual({ amount: 5_000, share: '1.25' });
});

it('counts hits by the best place that a song ever had', () => {
  // The two fields disagree on purpose: the song was 4th in its run, but `peakRank` says 63. It
  // counts as a hit because the better one decides. Two songs have this run and the third has
  // none, which makes 2 hits.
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

// Another year is added as soon as 52 weeks are full: week 103 holds one such span, and week 104
// holds two.
it.each([
  [103, [2025, 2026]],
  [104, [2024, 2025, 2026]],
])('in week %i the curve has the years %o', (week, years) => {
  // Holds the clock in 2026, as the last year of the curve comes from it. The test gives the real
  // clock back at its end.
  setClock(() => new Date(2026, 2, 7).getTime());
  useCareer(career({ week, netWorth: 5_000_000 }));
  const before = wealthHistory();
  expect(before.map(({ year }) => year)).toEqual(years);
  // Only the last point follows the present net worth, even below zero. The earlier years keep
  // what they had.
  state.netWorth = -5_000;
  expect(wealthHistory()).toEqual([...before.slice(0, -1), { year: 2026, worth: -5_000 }]);
  setClock(Date.now);
});

it('takes back its own words when the player leaves none', () => {
  const theirs = quote();
  // The spaces around the quote are cut off. A quote of nothing but spaces counts as none and
  // brings back the first words.
  forbsSaveQuote('  Money is loud.  ');
  expect(quote()).toBe('Money is loud.');
  forbsSaveQuote('   ');
  expect(quote()).toBe(theirs);
  // In German, `quote()` gives the translated words. Saving them unchanged mustn't make them the
  // player's own quote, so the first words are back once the translation is gone.
  speak({ [theirs]: '"Nur Musik."' }, 'de');
  forbsSaveQuote(quote());
  speak(null);
  expect(quote()).toBe(theirs);
});
