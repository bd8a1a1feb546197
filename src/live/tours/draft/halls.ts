import { remembered } from '../../../core/remembered';
import { state } from '../../../core/state';
import { nightIn } from '../route/planned-stop';
import { inTravelOrder, wayBetween } from '../route/travel-order';
import type { ScaleId } from '../scales';
import { audienceOfBill, partOfGate } from '../shared-bill';
import type { TourVenue } from '../venues/venue';
import { distanceBetween, homeCity, tourCountry, tourVenues } from '../venues/venue-catalogue';
import { TOUR_SCALES } from './choices.data';
import type { TourDraft } from './draft';
import { outlook, type TourOutlook } from './outlook';

/** A tour needs at least this many shows. */
export const FEWEST_NIGHTS = 3;

/** At least half of the seats would be sold. */
export const isFilled = ({ sold, seats }: Pick<TourOutlook, 'sold' | 'seats'>): boolean => sold >= seats / 2;

/** A venue with the expected profit of a show there in dollars, without travel. */
export type PayingHall = TourVenue & { brings: number };

/** The best venues are expensive. Half of the cash is kept for songs until the tour pays. */
export const budgetForBest = (): number => state.cash / 2;

/** Venues with more or fewer seats than this, compared with the usual audience, aren't worth a forecast. */
const SEATS_TRIED = { least: 0.12, most: 3 };

/** All venues that would be at least half full and bring a profit. */
export function payingHalls(plan: TourDraft): PayingHall[] {
  const part = partOfGate(plan);
  const people = audienceOfBill(plan.lineup);
  const { regionId: region } = home();
  // Nobody flies overseas for a club or a theater.
  const isWorthTheWay = ({ regionId, type }: TourVenue) =>
    regionId === region || type === 'arena' || type === 'stadium';
  const isPossible = ({ cap, extraCost }: TourVenue) =>
    cap >= SEATS_TRIED.least * people &&
    cap <= SEATS_TRIED.most * people &&
    FEWEST_NIGHTS * part * extraCost <= budgetForBest();
  return oneInEachCity(tourVenues.filter((hall) => isWorthTheWay(hall) && isPossible(hall))).flatMap(
    (halls) => {
      const stops = halls.map((hall) => nightIn(hall, state.week + plan.saleWeeks));
      const { nights } = outlook({ ...plan, stops });
      return halls.flatMap((hall, place) => {
        const night = nights[place]!;
        const brings = night.net - part * hall.extraCost;
        return isFilled(night) && brings > 0 ? { ...hall, brings } : [];
      });
    },
  );
}

/** Divides the venues into tours for a forecast. Two shows in one city would take people from each other. */
function oneInEachCity(halls: readonly TourVenue[]): TourVenue[][] {
  const tours: TourVenue[][] = [];
  const inCity = new Map<string, number>();
  for (const hall of halls) {
    const others = inCity.get(hall.city) ?? 0;
    inCity.set(hall.city, others + 1);
    if (tours[others]) tours[others].push(hall);
    else tours.push([hall]);
  }
  return tours;
}

/** A city of the last tours must promise twice as much as another one. */
const SEEN_PART = 0.5;

/** The venues of this size that bring most, and then the best others in the same regions. */
export function bestHalls(halls: readonly PayingHall[], scale: ScaleId): TourVenue[] {
  const seen = seenLately();
  const worth = ({ city, brings }: PayingHall) => (seen.has(city) ? brings * SEEN_PART : brings);
  const bestFirst = halls.toSorted((one, other) => worth(other) - worth(one));
  const ofSize = inReach(onePerArea(bestFirst.filter(({ type }) => type === TOUR_SCALES[scale].type)), scale);
  if (ofSize.length === 0) return [];
  const regions = new Set([home(), ...ofSize].map(({ regionId }) => regionId));
  return onePerArea([...ofSize, ...bestFirst.filter(({ regionId }) => regions.has(regionId))]);
}

/** The usual rent for a seat in dollars. */
const A_SEAT = 4;
/** In degrees: the detour that is worth making to avoid cities of the last tours. */
const SEEN_LATELY = 20;

/**
 * For each city, the venue whose size fits the player's audience best and whose rent they can afford. The nearest ones
 * come first.
 */
export function fittingHalls(plan: TourDraft, nights: number): TourVenue[] {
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
  const [seen, from] = [seenLately(), home()];
  const far = (hall: TourVenue) =>
    wayBetween(from, hall) + (seen.has(hall.city) && hall.city !== from.city ? SEEN_LATELY : 0);
  return inReach(onePerArea([...inCity.values()].sort((one, other) => far(one) - far(other))), scale);
}

const home = () => homeCity(tourCountry(state.country));

/** The cities of the last two tours, with those that share their audience. */
const seenLately = (): ReadonlySet<string> =>
  new Set(
    state.tourHistory.slice(0, 2).flatMap(({ schedule }) => schedule.flatMap(({ city }) => areaOf(city))),
  );

/** In degrees: cities this close share their audience. */
const SAME_PEOPLE = 1;

const cityNames = [...new Set(tourVenues.map(({ city }) => city))];

/** The cities that share their audience with this one, and the city itself. */
const areaOf = remembered((city) => cityNames.filter((other) => distanceBetween(city, other) <= SAME_PEOPLE));

/** The first venue of each area. */
function onePerArea(halls: readonly TourVenue[]): TourVenue[] {
  const taken = new Set<string>();
  return halls.filter(({ city }) => {
    if (taken.has(city)) return false;
    for (const near of areaOf(city)) taken.add(near);
    return true;
  });
}

/**
 * The venues in the player's region. Only stars go overseas, or artists who find too few venues at home or have just
 * played them all.
 */
function inReach(halls: readonly TourVenue[], scale: ScaleId): TourVenue[] {
  const { regionId: region } = home();
  const inRegion = halls.filter(({ regionId }) => regionId === region);
  const abroad = halls.filter(({ regionId }) => regionId !== region);
  const isAtHome = inRegion.length >= FEWEST_NIGHTS;
  if (scale === 'stadium' || (scale === 'arena' && !isAtHome)) return [...inRegion, ...byTurns(abroad)];
  if (!isAtHome) return inTravelOrder(halls, home());
  const seen = seenLately();
  const isPlayedOut = scale === 'arena' && inRegion.every(({ city }) => seen.has(city));
  return isPlayedOut ? byTurns(abroad) : inRegion;
}

/** The region that has waited longest for a tour comes first, so that nobody plays the same ten cities for ever. */
function byTurns(halls: readonly TourVenue[]): TourVenue[] {
  const { tourHistory: tours } = state;
  const toursSince = (region: string) => {
    const last = tours.findIndex(({ schedule }) => schedule.some(({ regionId }) => regionId === region));
    return last < 0 ? tours.length : last;
  };
  const nearestFirst = inTravelOrder(halls, home());
  const regions = [...new Set(nearestFirst.map(({ regionId }) => regionId))];
  return regions
    .sort((one, other) => toursSince(other) - toursSince(one))
    .flatMap((region) => nearestFirst.filter(({ regionId }) => regionId === region));
}
