/*
 * Checks the finished catalogue as it is built from the real data tables, without any mocks. The
 * tests guard what stored bookings and the tour screens rely on: halls in every home country,
 * unique ids and places, stable ids and readable country names.
 */
import { expect, it } from 'vitest';
import { COUNTRY_DATA } from '../../../data/countries';
import { countryName, tourVenues, venueWithId } from './venue-catalogue';

it('has a club and a theatre wherever an artist can be at home', () => {
  // COUNTRY_DATA says UK where venues say GB, hence the translation. Gaps are collected as texts
  // such as "UK club", so a failure names each of them.
  const missing = Object.keys(COUNTRY_DATA).flatMap((home) =>
    ['club', 'theater']
      .filter(
        (type) =>
          !tourVenues.some((hall) => hall.countryId === (home === 'UK' ? 'GB' : home) && hall.type === type),
      )
      .map((type) => `${home} ${type}`),
  );
  expect(missing).toEqual([]);
});

it('has every place once, with a region and a size', () => {
  const ids = tourVenues.map(({ id }) => id);
  // Lower case, because the catalogue also ignores case when it compares names.
  const places = tourVenues.map(({ name, city }) => `${name}, ${city}`.toLowerCase());
  expect(new Set(ids).size).toBe(ids.length);
  expect(new Set(places).size).toBe(places.length);
  // Comparing the faulty venues with an empty list makes a failure show which ones they are.
  expect(tourVenues.filter((hall) => !(hall.regionId && hall.cap > 0 && hall.extraCost > 0))).toEqual([]);
});

it.each([
  // These venues have been renamed. Earlier bookings must still find them.
  ['mb_arena', { name: 'Spree Arena', cap: 17_000, extraCost: 68_000, countryId: 'DE' }],
  ['foro_sol', { name: 'Foro Magdalena', regionId: 'NA' }],
  ['wembley', { name: 'Wembley Stadium', extraCost: 360_000, countryId: 'GB' }],
  ['tokyo_dome', { extraCost: 220_000 }],
  ['o2_london', { name: 'Greenwich Dome' }],
  ['verified-the-o2', { city: 'London', cap: 20_000 }],
  ['stade_france', { city: 'Paris' }],
  ['verified-stade-de-france', { city: 'Saint-Denis', countryId: 'FR' }],
  ['london-club', { cap: 600, extraCost: 2_400 }],
  ['msg', { name: 'Midtown Garden', cap: 20_000 }],
  ['house_blues', { name: 'The Blue Kitchen', city: 'Chicago' }],
  ['catalog-small-the-fillmore', { city: 'San Francisco', extraCost: 3_600, type: 'club' }],
  ['catalog-small-9-30-club', { name: 'The Curfew' }],
  ['catalog-small-terminal-5', { name: 'Pier Fifty-Six' }],
  ['catalog-theater-radio-city-music-hall', { name: 'Sixth Avenue Music Hall', cap: 6_000 }],
  ['catalog-arena-scotiabank-arena', { countryId: 'CA', regionId: 'NA' }],
])('knows %s', (id, facts) => {
  expect(venueWithId(id)).toMatchObject(facts);
});

it('names countries as the charts do, the United Kingdom by its standard code', () => {
  // QQ is in neither table of names and so comes back unchanged.
  expect(['GB', 'HK', 'US', 'QQ'].map(countryName)).toEqual([
    'United Kingdom',
    'Hong Kong',
    'United States',
    'QQ',
  ]);
});
