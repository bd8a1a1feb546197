/*
 * Tests how albums are sorted into kinds, and which releases the list shows in which order.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { kindOf, releaseList } from './release-list';
import { ofAlbum } from './releases';

// An empty type lets albumType decide, but only for compilations and EPs. 'Live' is looked for in
// type alone, so the last row ends as 'Album'.
it.each([
  ['EP', {}, 'EP'],
  ['Concept Album', {}, 'Album'],
  ['Live Album', {}, 'Live'],
  ['Label Album', {}, 'Compilation'],
  ['Mixtape', {}, 'Album'],
  ['', { albumType: 'Compilation' }, 'Compilation'],
  ['', { albumType: 'Live' }, 'Album'],
])('"%s" with %j is of the kind %s', (type, albumMeta, kind) => {
  expect(kindOf(ofAlbum(project({ type, albumMeta })))).toBe(kind);
});

it('lists the newest first, and before them what never learned its week', () => {
  const out = { status: 'released' } as const;
  const toCome = project({ title: 'Still to come' });
  useCareer(
    career({
      songs: [
        song({ title: 'Single', releasedWeek: 9 }),
        song({ title: 'Track', project: 7 }),
        song({ title: 'A verse for somebody', guestFeature: true }),
        song({ title: 'First of an album', project: toCome.id, releasedWeek: 8 }),
        song({ title: 'Undated', id: 1e12, releasedWeek: null }),
      ],
      projects: [
        project({ id: 7, title: 'Album', ...out, releasedWeek: 9 }),
        project({ title: 'EP', type: 'EP', ...out, releasedWeek: 12 }),
        toCome,
      ],
    }),
  );
  // The type of the filter isn't exported, so it is taken from the parameter of releaseList.
  const titles = (filter: Parameters<typeof releaseList>[0]) =>
    releaseList(filter).map(({ work }) => work.title);
  // 'Undated' counts its id, 1e12, as its week. 'Album' and 'Single' share week 9 and keep the
  // order in which releaseList joins them, albums first. Both songs with a project are missing,
  // even the one whose album isn't out.
  expect(titles('all')).toEqual(['Undated', 'EP', 'Album', 'Single', 'A verse for somebody']);
  expect(titles('single')).toEqual(['Undated', 'Single', 'A verse for somebody']);
  expect(titles('live')).toEqual([]);
});
