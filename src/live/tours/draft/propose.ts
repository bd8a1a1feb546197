import { count } from '../../../core/numbers';
import { plainTitle } from '../../../core/record/edition-title';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TourLineupAct } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { isThere } from '../merch-stand';
import { generate } from '../route/generate';
import { inTravelOrder, type Place, wayBetween } from '../route/travel-order';
import type { ScaleId } from '../scales';
import { audienceOfBill, headlinersOn, partOfGate } from '../shared-bill';
import type { TourVenue } from '../venues/venue';
import { distanceBetween, homeCity, tourCountry, tourVenues } from '../venues/venue-catalogue';
import { fairSections, TOUR_SCALES } from './choices.data';
import type { TourDraft } from './draft';
import { reachOf, withStops } from './nights';
import { outlook, type TourOutlook } from './outlook';
import { quote } from './quote';

const SONGS = 12;
const NIGHTS: Readonly<Record<ScaleId, number>> = { small: 3, theater: 5, arena: 8, stadium: 10 };
/** A tour needs at least this many shows. */
const FEWEST_NIGHTS = 3;
/** A promo run only has a few shows, wherever they are. */
const nightsOf = ({ format }: TourDraft, scale: ScaleId): number =>
  format === 'promo' ? FEWEST_NIGHTS : NIGHTS[scale];
/** In degrees: cities this close share their audience. */
const SAME_PEOPLE = 1;
/** In degrees: the detour that is worth making to avoid cities of the last tours. */
const SEEN_LATELY = 20;
/** The weeks of ticket sales before the first show. */
const SALE_WEEKS = 6;

/** As many products as a merch stand has room for. */
const MOST_PRODUCTS = 8;

/** Suggests a whole tour that suits the player's fame and money. */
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
    merchItemIds: state.merch
      .filter(isThere)
      .slice(0, MOST_PRODUCTS)
      .map(({ id }) => String(id)),
    step: 1,
    rehearsalLevel: 0,
    rehearsalCost: 0,
  };
  return { ...plan, ...bestHouses(plan) };
}

/** Finds the size of venue with the highest expected profit that the player can afford. */
export function bestHouses(plan: TourDraft): Partial<TourDraft> {
  const larger = (['theater', 'arena', 'stadium'] as const).map((scale) => inHouses(plan, scale));
  const sensible = larger.filter(
    (way) => way.stops.length >= FEWEST_NIGHTS && quote(way).total <= state.cash && isFilled(outlook(way)),
  );
  const { scale, transport, production, ticketTiers, stops, reach } = bestOf([inClubs(plan), ...sensible]);
  return { scale, transport, production, ticketTiers, stops, reach, isProposed: true };
}

/**
 * The plan with another lineup. If the number of headliners changes, the size of the venues is suggested again, unless
 * the player has chosen dates themselves.
 */
export function withLineup(before: TourDraft, lineup: TourLineupAct[]): TourDraft {
  const plan = { ...before, lineup };
  if (!plan.isProposed || headlinersOn(lineup).length === headlinersOn(before.lineup).length) return plan;
  const moved = proposedAgain(plan);
  return moved.stops.length >= FEWEST_NIGHTS && resultOf(moved) > resultOf(plan) ? moved : plan;
}

/** The plan with newly suggested dates. Equipment that the player has chosen stays. */
export function proposedAgain(plan: TourDraft): TourDraft {
  const { stops = [], reach = plan.reach, transport, production } = bestHouses(plan);
  const equipment = isEquippedAsProposed(plan) && { transport, production };
  return { ...withStops(plan, stops), ...equipment, reach, isProposed: true } as TourDraft;
}

const isEquippedAsProposed = ({ scale, transport, production }: TourDraft): boolean =>
  [PLAIN, { ...PLAIN, ...GRAND[scale] }].some(
    (way) => way.transport === transport && way.production === production,
  );

/** The plan with the player as the only headliner. Null if that is so already. */
export function onOwnTop(plan: TourDraft): TourDraft | null {
  const others = headlinersOn(plan.lineup);
  if (others.length === 0) return null;
  const lineup = plan.lineup.filter((act) => !others.includes(act));
  return { ...withLineup(plan, lineup), format: 'headline', partner: '' };
}

/** The expected profit of a plan. */
export const resultOf = (plan: TourDraft): number => outlook(plan).net - quote(plan).total;

/** Small losses don't count, because merch or a little luck can make up for them. */
export const isLoss = (result: number, cost: number): boolean => result < -cost / 20;

const bestOf = (ways: readonly TourDraft[]): TourDraft =>
  ways.reduce((best, way) => (resultOf(way) > resultOf(best) ? way : best));

/** The number of shows, and of cities for them. */
const CLUB_TOURS = [
  [3, 3],
  [4, 2],
  [3, 2],
  [3, 1],
  [2, 1],
  [1, 1],
] as const;

/**
 * Finds the largest club tour without a loss. For an unknown artist, travelling to another city can cost more than a
 * show there brings.
 */
function inClubs(plan: TourDraft): TourDraft {
  const ways = CLUB_TOURS.map(([nights, cities]) => inHouses(plan, 'small', nights, cities));
  const pays = (way: TourDraft) => !isLoss(resultOf(way), quote(way).total);
  return ways.find((way) => way.stops.length >= FEWEST_NIGHTS && pays(way)) ?? bestOf(ways);
}

/** The usual rent for a seat in dollars. */
const A_SEAT = 4;

/** Most of the seats would be sold. */
const isFilled = ({ sold, seats }: TourOutlook): boolean => sold >= seats / 2;

