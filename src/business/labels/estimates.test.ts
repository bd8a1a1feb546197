/*
 * Pins down the rounding in the estimates with figures worked out by hand. Both tests load a
 * made-up career and then read the results.
 */
import { expect, it } from 'vitest';
import { career, song, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { estimate360, lifetimeEstimate, weeklyEstimate, worthOf } from './estimates';

// The unreleased song adds nothing, and week 0 counts as week 1.
it('counts all streams of a song as those of one week while it is new', () => {
  const songs = [
    song({ streams: 1_000_000, releasedWeek: 20 }),
    song({ streams: 1_000_000, releasedWeek: 10 }),
    song({ streams: 1_900_000, releasedWeek: 0 }),
    song({ streams: 1_000_000, status: 'unreleased' }),
  ];
  useCareer(career({ week: 20, songs }));
  // Weekly: 4,000 + 400 (1,000,000 over 10 weeks) + 400 (1,900,000 over 19 weeks).
  expect([weeklyEstimate(), lifetimeEstimate(), worthOf(songs[0]!)]).toEqual([4_800, 15_600, 4_000]);
});

// 1,003 gives 200 and 502 gives 100, but 1,505 together gives 301, one more than the parts.
it('rounds a fifth of merch and of the tour down, each and together', () => {
  const merch = [{ revenue: 1_000 }, { revenue: 3 }] as never;
  useCareer(career({ merch }));
  Object.assign(state.tour, { active: true, earnings: 502 });
  expect(estimate360()).toEqual({ merch: 200, tour: 100, total: 301 });
});
