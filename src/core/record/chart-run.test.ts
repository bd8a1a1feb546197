/*
 * Checks that a chart run keeps every week and rank while its older part turns into text, and that
 * the best place is the lower of the two stored ranks, or null when that lies beyond the chart.
 */
import { expect, it } from 'vitest';
import { bestPlaceOf, type Charted, shortenRun, wholeRun } from './chart-run';
import type { ChartPoint, ChartStanding } from './release';

it('tells every week on the chart, however long ago it was', () => {
  const release: Pick<ChartStanding, 'chartRun' | 'earlierRun'> = { chartRun: [] };
  const all: ChartPoint[] = [];
  for (let week = 3; week < 400; week++) {
    // Some weeks are spent in prison, and some off the chart.
    if (week % 50 < 2 || (week > 200 && week < 230)) continue;
    // Ranks stay from 1 to 100 and differ from one week to the next: week 3 gives 22, week 4 gives
    // 29.
    const point = { week, rank: 1 + ((7 * week) % 100) };
    all.push(point);
    release.chartRun.push({ ...point });
    shortenRun(release);
    expect(release.chartRun.at(-1)).toEqual(point);
  }
  expect(wholeRun(release)).toEqual(all);
  // The ninth point sends the oldest five into `earlierRun`, so four remain and the list grows
  // again.
  expect(release.chartRun.length).toBeLessThanOrEqual(8);
  expect(JSON.stringify(release).length).toBeLessThan(JSON.stringify(all).length / 4);
});

it.each<[what: string, release: Charted, places: number, best: number | null]>([
  ['came back lower', { peakRank: 94, bestRank: 53 }, 100, 53],
  ['charted in an older career', { peakRank: 12 }, 100, 12],
  ['only charted as the recording that it brings out again', { bestRank: 4 }, 100, 4],
  ['never charted', { peakRank: 101 }, 100, null],
  ['is an album', { peakRank: 101 }, 200, 101],
  ['was never in the top ten', { peakRank: 11 }, 10, null],
])('knows the best place of music that %s', (_, release, places, best) => {
  expect(bestPlaceOf(release, places)).toBe(best);
});
