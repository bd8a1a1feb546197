/*
 * Checks the song list, the career figures and the best album against one small career. Song 1
 * lies on album 20 and has by far the most streams, so a figure that wrongly includes or omits
 * album songs is easy to notice.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { careerFigures, topAlbum } from './career-figures';
import { type SongListFilter, songList } from './song-list';

// The career is set afresh before each test, because the last test replaces it with others.
beforeEach(() => {
  useCareer(
    career({
      songs: [
        song({ id: 5, title: 'Glass Tide', genre: 'Pop', streams: 10, earnings: 1 }),
        song({ id: 4, title: 'Zebra', genre: 'R&B', streams: 30, earnings: 3 }),
        song({ id: 3, title: 'Popular', genre: 'Rock', status: 'unreleased' }),
        song({ id: 2, title: 'Vinyl Only', status: 'vinyl-exclusive', physicalOnly: true }),
        song({ id: 1, title: 'Pop on an Album', streams: 500, earnings: 50, project: 20 }),
      ],
      projects: [
        project({ id: 21, title: 'Quiet', status: 'released' }),
        project({ id: 20, title: 'Loud', status: 'released' }),
        project({ id: 22, title: 'As Quiet', status: 'released' }),
      ],
    }),
  );
});

// Case and outer spaces in a query must not matter. For ' POP' the streams are 10, from Glass Tide
// alone, since Popular is found but unreleased.
test.each<[Partial<SongListFilter>, songs: string[], streams: number]>([
  [{}, ['Glass Tide', 'Zebra', 'Popular', 'Vinyl Only'], 40],
  [{ query: ' POP' }, ['Glass Tide', 'Popular', 'Vinyl Only'], 10],
  [{ query: 'r&b' }, ['Zebra'], 30],
  [{ status: 'unreleased' }, ['Popular'], 0],
  [{ status: 'released', sort: 'streams' }, ['Zebra', 'Glass Tide'], 40],
  [{ sort: 'az' }, ['Glass Tide', 'Popular', 'Vinyl Only', 'Zebra'], 40],
])('%j finds songs that are on no album, and the figures are theirs', (wanted, songs, streams) => {
  // The wanted fields are spread last, so each case names only what differs from the default
  // filter.
  const list = songList({ query: '', status: 'all', sort: 'newest', ...wanted });
  expect(list.songs.map(({ title }) => title)).toEqual(songs);
  expect(list.streams).toBe(streams);
  expect(list.projects.map(({ id }) => id)).toEqual([22, 21, 20]);
});

// Streams are 10 + 30 + 500 = 540 and earnings 1 + 3 + 50 = 54, over three tracks. Only Popular
// counts as in the vault.
test('the figures of the career count albums too, but no vinyl', () => {
  expect(careerFigures()).toEqual({ streams: 540, earnings: 54, tracks: 3, albums: 3, inVault: 1 });
});

// With two released albums at 0 streams the first keeps its place, so a later one must have more
// to win.
test('the best album is beaten, not equalled', () => {
  expect(topAlbum()).toMatchObject({ album: { title: 'Loud' }, tracks: 1, streams: 500 });
  useCareer(career({ projects: ['First', 'Second'].map((title) => project({ title, status: 'released' })) }));
  expect(topAlbum()).toMatchObject({ album: { title: 'First' }, streams: 0 });
  useCareer(career({ projects: [project()] }));
  expect(topAlbum()).toBeNull();
});
