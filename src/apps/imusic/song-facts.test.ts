import { expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { albumLength, iMusicCollabLine, iMusicRatingCount, songSeconds } from './song-facts';

it('tells the same length and ratings of a song every time', () => {
  const lengths = [{ id: 0 }, { id: 1 }, { id: 1, durationSeconds: 180 }];
  expect(lengths.map((fields) => songSeconds({ quality: 50, ...fields }))).toEqual([297, 148, 180]);
  expect([song(), song({ streams: 1e6, itunesBuys: 8_000 })].map(iMusicRatingCount)).toEqual([5, 262]);
});

it.each([
  [3_599, '59 min'],
  [3_670, '1 hr 1 min'],
  [7_230, '2 hr 0 min'],
])('%i seconds of music are %s', (durationSeconds, length) => {
  expect(albumLength([{ durationSeconds }])).toBe(length);
});

it('names the guests of a song', () => {
  const collabs = ['Nico', 'Odette'].map((name) => ({ name, price: 1 }));
  expect(iMusicCollabLine({ collabs })).toBe(' (feat. Nico, Odette)');
  expect(iMusicCollabLine({ collabs, collabArtist: { name: 'Femzo' } })).toBe(' (feat. Femzo)');
  expect(iMusicCollabLine({ collabs: [] })).toBe('');
});
