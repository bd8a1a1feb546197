/*
 * Checks that covers stay apart on the charts, once in a long played career and once after the
 * repair of stored charts. Both tests start from a seeded chance and a reset chart world, then let
 * updateCharts fill the history. twins compares each row with the 15 below it, so 0 means no
 * repeat within 16 neighbouring places.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { state } from '../../core/state';
import { chartCover } from '../../data/pictures';
import { resetChartWorld } from './build-world';
import { getRegionalChartSnapshot } from './country-charts';
import { tellOlderCoversApart } from './covers';
import { updateCharts } from './weekly-charts';

beforeEach(() => {
  setChance(seededChance(44));
  useCareer(career({ week: 1 }));
  resetChartWorld();
});
afterEach(() => setChance(Math.random));

/** The number of rows that the tallest phone shows at once. */
const SCREEN = 16;

/** How many works share their cover with another one on the same screen. */
const twins = (rows: readonly { cover: string | null }[]): number =>
  rows.filter(({ cover }, place) =>
    rows.slice(place + 1, place + SCREEN).some((other) => other.cover === cover),
  ).length;

test('no screen of a played chart shows one cover twice, and a work keeps its own', () => {
  // The player's song uses one of the game's own covers, too.
  state.songs = [song({ weeklyStreams: 30e6, coverArt: chartCover(5), releasedWeek: 1 })];
  const changed = { songs: 0, all: 0 };
  for (; state.week <= 104; state.week++) {
    // The decay alone takes 30 million streams to about 10.5 million by week 104, far above what
    // an old song needs to chart. So the player's row can be looked up every week.
    state.songs[0]!.weeklyStreams *= 0.99;
    updateCharts();
    const { hot100, top200 } = state.chartHistory;
    const hits = hot100.at(-1)!;
    expect([hits.length, twins(hits), twins(top200.at(-1)!)]).toEqual([100, 0, 0]);
    expect(new Set(hits.map(({ cover }) => cover)).size).toBeGreaterThan(80);
    expect(hits.find(({ isPlayer }) => isPlayer)?.cover).toBe(chartCover(5));

    // Without an earlier week, at(-2) is undefined and the map is empty, so that week adds nothing
    // to either count.
    const before = new Map(hot100.at(-2)?.map(({ id, cover }) => [id, cover]));
    changed.all += before.size;
    // A newcomer has no earlier cover and falls back to its own, so it doesn't count as changed.
    changed.songs += hits.filter(({ id, cover }) => (before.get(id) ?? cover) !== cover).length;
  }
  expect(changed.songs / changed.all).toBeLessThan(0.002);
  for (const code of ['US', 'NG', 'JP']) expect(twins(getRegionalChartSnapshot(code))).toBe(0);
});

test('an older career with few covers gets them told apart, each work the same on every chart', () => {
  for (let week = 0; week < 4; week++) updateCharts();
  const { hot100, top200 } = state.chartHistory;
  for (const rows of [CHART_DATA.songs, CHART_DATA.albums, ...hot100, ...top200]) {
    // Forces repeats: titles of 10 and 42 letters both get cover 11.
    for (const row of rows) row.cover = chartCover((String(row.title).length % 32) + 1);
  }
  tellOlderCoversApart();
  const covers = new Map(CHART_DATA.songs.map(({ id, cover }) => [id, cover]));
  for (const chart of [...hot100, ...top200]) expect(twins(chart)).toBe(0);
  // Songs that have left the industry are skipped. In 400 rows, fewer than 20 may differ.
  const moved = hot100.flat().filter(({ id, cover }) => covers.has(id) && covers.get(id) !== cover);
  expect(moved.length).toBeLessThan(hot100.flat().length / 20);
});
