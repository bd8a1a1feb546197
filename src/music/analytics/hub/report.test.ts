/*
 * Tests how reportOn adds up and divides the figures of an album, what it returns for a missing
 * release, and that mailReport sends the same numbers.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { mailReport, reportOn } from './report';

test('the report of an album adds up its songs and divides them as ever', () => {
  // Used for two songs, so the album has 1,000,000 streams and earned 6.
  const track = { project: 9, streams: 500_000, earnings: 3 };
  useCareer(
    career({
      projects: [project({ id: 9, title: 'Dawn', status: 'released' })],
      songs: [song(track), song(track)],
    }),
  );
  const report = reportOn('project', 9)!;
  expect(report).toMatchObject({ title: 'Dawn', streams: 1_000_000, revenue: 6 });
  // Each market is a percentage of the million: Canada's 5 make 50,000. The order is checked too.
  expect(report.markets.map(({ name, streams }) => `${name} ${formatCompact(streams)}`)).toEqual([
    'USA 400.0K',
    'UK 150.0K',
    'Brazil 120.0K',
    'Japan 80.0K',
    'Germany 60.0K',
    'Canada 50.0K',
  ]);
  mailReport(report);
  expect(state.emails[0]!.body).toContain('Canada: 50.0K (5%)');
});

test('a release that is gone has no report', () => {
  useCareer(career());
  // This null is what ReportView turns into its empty state.
  expect(reportOn('song', 5)).toBeNull();
});
