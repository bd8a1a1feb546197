/*
 * Checks which tracks an album shows and in what order, how the repair rewrites track lists, and
 * how many tracks a format may have. Most tests build songs and albums, load them with `useCareer`
 * and then call the functions, which read `state`, so the loading has to come first. The repair
 * changes the loaded objects themselves, which is why its tests read the results from their own
 * variables.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { shortenGuestLists } from './guest-lists';
import { repairTrackLists } from './track-order';
import { getProjectConstraints, trackRangeOf } from './track-range';
import {
  announcedTracks,
  getDeluxeSongs,
  playingOrder,
  projectAllTracks,
  projectTrackTotal,
  songsToPlay,
} from './tracks';

/**
 * Uses the number of the row, not the `trackNumber` stored in the song, so that each text shows
 * both order and numbering.
 */
const titles = (album: Project) =>
  projectAllTracks(album).map(({ trackNumber, title }) => `${trackNumber} ${title}`);

test('tracks stand in the order of the album, and what is not in it follows by number', () => {
  // No song has the id 77: the rows skip it, and the repair removes it from the list.
  const album = project({ id: 9, songs: [3, 77, 1] });
  const songs = [
    song({ id: 1, title: 'One', project: 9 }),
    song({ id: 2, title: 'Two', project: 9 }),
    song({ id: 3, title: 'Three', project: 9, trackNumber: 8 }),
    song({ id: 4, title: 'Four', project: 9, trackNumber: 5 }),
    song({ id: 5, title: 'Elsewhere' }),
  ];
  useCareer(career({ songs, projects: [album] }));

  // Three and One have the places 0 and 2 in the list. Four and Two aren't in it, so both get an
  // infinite place and their track numbers decide: 5 comes before none.
  expect(titles(album)).toEqual(['1 Three', '2 One', '3 Four', '4 Two']);
  // `projectAllTracks` must not change the album. `repairTrackLists` must.
  expect([album.songs, songs[2]!.trackNumber]).toEqual([[3, 77, 1], 8]);
  repairTrackLists();
  // Here Two comes before Four, unlike above: the repair appends unlisted songs as its lookup
  // returns them, without regard to their old numbers.
  expect(album.songs).toEqual([3, 1, 2, 4]);
  expect(songs.map(({ trackNumber }) => trackNumber)).toEqual([2, 3, 1, 4, undefined]);
});

test('a compilation lists songs that stay on their albums', () => {
  const ep = project({ id: 10, type: 'EP', songs: [1, 2] });
  const hits = project({ id: 11, type: 'Compilation', songs: [2, 99, 1] });
  const songs = [
    song({ id: 1, title: 'One', project: 10, trackNumber: 1 }),
    song({ id: 2, title: 'Two', project: 10, trackNumber: 2 }),
  ];
  useCareer(career({ songs, projects: [hits, ep] }));

  // For the compilation, the repair drops 99 from the list but skips songs whose `project` is
  // another album. So both stay on album 10 with the numbers they have there, while the rows of
  // the compilation count from 1 in its own order.
  repairTrackLists();
  expect(titles(hits)).toEqual(['1 Two', '2 One']);
  expect(titles(ep)).toEqual(['1 One', '2 Two']);
  expect(songs.map((track) => track.project)).toEqual([10, 10]);
});

test('a compilation that was made together with its songs owns them, and finds them if its list is lost', () => {
  const made = project({
    id: 11,
    type: 'Compilation',
    mogulBatchId: 'mogul_1',
    songs: [],
    mogulTrackIds: [2, 1],
  });
  const songs = [song({ id: 1 }), song({ id: 2 }), song({ id: 3 })];
  useCareer(career({ songs, projects: [made] }));
  // `songs` is empty, so the repair starts from `mogulTrackIds`. The batch id lets it claim the
  // songs although this is a compilation: song 2 becomes track 1 and song 1 track 2, while song 3,
  // which isn't listed, stays without an album.
  repairTrackLists();
  expect([made.songs, made.mogulTrackIds]).toEqual([
    [2, 1],
    [2, 1],
  ]);
  expect(songs.map((track) => [track.project, track.trackNumber])).toEqual([
    [11, 2],
    [11, 1],
    [null, undefined],
  ]);
});

test('a work keeps its first four guests, each of them once', () => {
  // ' ada' counts as Ada again and the blank as nobody, so Eve is the fifth guest and drops out of
  // both lists.
  const names = ['Ada', ' ada', 'Bo', '', 'Cy', 'Di', 'Eve'];
  const collabs = names.map((name) => ({ name, price: 0 }));
  useCareer(career({ songs: [song({ collabs, featureArtists: names })] }));
  shortenGuestLists();
  expect(state.songs[0]).toMatchObject({ featureArtists: ['Ada', 'Bo', 'Cy', 'Di'] });
  expect(state.songs[0]!.collabs.map(({ name }) => name)).toEqual(['Ada', 'Bo', 'Cy', 'Di']);
});

