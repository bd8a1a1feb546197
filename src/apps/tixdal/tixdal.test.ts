import { expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { noStreams } from '../../core/record/streams';
import { artistFacts } from './plays';
import { tixdalEarnings } from './royalties';

const counted = (tidal: number) => ({ platStreams: { ...noStreams(), tidal } });

it('counts songs and the catalogue by service, and shows a cent for each stream', () => {
  const albums = [1, 2].map((id) => project({ id, status: 'released' }));
  const songs = [
    song({ project: 1, streams: 5_000, weeklyStreams: 1 }),
    song({ project: 2, streams: 9_000, weeklyStreams: 9, ...counted(500) }),
    ...Array.from({ length: 6 }, () => song({ weeklyStreams: 5 })),
    song({ status: 'unreleased' }),
  ];
  useCareer(career({ projects: albums, songs }));
  const facts = artistFacts();
  expect(facts).toMatchObject({ streams: 14_000, onTixdal: 1_000, released: 8, topAlbum: { plays: 500 } });
  expect(facts.topAlbum?.album).toBe(albums[0]);
  expect(facts.top).toHaveLength(6);
  expect(facts.top[0]).toBe(songs[1]);
  expect(tixdalEarnings()).toBeCloseTo(10);
});

it('counts the originals on a deluxe edition, and names the album that has most plays of its own', () => {
  const album = project({ status: 'released' });
  const deluxe = project({ status: 'released', isDeluxe: true, parentId: album.id });
  const songs = [song({ project: album.id, streams: 900 }), song({ project: deluxe.id, streams: 100 })];
  const hits = project({ status: 'released', type: 'Compilation', songs: songs.map(({ id }) => id) });
  useCareer(career({ projects: [hits, deluxe, album], songs }));
  const { albums, topAlbum } = artistFacts();
  expect(albums.map(({ plays }) => plays)).toEqual([100, 100, 90]);
  expect(topAlbum?.album).toBe(album);
});
