/*
 * Tests the rows that the chart page shows: their number, their moves and the pages they open. The
 * album test writes a chart into the state by hand, the song test lets the game make its own.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { getRegionalChartSnapshot } from '../../../world/charts/country-charts';
import type { ChartKey } from './charts.data';
import { chartRows } from './rows';

it("ranks the player's albums among all others and tells where each one comes from", () => {
  useCareer(career({ projects: [project({ id: 7, status: 'released' })] }));
  const album = (fields: object) => ({ title: 'A', artist: 'Somebody', cover: null, ...fields }) as never;
  // One week with 64 entries, more than the 50 that are shown.
  state.chartHistory.top200 = [
    [
      album({ id: '7', isPlayer: true, lastRank: 1 }),
      album({ lastRank: 1 }),
      album({ lastRank: 9 }),
      album({ lastRank: null }),
      ...Array.from({ length: 60 }, () => album({})),
    ],
  ];
  const rows = chartRows('album', 'global');
  expect(rows).toHaveLength(50);
  // The first two were both 1st last week: the one still 1st hasn't moved, the one now 2nd went
  // down. The third came up from 9th, and the fourth has no earlier rank.
  expect(rows.slice(0, 4).map(({ move }) => move)).toEqual([null, 'down', 'up', null]);
  expect(rows.slice(0, 2).map(({ to }) => to)).toEqual([
    ['album', { id: 7 }],
    ['artist', { name: 'Somebody' }],
  ]);
  // The printed chart still holds the album, but its page is gone, so the row leads home.
  state.projects = [];
  expect(chartRows('album', 'global')[0]?.to).toEqual(['home', {}]);
});

it('counts each song chart for itself, and the same all week', () => {
  // The huge number of US plays puts the song on top of the global chart, which uses the country
  // US. With 0 plays in Nigeria it stays out of that chart.
  const mine = song({ regionalWeekly: { US: 1e12, NG: 0 } });
  useCareer(career({ songs: [mine] }));
  const titles = (key: ChartKey) => chartRows('song', key).map(({ title }) => title);
  const [global, usa, viral] = (['global', 'usa', 'viral'] as const).map(titles);
  expect(global).not.toEqual(usa);
  expect(usa).not.toEqual(getRegionalChartSnapshot('US').map(({ title }) => title));
  expect(viral).not.toEqual(usa);
  // Asking twice in one week must give the same songs in the same order.
  expect(titles('global')).toEqual(global);
  expect(chartRows('song', 'global')[0]).toMatchObject({ title: mine.title, to: ['song', { id: mine.id }] });
  // Invented songs of one chart have no page.
  expect(chartRows('song', 'nigeria').every(({ artist, to, move }) => artist && !to && !move)).toBe(true);
});
