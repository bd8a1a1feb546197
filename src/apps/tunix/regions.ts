import { theCountry } from '../../core/format';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { hueOf } from '../../ui/initials';

/** A part of the world with a chart of its own. */
export interface Region {
  /** Stored in the player's library. */
  key: string;
  name: string;
  colour: string;
  /** The code of the country. Missing for the whole world. */
  country?: string;
}

/** A region as it stands after "in". */
export const inWords = ({ country, name }: Region): string => (country ? theCountry(name) : 'the world');

export const GLOBAL: Region = { key: 'Global', name: 'Global', colour: '#ef3348' };

/** The countries that everybody sees first. */
const GREAT: readonly Region[] = [
  { key: 'USA', country: 'US', name: 'United States', colour: '#555acb' },
  { key: 'UK', country: 'UK', name: 'United Kingdom', colour: '#844d78' },
  { key: 'Nigeria', country: 'NG', name: 'Nigeria', colour: '#148b5e' },
  { key: 'Canada', country: 'CA', name: 'Canada', colour: '#c65369' },
  { key: 'Australia', country: 'AU', name: 'Australia', colour: '#537aab' },
  { key: 'South Africa', country: 'ZA', name: 'South Africa', colour: '#bd7e32' },
];

const OTHERS: readonly Region[] = Object.entries(COUNTRY_DATA)
  .filter(([code]) => !GREAT.some(({ country }) => country === code))
  .map(([country, { name }]) => ({ key: name, country, name, colour: `hsl(${hueOf(name)} 40% 42%)` }))
  .sort((one, other) => one.name.localeCompare(other.name));

const COUNTRIES = [...GREAT, ...OTHERS];

export const regionWith = (key: string): Region | undefined =>
  [GLOBAL, ...COUNTRIES].find((region) => region.key === key);

/** The charts on the front pages: the world, the player's own country, and the great markets. */
export const mainRegions = (): Region[] => [GLOBAL, ...withHomeFirst(GREAT)];

/** Every country with a chart. The player's own comes first. */
export const homeFirst = (): Region[] => withHomeFirst(COUNTRIES);

function withHomeFirst(regions: readonly Region[]): Region[] {
  const home = COUNTRIES.find(({ country }) => country === state.country);
  return [...new Set(home ? [home, ...regions] : regions)];
}
