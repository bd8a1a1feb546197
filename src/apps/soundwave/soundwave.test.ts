/*
 * Pins down the figures that SoundWave derives for its pages, from wave heights to running times.
 * Where a tested function reads the career instead of an argument, useCareer has to put one in
 * place first.
 */
import { expect, it, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { noStreams } from '../../core/record/streams';
import { followedHere, followersHere, playsOnAlbum, playsOnPage, runningTime, songsOn } from './plays';
import { mirrorOf, waveOf } from './wave';

test('the wave of a song depends on its id alone', () => {
  const heights = waveOf(1).slice(0, 10);
  expect(heights).toEqual([50, 55, 41, 29, 29, 25, 12, 11, 29, 44]);
  expect(heights.map(mirrorOf)).toEqual([17, 19, 14, 10, 10, 8, 4, 3, 10, 15]);
  // The two sines swing by 0.56 at most, so heights run from floor(7.56) = 7 to floor(56.84) = 56,
  // however large the id.
  const all = waveOf(1_736_176_800_200);
  expect([Math.min(...all) >= 7, Math.max(...all) <= 56]).toEqual([true, true]);
});

// Followers are 80% of the fans, rounded down: 99 fans make 79.2, so 79.
it.each([
  [0, 0, 0],
  [99, 79, 0],
  [100, 80, 1],
  [150_000, 120_000, 4],
  [1e13, 8e12, 10],
])('an artist with %i fans has %i followers and follows %i people', (fans, followers, followed) => {
  useCareer(career({ fans }));
  expect([followersHere(), followedHere()]).toEqual([followers, followed]);
});

it('divides the streams of a song that no service has counted, and leaves a counted zero', () => {
  const [uncounted, unheard] = [
    song({ streams: 1_000 }),
    song({ streams: 1_000, platStreams: { ...noStreams(), spotify: 1_000 } }),
  ];
  expect([uncounted, uncounted, unheard].map(playsOnPage)).toEqual([120, 120, 0]);
  // This is 12% of the 2,000 streams of both songs, not the 120 + 0 that their pages show.
  expect(playsOnAlbum([uncounted, unheard])).toBe(240);
});

it('lists the songs of an album by their numbers, and those without one last', () => {
  const { id, ...album } = project();
  const songs = [2, undefined, 1].map((trackNumber) => song({ project: id, trackNumber }));
  // The unreleased song belongs to the album too, but must not be listed.
  useCareer(career({ songs: [...songs, song({ project: id, status: 'unreleased' })] }));
  expect(songsOn({ id, ...album })).toEqual([songs[2], songs[0], songs[1]]);
});

// Each song counts as 3:30. From an hour on, only whole minutes are shown: 19 songs make 66:30,
// which becomes 1:07:00.
it.each([
  [0, '00:00'],
  [1, '03:30'],
  [17, '59:30'],
  [18, '1:03:00'],
  [19, '1:07:00'],
  [50, '2:55:00'],
])('%i songs last %s', (songs, time) => expect(runningTime(songs)).toBe(time));
