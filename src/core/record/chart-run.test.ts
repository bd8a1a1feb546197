import { expect, it } from 'vitest';
import { shortenRun, wholeRun } from './chart-run';
import type { ChartPoint, ChartStanding } from './release';

it('tells every week on the chart, however long ago it was', () => {
  const release: Pick<ChartStanding, 'chartRun' | 'earlierRun'> = { chartRun: [] };
  const all: ChartPoint[] = [];
  for (let week = 3; week < 400; week++) {
    // Some weeks are spent in prison, and some off the chart.
    if (week % 50 < 2 || (week > 200 && week < 230)) continue;
    const point = { week, rank: 1 + ((7 * week) % 100) };
    all.push(point);
    release.chartRun.push({ ...point });
    shortenRun(release);
    expect(release.chartRun.at(-1)).toEqual(point);
  }
  expect(wholeRun(release)).toEqual(all);
  expect(release.chartRun.length).toBeLessThanOrEqual(8);
  expect(JSON.stringify(release).length).toBeLessThan(JSON.stringify(all).length / 4);
});
