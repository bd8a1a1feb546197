/*
 * Checks the growth, release date and split by service that songSnapshot works out, and that
 * shareSong rejects an unknown song.
 */
import { beforeEach, expect, test } from 'vitest';
import { career, song, useCareer } from '../../../../testing/careers';
import { noStreams } from '../../../core/record/streams';
import { Refusal } from '../../../core/refusal';
import { growthOn } from '../../../imaging/cards/song-card';
import { shareSong, songSnapshot } from './song-snapshot';

beforeEach(() => {
  useCareer(career({ name: 'Neon Tide 2', week: 12, date: new Date(2024, 2, 19) }));
});

// Without a count for the week before, this week's count stands in for it and the change is 0. A
// stored 0 gives the default of 100 percent instead.
test.each([
  [1500, 1000, '+50.00%'],
  [900, 1000, '-10.00%'],
  [500, 0, '+100.00%'],
  [0, 0, '+0.00%'],
  [500, undefined, '+0.00%'],
])('%d streams after %s are a change of %s', (weeklyStreams, prevWeeklyStreams, change) => {
  expect(growthOn(songSnapshot(song({ weeklyStreams, prevWeeklyStreams })))).toBe(change);
});

// Week 10 is two weeks before the career's week 12, so March 19 becomes March 5.
test.each([
  [{ releasedWeek: 10 }, 'Mar 5, 2024'],
  [{ releasedWeek: null, releaseDate: 'Spring 2019' }, 'Spring 2019'],
  [{ releasedWeek: null }, '—'],
])('%j came out on %s', (fields, released) => {
  expect(songSnapshot(song(fields)).released).toBe(released);
});

test('a service has its part of the streams, as the song itself is spread', () => {
  const track = song({
    streams: 1000,
    weeklyStreams: 100,
    platStreams: { ...noStreams(), spotify: 300, tidal: 100, youtube: 9_000 },
  });
  // 300 of the 400 streams on spotify and tidal make 750 of 1000, so the 9,000 of youtube stay out
  // of the split.
  expect(songSnapshot(track, 'spotify')).toMatchObject({ platform: 'Soundify', lifetime: 750, thisWeek: 46 });
  expect(songSnapshot(track, 'apple')).toMatchObject({ lifetime: 0, thisWeek: 24 });
  // An unknown service falls back to the total.
  expect(songSnapshot(track, 'myspace')).toMatchObject({ platform: 'Total', lifetime: 1000, thisWeek: 100 });
});

test('a song that is gone is refused', async () => {
  await expect(shareSong({ id: 99 })).rejects.toThrow(Refusal);
});
