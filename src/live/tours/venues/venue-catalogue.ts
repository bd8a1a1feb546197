/*
 * Merges the venue tables into one list while the module loads, and answers lookups by id and
 * country from it. The sources are added in a fixed order, and the first one to bring a hall
 * decides its id. The constants above tourVenues must stay there, since building the list already
 * uses them.
 */
import { COUNTRY_DATA } from '../../../data/countries';
import { REGION_OF, TOUR_CITIES } from './cities.data';
import { FAMOUS_VENUES, REAL_VENUES, VERIFIED_VENUES } from './famous-venues.data';
import type { RegionId, TourVenue, VenueType } from './venue';

const isNamed = ({ name }: TourVenue, names: readonly string[]): boolean =>
  names.some((each) => each.toLowerCase() === name.toLowerCase());

/** "São Paulo" as "sao-paulo". Booked shows are stored with the ids of their halls, so this must never change. */
const slug = (name: string): string =>
  name
    .normalize('NFKD')
    .replace(/[\u0300-\u036f]/g, '')
    .toLowerCase()
    .replace(/[^a-z0-9]+/g, '-');

const CITIES = new Map(TOUR_CITIES.map((city) => [city[0], city]));

/** All venues that a tour can book, without duplicates. */
export const tourVenues: readonly TourVenue[] = buildCatalogue();

const byId = new Map(tourVenues.map((venue) => [venue.id, venue]));

export const venueWithId = (id: string | undefined): TourVenue | undefined => byId.get(id ?? '');

const onCharts = (code: string) => COUNTRY_DATA[code === 'GB' ? 'UK' : code];
const OTHER_NAMES: Readonly<Record<string, string>> = { HK: 'Hong Kong', CZ: 'Czechia' };

/** Unknown codes are returned as they are. */
export const countryName = (code: string): string => onCharts(code)?.name ?? OTHER_NAMES[code] ?? code;

export function regionOf(country: string): RegionId {
  return REGION_OF[country] as RegionId;
}

/** All countries with a venue, sorted by name. */
export const tourCountries: readonly string[] = [
  ...new Set(tourVenues.map(({ countryId }) => countryId)),
].sort((one, other) => countryName(one).localeCompare(countryName(other), 'en'));

function buildCatalogue(): TourVenue[] {
  const venues: TourVenue[] = [];
  const add = (id: string, name: string, city: string, cap: number, extraCost: number, type: VenueType) => {
    const countryId = CITIES.get(city)?.[1];
    // A city outside TOUR_CITIES has no country, so its hall is left out silently.
    if (!countryId || venues.some((known) => known.city === city && isNamed(known, [name]))) return;
    const regionId = regionOf(countryId);
    venues.push({ id, name, city, countryId, regionId, type, cap, extraCost });
  };

  for (const venue of FAMOUS_VENUES) add(...venue);
  for (const [city, , club, theatre] of TOUR_CITIES) {
    if (club) add(`${slug(city)}-club`, club[0], city, club[1], 4 * club[1], 'club');
    if (theatre) add(`${slug(city)}-theater`, theatre[0], city, theatre[1], 4 * theatre[1], 'theater');
  }
  for (const [scale, halls] of Object.entries(REAL_VENUES)) {
    // Every scale except small is already the name of a venue type.
    const type = scale === 'small' ? 'club' : (scale as VenueType);
    for (const [name, city, cap, firstName = name] of halls) {
      // The id is made of the first name, so a renamed hall keeps it: Pier Fifty-Six is still
      // catalog-small-terminal-5. Clubs cost three dollars a seat, so 1,200 seats make 3,600.
      add(`catalog-${scale}-${slug(firstName)}`, name, city, cap, cap * (type === 'club' ? 3 : 4), type);
    }
  }

  for (const { id, name, city, type, seats, basis, source } of VERIFIED_VENUES) {
    const known = venues.find((venue) => venue.city === city && isNamed(venue, [name]));
    // For an added hall, at(-1) below relies on this call having appended it, which requires a
    // city from TOUR_CITIES.
    if (!known) add(id, name, city, seats, 4 * seats, type);
    // An existing venue keeps its id, so that earlier bookings still find it.
    const venue = known ?? venues.at(-1)!;
    // This also replaces the rent of a famous venue.
    Object.assign(venue, { name, type, cap: seats, extraCost: 4 * seats, capacityBasis: basis, source });
  }
  return venues;
}
