/*
 * Tests the catalogue together with what is built on it: albums, playlists, saved pages and the
 * queue. All of them read shared state, so a test first sets a career with `useCareer`, and the
 * chart is put back to the same three songs before each one. Most results are compared as titles
 * joined in order, which checks choice and order at once. The queue outlives single calls, so in
 * its tests each step starts from where the last one ended.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { setChance } from '../../core/chance';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartSong } from '../../core/record/chart';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { displayRevision } from '../../shell/revision';
import { albumTracks } from './album-tracks';
import { newSongs } from './catalogue';
import { collectionWith, toggleSaved } from './collections/collection';
import { playlistsOf } from './editorials';
import './record';
import { browse, current, next, play, playSong, queue, shuffle, toggle } from './queue';

/**
 * Songs of the industry that differ only in title and weeks on the chart. Their 900 streams come
 * out as 180 on Tunix, the number that tests below expect. The cast is needed because only some
 * fields of a `ChartSong` are filled.
 */
const rival = (title: string, weeksOnChart: number) =>
  ({ id: `npc ${title}`, title, artist: 'Zed', weeksOnChart, weeklyStreams: 50, streams: 900 }) as ChartSong;

/**
 * `join` without an argument puts commas between the titles.
 */
const titles = (tracks: readonly { title: string }[]) => tracks.map(({ title }) => title).join();

// The weeks are out of order on purpose of the sorting: by release it is Y, Z, X.
beforeEach(() =>
  replaceChartWorld({ ...emptyChartWorld(), songs: [rival('X', 9), rival('Y', 2), rival('Z', 5)] }),
);

it('lets new songs of others and of the player take turns', () => {
  // In week 20 the weeks on the chart give release weeks of 11 for X, 18 for Y and 15 for Z. Two
  // songs of the player allow two turns, others first: Y, New, Z, Old. X is left over and goes to
  // the end.
  useCareer(career({ week: 20, songs: [song({ title: 'Old' }), song({ title: 'New', releasedWeek: 20 })] }));
  expect(titles(newSongs())).toBe('Y,New,Z,Old,X');
});

it("shows songs of the player's label on the chart as they are in the catalogue", () => {
  // Without an `id` the song needs another key to be found by. The test takes the id from the
  // chart's track and opens the song's page with it, so both places have to agree on that key.
  replaceChartWorld({
    ...emptyChartWorld(),
    songs: [{ ...rival('Ours', 2), id: undefined, labelOwned: true, labelRelId: 'p7' }],
  });
  useCareer(career());
  const [track] = collectionWith('chart:Global')!.tracks;
  expect(track).toMatchObject({ title: 'Ours', streams: 180 });
  expect(collectionWith(`song:${track!.id}`, track!.onlyOn)).toMatchObject({ line: '180 Tunix streams' });
});

// Covers a genre with a playlist of its own beside a broader one, a genre that has none, and songs
// without a genre. The last two rows differ only in the artist, and so do their playlists.
it.each([
  ['Trap', 'Zed', 'hiphop,trap'],
  ['Afropop', 'Zed', 'pop,afropop'],
  ['Country', 'Zed', ''],
  ['', 'abc', 'pop'],
  ['', '', 'rnb'],
])('finds the playlists of %s by %s', (genre, artist, ids) => {
  const found = playlistsOf({ genre, artist, id: 'npc_song_0' });
  expect(found.map(({ id }) => id).join()).toBe(ids);
});

it('plays a whole album: the original before its extended edition, and other artists of the label last', () => {
  // The fields both guests share; title and streams are added for each.
  const guest = { artist: 'Ida', quality: 50, img: '', kind: 'theirs' as const, order: 0, weeklyStreams: 0 };
  // The deluxe edition points to this album through `parentId`, which is how the two are read as
  // one list.
  const original = project({ status: 'released', title: 'Tides' });
  const deluxe = project({
    status: 'released',
    isDeluxe: true,
    parentId: original.id,
    labelTracks: [
      { ...guest, title: 'First guest', streams: 500 },
      { ...guest, title: 'Second guest', streams: 900 },
    ],
  });
  const track = (title: string, album: number, fields: Partial<Song> = {}) =>
    song({ title, project: album, ...fields });
  // Two stands before One, so the right order can only come from the track numbers. Bonus has
  // number 1 as well, but on the deluxe edition, and must not move in front of the original's
  // songs.
  const songs = [
    track('Two', original.id, { trackNumber: 2 }),
    track('One', original.id, { trackNumber: 1 }),
    track('Refused', original.id, { trackNumber: 3, status: 'unreleased' }),
    track('Bonus', deluxe.id, { trackNumber: 1 }),
  ];
  useCareer(career({ songs, projects: [original, deluxe] }));
  // Four songs of the player and two guests, so index 5 below is the second guest. Its 900 streams
  // give the 180 on its page, where the first guest's 500 would not.
  const tracks = albumTracks(deluxe);
  expect(titles(tracks)).toBe('One,Two,Refused,Bonus,First guest,Second guest');

  // Guests have no song of their own, but a tap plays the right one and opens it.
  browse(tracks);
  playSong(tracks[5]!);
  expect(current()?.title).toBe('Second guest');
  const { id, onlyOn } = tracks[5]!;
  expect(collectionWith(`song:${id}`, onlyOn)).toMatchObject({
    title: 'Second guest',
    line: '180 Tunix streams',
  });
});

