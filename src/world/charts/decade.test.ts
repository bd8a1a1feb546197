/*
 * Plays whole careers without a user interface to check that the industry stays healthy and
 * repeatable. play seeds chance before it builds the world, because everything after that may draw
 * from it. CHART_DATA lives outside the career, so each run resets it as well. The optional watch
 * callback sees the charts after each week.
 */
import { afterEach, expect, it } from 'vitest';
import { career, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import type { Career } from '../../core/record/career';
import { state } from '../../core/state';
import { rebuildWorldFromPacks, resetChartWorld } from './build-world';
import { getRegionalChartSnapshot } from './country-charts';
import { updateCharts } from './weekly-charts';

afterEach(() => setChance(Math.random));

function play(seed: number, weeks: number, fields: Partial<Career> = {}, watch = () => {}): void {
  setChance(seededChance(seed));
  useCareer(career(fields));
  resetChartWorld();
  rebuildWorldFromPacks();
  for (let week = 1; week <= weeks; week++) {
    state.week = week;
    updateCharts();
    watch();
  }
}

it('the industry lives for ten years on its own', () => {
  const numberOnes: string[] = [];
  play(3, 480, {}, () => {
    const { hot100, top200, artists } = state.chartHistory;
    const [songs, albums, names] = [hot100.at(-1)!, top200.at(-1)!, artists.at(-1)!];
    const distinct = [names.map(({ name }) => name)].map((list) => new Set(list).size);
    const sizes = [songs.length, albums.length, names.length, ...distinct];
    // An array turns into text joined by commas, so one comparison covers all four sizes. The
    // thrown error names the week, which a plain expect in a loop wouldn't.
    if (String(sizes) !== '100,200,100,100') throw new Error(`Week ${state.week}: ${sizes}`);
    for (const row of [...songs, ...albums, ...names]) {
      for (const [field, value] of Object.entries(row)) {
        // Number.isFinite also turns down NaN. A null rank passes, as it isn't a number by type.
        if (typeof value === 'number' && !(Number.isFinite(value) && value >= 0)) {
          throw new Error(`Week ${state.week}: ${field} of ${row.id} is ${value}`);
        }
      }
    }
    numberOnes.push(String(songs[0]!.id));
  });

  // Ten slices of 48 weeks: year 3, for example, covers entries 144 to 191.
  const yearly = Array.from(
    { length: 10 },
    (_, year) => new Set(numberOnes.slice(year * 48, year * 48 + 48)),
  );
  // Even the dullest year needs at least four different number ones.
  expect(Math.min(...yearly.map((songs) => songs.size))).toBeGreaterThan(3);

  expect(Object.values(state.chartHistory).map((weeks) => weeks.length)).toEqual([52, 52, 52]);
  expect(CHART_DATA.songs.length).toBeLessThanOrEqual(300);
  expect(CHART_DATA.albums.length).toBeLessThanOrEqual(320);
  expect(CHART_DATA.artists).toHaveLength(131);
});

it('a career comes out the same whatever was played before it', () => {
  // The copy is needed because later runs change CHART_DATA in place.
  const charts = () =>
    structuredClone([
      state.chartHistory,
      CHART_DATA,
      ['NG', 'JP'].map((code) => getRegionalChartSnapshot(code)),
    ]);
  play(5, 12);
  const alone = charts();
  play(6, 12, {
    installedPacks: ['kpop'],
    npcEdits: { Tariqo: { orig: 'Tariqo', name: 'Old Tariqo', buzz: 9_000 } },
  });
  expect(charts()).not.toEqual(alone);
  play(5, 12);
  expect(charts()).toEqual(alone);
});
