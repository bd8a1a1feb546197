import { expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { iMusicRatingCount } from './song-facts';

it('counts the ratings of a song', () => {
  expect([song(), song({ streams: 1e6, itunesBuys: 8_000 })].map(iMusicRatingCount)).toEqual([5, 262]);
});
