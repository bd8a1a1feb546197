/*
 * Checks the filtering, the wording of a date's standing and the naming of dates against one small
 * schedule. Its stops are out of order and cover the awkward cases: overdue, played in another
 * week than planned, cancelled, and without a week or status.
 */
import { expect, test } from 'vitest';
import { career, useCareer } from '../../../../testing/careers';
import type { TourStop } from '../../../core/record/tour-stop';
import { showDate } from '../route/tour-date';
import { type DateFilter, datesShown, standingOf } from './dates-shown';

const NOW = 10;
/**
 * The city doubles as the id, and all stops share one venue, so a search can only tell them apart
 * by city.
 */
const stop = (city: string, scheduledWeek: number, fields: Partial<TourStop> = {}): TourStop => ({
  id: city,
  city,
  venue: 'Great Hall',
  countryId: 'GB',
  maxCapacity: 100,
  scheduledWeek,
  status: 'scheduled',
  ...fields,
});
const DATES = [
  stop('Barcelona', 12, { countryId: 'ES' }),
  stop('Leeds', 10),
  stop('York', 9, { status: 'completed', showWeek: 10 }),
  stop('Hull', 8),
  stop('Bath', 11, { status: 'cancelled' }),
  stop('Anywhere', 0, { status: undefined }),
];

// York is planned for week 9 but was played in week 10, so it counts as this week. The search is
// trimmed and ignores case: " LON " finds Barcelona.
test.each<[Partial<DateFilter>, string[]]>([
  [{ tab: 'week' }, ['Anywhere', 'Hull', 'York', 'Leeds']],
  [{ tab: 'upcoming' }, ['Anywhere', 'Hull', 'Leeds', 'Barcelona']],
  [{ tab: 'completed' }, ['York']],
  [{ tab: 'cancelled' }, ['Bath']],
  [{ country: 'ES' }, ['Barcelona']],
  [{ search: ' LON ' }, ['Barcelona']],
])('the dates of %o', (wish, cities) => {
  const filter = { tab: 'all', country: '', search: '', ...wish } as const;
  expect(datesShown(DATES, filter, NOW).map(({ city }) => city)).toEqual(cities);
});

test('each date says where it stands', () => {
  expect(DATES.map((date) => standingOf(date, NOW))).toEqual([
    'Upcoming · Legacy booking',
    'Due this week · Legacy booking',
    'Performed',
    'Overdue · Legacy booking',
    'Cancelled',
    'Due this week · Legacy booking',
  ]);
});

test('dates are named by month and week, as far as they are known', () => {
  useCareer(career({ week: NOW, date: new Date(2021, 2, 10) }));
  expect(showDate(stop('Leeds', NOW + 1, { calendar: { year: 2021, month: 2, week: 3 } }))).toEqual({
    top: 'MARCH',
    day: 'WK 3',
    long: 'MARCH · WK 3 · 2021',
  });
  // Week 0 without a calendar entry stands for a date whose week is not known.
  expect(showDate(stop('Anywhere', 0)).long).toBe('Unrecorded game week');
});