test("the roster's tracks follow the player's and are no songs", () => {
  const guest = { artist: 'Ida', quality: 70, img: '', streams: 5, weeklyStreams: 1 };
  const album = project({
    type: 'Label Album',
    labelTracks: [
      { ...guest, title: 'Static', kind: 'theirs', order: 0 },
      { ...guest, title: 'Sunday', kind: 'joint', order: 1 },
    ],
  });
  useCareer(career({ songs: [song({ title: 'Mine', project: album.id })], projects: [album] }));

  // Roster tracks are numbered after the player's songs: with one song, the first of them gets 1 +
  // 0 + 1 = 2.
  expect(titles(album)).toEqual(['1 Mine', '2 Static', '3 Sunday']);
  expect(projectTrackTotal(album)).toBe(3);
  // Without a song to ask, a roster row takes its status from the album.
  expect(projectAllTracks(album)[2]).toMatchObject({ song: null, isJoint: true, status: 'unreleased' });
});

test('a deluxe edition is the album and what is new, also when the album is gone', () => {
  const album = project({ id: 20 });
  const deluxe = project({ id: 21, isDeluxe: true, parentId: 20, originalSongIds: [1, 50] });
  const songs = [song({ id: 2, title: 'Bonus', project: 21 }), song({ id: 1, title: 'Old', project: 20 })];
  const whole = [
    ['Old', true],
    ['Bonus', false],
  ];
  // With the album, Old is found among the songs of album 20. Without it, `originalSongIds` must
  // give the same result, and its 50 is skipped because no song has that id. Bonus stands first in
  // the career, so the order can't come from there.
  for (const projects of [[deluxe, album], [deluxe]]) {
    useCareer(career({ songs, projects }));
    expect(getDeluxeSongs(deluxe).map(({ title, isOriginal }) => [title, isOriginal])).toEqual(whole);
  }
});

test('a deluxe edition has the songs of its album, but not what was taken down or is by other artists', () => {
  const guest = { artist: 'Ida', quality: 70, img: '', streams: 5, weeklyStreams: 1 };
  const album = project({
    id: 20,
    labelTracks: [{ ...guest, title: 'Static', kind: 'theirs', order: 0 }],
  });
  const deluxe = project({ id: 21, isDeluxe: true, parentId: 20 });
  const songs = [
    song({ title: 'Bonus', project: 21, status: 'unreleased' }),
    song({ title: 'Old', project: 20 }),
    song({ title: 'Borrowed', project: 20, status: 'delisted' }),
  ];
  // Static is missing because a deluxe edition takes over just the player's songs from its parent,
  // and Borrowed because it was taken down. Bonus is unreleased, so it is announced but can't be
  // played yet.
  useCareer(career({ songs, projects: [deluxe, album] }));
  expect(announcedTracks(deluxe).map(({ title }) => title)).toEqual(['Old', 'Bonus']);
  expect(playingOrder(deluxe).map(({ title }) => title)).toEqual(['Old']);
});

test('listeners find what is out, not what is only on vinyl or was taken down', () => {
  const album = project();
  const songs = (['delisted', 'released', 'vinyl-exclusive', 'released'] as const).map((status) =>
    song({ status, project: album.id }),
  );
  // Numbering comes after the filter, so the second and fourth songs become tracks 1 and 2,
  // without gaps.
  useCareer(career({ songs, projects: [album] }));
  expect(playingOrder(album).map((row) => [row.song, row.trackNumber])).toEqual([
    [songs[1], 1],
    [songs[3], 2],
  ]);
});

test('what is out on an album plays by its track numbers, then by age', () => {
  const album = project();
  const track = (title: string, fields: object) => song({ title, project: album.id, ...fields });
  const songs = [
    track('second', { trackNumber: 2 }),
    track('third', {}),
    track('first', { trackNumber: 1 }),
    track('ahead', { status: 'unreleased' }),
    track('fourth', {}),
  ];
  // Songs without a number count as infinite and tie. The sort is stable, so 'third' and 'fourth'
  // keep their order in the career. 'ahead' isn't out and is left out.
  useCareer(career({ projects: [album], songs }));
  expect(songsToPlay(album).map(({ title }) => title)).toEqual(['first', 'second', 'third', 'fourth']);
});

// 'Studio Album' contains none of the listed words and gets the fallback of 8 to 30, while an
// empty type has its own range. Case matters in the search: 'Concept' contains 'ep', and 'EP'
// stands earlier in the table.
test.each([
  ['Studio Album', 8, 30],
  ['Concept Album', 10, 18],
  ['Bonus Track EP', 3, 7],
  ['Deluxe Album', 3, 18],
  ['Live Album', 6, 20],
  ['Label Album', 8, 20],
  ['', 10, 20],
])('%s takes %i to %i tracks', (type, min, max) => {
  expect(getProjectConstraints(type)).toEqual({ min, max });
});

test('a reissue needs what it was sold as: one new song', () => {
  // Only the minimum changes, from the fallback's 8 to 1. The maximum stays at 30.
  expect(trackRangeOf({ type: 'Studio Album', isReissue: true })).toEqual({ min: 1, max: 30 });
});
