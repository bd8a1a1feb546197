/*
 * Checks the playlist functions against a real career state: naming, ids, covers, and what happens
 * when songs or playlists go. Each test starts from a fresh career and page recorder, then reads
 * the results back from the state.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, type PageRecord, recordPage, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import {
  addSong,
  createPlaylist,
  deletePlaylist,
  playlistCover,
  removeSong,
  songsMissingFrom,
  songsOn,
} from './playlists';

/**
 * The third song is unreleased, so songsMissingFrom must not offer it.
 */
const songs = [song({ coverArt: 'a' }), song({ coverArt: 'b' }), song({ status: 'unreleased' })];
const [a, b] = songs as [(typeof songs)[0], (typeof songs)[0]];
let page: PageRecord;

beforeEach(() => {
  page = recordPage();
  useCareer(career({ week: 8, songs: [...songs] }));
});

/**
 * Looks the newest playlist up anew each time, since deletePlaylist replaces the array.
 */
const made = () => state.soundifyUserPlaylists.at(-1)!;

// The number is the count of playlists plus one, so the first unnamed playlist is #2 after
// "Drives".
it('names a playlist that the player left without a name, and gives each its own id', () => {
  for (const name of ['  Drives ', '   ', '']) createPlaylist({ name, songs: [], photo: null });
  expect(state.soundifyUserPlaylists.map(({ name }) => name)).toEqual([
    'Drives',
    'My Playlist #2',
    'My Playlist #3',
  ]);
  expect(new Set(state.soundifyUserPlaylists.map(({ id }) => id)).size).toBe(3);
  expect(page.toasts.at(-1)?.message).toBe('"My Playlist #3" created');
});

it('keeps its cover when the song that gave it is taken off, and lists a song once', () => {
  createPlaylist({ name: '', songs: [b.id], photo: null });
  const { id } = made();
  expect(songsMissingFrom(made())).toEqual([a]);
  addSong(id, a.id);
  addSong(id, a.id);
  expect(songsOn(made())).toEqual([b, a]);
  removeSong(id, b.id);
  // The cover song's id outlives its place in the list, and b is still in the career.
  expect([songsOn(made()), playlistCover(made())]).toEqual([[a], 'b']);
  made().customCover = 'photo';
  expect(playlistCover(made())).toBe('photo');
});

it('passes over songs that have left the career', () => {
  createPlaylist({ name: '', songs: [a.id, b.id], photo: null });
  state.songs = [b];
  // Both ids stay stored. The cover song was a, which is gone, so there is no cover.
  expect([songsOn(made()), made().songs.length, playlistCover(made())]).toEqual([[b], 2, null]);
});

it('deletes one playlist and leaves the songs alone', () => {
  for (const name of ['One', 'Two']) createPlaylist({ name, songs: [a.id], photo: null });
  deletePlaylist(made().id);
  expect(state.soundifyUserPlaylists.map(({ name }) => name)).toEqual(['One']);
  expect(state.songs).toHaveLength(3);
});
