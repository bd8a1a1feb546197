/*
 * Builds small careers by hand and checks what the player's page shows of them: its shelves,
 * essential albums, featured place and playlists. Each test begins with a fresh career from
 * beforeEach. Where a record is changed in place, a shallow copy of the state goes through
 * useCareer before the page is read again, since shelves are kept until a change.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, song, useCareer, video } from '../../../../testing/careers';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { createPlaylist, tracksOn } from '../playlists';
import '../record';
import { albumsToChoose, feature, featured, shelves, topSongs, tunixToggleEssential } from './showcase';

/**
 * Released unless the fields say otherwise, because they are spread last.
 */
const album = (title: string, fields: Partial<Project> = {}) =>
  project({ title, status: 'released', ...fields });
const on = ({ id }: Project, fields: Partial<Song> = {}) => song({ project: id, ...fields });
const titles = (works: readonly { title: string }[]) => works.map(({ title }) => title);

beforeEach(() => useCareer(career()));

it('sorts the music onto shelves', () => {
  const concept = album('Concept', { type: 'Concept Album' });
  const live = album('Live', { type: 'Live Album' });
  const hit = on(concept, { title: 'Hit', streams: 900_000 });
  const projects = [
    concept,
    live,
    album('EP', { type: 'EP' }),
    album('Tape', { type: 'Mixtape' }),
    album('Best of', { type: 'Compilation' }),
    album('Coming', { status: 'scheduled' }),
  ];
  // Guest has no project, so it counts as a single and as an appearance. Waits isn't released and
  // must turn up nowhere.
  const songs = [
    song({ title: 'Alone' }),
    hit,
    song({ title: 'Guest', isFeature: true, streams: 5_000 }),
    song({ title: 'Waits', status: 'unreleased' }),
  ];
  // The first video is found by its song id. The second has a matching title, but a vlog doesn't
  // count, so Alone stays off the video shelf.
  const videos = [
    video({ songId: hit.id, type: 'music_video' }),
    video({ songTitle: 'Alone', type: 'vlog' }),
  ];
  useCareer(career({ projects, songs, videos }));

  const { albums, short, singles, appearances, videos: clips, live: concerts } = shelves();
  // The letters "ep" inside "Concept" must not make it an EP. Best of has the bare type
  // Compilation, and Coming is only scheduled, so neither is on a shelf here.
  expect([albums, short, concerts].map(titles)).toEqual([['Concept', 'Live'], ['EP', 'Tape'], ['Live']]);
  expect([singles, appearances, clips].map(titles)).toEqual([['Alone', 'Guest'], ['Guest'], ['Hit']]);
  expect(titles(topSongs())).toEqual(['Hit', 'Guest', 'Alone']);
});

it('shows the essential albums, or the most played one', () => {
  const [small, great, short] = [album('Small'), album('Great'), album('Short', { type: 'EP' })];
  state.projects = [small, great, short];
  // The EP has the most streams, yet Great is expected: only albums compete for the place.
  state.songs = [on(small), on(great, { streams: 10_000 }), on(short, { streams: 99_000 })];
  const shown = () => {
    // The screen is drawn anew after each tap.
    useCareer({ ...state });
    return titles(shelves().essentials);
  };
  expect(titles(albumsToChoose())).toEqual(['Great', 'Small']);
  expect(shown()).toEqual(['Great']);
  // Its songs stand on the other three projects and are listed here by id, so they have to count
  // for it too.
  const best = album('Best of', { isCompilation: true, songs: state.songs.map(({ id }) => id) });
  state.projects = [small, great, short, best];
  expect(shown()).toEqual(['Best of']);
  state.projects = [small, great, short];

  // One choice is enough to end the fallback: Small is shown although Great has more streams.
  tunixToggleEssential(small);
  expect(shown()).toEqual(['Small']);
  tunixToggleEssential(great);
  // Taking Small out and choosing it again puts it at the end, behind Great.
  tunixToggleEssential(small);
  tunixToggleEssential(small);
  expect(state.tunixEssentials).toEqual([great.id, small.id]);

  // With no album out there is nothing to fall back on, but both choices stay stored.
  small.status = great.status = 'unreleased';
  expect(shown()).toEqual([]);
  expect(state.tunixEssentials).toHaveLength(2);
});

it('hides a featured album that is taken down, and remembers it', () => {
  const first = album('First');
  state.projects = [first];
  feature({ type: 'album', id: first.id });
  expect(featured()?.album).toBe(first);
  first.status = 'scheduled';
  useCareer({ ...state });
  expect(featured()).toBeNull();
  first.status = 'released';
  useCareer({ ...state });
  expect(featured()?.album).toBe(first);
});

it('makes a playlist of songs that are out', () => {
  const [one, two, waiting] = [song({ coverArt: 'one.jpg' }), song(), song({ status: 'unreleased' })];
  state.songs = [one, two, waiting];
  const make = (title: string, ...songs: Song[]) => createPlaylist(title, new Set(songs.map(({ id }) => id)));
  expect(() => make('  ', one)).toThrow('Name the playlist and choose at least one song.');
  expect(() => make('Mine')).toThrow();
  expect(() => make('Mine', waiting)).toThrow();
  expect(state.tunixUserPlaylists).toEqual([]);

  const playlist = make(' Mine ', two, one);
  // The songs were given as two, one. The playlist has them as one, two, and takes its cover from
  // the first.
  expect(playlist).toMatchObject({ title: 'Mine', songIds: [`${one.id}`, `${two.id}`], coverArt: 'one.jpg' });
  feature({ type: 'playlist', id: playlist.id });
  expect(featured()?.playlist).toBe(playlist);
  two.status = 'delisted';
  useCareer({ ...state });
  expect(tracksOn(playlist)).toHaveLength(1);
});
