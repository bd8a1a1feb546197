import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { getRegionalChartSnapshot } from '../../../world/charts/country-charts';
import { openChart } from './open-chart';
import { chartRows } from './rows';

it("ranks the player's albums among all others and tells where each one comes from", () => {
  useCareer(career({ projects: [project({ id: 7, status: 'released' })] }));
  const album = (fields: object) => ({ title: 'A', artist: 'Somebody', cover: null, ...fields }) as never;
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
  expect(rows.slice(0, 4).map(({ move }) => move)).toEqual([null, 'down', 'up', null]);
  expect(rows.slice(0, 2).map(({ to }) => to)).toEqual([
    ['album', { id: 7 }],
    ['artist', { name: 'Somebody' }],
  ]);
  state.projects = [];
  expect(chartRows('album', 'global')[0]?.to).toEqual(['home', {}]);
});

it('shows the same songs as the charts of other apps', () => {
  const mine = song({ regionalWeekly: { US: 1e12, NG: 0 } });
  useCareer(career({ songs: [mine] }));
  const titles = (rows: readonly { title: string }[]) => rows.map(({ title }) => title);
  openChart('song', 'global');
  expect(titles(chartRows('song', 'global'))).toEqual(titles(state.chartHistory.hot100.at(-1)!.slice(0, 50)));
  expect(titles(chartRows('song', 'usa'))).toEqual(titles(getRegionalChartSnapshot('US')));
  expect(titles(chartRows('song', 'viral'))).not.toEqual(titles(chartRows('song', 'usa')));
  expect(chartRows('song', 'viral')[0]).toMatchObject({ title: mine.title, to: ['song', { id: mine.id }] });
  expect(chartRows('song', 'nigeria').every(({ artist, to }) => to[0] === 'artist' && artist)).toBe(true);
});
