import { expect, it } from 'vitest';
import { albumLength, songSeconds } from './song-length';

it('tells the same length of a song every time', () => {
  const lengths = [{ id: 0 }, { id: 1 }, { id: 1, durationSeconds: 180 }];
  expect(lengths.map((fields) => songSeconds({ quality: 50, ...fields }))).toEqual([297, 148, 180]);
});

it.each([
  [3_599, '59 min'],
  [3_670, '1 hr 1 min'],
  [7_230, '2 hr 0 min'],
])('%i seconds of music are %s', (durationSeconds, length) => {
  expect(albumLength([{ durationSeconds }])).toBe(length);
});
