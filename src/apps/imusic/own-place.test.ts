/*
 * Checks that a guest verse takes part in the store's ranking but stays out of the player's own
 * list.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import { ownPlaces, placeOf } from './own-place';

it("knows the place of a guest verse, but doesn't count it as the player's", () => {
  replaceChartWorld(emptyChartWorld());
  const verse = song({ guestFeature: true, mainArtist: 'Zia', weeklyStreams: 900 });
  const mine = song({ weeklyStreams: 800 });
  useCareer(career({ songs: [mine, verse] }));
  // With 900 weekly streams the verse stands above the player's song with 800.
  expect([placeOf(verse), placeOf(mine)]).toEqual([1, 2]);
  expect(ownPlaces().map(({ row }) => row.id)).toEqual([mine.id]);
});
