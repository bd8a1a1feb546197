/*
 * Expects five ratings for a default song and 26 with 900,000 streams and two buyers.
 */
import { expect, it } from 'vitest';
import { song } from '../../../testing/careers';
import { iMusicRatingCount } from './song-facts';

it('counts the ratings of a song', () => {
  expect([song(), song({ streams: 900_000, itunesBuys: 2 })].map(iMusicRatingCount)).toEqual([5, 26]);
});
