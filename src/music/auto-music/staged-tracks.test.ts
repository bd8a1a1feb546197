/*
 * Checks what happens to songs that are imported along with an album, from the start of the draft
 * until the album is created, given up or interrupted. The tests act on the shared game state and
 * the open draft through the same functions as the album creator, then compare the songs in the
 * career with those in the draft. Each test starts with a fresh career that holds one song of the
 * player's own, with id 1, so that it shows at once if cleaning up removes too much. Two further
 * tests cover the quality of imported songs and the later download of covers for older imports.
 */
import { beforeEach, expect, it, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { downloadCover } from '../../platform/music-catalogue/covers';
import { finalizeFullProject } from '../album-creator/compile';
import { draft, keepOpenAlbum } from '../album-creator/draft';
import { toggleAlbumCreatorSong } from '../album-creator/picks';
import { attemptClose, openProjectCreator } from '../album-creator/visit';
import '../../wiring/release';
import { beginAlbum, importQuality } from './begin-draft';
import type { CatalogueItem } from './catalogue-item';
import { cacheOlderImports } from './older-covers';
import { dropStagedTracks, setStagedTracksAside } from './staged-tracks';

// Vitest moves this call above the imports, so the modules under test get the replacement too. No
// test downloads a real cover.
vi.mock('../../platform/music-catalogue/covers', () => ({ downloadCover: vi.fn() }));

const COVER = 'data:image/jpeg;base64,cover';
/**
 * The number must have one digit, or the first group of the id would no longer have eight
 * characters.
 */
const address = (at: number) =>
  `https://coverartarchive.org/release/0000000${at}-0000-4000-8000-000000000000/front-500`;

/**
 * The first track has no title, which tests the fallback to "Track 1". The genre is in capitals,
 * so that it has to be matched to the game's own spelling, "Soul".
 */
const album = (tracks: number, type = 'Album'): CatalogueItem => ({
  ...{ id: 'a', title: 'Tide', artist: 'Mara Quill', date: '2016', genre: 'SOUL', length: 0, type },
  ...{ country: '', label: '', artistId: '', artistCountry: '', artistNote: '', releaseGroupId: '' },
  coverArt: COVER,
  coverAlternates: [address(1)],
  tracks: Array.from({ length: tracks }, (_, place) => ({ title: place ? `T${place}` : '', length: 9 })),
});

// The state is shared by all tests, so each needs a new career. Otherwise, songs staged by one
// test would be counted in the next.
beforeEach(() => {
  recordPage();
  useCareer(career({ name: 'Vera Lune', cash: 100_000, songs: [song({ id: 1 })] }));
});

// The columns are the source's type, its number of tracks, how many are staged, and the type of
// the new album. An EP stops at 7 tracks and an album at 30, and a single with 2 tracks becomes a
// studio album.
test.each([
  ['EP', 9, 7, 'EP'],
  ['Album', 40, 30, 'Studio Album'],
  ['Single', 2, 2, 'Studio Album'],
  ['Album', 0, 0, 'Studio Album'],
])('%s with %i tracks brings %i to a new %s', (type, tracks, staged, albumType) => {
  beginAlbum(album(tracks, type));
  expect(draft.value).toMatchObject({ title: 'Tide', cover: COVER, albumType, genre: 'Soul' });
  // Imported songs stand before the player's own, in the order of the tracks. The draft lists the
  // same ids.
  expect(draft.value!.songs).toEqual(state.songs.slice(0, staged).map(({ id }) => id));
  // The one more is the player's own song from the setup.
  expect(state.songs.length).toBe(staged + 1);
  // Without tracks there is no first song to compare with, but the draft itself must still have
  // been made.
  if (staged === 0) return;
  expect(draft.value!.leadSingleId).toBe(state.songs[0]!.id);
  // The song is credited to the player's artist, while its source keeps the original one. The
  // source also stores the address of the cover, not the picture, and the track's empty title as
  // it was.
  expect(state.songs[0]).toMatchObject({
    ...{ title: 'Track 1', artist: 'Vera Lune', genre: 'Soul', status: 'unreleased', coverArt: COVER },
    autoMusicSource: { artist: 'Mara Quill', coverArt: address(1), trackNumber: 1, trackTitle: '' },
  });
});

it('keeps the songs that the album took, and no others', () => {
  beginAlbum(album(10));
  const [first, second] = draft.value!.songs;
  // The song was picked by the import, so toggling takes it out. Nine of the ten remain for the
  // album.
  toggleAlbumCreatorSong(second!);
  const made = finalizeFullProject(draft.value!);
  expect(made.albumMeta?.autoMusicSource).toMatchObject({ artist: 'Mara Quill', coverArt: address(1) });
  // The song that was left out is gone from the career, and the player's own song is still last.
  expect(state.songs.map(({ id }) => id)).toEqual([...made.songs, 1]);
  expect(state.songs[0]).toMatchObject({ id: first, project: made.id });
  // This asks for the key itself and not its value: a flag set to undefined would fail here.
  expect(state.songs.some((each) => 'autoMusicPending' in each)).toBe(false);
});

it('leaves nothing of an album that is given up, but what has come out', async () => {
  beginAlbum(album(10));
  attemptClose();
  expect(state.songs.map(({ id }) => id)).toEqual([1]);
  beginAlbum(album(10));
  // Opening the creator anew, without closing it first, must also give up the staged songs.
  openProjectCreator();
  expect(state.songs.length).toBe(1);

  // Imported songs, as if the game had been closed before their album was created.
  const pending = { autoMusicPending: true };
  // Song 5 is on no album and unreleased, so it goes. Song 6 stays because it isn't marked as
  // unreleased, and song 7 because it belongs to an album. Both lose their mark.
  state.songs.push(song({ ...pending, id: 5, status: 'unreleased' }), song({ ...pending, id: 6 }));
  state.songs.push(song({ ...pending, id: 7, status: 'unreleased', project: 8 }));
  dropStagedTracks();
  expect(state.songs.map(({ id, autoMusicPending }) => [id, autoMusicPending])).toEqual([
    [1, undefined],
    [6, undefined],
    [7, undefined],
  ]);
});

it('waits outside the vault while the album that it came for is interrupted', () => {
  beginAlbum(album(10));
  keepOpenAlbum();
  // A copy of the state stands for loading the saved career again after the game was closed.
  useCareer(structuredClone(state));
  setStagedTracksAside();
  // This must find nothing to remove, as the staged songs are now kept with the unfinished album
  // and no longer among the career's songs.
  dropStagedTracks();
  expect(state.songs.map(({ id }) => id)).toEqual([1]);
  openProjectCreator();
  // Reopening the album brings its ten songs back into the career, next to the player's own.
  expect([state.songs.length, draft.value?.songs.length]).toEqual([11, 10]);
  expect(draft.value?.songs).toEqual(state.songs.slice(0, 10).map(({ id }) => id));

  // The game is closed again before the career was saved.
  useCareer(structuredClone(state));
  setStagedTracksAside();
  // Setting aside adds to what the draft already holds, so 10 and not 20 shows that the songs left
  // the draft when they were brought back.
  expect([state.songs.length, state.projectCreationDraft?.staged?.length]).toEqual([1, 10]);
});

// Quality doesn't simply rise with skill: a skill of 0 gives 35, but a skill of 10 gives 25.
test.each([
  [90, 85],
  [10, 25],
  [0, 35],
])('skills of %i make imported songs of quality %i', (skill, quality) => {
  Object.assign(state.skills, { vocals: skill, writing: skill, producing: skill });
  expect(importQuality()).toBe(quality);
});

it('keeps the covers of older imports, until two in a row are missing', async () => {
  // There are no alternate addresses, so each cover has just one address to be loaded from.
  const { autoMusicSource } = { autoMusicSource: { ...album(1), coverAlternates: [] } };
  const imported = (at: number) => song({ id: at, coverArt: address(at), autoMusicSource });
  const old = project({ coverArt: address(1), albumMeta: { autoMusicSource } as never });
  state.projects = [old];
  state.songs = [2, 3, 4, 5, 6].map(imported);
  // The answers depend on the address asked for: 3 loads but comes too late, 4 and 5 fail, and the
  // others succeed.
  vi.mocked(downloadCover).mockImplementation(async (asked) => {
    // The player chooses another cover while this one is loading.
    if (asked === address(3)) state.songs[1]!.coverArt = 'mine.jpg';
    if (asked === address(4) || asked === address(5)) throw new Error('gone');
    return COVER;
  });
  await cacheOlderImports();
  // The player's own choice isn't overwritten by the late download. Cover 6 would have loaded, so
  // its unchanged address shows that the work stopped after two failures in a row.
  expect([old, ...state.songs].map(({ coverArt }) => coverArt)).toEqual([
    ...[COVER, COVER, 'mine.jpg'],
    ...[address(4), address(5), address(6)],
  ]);
});
