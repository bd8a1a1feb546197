import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { nightAt } from '../route/planned-stop';
import { SHOWS_A_WEEK } from '../route/route';
import type { TourVenue } from '../venues/venue';
import { distanceBetween, regionOf, tourCities, tourCountry, tourVenues } from '../venues/venue-catalogue';
import { fairSections, type ScaleId, TOUR_SCALES } from './choices.data';
import type { TourDraft } from './plan';
import { quote } from './quote';

const SONGS = 12;
const NIGHTS = 3;
/** How many fans it takes for one who comes. */
const FANS_A_SEAT = 20;
/** In degrees: whoever lives that close comes anyway. */
const SAME_PEOPLE = 1;
/** A border counts as a long way. */
const ABROAD = 90;
/** Weeks in which tickets are sold before the first night that is proposed. */
const WEEKS_AHEAD = 4;

/** A whole tour as somebody with the player's name and means would plan it. */
export function proposePlan(format: TourDraft['format'] = 'headline'): TourDraft {
  const scale = likelyScale();
  const plan: TourDraft = {
    title: likelyTitle(),
    cover: null,
    format,
    reach: 'regional',
    partner: '',
    scale,
    transport: scale === 'small' ? 'van' : 'bus',
    production: 'basic',
    staff: [],
    saleWeeks: 2,
    autoRun: false,
    setlistName: 'Main Set',
    setlistOrder: likelySet(),
    stops: [],
    ticketTiers: fairSections(scale),
    lineup: [],
    merchItemIds: [],
    step: 1,
    rehearsalLevel: 0,
    rehearsalCost: 0,
  };
  return { ...plan, ...likelyRoute(plan) };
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

/** Fans that it takes to fill such halls. */
const FANS: readonly (readonly [scale: ScaleId, fans: number])[] = [
  ['stadium', 10_000_000],
  ['arena', 1_000_000],
  ['theater', 50_000],
];

const likelyScale = (): ScaleId => FANS.find(([, fans]) => count(state.fans) >= fans)?.[0] ?? 'small';

/** Three nights near home, or as many as the player can pay. */
export function likelyRoute(plan: TourDraft): Pick<TourDraft, 'stops' | 'reach'> {
  const way = wayFromHome(hallsFor(plan.scale));
  const halls =
    plan.format === 'residency' ? Array.from({ length: NIGHTS }, () => way[0]!) : way.slice(0, NIGHTS);
  const first = state.week + Math.max(WEEKS_AHEAD, plan.saleWeeks);
  const stops = halls.map((hall, index) => nightAt(hall, first + Math.floor(index / SHOWS_A_WEEK)));
  while (stops.length > 1 && quote({ ...plan, stops }).total > state.cash) stops.pop();
  const isAtHome = new Set(stops.map(({ countryId }) => countryId)).size === 1;
  return { stops, reach: isAtHome ? 'national' : 'regional' };
}

/** In each city the hall that the player's audience fills best. */
function hallsFor(scale: ScaleId): TourVenue[] {
  const misfit = ({ cap }: TourVenue) => Math.abs(cap - count(state.fans) / FANS_A_SEAT);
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
