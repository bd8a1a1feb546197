/*
 * Checks which songs and albums are listed as released, in what order, and what each debut record
 * says. Each test first puts a made-up career in place with `useCareer`, since the functions read
 * the shared state and take only a sort. The results are then compared as titles joined in order,
 * or as chosen fields of each record.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { debutRecords, type ReleasedSort, releasedProjects, releasedTracks } from './released';

const titles = (works: readonly { title: string }[]) => works.map(({ title }) => title).join(' ');

test('an album speaks for the songs that came with it, not for those that were out before', () => {
  useCareer(
    career({
      week: 13,
      songs: [
        song({ title: 'Lead', project: 9, releasedWeek: 4, officialDebutStreams: 700 }),
        song({ title: 'Track', project: 9, releasedWeek: 8 }),
        song({ title: 'Later', project: 9, releasedWeek: 12 }),
        song({ title: 'OnUnfinished', project: 10, releasedWeek: 6 }),
        song({ title: 'Vaulted', status: 'unreleased' }),
      ],
      projects: [
        // The planned week, and the real one.
        project({ id: 9, title: 'Album', status: 'released', releasedWeek: 5, releaseWeek: 8, type: 'EP' }),
        project({ id: 10, title: 'Unfinished' }),
      ],
    }),
  );
  // By week the order is 8, 6, 4. The album takes week 8 from `releaseWeek`; with the planned 5 it
  // would fall behind OnUnfinished. Lead (4) was out before week 8, so it keeps its own entry,
  // while Track (8) and Later (12) are left to the album. OnUnfinished stays because its album
  // isn't released and so has no week to compare with.
  const records = debutRecords('newest');
  expect(titles(records)).toBe('Album OnUnfinished Lead');
  expect(records.map(({ sub, exact, debut }) => [sub, exact, debut])).toEqual([
    ['EP', false, 700],
    ['Single', false, null],
    ['Single', true, 700],
  ]);
});

// Songs and albums have no order by debut, and albums none by revenue, so those cases fall back to
// the newest first. Among the debuts, 0 or null counts as -1: Old leads with 10, and the others
// tie and keep the order in which they were gathered, songs before albums.
test.each<[ReleasedSort, tracks: string, projects: string, debuts: string]>([
  ['newest', 'New Old', 'Late Early', 'New Late Early Old'],
  ['streams', 'Old New', 'Early Late', 'Early Old New Late'],
  ['debut', 'New Old', 'Late Early', 'Old New Early Late'],
  ['revenue', 'Old New', 'Late Early', 'Early Old New Late'],
  ['az', 'New Old', 'Early Late', 'Early Late New Old'],
])('in the order "%s"', (sort, tracks, projects, debuts) => {
  // New is the later song but has the lower totals, 50 streams against 80, so an order by week
  // can't pass for one by totals.
  const single = { streams: 50, earnings: 5 };
  useCareer(
    career({
      songs: [
        song({ ...single, title: 'New', releasedWeek: 9, officialDebutStreams: 0 }),
        song({ title: 'Old', releasedWeek: 1, streams: 80, earnings: 8, officialDebutStreams: 10 }),
        // This song was taken down, so it isn't listed itself, but its figures count for the album.
        song({ project: 9, status: 'delisted', streams: 900, earnings: 90 }),
      ],
      projects: [
        project({ id: 9, title: 'Early', status: 'released', releaseWeek: 3 }),
        project({ id: 10, title: 'Late', status: 'released', releaseWeek: 7 }),
      ],
    }),
  );
  expect(titles(releasedTracks(sort))).toBe(tracks);
  expect(titles(releasedProjects(sort))).toBe(projects);
  expect(titles(debutRecords(sort))).toBe(debuts);
});

test('in the week of its release, music shows the figure that is expected of it', () => {
  const justOut = { releasedWeek: 10, pendingDebut: true };
  useCareer(
    career({
      week: 10,
      songs: [
        song({ ...justOut, title: 'Single', debutStreams: 120 }),
        song({ ...justOut, title: 'Quiet', debutStreams: 0 }),
        song({ ...justOut, project: 9, debutStreams: 10_000 }),
        song({ ...justOut, project: 9, debutStreams: 5_000 }),
        song({ title: 'Old', releasedWeek: 1, officialDebutStreams: 900 }),
      ],
      projects: [project({ id: 9, title: 'Album', status: 'released', releaseWeek: 10 })],
    }),
  );
  // The album's figure is 10,000 + 5,000, and its two songs get no entry because week 10 isn't
  // before week 10. An expected figure of 0 becomes null, which sorts last.
  expect(debutRecords('debut').map(({ title, debut, isJustOut }) => [title, debut, isJustOut])).toEqual([
    ['Album', 15_000, true],
    ['Old', 900, false],
    ['Single', 120, true],
    ['Quiet', null, true],
  ]);
});
