import { state } from '../../../core/state';
import { TOUR_SCALES } from '../draft/choices.data';
import type { TourVenue, VenueType } from '../venues/venue';
import { distanceBetween, homeCity, regionOf, tourCountry, tourVenues } from '../venues/venue-catalogue';
import { anchorOf, type BookingTarget, openCountries } from './target';

/** How many shows each city has. People only come to one of them. */
function nightsByCity({ dates }: Pick<BookingTarget, 'dates'>): Map<string, number> {
  const nights = new Map<string, number>();
  for (const { city, status } of dates) {
    if (status !== 'cancelled') nights.set(city, (nights.get(city) ?? 0) + 1);
  }
  return nights;
}

/** Venues in new cities first, one for each city, then those in cities with one show, and so on. */
export function freshFirst(halls: readonly TourVenue[], target: Pick<BookingTarget, 'dates'>): TourVenue[] {
  const nights = nightsByCity(target);
  const before = new Map<TourVenue, number>();
  for (const hall of halls) {
    const seen = nights.get(hall.city) ?? 0;
    before.set(hall, seen);
    nights.set(hall.city, seen + 1);
  }
  return halls.toSorted((one, other) => before.get(one)! - before.get(other)!);
}

const SMALLER: readonly VenueType[] = ['stadium', 'arena', 'theater', 'club'];

/** A venue type, and the countries to look for such venues. */
export interface Way {
  type: VenueType;
  countries: string[];
}

/**
 * Where additional shows would find new people: in venues of the usual size, as near as possible, or in smaller ones.
 * The type with the most new cities comes first.
 */
export function waysOn(target: BookingTarget, count: number): Way[] {
  const size = TOUR_SCALES[target.scale]?.type ?? 'arena';
  const home = anchorOf(target)?.countryId ?? tourCountry(state.country);
  if (target.dates.length === 0) return [{ type: size, countries: [home] }];
  const seen = nightsByCity(target);
  const last = target.dates.at(-1)!.city;
  const near = openCountries(target)
    .filter((country) => target.reach === 'world' || regionOf(country) === regionOf(home))
    .toSorted((one, other) => far(one) - far(other));
  const ways = SMALLER.slice(SMALLER.indexOf(size)).map((type) => {
    const countries: string[] = [];
    let cities = 0;
    for (const country of near) {
      const fresh = new Set(
        tourVenues
          .filter((hall) => hall.type === type && hall.countryId === country && !seen.has(hall.city))
          .map(({ city }) => city),
      ).size;
      if (fresh === 0 || cities >= count) continue;
      countries.push(country);
      cities += fresh;
    }
    // If there are too few new cities, some shows will be second nights. Spread them over many countries.
    const all = near.filter((country) =>
      tourVenues.some((hall) => hall.type === type && hall.countryId === country),
    );
    const open = cities >= count ? countries : all;
    return { type, countries: open.length > 0 ? open : [home], cities: Math.min(cities, count) };
  });
  return ways.toSorted((one, other) => other.cities - one.cities);

  /** The player's own country counts as near, however large it is. */
  function far(country: string): number {
    return country === home ? -1 : distanceBetween(last, homeCity(country).city);
  }
}
