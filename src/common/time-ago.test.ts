/*
 * Checks the ages at the limits between weeks, months and years.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../testing/careers';
import { timeAgo } from './time-ago';

test('a week of the game is as long ago as its months and years say', () => {
  useCareer(career({ week: 200 }));
  // Ages round down: 95 weeks are 23 months of four weeks, so still 1 year.
  const ages = [-1, 0, 1, 3, 4, 7, 8, 47, 48, 95, 96].map((weeks) => timeAgo(200 - weeks));
  expect(ages).toEqual([
    'Just now',
    'Just now',
    '1 week ago',
    '3 weeks ago',
    '1 month ago',
    '1 month ago',
    '2 months ago',
    '11 months ago',
    '1 year ago',
    '1 year ago',
    '2 years ago',
  ]);
});
