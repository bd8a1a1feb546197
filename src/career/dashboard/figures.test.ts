/*
 * Checks the dashboard's figures against results worked out by hand. The functions for buzz and
 * top tracks get their input as arguments. The others read the shared `state`, so those tests put
 * a career in place first, and the reach also needs `updateAudience` to run before it is read.
 */
import { expect, test } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import type { SongStatus } from '../../core/record/song';
import { state } from '../../core/state';
import {
  buzzProgress,
  buzzTarget,
  hypeProgress,
  listenersDiff,
  reachOnDashboard,
  topTracks,
  updateAudience,
} from './figures';

// The columns are buzz, target, progress and hype. A buzz of exactly 100 already heads for 500, so
// its progress is 100 / 500 = 0.2. At 300,000 the hype is full while the progress is only 0.3, and
// past the last mark the target is double the buzz.
test.each([
  [0, 100, 0, 0],
  [100, 500, 0.2, 0.2],
  [200_000, 250_000, 0.8, 0.8],
  [300_000, 1_000_000, 0.3, 1],
  [2_500_000, 5_000_000, 0.5, 1],
])('a buzz of %i heads for %i', (buzz, target, progress, hype) => {
  expect([buzzTarget(buzz), buzzProgress(buzz), hypeProgress(buzz)]).toEqual([target, progress, hype]);
});

test('the three most played songs, the earlier one first where they are equal', () => {
  const titles = (plays: [string, number, SongStatus?][]) =>
    topTracks(plays.map(([title, streams, status = 'released']) => song({ title, streams, status }))).map(
      ({ title }) => title,
    );
  // A, C and D are equal, so A stays in front of C, and D is cut off as the fourth. E with 7 then
  // moves in before A and pushes out C. The unreleased song doesn't count despite its 99 streams.
  expect(
    titles([
      ['A', 5],
      ['B', 9],
      ['C', 5],
      ['hidden', 99, 'unreleased'],
      ['D', 5],
      ['E', 7],
    ]),
  ).toEqual(['B', 'E', 'A']);
  expect(titles([['hidden', 99, 'unreleased']])).toEqual([]);
});

test('the audience follows fans and plays', () => {
  useCareer(career({ fans: 1_000, listeners: 40, songs: [song({ weeklyStreams: 308 })] }));
  updateAudience();
  // 20% of 308 streams is 61, and two thirds of that is 40. 3% of the fans are added.
  expect(state).toMatchObject({ instapicFollowers: 800, tunixListeners: 70 });
});

// For 2,000 fans the sum is 60 + 1,600 + 760 + 2,200 = 4,620. In the last row the counts that
// exist are used instead of estimates: 40 + 30 + 800 + 5 + 6 + 7 = 888.
test.each([
  // Before an app has counted anybody, its followers are estimated from the fans, on ClipTok up to a limit.
  [{ fans: 2_000 }, 4_620],
  [{ fans: 1e9 }, 800e6 + 30e6 + 380e6 + 500e6],
  [{ fans: 1_000, listeners: 40, chirpFollowers: 5, ytSubscribers: 6, cliptokFollowers: 7 }, 888],
])('the reach on Home: %o', (fields, reach) => {
  useCareer(career(fields));
  // Without this call, the listeners and followers that depend on the fans wouldn't be in `state`
  // yet.
  updateAudience();
  expect(reachOnDashboard()).toBe(reach);
});

// The last two reports are compared, so 280 after 300 gives -20. A single report is compared with
// 0 up to week 2, but gives no result in week 9.
test.each([
  ['the first week brings them all', 2, [40], 40],
  ['they may go', 9, [10, 300, 280], -20],
  ['an older career has no week to compare', 9, [280], undefined],
  ['nothing was played yet', 1, [], undefined],
])('listeners, compared with the week before: %s', (_what, week, listeners, diff) => {
  // Only the listeners of a report matter here, and the cast lets such a partial report through.
  const weeklyReportHistory = listeners.map((people) => ({ listeners: people })) as never;
  useCareer(career({ week, weeklyReportHistory }));
  expect(listenersDiff()).toBe(diff);
});
