import type { TourVenue } from '../venues/venue';
import { distanceBetween } from '../venues/venue-catalogue';

export type Place = Pick<TourVenue, 'city' | 'countryId' | 'regionId'>;

/**
 * Added to the distance in degrees for crossing a border, so that a route finishes one country or region before the
 * next.
 */
const ABROAD = 90;
const OVERSEAS = 1_000;

export function wayBetween(from: Place, to: Place): number {
  const border = from.regionId !== to.regionId ? OVERSEAS : from.countryId !== to.countryId ? ABROAD : 0;
  return distanceBetween(from.city, to.city) + border;
}

/** Sorts places into a short route: always the nearest one next, without crossing its own way. */
export function inTravelOrder<Stop extends Place>(places: readonly Stop[], from: Place): Stop[] {
  const left = new Set(places);
  const way: Stop[] = [];
  while (left.size > 0) {
    const here = way.at(-1) ?? from;
    const next = [...left].reduce((best, place) =>
      wayBetween(here, place) < wayBetween(here, best) ? place : best,
    );
    left.delete(next);
    way.push(next);
  }
  return untangled(way, from);
}

/** Reverses parts of the route wherever that makes it shorter. A show at home stays first. */
function untangled<Stop extends Place>(way: Stop[], from: Place): Stop[] {
  const isHomeFirst = way[0]?.city === from.city;
  for (let first = isHomeFirst ? 1 : 0; first < way.length - 1; first++) {
    for (let last = first + 1; last < way.length; last++) {
      const [before, after] = [way[first - 1] ?? from, way[last + 1]];
      const length = (start: Place, end: Place) =>
        wayBetween(before, start) + (after ? wayBetween(end, after) : 0);
      const saved = length(way[first]!, way[last]!) - length(way[last]!, way[first]!);
      if (saved < 0.001) continue;
      const turned = way.slice(first, last + 1).reverse();
      return untangled(way.toSpliced(first, turned.length, ...turned), from);
    }
  }
  return way;
}
