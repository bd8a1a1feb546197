import { expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { iMusicCollabLine, iMusicRatingCount, iMusicSongDuration, iMusicSongPrice } from './song-facts';

it('tells the same length, price and ratings of a song every time', () => {
  expect([0, 1].map((id) => iMusicSongDuration({ id, quality: 50 }))).toEqual(['4:57', '2:28']);
  expect(
    [song({ quality: 79, peakRank: 11 }), song({ quality: 40, peakRank: 10 }), song({ quality: 40 })].map(
      iMusicSongPrice,
    ),
  ).toEqual(['$0.99', '$1.29', '$0.69']);
  expect([song(), song({ streams: 1e6, itunesBuys: 8_000 })].map(iMusicRatingCount)).toEqual([5, 262]);
});

it('names the guests of a song', () => {
  const collabs = ['Nico', 'Odette'].map((name) => ({ name, price: 1 }));
  expect(iMusicCollabLine({ collabs })).toBe(' (feat. Nico, Odette)');
  expect(iMusicCollabLine({ collabs, collabArtist: { name: 'Femzo' } })).toBe(' (feat. Femzo)');
  expect(iMusicCollabLine({ collabs: [] })).toBe('');
});
