/*
 * Tests the country search, its order, and what a move changes in the career. The move is checked
 * through `state` and the recorded toasts.
 */
import { expect, it } from 'vitest';
import { career, recordPage, useCareer } from '../../../testing/careers';
import { state } from '../../core/state';
import { findCountries, relocate } from './home-country';

it.each([
  ['ivo', ['Côte d’Ivoire']],
  // The search looks at names, not codes: "US" is not part of "United States".
  [' US ', ['Australia', 'Austria']],
])('finds countries by "%s"', (query, names) => {
  expect(findCountries(query).map(({ name }) => name)).toEqual(names);
});

it('finds a country by what is said of it', () => {
  // No country has "home" in its name, so Japan can only be found through its second line.
  const lineOf = (code: string) => (code === 'JP' ? 'Top 50 songs · YOUR HOME MARKET' : 'Top 50 songs');
  expect(findCountries('home', lineOf).map(({ code }) => code)).toEqual(['JP']);
});

it('lists every country by its name', () => {
  const names = findCountries('').map(({ name }) => name);
  expect(names).toHaveLength(62);
  expect(names).toEqual([...names].sort(new Intl.Collator().compare));
});

it('moves the career and keeps the fans it has there', () => {
  const page = recordPage();
  useCareer(career({ country: 'US', week: 9, regionalFans: { JP: 40 } }));
  // Japan keeps its 40 fans, while Ghana and the Netherlands start at 0 because they had no entry.
  relocate('JP');
  relocate('GH');
  relocate('NL');
  // Each object inherits `constructor`, so a plain lookup would find something. `Object.hasOwn`
  // turns it away: the country stays NL and no fourth toast appears.
  relocate('constructor');
  expect(state).toMatchObject({
    country: 'NL',
    countryChangedWeek: 9,
    regionalFans: { JP: 40, GH: 0, NL: 0 },
  });
  expect(page.toasts.map(({ message }) => message)).toEqual([
    'Your career is now based in Japan.',
    'Your career is now based in Ghana.',
    'Your career is now based in Netherlands.',
  ]);
});
