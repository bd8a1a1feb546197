import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { generate } from '../route/generate';
import { inTravelOrder, type Place, wayBetween } from '../route/travel-order';
import { audienceOf } from '../sell-week';
import type { TourVenue } from '../venues/venue';
import { distanceBetween, homeCity, tourCountry, tourVenues } from '../venues/venue-catalogue';
import { fairSections, type ScaleId, TOUR_SCALES } from './choices.data';
import { reachOf } from './nights';
import { outlook, type TourOutlook } from './outlook';
import type { TourDraft } from './plan';
import { quote } from './quote';

const SONGS = 12;
const NIGHTS: Readonly<Record<ScaleId, number>> = { small: 3, theater: 5, arena: 8, stadium: 10 };
/** In degrees: whoever lives that close comes anyway. */
const SAME_PEOPLE = 1;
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
/** The usual rent for one, in dollars. */
const A_SEAT = 4;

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
export function likelyRoute(plan: TourDraft): Pick<TourDraft, 'stops' | 'reach'> {
  const home = homeCity(tourCountry(state.country));
  const nights = NIGHTS[plan.scale];
  const venues = nearHome(hallsFor(plan.scale), home, plan.scale).slice(
    0,
    plan.format === 'residency' ? 1 : nights,
  );
  const count = plan.format === 'residency' ? nights : venues.length;
  const stops = generate({ venues, count, startWeek: state.week + plan.saleWeeks, from: home });
  while (stops.length > 1 && quote({ ...plan, stops }).total > state.cash) stops.pop();
  return { stops, reach: reachOf(stops) };
}

/** In each city the hall that the player's audience fills best, as far as the money goes. */
function hallsFor(scale: ScaleId): TourVenue[] {
  const seats = Math.min(audienceOf(state.fans), state.cash / FEWEST_NIGHTS / A_SEAT);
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
  for (const hall of halls.toSorted((one, other) => wayBetween(home, one) - wayBetween(home, other))) {
    if (apart.every(({ city }) => distanceBetween(city, hall.city) > SAME_PEOPLE)) apart.push(hall);
  }
  const inRegion = apart.filter(({ regionId }) => regionId === home.regionId);
  return scale === 'stadium' || inRegion.length < FEWEST_NIGHTS ? inTravelOrder(apart, home) : inRegion;
}
