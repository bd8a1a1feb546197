import { formatNumber } from '../../../core/format';
import type { TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { sumOf } from '../tickets/cents';
import { placeOfCity } from '../venues/venue-catalogue';

const EARTH = 6_371;
const RAD = Math.PI / 180;
const MILE = 1.609;
/** Countries that use miles. */
const IN_MILES = new Set(['US', 'UK', 'LR']);

/** The distance by air. 0 if a city no longer exists. */
export function kilometres(one: string, other: string): number {
  const [here, there] = [placeOfCity(one), placeOfCity(other)];
  if (!here || !there) return 0;
  const half = (from: number, to: number) => Math.sin(((to - from) * RAD) / 2) ** 2;
  const part =
    half(here.latitude, there.latitude) +
    Math.cos(here.latitude * RAD) * Math.cos(there.latitude * RAD) * half(here.longitude, there.longitude);
  return 2 * EARTH * Math.asin(Math.sqrt(part));
}

/** The distance as text, in miles or kilometres depending on the player's country: "190 miles". */
export function asWay(km: number): string {
  const isInMiles = IN_MILES.has(state.country ?? '');
  const way = isInMiles ? km / MILE : km;
  const rounded = way < 100 ? Math.round(way) : Math.round(way / 10) * 10;
  return `${formatNumber(rounded)} ${isInMiles ? 'miles' : 'km'}`;
}

/** In the order in which they are played. */
export const inOrder = <Stop extends TourStop>(dates: readonly Stop[]): Stop[] =>
  dates
    .filter(({ status }) => status !== 'cancelled')
    .sort((one, other) => one.scheduledWeek - other.scheduledWeek);

/** The distance from the show before, for each date. */
export function waysTo(dates: readonly TourStop[]): Map<string, number> {
  const route = inOrder(dates);
  return new Map(
    route.map(({ id, city }, place) => [id, place > 0 ? kilometres(route[place - 1]!.city, city) : 0]),
  );
}

/** A summary of the route: "1,200 miles through 5 cities and 2 countries". */
export function journeyOf(dates: readonly TourStop[]): string {
  const way = sumOf([...waysTo(dates).values()], (km) => km);
  const cities = new Set(inOrder(dates).map(({ city }) => city)).size;
  const countries = new Set(inOrder(dates).flatMap(({ countryId }) => countryId ?? [])).size;
  if (cities < 2) return '';
  return countries > 1
    ? `${asWay(way)} through ${cities} cities in ${countries} countries`
    : `${asWay(way)} through ${cities} cities`;
}
