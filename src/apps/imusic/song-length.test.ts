/*
 * Checks the computed song lengths and how their sum is written for an album.
 */
import { expect, it } from 'vitest';
import { albumLength, songSeconds } from './song-length';

// Id 1 with quality 50 gives the seed 57, so 60 * 2 + 748 % 60 = 148, and durationSeconds doesn't
// change it.
it('tells the same length of a song every time, whatever the song says', () => {
  const lengths = [{ id: 0 }, { id: 1 }, { id: 1, durationSeconds: 180 }];
  expect(lengths.map((fields) => songSeconds({ quality: 50, ...fields }))).toEqual([297, 148, 148]);
});

// 25 songs make 3700 seconds, which is 61 whole minutes; the remaining 40 seconds are dropped.
it.each([
  [24, '59 min'],
  [25, '1 hr 1 min'],
  [49, '2 hr 0 min'],
])('%i songs of 148 seconds last %s', (songs, length) => {
  expect(albumLength(Array.from({ length: songs }, () => ({ id: 1, quality: 50 })))).toBe(length);
});
