/*
 * Checks what happens to an album and its songs when songs are added, the album is edited or it is
 * deleted, and how ready it is for release. Each test puts a small career into the shared state
 * with `useCareer`, calls the real functions and then reads the same objects again, since these
 * are changed in place. The tests that need the page install a recorder with `recordPage` first,
 * which also collects the toasts.
 */
import { expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { state } from '../../core/state';
import { discography } from '../catalog/discography/discography';
import { allSingles } from '../catalog/lists/full-list';
import { projectAllTracks } from '../catalog/tracks';
import { addSongs, songsFor } from './add-songs';
import { deleteAlbum, editAlbum } from './edit-album';
import { readinessOf, readyPercent } from './readiness';

test('songs join an album behind its tracks, in the order in which they were chosen', () => {
  const page = recordPage();
  // An album without a stored track order.
  const album = project({ id: 50, type: 'EP', title: 'Tides', coverArt: 'tides.jpg' });
  // Songs 1 to 3 are free to join. Song 4 is on the album already, song 5 belongs to another album
  // and song 6 is a guest appearance, so none of these may be offered.
  const songs = [
    song({ id: 1, title: 'A', coverArt: 'a.jpg' }),
    song({ id: 2, title: 'B', status: 'unreleased' }),
    song({ id: 3, title: 'C' }),
    song({ id: 4, title: 'First', project: 50 }),
    song({ id: 5, title: 'Elsewhere', project: 51 }),
    song({ id: 6, title: 'Guest', isFeature: true }),
  ];
  useCareer(career({ songs, projects: [album] }));

  expect(songsFor(album).map(({ title }) => title)).toEqual(['A', 'B', 'C']);
  addSongs(50, []);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Empty', kind: 'info' });
  // Ids 5, 6 and 99 aren't on offer and are skipped without an error, so the other three still
  // join.
  addSongs(50, [3, 1, 2, 5, 6, 99]);
  expect(projectAllTracks(album).map(({ title }) => title)).toEqual(['First', 'C', 'A', 'B']);
  // A comes third, behind First and C. It has also swapped its own cover for that of the album.
  expect(songs[0]).toMatchObject({ project: 50, coverArt: 'tides.jpg', status: 'released', trackNumber: 3 });
  expect(songs[4]!.project).toBe(51);
  expect(page.toasts.at(-1)).toMatchObject({ title: 'Added', message: 'Songs added to "Tides".' });

  // On the second tap, the songs are on the album already. The limit of the format only applies to new ones.
  addSongs(50, [3]);
  // Still two toasts, the one for the empty selection and the one for the added songs: adding
  // nothing new ends quietly.
  expect([album.songs, page.toasts.length]).toEqual([[4, 3, 1, 2], 2]);
  state.songs.push(...[11, 12, 13, 14].map((id) => song({ id })));
  // With four tracks on the album, three places are left, so four new songs are refused together
  // and not even the first three join.
  expect(() => addSongs(50, [11, 12, 13, 14])).toThrow('room for 3 more tracks');
  expect(album.songs).toHaveLength(4);
});

test('a compilation takes songs that are on no album, and lists those of others', () => {
  recordPage();
  const album = project({ id: 50, type: 'Compilation', coverArt: 'hits.jpg', songs: [1] });
  const songs = [
    song({ id: 1, title: 'Listed', project: 51 }),
    song({ id: 2, title: 'On an album', project: 51, trackNumber: 7, coverArt: 'old.jpg' }),
    song({ id: 3, title: 'Single', coverArt: 'single.jpg' }),
    song({ id: 4, title: 'Secret', status: 'unreleased' }),
  ];
  useCareer(career({ songs, projects: [album, project({ id: 51, songs: [1, 2] })] }));
  // A deep copy is needed, as `addSongs` changes songs in place and a plain slice would change
  // along with them.
  const before = structuredClone(state.songs.slice(0, 2));

  // Free songs come first, then those of other albums. 'Listed' is missing because the compilation
  // has it already.
  expect(songsFor(album).map(({ title }) => title)).toEqual(['Single', 'Secret', 'On an album']);
  addSongs(50, [3, 2, 4]);
  expect(projectAllTracks(album).map(({ title }) => title)).toEqual([
    'Listed',
    'Single',
    'On an album',
    'Secret',
  ]);
  // Being listed on a compilation leaves a song's album, track number and cover as they were.
  expect(state.songs.slice(0, 2)).toEqual(before);
  expect(state.songs.slice(2).map(({ project }) => project)).toEqual([50, 50]);
});

test('what is edited reaches the songs of the album, and a missing cover takes none from them', () => {
  recordPage();
  const album = project({ id: 60, title: 'Old', coverArt: null });
  const own = song({ project: 60, coverArt: 'own.jpg' });
  useCareer(career({ songs: [own], projects: [album] }));

  // A title of spaces alone is refused, and the next check shows that the new cover wasn't stored
  // either.
  expect(() => editAlbum(60, { title: '  ', cover: 'new.jpg' })).toThrow('Title cannot be empty.');
  editAlbum(60, { title: 'New ', cover: null });
  expect([album.title, album.coverArt, own.coverArt]).toEqual(['New ', null, 'own.jpg']);
  editAlbum(60, { title: 'New', cover: 'new.jpg' });
  expect([album.coverArt, own.coverArt]).toEqual(['new.jpg', 'new.jpg']);
});

test('the discography follows a joint album that is renamed or deleted', () => {
  recordPage();
  const album = project({ id: 61, title: 'Two Rooms', status: 'released' });
  // The song carries its own copy of the joint album's name and cover, so an edit that reached the
  // album alone could leave the old ones behind.
  const joint = { jointAlbum: true, jointAlbumName: 'Two Rooms', jointAlbumCover: 'old.jpg' };
  useCareer(career({ songs: [song({ project: 61, ...joint })], projects: [album] }));
  editAlbum(61, { title: 'One House', cover: 'new.jpg' });
  expect(discography().jointAlbums).toMatchObject([{ title: 'One House', cover: 'new.jpg' }]);
  deleteAlbum(61);
  // Without its album, the song counts as a single again.
  expect(discography()).toMatchObject({ jointAlbums: [], recentSingle: state.songs[0] });
  expect(allSingles()).toEqual(state.songs);
});

test("a deleted album leaves singles behind, and nothing of the roster's tracks on the charts", () => {
  recordPage();
  const roster = { title: 'Static', artist: 'Ida', quality: 70, img: '', streams: 0, weeklyStreams: 0 };
  const album = project({ id: 70, labelTracks: [{ ...roster, kind: 'theirs', order: 0 }] });
  // The deluxe edition names the deleted album as its parent, yet must survive as an album of its
  // own.
  const deluxe = project({ id: 71, isDeluxe: true, parentId: 70 });
  const own = song({ project: 70, trackNumber: 2, coverArt: 'a.jpg' });
  useCareer(career({ songs: [own], projects: [deluxe, album] }));
  // Chart rows with nothing but `labelAlbumId` are enough here, hence the cast. The three rows
  // stand for the deleted album, another album and a song without a label album.
  replaceChartWorld({
    ...emptyChartWorld(),
    songs: [70, 71, undefined].map((labelAlbumId) => ({ labelAlbumId })) as never,
  });

  deleteAlbum(70);
  expect(state.projects).toEqual([deluxe]);
  expect(own).toMatchObject({ project: null, trackNumber: 2, coverArt: 'a.jpg' });
  expect(CHART_DATA.songs.map(({ labelAlbumId }) => labelAlbumId)).toEqual([71, undefined]);
});

// Each unmet point costs 25 in these cases: a missing cover and genre leave 50, while a length or
// an approval that falls short leaves 75. Approval only counts for a signed artist.
test.each([
  ['an independent album', {}, {}, 100],
  ['without a cover and a genre', { coverArt: null, genre: '' }, {}, 50],
  ['too short', { type: 'Mixtape' }, {}, 75],
  ['a reissue with one new song', { type: 'Studio Album', isReissue: true }, {}, 100],
  ['still with the label', { approvalStatus: 'pending' as const }, { signed: true }, 75],
  ['signed off', { approvalStatus: 'approved' as const }, { signed: true }, 100],
])('readiness: %s', (_, fields, label, percent) => {
  const album = project({ type: 'EP', coverArt: 'a.jpg', ...fields });
  // Three songs are enough for an EP and for the reissue, but too few for the mixtape.
  const songs = [1, 2, 3].map(() => song({ project: album.id }));
  // Takes the label of a fresh career as a base, so that a case need only name the fields that
  // differ.
  const { label: none } = career();
  useCareer(career({ songs, projects: [album], label: { ...none, ...label } }));
  expect(readyPercent(readinessOf(album, projectAllTracks(album)))).toBe(percent);
});
