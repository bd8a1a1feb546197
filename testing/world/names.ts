/*
 * Keeps the word lists of the invented world and joins them into song titles, artist names and
 * cover paths. A draw is an index into a list, so adding or reordering words changes what the same
 * seed gives.
 */
import type { Dice } from './dice';

const FIRST =
  'Glass Late Paper Velvet Slow Neon Borrowed Golden Salt Hollow Electric Midnight Quiet Crooked Silver Orchid Second Broken Tender Sunday Copper Distant Paper-Thin Burning Secret Winter'.split(
    ' ',
  );
const SECOND =
  'Tide Motel Cuts Harbor Lightning Static Sun Hour Letters Parade Customs Garden Skyline Engine Ghost Summer Mirror Hotel Weather Avenue Satellite Bruise Promise Radio Fever Machine'.split(
    ' ',
  );
/**
 * Each of the nine places is equally likely, so a repeated entry comes up more often. The written
 * endings bring their own leading space, because `title` adds none.
 */
const ENDINGS = [
  '',
  '',
  '',
  '',
  ' (Interlude)',
  ' Pt. II',
  ' at Dawn',
  ' Without You',
  ' (For Everyone I Left in the City)',
];

const GIVEN = 'Juno Kofi Mira Ren Zola Ash Ines Tomas Wren Idris Lotte Santo Nia Pavel Oona Cass'.split(' ');
const FAMILY = 'Vale Brandt Solen Itoh Kay Okafor Marsh Delacourt Reyes Lindqvist Amari Holt'.split(' ');

export const GENRES = ['Pop', 'R&B', 'Hip Hop', 'Rock', 'Electronic', 'Indie', 'Latin', 'Afrobeats'];
export const COUNTRIES = 'US UK NG ZA BR FR DE JP KR IN MX CA AU ES IT NL SE'.split(' ');
export const CITIES = 'London Lagos Berlin Tokyo Austin Lisbon Seoul Toronto Accra Oslo Lima Milan'.split(
  ' ',
);

/** The 192 invented artists of the charts. */
export const ARTISTS = GIVEN.flatMap((given) => FAMILY.map((family) => `${given} ${family}`));

export const title = ({ pick }: Dice): string => `${pick(FIRST)} ${pick(SECOND)}${pick(ENDINGS)}`;

export const shippedCover = ({ whole }: Dice): string => `assets/charts/charts(${whole(1, 32)}).jpg`;
