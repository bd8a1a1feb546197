import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { nightIn, planned } from '../route/planned-stop';
import { SHOWS_A_WEEK } from '../route/route';
import { audienceOf } from '../sell-week';
import type { TourVenue } from '../venues/venue';
import { distanceBetween, regionOf, tourCities, tourCountry, tourVenues } from '../venues/venue-catalogue';
import { fairSections, type ScaleId, TOUR_SCALES } from './choices.data';
import { outlook, type TourOutlook } from './outlook';
import type { TourDraft } from './plan';
import { quote } from './quote';

const SONGS = 12;
const NIGHTS: Readonly<Record<ScaleId, number>> = { small: 3, theater: 5, arena: 8, stadium: 10 };
/** In degrees: whoever lives that close comes anyway. */
const SAME_PEOPLE = 1;
/** A border counts as a long way. */
const ABROAD = 90;
/** By then most of those who want to come have a ticket. */
const SALE_WEEKS = 6;

/** A whole tour as somebody with the player's name and means would plan it. */
export function proposePlan(format: TourDraft['format'] = 'headline'): TourDraft {
  const plan: TourDraft = {
    title: likelyTitle(),
    cover: null,
    format,
    reach: 'regional',
    partner: '',
    scale: 'small',
    transport: 'van',
    production: 'basic',
    staff: [],
    saleWeeks: SALE_WEEKS,
    autoRun: false,
    setlistName: 'Main Set',
    setlistOrder: likelySet(),
    stops: [],
    ticketTiers: fairSections('small'),
    lineup: [],
    merchItemIds: [],
    step: 1,
    rehearsalLevel: 0,
    rehearsalCost: 0,
  };
  return { ...plan, ...bestHouses(plan) };
}

/** Houses of the size that is likely to leave most, among those that the player can pay. */
export function bestHouses(plan: TourDraft): Partial<TourDraft> {
  const ways = (Object.keys(TOUR_SCALES) as ScaleId[]).map((scale) => inHouses(plan, scale));
  const sensible = ways.filter(
    (way) => way.stops.length >= FEWEST_NIGHTS && quote(way).total <= state.cash && isFilled(outlook(way)),
  );
  const result = (way: TourDraft) => outlook(way).net - quote(way).total;
  const best = sensible.reduce((first, way) => (result(way) > result(first) ? way : first), ways[0]!);
  const { scale, transport, ticketTiers, stops, reach } = best;
  return { scale, transport, ticketTiers, stops, reach };
}

/** Less is no tour. */
const FEWEST_NIGHTS = 3;

/** Nobody likes to play to empty rows. */
const isFilled = ({ sold, seats }: TourOutlook): boolean => sold >= seats / 2;

function inHouses(plan: TourDraft, scale: ScaleId): TourDraft {
  const way = {
    ...plan,
    scale,
    transport: scale === 'small' ? 'van' : 'bus',
    ticketTiers: fairSections(scale),
  };
  return { ...way, ...likelyRoute(way) };
}

const likelyTitle = (): string => {
  const album = state.projects.find(isReleased);
  return `${album?.title || state.name || 'Live'} Tour`;
};

/** The songs that people know, the best known last. */
function likelySet(): number[] {
  const known = state.songs
    .filter(isReleased)
    .sort((one, other) => count(other.streams) - count(one.streams));
  return known
    .slice(0, SONGS)
    .reverse()
    .map(({ id }) => id);
}

/** A few nights near home, or as many as the player can pay. */
export function likelyRoute(plan: TourDraft): Pick<TourDraft, 'stops' | 'reach'> {
  const way = wayFromHome(hallsFor(plan.scale));
  const nights = NIGHTS[plan.scale];
  const halls =
    plan.format === 'residency' ? Array.from({ length: nights }, () => way[0]!) : way.slice(0, nights);
  const first = state.week + plan.saleWeeks;
  const stops = halls.map((hall, index) => planned(nightIn(hall, first + Math.floor(index / SHOWS_A_WEEK))));
  while (stops.length > 1 && quote({ ...plan, stops }).total > state.cash) stops.pop();
  const isAtHome = new Set(stops.map(({ countryId }) => countryId)).size === 1;
  return { stops, reach: isAtHome ? 'national' : 'regional' };
}

/** In each city the hall that the player's audience fills best. */
function hallsFor(scale: ScaleId): TourVenue[] {
  const misfit = ({ cap }: TourVenue) => Math.abs(cap - audienceOf(state.fans));
  const inCity = new Map<string, TourVenue>();
  for (const hall of tourVenues) {
    if (hall.type !== TOUR_SCALES[scale].type) continue;
    const best = inCity.get(hall.city);
    if (!best || misfit(hall) < misfit(best)) inCity.set(hall.city, hall);
  }
  return tourCities.flatMap((city) => inCity.get(city) ?? []);
}

/** From the first city of the player's country always on to the next one that lies closest. */
function wayFromHome(halls: readonly TourVenue[]): TourVenue[] {
  const home = tourCountry(state.country);
  const region = regionOf(home);
  const start =
    halls.find(({ countryId }) => countryId === home) ?? halls.find(({ regionId }) => regionId === region);
  const way = [start ?? halls[0]!];
  const left = new Set(halls.filter((hall) => hall.regionId === way[0]!.regionId && hall !== way[0]));
  while (left.size > 0) {
    const here = way.at(-1)!;
    const distance = (hall: TourVenue) =>
      distanceBetween(here.city, hall.city) + (hall.countryId === here.countryId ? 0 : ABROAD);
    const next = [...left].reduce((best, hall) => (distance(hall) < distance(best) ? hall : best));
    left.delete(next);
    if (distance(next) > SAME_PEOPLE) way.push(next);
  }
  return way;
}
