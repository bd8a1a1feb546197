/*
 * Checks the rules of a route with venues from the catalogue: what the way costs, which dates
 * clash, what acts are paid, how a batch of dates is generated and how played ones are summed up.
 * The cases share a helper for dates, one act and one request, and change them by spreading, so
 * the shared objects stay as they are.
 */
import { expect, it } from 'vitest';
import type { TourStop } from '../../../core/record/tour-stop';
import { tourVenues, venueWithId } from '../venues/venue-catalogue';
import { generate } from './generate';
import { nightIn } from './planned-stop';
import { recap } from './recap';
import { conflicts, contractCost, newConflicts, route } from './route';

const CITIES = { London: 'wembley', Glasgow: 'ovo_hydro', Paris: 'olympia', Tokyo: 'tokyo_dome' };
/**
 * The fields come last, so they can replace what the venue gives.
 */
const on = (city: keyof typeof CITIES, week: number, fields: Partial<TourStop> = {}) => ({
  ...nightIn(venueWithId(CITIES[city])!, week),
  ...fields,
});

it('prices the way between cities, countries and regions', () => {
  // Tokyo is given first but played last. London and Glasgow share week 10 and keep their given
  // order, since sorting is stable.
  const way = route([on('Tokyo', 13), on('London', 10), on('Glasgow', 10), on('Paris', 11)]);
  // The first date has no way before it. Glasgow is another city, Paris another country and Tokyo
  // another region, and the largest difference alone sets the price.
  expect(way.map(({ stop, cost }) => [stop.city, cost])).toEqual([
    ['London', 0],
    ['Glasgow', 2_500],
    ['Paris', 8_000],
    ['Tokyo', 20_000],
  ]);
});

const act = { name: 'Juno', fee: 100, role: 'opening' as const, fans: 0, buzz: 0, unavailableWeeks: [11] };

it.each([
  ['a week between regions', [on('Paris', 11), on('Tokyo', 13)], []],
  [
    'no week between regions',
    [on('Paris', 11), on('Tokyo', 12)],
    ['Leave a full travel/rest week between regions.'],
  ],
  ['three shows in a week', [1, 2, 3].map(() => on('Paris', 9)), ['At most two shows per game week.']],
  [
    'two, and one that was played',
    [9, 9].map((week) => on('Paris', week)).concat(on('Paris', 9, { performed: true })),
    [],
  ],
  ['dates that older careers never had', [0, 0, 0].map((week) => on('Paris', week)), []],
])('knows whether %s can be played', (_, dates, reasons) => {
  // Three crowded dates give the same reason three times, and it's listed once.
  expect(conflicts(dates)).toEqual(reasons);
});

it('counts an act only where it plays', () => {
  const dates = [on('London', 11), on('Paris', 11), on('Paris', 12, { status: 'cancelled' })];
  // The first act plays both dates of week 11 for 200, and the French one plays Paris for 100. The
  // cancelled date costs nothing.
  expect(contractCost([act, { ...act, countryId: 'FR' }], dates)).toBe(300);
  expect(conflicts(dates, [{ ...act, countryId: 'JP' }])).toEqual([]);
  expect(conflicts(dates, [act])).toEqual(['Juno is unavailable in game week 11']);
});

it('lets a crowded old tour grow elsewhere', () => {
  const old = [1, 2, 3].map(() => on('Paris', 9));
  // The reason was there before the change, so it's dropped.
  expect(newConflicts(old, [...old, on('Paris', 10)])).toEqual([]);
});

const halls = (...countries: string[]) =>
  tourVenues.filter(({ type, countryId }) => type === 'club' && countries.includes(countryId));
const wish = {
  startWeek: 5,
  venues: halls('NL'),
  existing: [],
  artists: [],
  percent: 100,
  showsPerWeek: 2,
  restEvery: 6,
};

it('plays the venues in turn, by country, city and name', () => {
  // Turned round, to show that the order of the request doesn't matter.
  const venues = halls('GB', 'DE', 'FR').slice(0, 10).toReversed();
  const played = generate({ ...wish, venues, count: 30 }).map(({ venueId }) => venueId);
  expect(new Set(played.slice(0, 10)).size).toBe(10);
  expect(played).toEqual([...played.slice(0, 10), ...played.slice(0, 10), ...played.slice(0, 10)]);
  expect(venueWithId(played[0])!.countryId).toBe('DE');
});

it('rests after so many weeks on tour', () => {
  const weeks = generate({ ...wish, count: 6, showsPerWeek: 1, restEvery: 4 }).map(
    (date) => date.scheduledWeek,
  );
  // Four weeks on tour, 5 to 8, then week 9 is free.
  expect(weeks).toEqual([5, 6, 7, 8, 10, 11]);
});

it('travels from region to region with a free week, around what is booked', () => {
  const existing = [on('Paris', 5), on('Paris', 5)];
  const found = generate({ ...wish, venues: halls('FR', 'JP'), existing, count: 20, percent: 50 });
  expect(conflicts([...existing, ...found])).toEqual([]);
  // Week 5 already has its two shows.
  expect(found[0]!.scheduledWeek).toBeGreaterThan(5);
  expect(found[0]!.maxCapacity).toBe(Math.floor(found[0]!.venueCapacity / 2));
  expect(new Set(found.map(({ regionId }) => regionId))).toEqual(new Set(['AS', 'EU']));
});

// In the second row, 101 booked dates and 100 new ones make 201, one above the limit.
it.each([
  [{ count: 101 }, 'Choose between 1 and 100 shows per batch.'],
  [
    { count: 100, existing: Array.from({ length: 101 }, () => on('Paris', 1, { status: 'cancelled' })) },
    'Maximum 200 booked dates per tour, including cancelled dates.',
  ],
  [{ count: 1, startWeek: 0 }, 'Choose a valid starting game week.'],
  [{ count: 1, venues: [] }, 'No venues match your countries and venue type.'],
])('refuses a route of %o', (change, message) => {
  expect(() => generate({ ...wish, ...change })).toThrow(message);
});

it('sums up what was played', () => {
  const played = on('Paris', 3, {
    status: 'completed',
    ticketsSold: 500,
    netEarnings: 4_000,
    reviewScore: 80,
  });
  // London isn't played and adds neither a show nor seats. There's no ledger, so 4,000 comes from
  // `netEarnings`, and 4,000 - 1,500 leaves 2,500.
  expect(recap({ upfrontCost: 1_500, schedule: [played, on('London', 4)] })).toMatchObject({
    shows: 1,
    profit: 2_500,
    sellThrough: 0.25,
    best: played,
    hasMissingLedgers: true,
  });
});
