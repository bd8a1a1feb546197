import { beforeEach, expect, test } from 'vitest';
import { career, recordPage, useCareer } from '../../../../testing/careers';
import { tourOnSale } from '../../../../testing/tours';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { type DateFilter, datesShown, isOver, standingOf } from './dates-shown';

const NOW = 10;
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
  expect(DATES.filter((date) => isOver(date, NOW + 2)).map(({ city }) => city)).toEqual(['York', 'Bath']);
});

let tour: Tour;
beforeEach(() => {
  recordPage();
  useCareer(career({ week: NOW, fans: 50_000, buzz: 400 }));
  tour = tourOnSale({
    scale: 'small',
    seats: 500,
    price: 20,
    saleWeeks: 2,
    dates: 2,
    fields: { autoRun: false },
  });
  state.tour = tour;
});
