import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { mailReport, reportOn } from './report';

const heard = {
  status: 'released',
  project: 9,
  platStreams: { spotify: 300, apple: 100, soundcloud: 0, pulse: 0, tidal: 0, youtube: 0 },
} as const;

test('the report of an album adds up what its songs recorded', () => {
  useCareer(
    career({
      projects: [project({ id: 9, title: 'Dawn', status: 'released' })],
      songs: [
        song({ ...heard, streams: 400, earnings: 3, regionalStreams: { US: 100, DE: 300 } }),
        song({ ...heard, streams: 400, earnings: 4, regionalStreams: { US: 100 }, weeklyStreams: 6720 }),
      ],
    }),
  );
  const report = reportOn('project', 9)!;
  expect(report).toMatchObject({ title: 'Dawn', streams: 800, revenue: 7, listening: 2 });
  // The countries know only 500 of these streams, because they miss what was played on the radio.
  expect(report.markets.map(({ code, streams, percent }) => [code, streams, percent])).toEqual([
    ['DE', 480, 60],
    ['US', 320, 40],
  ]);
  expect(report.services.map(({ percent }) => percent)).toEqual([75, 25, 0, 0, 0]);
  // The same question gets the same answer.
  expect(reportOn('project', 9)).toEqual(report);

  mailReport(report);
  expect(state.emails[0]!.body).toContain(
    'Germany: 480 (60%)\nUnited States: 320 (40%)\n\nSoundify: 600 (75%)',
  );
});

test('a release that is gone has no report', () => {
  useCareer(career());
  expect(reportOn('song', 5)).toBeNull();
});
