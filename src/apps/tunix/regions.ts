/** A part of the world with a chart of its own. */
export interface Region {
  /** Stored in the player's library. */
  key: string;
  name: string;
  colour: string;
  /** The code of the country. Missing for the whole world. */
  country?: string;
}

export const GLOBAL: Region = { key: 'Global', name: 'Global', colour: '#ef3348' };

export const COUNTRIES: readonly Region[] = [
  { key: 'USA', country: 'US', name: 'United States', colour: '#555acb' },
  { key: 'UK', country: 'UK', name: 'United Kingdom', colour: '#844d78' },
  { key: 'Nigeria', country: 'NG', name: 'Nigeria', colour: '#148b5e' },
  { key: 'Canada', country: 'CA', name: 'Canada', colour: '#c65369' },
  { key: 'Australia', country: 'AU', name: 'Australia', colour: '#537aab' },
  { key: 'South Africa', country: 'ZA', name: 'South Africa', colour: '#bd7e32' },
];

export const REGIONS: readonly Region[] = [GLOBAL, ...COUNTRIES];
