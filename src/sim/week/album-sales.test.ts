/*
 * Checks the sale of physical copies and the one-time records of an album's debut and first month.
 * Both work on the shared career, so each test installs its own albums and songs first.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import type { RosterTrack } from '../../core/record/project';
import { recordAlbumDebuts, sellAlbumCopies } from './album-sales';
import { newWeek } from './week';

const WEEK = 10;

beforeEach(() => setChance(() => 0.5));

// With chance fixed at 0.5 the random factor is 1. 150,000 streams make 100 listeners, of whom 6%
// buy: 6 copies. 20,000 streams give 0.8 of a copy, which rounds down to none.
test.each([
  [150_000, 6],
  [20_000, 0],
])('%i streams of all tracks together sell %i copies of the album', (streams, copies) => {
  const [vinyl, digital] = [true, false].map((hasPhysical) => project({ status: 'released', hasPhysical }));
  const songs = [vinyl!, vinyl!, digital!].map(({ id }) => song({ project: id, weeklyStreams: streams / 2 }));
  // Its huge figure would show at once if unreleased tracks counted towards sales.
  const waiting = song({ project: vinyl!.id, status: 'unreleased', weeklyStreams: 1e9 });
  useCareer(career({ projects: [vinyl!, digital!], songs: [...songs, waiting] }));
  const week = newWeek();
  sellAlbumCopies(week);
  expect([vinyl!.physicalSales, vinyl!.earnings, digital!.physicalSales]).toEqual([copies, copies * 12, 0]);
  expect(week.weeklyEarnings).toBe(copies * 12);
});

test('an album has its debut in the week it comes out and its first month four weeks later, once', () => {
  const labelTracks = [{ streams: 500 }] as RosterTrack[];
  const album = project({ status: 'released', releasedWeek: WEEK, labelTracks });
  const platforms = { spotify: 3, apple: 1, youtube: 0, soundcloud: 0, tidal: 0, pulse: 0 };
  const single = song({
    project: album.id,
    releasedWeek: 5,
    weeklyStreams: 40,
    lastWeeklyPlatformStreams: platforms,
  });
  const track = song({ project: album.id, weeklyStreams: 300, lastWeeklyPlatformStreams: platforms });
  // Left out of the debut, 40 + 300 = 340, but its 7 streams do count in the first month's total.
  const hidden = song({ project: album.id, weeklyStreams: 9, streams: 7, status: 'unreleased' });
  const running = useCareer(career({ week: WEEK, projects: [album], songs: [single, track, hidden] }));
  recordAlbumDebuts();
  expect(album).toMatchObject({
    officialDebutStreams: 340,
    firstWeekStreams: 340,
    officialDebutWeek: WEEK,
    officialDebutPlatforms: { spotify: 6, apple: 2 },
    firstFourWeekStreams: 0,
  });

  // The lower weekly figure shows that the debut stays at 340. The first month takes total streams
  // instead: 1,000 from the single, 7 from the hidden song and 500 from the label track.
  Object.assign(single, { streams: 1_000, weeklyStreams: 5 });
  running.week = WEEK + 4;
  recordAlbumDebuts();
  recordAlbumDebuts();
  expect([album.officialDebutStreams, album.firstFourWeekStreams]).toEqual([340, 1_507]);
});
