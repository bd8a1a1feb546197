/**
 * Holds the word lists from which scouting draws names and genres at random. The type demands at
 * least one entry, so emptying a list is a type error.
 */
type Pool = readonly [string, ...string[]];

export const FIRST_NAMES: Pool = [
  'Amara',
  'Caleb',
  'Dina',
  'Elias',
  'Farah',
  'Jonah',
  'Keira',
  'Luca',
  'Malik',
  'Noor',
  'Owen',
  'Priya',
  'Rosa',
  'Silas',
  'Tessa',
];

export const LAST_NAMES: Pool = [
  'Adeyemi',
  'Barlow',
  'Castellan',
  'Dorsey',
  'Ekström',
  'Farrow',
  'Haddad',
  'Ibarra',
  'Kessler',
  'Lindqvist',
  'Marlowe',
  'Okonjo',
  'Pereira',
  'Sandoval',
  'Whitlock',
];

export const GENRES: Pool = ['Hip-Hop', 'R&B', 'Pop', 'Afrobeats', 'Alternative', 'Trap', 'Drill', 'Indie'];
