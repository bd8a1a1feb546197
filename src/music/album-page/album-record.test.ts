/*
 * Checks the sums, costs and chart facts that `albumRecord` derives from an album and its tracks.
 * The songs are put into the shared state and reach the record through `projectAllTracks`, so the
 * tests also cover which songs count as tracks.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { ChartAlbum } from '../../core/record/chart';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { projectAllTracks } from '../catalog/tracks';
import { albumRecord } from './album-record';

const recordOf = (album: Project) => albumRecord(album, projectAllTracks(album));

// The current week matters to the chart run, whose latest entry must get week 12.
beforeEach(() => {
  useCareer(career({ week: 12 }));
});

// The songs earn 100,000 together. The first case takes off 20,000 and 5,000, ignoring `marketing`
// because `marketingCost` is known. In the second, the 50,000 already includes marketing. The
// album's own 700 is never added.
test.each([
  ['what was spent', { recordingBudget: 20_000, marketingCost: 5_000, marketing: 9_000 }, 75_000],
  ['the whole sum of its creation', { creationCost: 50_000, marketing: 10_000 }, 50_000],
  ['more than it earned', { budget: 130_000 }, -30_000],
])('the earnings of an album less %s', (_, fields, left) => {
  const album = project({ status: 'released', earnings: 700, ...fields });
  state.songs = [
    song({ project: album.id, earnings: 60_000 }),
    song({ project: album.id, earnings: 40_000 }),
  ];
  expect(recordOf(album).money.earningsLessCosts).toBe(left);
});

// A `marketingCost` of 0 is a known amount, so it wins over the planned 900. Without a recorded
// cost, `marketing` counts as planned.
test.each([
  [{ recordingBudget: 20_000 }, { marketing: null, isPlannedMarketing: true, isWholeSum: false }],
  [
    { creationCost: 50_000, marketing: 900 },
    { marketing: 900, isPlannedMarketing: true, isWholeSum: true },
  ],
  [
    { marketingCost: 0, marketing: 900 },
    { recording: null, marketing: 0, isPlannedMarketing: false },
  ],
])('what %o says about its costs', (fields, money) => {
  expect(recordOf(project(fields)).money).toMatchObject(money);
});

test('the record counts the songs that call the album theirs', () => {
  const album = project({
    chartRun: [{ week: 3, rank: 8 }],
    digitalSales: 5,
    itunesBuys: 2,
    physicalSales: 1,
  });
  state.songs = [
    song({ project: album.id, streams: 100, quality: 60, digitalSales: 10 }),
    song({
      project: album.id,
      streams: 50,
      quality: 81,
      status: 'delisted',
      itunesBuys: 3,
      physicalSales: 4,
    }),
    song({ streams: 900, quality: 99 }),
  ];
  // The last list is the current week. Its rank of 11 joins the stored run but doesn't beat the
  // peak of 8.
  state.chartHistory.top200 = [[], [{ id: String(album.id), rank: 11 } as ChartAlbum]];
  const { chart, byQuality, platforms, ...record } = recordOf(album);
  expect(chart).toMatchObject({ peak: 8, now: 11, run: [{ week: 3 }, { week: 12 }] });
  expect(byQuality.map(({ quality }) => quality)).toEqual([81, 60]);
  expect(Object.values(platforms).reduce((sum, streams) => sum + streams, 0)).toBe(150);
  // Digital sales are 10 + 3 from the songs and 5 + 2 from the album. The mean quality of 60 and
  // 81 is 70.5, rounded up.
  expect(record).toMatchObject({ lifetime: 150, digitalSales: 20, physicalSales: 5, averageQuality: 71 });
});
