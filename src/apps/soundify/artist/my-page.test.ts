/*
 * Checks what the artist page shows: which works it lists and in what order, the listener figure,
 * the world rank, the biography and the song titles. The tests write to the shared state and then
 * call the functions of my-page, which read from it.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer } from '../../../../testing/careers';
import { state } from '../../../core/state';
import { getSoundifyListenerCap } from '../../../sim/model/monthly-listeners';
import {
  bioText,
  features,
  latestReleases,
  playlistsWithMe,
  popularSongs,
  prepareMyPage,
  titleWithCredit,
  worldRank,
} from './my-page';

// A new career each time, so that no test sees what an earlier one wrote.
beforeEach(() => useCareer(career()));

it('shows what is played most and came out last, without what the player has hidden', () => {
  const album = project({ id: 50, status: 'released', releasedWeek: 2 });
  const hidden = song({ id: 60, weeklyStreams: 90, isFeature: true });
  useCareer(
    career({
      songs: [
        song({ id: 51, weeklyStreams: 3 }),
        song({ id: 52, weeklyStreams: 8, project: 50 }),
        song({ id: 53, weeklyStreams: 99, status: 'scheduled' }),
        hidden,
      ],
      projects: [album, project({ id: 61, status: 'released' })],
      soundifyRemovedSongs: ['60'],
      soundifyRemovedAlbums: [61],
    }),
  );
  // Song 53 has the most streams but isn't out yet, and 60 is hidden, which leaves 8 before 3.
  expect(popularSongs().map(({ id }) => id)).toEqual([52, 51]);
  // Song 52 belongs to album 50 and so isn't listed as a single. Album 61 is hidden.
  expect(latestReleases().map(({ work }) => work.id)).toEqual([51, 50]);
  // The song is still heard on the pages of other artists.
  expect(features()).toEqual([hidden]);
});

it('lists each playlist once, in the order of the editors', () => {
  state.songs = [
    song({ playlists: ['radar', 'hits'] }),
    song({ playlists: ['hits'] }),
    song({ playlists: ['pop'], status: 'scheduled' }),
  ];
  // "pop" comes from a song that is only scheduled, which is enough.
  expect(playlistsWithMe().map(({ id }) => id)).toEqual(['hits', 'pop', 'radar']);
});

// Null stands for the cap, which depends on the career and is looked up in the test.
it.each([
  [Number.NaN, 0],
  [-5, 0],
  [1234.7, 1234],
  [1e15, null],
])('corrects %d listeners when the app is opened', (listeners, corrected) => {
  state.listeners = listeners;
  prepareMyPage();
  expect(state.listeners).toBe(corrected ?? getSoundifyListenerCap());
});

// Each full 50,000 listeners gain one place from 500. A billion would pass the top, so the rank
// stops at 1.
it.each([
  [0, 500],
  [50_000, 499],
  [499 * 50_000, 1],
  [1e9, 1],
])('%d listeners a month stand at #%d', (listeners, rank) => {
  state.listeners = listeners;
  expect(worldRank()).toBe(rank);
});

// " Hello " has five letters once trimmed, one too few to be shown, so the generated text appears.
// Week 104 takes two years off the career's date.
it('writes about the artist until they have done it themselves', () => {
  Object.assign(state, { country: 'NG', genre: 'Pop', week: 104, fans: 12_300, bio: ' Hello ' });
  expect(bioText()).toBe(
    'Vera Lune is a Pop artist from Nigeria. Since debuting around 2022, they have accumulated over 12.3K dedicated fans worldwide.',
  );
  state.bio = 'Hello!';
  expect(bioText()).toBe('Hello!');
});

// The first row shows that guestFeature wins over collabs.
it.each([
  [{ guestFeature: true, collabs: [{ name: 'A', price: 0 }] }, 'Salt'],
  [{ collabArtist: { name: 'Zed' }, isFeature: true }, 'Salt (ft. Zed)'],
  [{ collabArtist: { name: 'Zed' }, jointAlbum: true }, 'Salt (& Zed)'],
  [{ collabs: ['A', 'B'].map((name) => ({ name, price: 0 })) }, 'Salt (ft. A, B)'],
  [{}, 'Salt'],
])('a popular song with %j is called %s', (fields, title) => {
  expect(titleWithCredit(song({ title: 'Salt', ...fields }))).toBe(title);
});
