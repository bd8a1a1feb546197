/*
 * Checks the sums on the artist page and the earnings against small careers. Each test puts its
 * career in place with `useCareer` first, because `artistFacts` and `tixdalEarnings` take no songs
 * but read the shared state.
 */
import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { noStreams } from '../../core/record/streams';
import { artistFacts } from './plays';
import { tixdalEarnings } from './royalties';

/**
 * Sets the count for this service alone, on top of what `noStreams` gives.
 */
const counted = (tidal: number) => ({ platStreams: { ...noStreams(), tidal } });

// The first song has no count, so 5,000 streams give 500 plays, level with the 500 counted for the
// second. Together that is 1,000 cents, or 10 dollars. `onTixdal` ignores the count and takes a
// tenth of 14,000.
it('counts songs and the catalogue by service, and shows a cent for each stream', () => {
  const albums = [1, 2].map((id) => project({ id, status: 'released' }));
  // Nine songs, eight of them released, so the list of six has to leave some out.
  const songs = [
    song({ project: 1, streams: 5_000, weeklyStreams: 1 }),
    song({ project: 2, streams: 9_000, weeklyStreams: 9, ...counted(500) }),
    ...Array.from({ length: 6 }, () => song({ weeklyStreams: 5 })),
    song({ status: 'unreleased' }),
  ];
  useCareer(career({ projects: albums, songs }));
  const facts = artistFacts();
  expect(facts).toMatchObject({ streams: 14_000, onTixdal: 1_400, released: 8, topAlbum: { plays: 500 } });
  expect(facts.topAlbum?.album).toBe(albums[0]);
  expect(facts.top).toHaveLength(6);
  expect(facts.top[0]).toBe(songs[1]);
  expect(tixdalEarnings()).toBeCloseTo(10);
});

// A count of 620 brings 6.20 whatever the streams are. A count of 0 is taken as missing: 5,000 /
// 10 / 100 gives 5.
it.each([
  [620, 5_000, 6.2],
  [0, 5_000, 5],
])('a song with %i of its own plays and %i streams brings $%f', (tidal, streams, dollars) => {
  useCareer(career({ songs: [song({ streams, ...counted(tidal) })] }));
  expect(tixdalEarnings()).toBeCloseTo(dollars);
});

// 900 streams give 90 plays, and 500 with 400 give 50 + 40. The equal sums only come about if the
// unreleased song counts.
it('counts every song that belongs to an album, and of two equal albums names the first', () => {
  const albums = ['One', 'Two'].map((title) => project({ title, status: 'released' }));
  const songs = [
    song({ project: albums[0]!.id, streams: 900 }),
    song({ project: albums[1]!.id, streams: 500 }),
    song({ project: albums[1]!.id, streams: 400, status: 'unreleased' }),
  ];
  useCareer(career({ projects: albums, songs }));
  const facts = artistFacts();
  expect(facts.albums.map(({ plays }) => plays)).toEqual([90, 90]);
  expect(facts.topAlbum?.album).toBe(albums[0]);
});
