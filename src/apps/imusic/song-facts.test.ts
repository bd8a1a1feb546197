import { expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { iMusicCollabLine, iMusicRatingCount } from './song-facts';

it('counts the ratings of a song', () => {
  expect([song(), song({ streams: 1e6, itunesBuys: 8_000 })].map(iMusicRatingCount)).toEqual([5, 262]);
});

it('names the guests of a song', () => {
  const collabs = ['Nico', 'Odette'].map((name) => ({ name, price: 1 }));
  expect(iMusicCollabLine({ collabs })).toBe(' (feat. Nico, Odette)');
  expect(iMusicCollabLine({ collabs, collabArtist: { name: 'Femzo' } })).toBe(' (feat. Femzo)');
  expect(iMusicCollabLine({ collabs: [] })).toBe('');
});
