import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { TourLineupAct } from '../../../core/record/tour';
import { state } from '../../../core/state';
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
/** In degrees: whoever lives that close comes anyway. */
const SAME_PEOPLE = 1;
/** In degrees: so much further one travels to play where one has not been lately. */
const SEEN_LATELY = 20;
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
  const larger = (['theater', 'arena', 'stadium'] as const).map((scale) => inHouses(plan, scale));
  const sensible = larger.filter(
    (way) => way.stops.length >= FEWEST_NIGHTS && quote(way).total <= state.cash && isFilled(outlook(way)),
  );
  const { scale, transport, production, ticketTiers, stops, reach } = bestOf([inClubs(plan), ...sensible]);
  return { scale, transport, production, ticketTiers, stops, reach, isProposed: true };
}

/** Two names fill larger halls than one. Nights that the player has chosen stay as they are. */
export function withLineup(before: TourDraft, lineup: TourLineupAct[]): TourDraft {
  const plan = { ...before, lineup };
  if (!plan.isProposed || headlinersOn(lineup).length === headlinersOn(before.lineup).length) return plan;
  const { stops = [], reach = plan.reach, transport, production } = bestHouses(plan);
  const equipment = isEquippedAsProposed(before) && { transport, production };
  const moved = { ...withStops(plan, stops), ...equipment, reach, isProposed: true } as TourDraft;
  return stops.length >= FEWEST_NIGHTS && resultOf(moved) > resultOf(plan) ? moved : plan;
}

const isEquippedAsProposed = ({ scale, transport, production }: TourDraft): boolean =>
  [PLAIN, { ...PLAIN, ...GRAND[scale] }].some(
    (way) => way.transport === transport && way.production === production,
  );

/** The same tour without anybody beside the player on top. Null where that is so already. */
export function onOwnTop(plan: TourDraft): TourDraft | null {
  const others = headlinersOn(plan.lineup);
  if (others.length === 0) return null;
  const lineup = plan.lineup.filter((act) => !others.includes(act));
  return { ...withLineup(plan, lineup), format: 'headline', partner: '' };
}

/** What is likely to be left of a plan in the end. */
export const resultOf = (plan: TourDraft): number => outlook(plan).net - quote(plan).total;

/** What merch or a little luck makes up for is none. */
export const isLoss = (result: number, cost: number): boolean => result < -cost / 20;

const bestOf = (ways: readonly TourDraft[]): TourDraft =>
  ways.reduce((best, way) => (resultOf(way) > resultOf(best) ? way : best));

/** Nights, and cities to play them in. */
const CLUB_TOURS = [
  [3, 3],
  [4, 2],
  [3, 2],
  [3, 1],
  [2, 1],
  [1, 1],
] as const;

/** As far as a club tour gets without a loss: the way to another city costs more than a small name brings there. */
function inClubs(plan: TourDraft): TourDraft {
  const ways = CLUB_TOURS.map(([nights, cities]) => inHouses(plan, 'small', nights, cities));
  const pays = (way: TourDraft) => !isLoss(resultOf(way), quote(way).total);
  return ways.find((way) => way.stops.length >= FEWEST_NIGHTS && pays(way)) ?? bestOf(ways);
}

/** Less is no tour. */
const FEWEST_NIGHTS = 3;
/** The usual rent for one, in dollars. */
const A_SEAT = 4;

/** Nobody likes to play to empty rows. */
const isFilled = ({ sold, seats }: TourOutlook): boolean => sold >= seats / 2;

function inHouses(plan: TourDraft, scale: ScaleId, nights = NIGHTS[scale], cities = nights): TourDraft {
  const way = { ...plan, ...PLAIN, scale, ticketTiers: fairSections(scale) };
  const planned = { ...way, ...likelyRoute(way, nights, cities) };
  const grand = { ...planned, ...GRAND[scale] };
  // Who gets a part of the gate doesn't pay for a stage that impresses everybody.
  return partOfGate(plan) === 1 && quote(grand).total < state.cash / 2 ? grand : planned;
}

const PLAIN = { transport: 'van', production: 'basic' } as const;
/** What fits the house, for those who hardly feel its price. */
const GRAND: Readonly<Record<ScaleId, Partial<TourDraft>>> = {
  small: {},
  theater: { transport: 'bus' },
  arena: { transport: 'luxury', production: 'pyro' },
  stadium: { transport: 'luxury', production: 'screens' },
};

const likelyTitle = (): string => {
  const album = state.projects.find((project) => isReleased(project) && !project.isLiveAlbum);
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
function likelyRoute(plan: TourDraft, nights: number, cities: number): Pick<TourDraft, 'stops' | 'reach'> {
  const home = homeCity(tourCountry(state.country));
  const places = plan.format === 'residency' ? 1 : cities;
  const venues = nearHome(hallsFor(plan, nights / places), home, plan.scale).slice(0, places);
  // Where there are fewer halls than hoped for, nobody plays more often in each.
  const count = Math.min(nights, Math.ceil((venues.length * nights) / places));
  const stops = generate({ venues, count, startWeek: state.week + plan.saleWeeks, from: home });
  while (stops.length > 1 && quote({ ...plan, stops }).total > state.cash) stops.pop();
  return { stops, reach: reachOf(stops) };
}

/** In each city the hall that the player's audience fills best in so many nights, as far as the money goes. */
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

/** The closest first, each for people of its own. Only stars fly overseas, and those who find no halls at home. */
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
  return scale === 'stadium' || inRegion.length < FEWEST_NIGHTS ? inTravelOrder(apart, home) : inRegion;
}