it('lists the same songs as essentials and on the station, whatever albums are called essential', () => {
  // The career names this album as essential, but the pages are expected to list songs.
  const album = project({ status: 'released' });
  // Deep cut comes first in the career and isn't released by itself, yet it is listed, behind the
  // song with more streams.
  const songs = [
    song({ title: 'Deep cut', project: album.id, status: 'unreleased' }),
    song({ title: 'Hit', streams: 9_000 }),
  ];
  useCareer(career({ songs, projects: [album], tunixEssentials: [album.id] }));
  // One expectation for both keys keeps the two pages from drifting apart.
  for (const key of ['mix:station', 'mix:essentials']) {
    expect(titles(collectionWith(key)!.tracks)).toBe('Hit,Deep cut');
  }
});

it('adds a page to the library, and removes it', () => {
  const page = recordPage();
  useCareer(career());
  // The chart is toggled twice, so it is added and taken away again, and only the playlist stays
  // saved. The last two messages belong to these two calls.
  for (const key of ['playlist:jazz', 'chart:Nigeria', 'chart:Nigeria']) toggleSaved(key);
  expect(state.tunixSavedCollections).toEqual(['playlist:jazz']);
  expect(page.toasts.slice(-2).map(({ message }) => message)).toEqual([
    'Added to your library',
    'Removed from your library',
  ]);
});

it('plays a list round and round, from any song, in its order', () => {
  const page = recordPage();
  useCareer(career());
  // Four calls with nothing queued: three of them answer with a message, and none makes a song
  // current.
  toggle();
  play([]);
  shuffle([]);
  next();
  expect([page.toasts.length, current()]).toEqual([3, undefined]);

  useCareer(career({ week: 20 }));
  const list = newSongs();
  // A fixed chance makes the shuffle predictable: 0.99 picks the last of three songs, X. The queue
  // itself keeps the order Y, Z, X, so shuffling only chooses where to start.
  setChance(() => 0.99);
  shuffle(list);
  // Put back at once, or later throws would use the fixed number too.
  setChance(Math.random);
  expect([titles(queue.value.tracks), current()?.title]).toEqual(['Y,Z,X', 'X']);
  // Pauses, so that the next line shows two things: X is last, so the queue goes round to Y, and
  // moving on doesn't start a paused queue.
  toggle();
  next();
  expect([current()?.title, queue.value.isPlaying]).toEqual(['Y', false]);

  // A new career leaves no song current, though nothing has cleared the queue by hand.
  useCareer(career());
  expect(current()).toBeUndefined();
});

it('leaves out songs that are taken down while they play, and calls the others as they are called now', () => {
  const [one, two, three] = ['One', 'Two', 'Three'].map((title) => song({ title }));
  const songs = [one!, two!, three!];
  // Changes the song in place, as the game's own objects are shared, and raises the revision so
  // that values kept until a change are worked out again.
  const change = (changed: Song, fields: Partial<Song>) => {
    Object.assign(changed, fields);
    displayRevision.set(displayRevision.value + 1);
  };
  useCareer(career({ songs }));
  toggle();
  // One was playing, so the queue has to move to Two without a call of `next`.
  change(one!, { status: 'delisted' });
  expect(current()?.title).toBe('Two');
  next();
  // Renamed while it is current: the queue must show the title of now, not the one it was queued
  // with.
  change(three!, { title: 'Third' });
  expect(current()?.title).toBe('Third');
  // From the last song the queue goes round, and passes over One, which is gone, to Two.
  next();
  expect(current()?.title).toBe('Two');
  // With no song left to move to, nothing is current, and the search for one has to end.
  for (const each of songs) change(each, { status: 'delisted' });
  expect(current()).toBeUndefined();
});