function inHouses(
  plan: TourDraft,
  scale: ScaleId,
  nights = nightsOf(plan, scale),
  cities = nights,
): TourDraft {
  const way = { ...plan, ...PLAIN, scale, ticketTiers: fairSections(scale) };
  const planned = { ...way, ...likelyRoute(way, nights, cities) };
  const grand = { ...planned, ...GRAND[scale] };
  // If the player only gets a part of the ticket income, an expensive production isn't worth it.
  return partOfGate(plan) === 1 && quote(grand).total < state.cash / 2 ? grand : planned;
}

const PLAIN = { transport: 'van', production: 'basic' } as const;
/** Expensive equipment for each size of venue, for players who can easily afford it. Beyond a bus, travel adds little. */
const GRAND: Readonly<Record<ScaleId, Partial<TourDraft>>> = {
  small: {},
  theater: { transport: 'bus' },
  arena: { transport: 'bus', production: 'pyro' },
  stadium: { transport: 'bus', production: 'screens' },
};

/** Named after the latest album or, if there was such a tour before, after a well-known song. */
function likelyTitle(): string {
  const album = state.projects.find((project) => isReleased(project) && !project.isLiveAlbum);
  const titles = [album?.title || state.name || 'Live', ...bestKnown().map(({ title }) => title)].map(
    (title) => {
      const about = plainTitle(title);
      return / Tour$/.test(about) ? about : `${about} Tour`;
    },
  );
  const isFree = (title: string) => state.tourHistory.every(({ name }) => name !== title);
  return titles.find(isFree) ?? `${titles[0]} ${state.date.getFullYear()}`;
}

const bestKnown = (): Song[] =>
  state.songs.filter(isReleased).sort((one, other) => count(other.streams) - count(one.streams));

/** A setlist of the best-known songs, with the best one at the end. */
function likelySet(): number[] {
  return bestKnown()
    .slice(0, SONGS)
    .reverse()
    .map(({ id }) => id);
}

/** Suggests a few shows near home, or as many as the player can afford. */
function likelyRoute(plan: TourDraft, nights: number, cities: number): Pick<TourDraft, 'stops' | 'reach'> {
  const home = homeCity(tourCountry(state.country));
  const places = plan.format === 'residency' ? 1 : cities;
  const venues = nearHome(hallsFor(plan, nights / places), home, plan.scale).slice(0, places);
  // If there are fewer cities than planned, reduce the number of shows instead of repeating cities.
  const count = Math.min(nights, Math.ceil((venues.length * nights) / places));
  const stops = generate({ venues, count, startWeek: state.week + plan.saleWeeks, from: home });
  while (stops.length > 1 && quote({ ...plan, stops }).total > state.cash) stops.pop();
  return { stops, reach: reachOf(stops) };
}

/** For each city, the venue whose size fits the player's audience best and whose rent they can afford. */
function hallsFor(plan: TourDraft, nights: number): TourVenue[] {
  const { scale, lineup } = plan;
  const seats = Math.min(
    audienceOfBill(lineup) / nights,
    state.cash / FEWEST_NIGHTS / A_SEAT / partOfGate(plan),
  );
  const misfit = ({ cap }: TourVenue) => Math.abs(cap - seats);
  const inCity = new Map<string, TourVenue>();
  for (const hall of tourVenues) {
    if (hall.type !== TOUR_SCALES[scale].type) continue;
    const best = inCity.get(hall.city);
    if (!best || misfit(hall) < misfit(best)) inCity.set(hall.city, hall);
  }
  return [...inCity.values()];
}

/**
 * Sorts venues by distance, one for each area. Only stars go overseas, or artists who have no venue at home or have just
 * played them all.
 */
function nearHome(halls: readonly TourVenue[], home: Place, scale: ScaleId): TourVenue[] {
  const apart: TourVenue[] = [];
  const seen = new Set(
    state.tourHistory.slice(0, 2).flatMap(({ schedule }) => schedule.map(({ city }) => city)),
  );
  const far = (hall: TourVenue) =>
    wayBetween(home, hall) + (seen.has(hall.city) && hall.city !== home.city ? SEEN_LATELY : 0);
  for (const hall of halls.toSorted((one, other) => far(one) - far(other))) {
    if (apart.every(({ city }) => distanceBetween(city, hall.city) > SAME_PEOPLE)) apart.push(hall);
  }
  const inRegion = apart.filter(({ regionId }) => regionId === home.regionId);
  const abroad = apart.filter(({ regionId }) => regionId !== home.regionId);
  const isAtHome = inRegion.length >= FEWEST_NIGHTS;
  if (scale === 'stadium' || (scale === 'arena' && !isAtHome)) return [...inRegion, ...byTurns(abroad, home)];
  if (!isAtHome) return inTravelOrder(apart, home);
  const isPlayedOut = scale === 'arena' && inRegion.every(({ city }) => seen.has(city));
  return isPlayedOut ? byTurns(abroad, home) : inRegion;
}

/** The region that has waited longest for a tour comes first, so that nobody plays the same ten cities for ever. */
function byTurns(halls: readonly TourVenue[], home: Place): TourVenue[] {
  const { tourHistory: tours } = state;
  const toursSince = (region: string) => {
    const last = tours.findIndex(({ schedule }) => schedule.some(({ regionId }) => regionId === region));
    return last < 0 ? tours.length : last;
  };
  const nearestFirst = inTravelOrder(halls, home);
  const regions = [...new Set(nearestFirst.map(({ regionId }) => regionId))];
  return regions
    .sort((one, other) => toursSince(other) - toursSince(one))
    .flatMap((region) => nearestFirst.filter(({ regionId }) => regionId === region));
}
