/*
 * Checks the weekly figures against careers that are built from nothing but running totals of
 * views.
 */
import { expect, it } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import { weeklyGains, weeklyHours, weeklySubscribers } from './figures';

/** A career with these total views of the channel at the end of each week. */
const afterWeeks = (...views: number[]) =>
  useCareer(
    career({
      ytAnalyticsHistory: views.map((total, week) => ({
        week,
        views: total,
        revenue: total / 1_000,
        subs: 40,
      })),
    }),
  );
const values = (points: { value: number }[]) => points.map(({ value }) => value);

it.each([
  ['before the first week', [], []],
  ['after the first, which has nothing before it', [500], [500]],
  ['when videos were deleted', [500, 900, 300, 1_300], [400, 0, 1_000]],
  [
    'for the last eight weeks alone',
    [0, 0, 0, 0, 100, 300, 600, 1_000, 1_500, 2_100, 2_800, 3_600],
    [200, 300, 400, 500, 600, 700, 800],
  ],
])('counts the views of each week %s', (_when, totals, gains) => {
  // For example, the totals 500, 900, 300 and 1,300 give 400, then 0 instead of -600, then 1,000.
  afterWeeks(...totals);
  expect(values(weeklyGains('views'))).toEqual(gains);
  // Subscribers need no earlier week to compare with, so twelve weeks give eight points here but
  // seven gains above.
  expect(weeklySubscribers()).toHaveLength(Math.min(8, totals.length));
});

it('counts a little more than three minutes a view', () => {
  // Week 0 serves only for comparison. The gain of 1,000 views makes 3,200 minutes, which is 53.3
  // hours, rounded down.
  afterWeeks(0, 1_000);
  expect(weeklyHours()).toEqual([{ week: 1, value: 53 }]);
});
