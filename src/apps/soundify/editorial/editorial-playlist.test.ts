/*
 * Checks how an editorial playlist is filled and summed up. A small chart world with 40 industry
 * songs is built before each test, with streams and ages that follow from a song's place, so the
 * expected order can be worked out by hand.
 */
import { beforeEach, expect, it } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { CHART_DATA, emptyChartWorld, replaceChartWorld } from '../../../core/chart-world';
import { state } from '../../../core/state';
import { editorialPlaylistWith, editorialTracks, playingTime, savesOf } from './editorial-playlist';

beforeEach(() => {
  replaceChartWorld(emptyChartWorld());
  useCareer(career({ week: 20, genre: 'Jazz' }));
  // Song 39 is the biggest with 39 * 300 = 11,700 streams. The weeks run 0, 1, 2, 3 and start
  // again.
  CHART_DATA.songs = Array.from({ length: 40 }, (_, place) => ({
    id: `npc_song_${place}`,
    title: `Song ${place}`,
    artist: 'Somebody',
    weeklyStreams: place * 300,
    weeksOnChart: place % 4,
  })) as never;
});

const titlesOn = (id: string) => editorialTracks(id).tracks.map(({ title }) => title);

it("puts the player's songs in front of the industry's and counts those an editor took", () => {
  state.songs = [
    song({ title: 'by itself', genre: 'Jazz', releasedWeek: 2 }),
    song({ title: 'placed', genre: 'Metal', releasedWeek: 2, playlists: ['discover', 'hits'] }),
    song({ title: 'coming', status: 'scheduled', playlists: ['discover', 'hits'] }),
  ];
  // The placed song leads although it comes second in the state and its genre is another. The
  // scheduled one is left out.
  expect(titlesOn('discover').slice(0, 2)).toEqual(['placed', 'by itself']);
  expect(editorialTracks('discover')).toMatchObject({ placed: 1, tracks: { length: 25 } });
  expect(titlesOn('hits').slice(0, 2)).toEqual(['placed', 'Song 39']);
  // The newest songs first, then the biggest. Songs without any week on the charts count as old.
  expect(titlesOn('friday').slice(0, 2)).toEqual(['Song 37', 'Song 33']);

  // Thirty own songs exceed the usual 25. None is cut, and no industry song is added.
  state.songs = Array.from({ length: 30 }, () => song({ playlists: ['hits'] }));
  expect(editorialTracks('hits')).toMatchObject({ placed: 30, tracks: { length: 30 } });
});

it('sums up what is on it', () => {
  const { tracks } = editorialTracks('hits');
  // Song 39 and Song 38 lead the list, and their streams divided by 300 give 39 and 38.
  expect(savesOf(editorialPlaylistWith('hits')!, tracks.slice(0, 2))).toBe(25_000 + 3_200 * 90 + 39 + 38);
  // 185 seconds round to 3 minutes, and 25 songs of 3 minutes make 75.
  expect(playingTime(tracks.map((track) => ({ ...track, seconds: 185 })))).toBe('1h 15m');
});
