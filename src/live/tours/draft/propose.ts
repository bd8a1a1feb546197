import { count } from '../../../core/numbers';
import { plainTitle } from '../../../core/record/edition-title';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { TourLineupAct } from '../../../core/record/tour';
import { state } from '../../../core/state';
import { isThere } from '../merch-stand';
import { generate } from '../route/generate';
import type { ScaleId } from '../scales';
import { headlinersOn, partOfGate } from '../shared-bill';
import { homeCity, tourCountry } from '../venues/venue-catalogue';
import { fairSections } from './choices.data';
import type { TourDraft } from './draft';
import {
  bestHalls,
  budgetForBest,
  FEWEST_NIGHTS,
  fittingHalls,
  isFilled,
  type PayingHall,
  payingHalls,
} from './halls';
import { reachOf, withStops } from './nights';
import { outlook } from './outlook';
import { quote } from './quote';

const SONGS = 12;
const NIGHTS: Readonly<Record<ScaleId, number>> = { small: 3, theater: 5, arena: 8, stadium: 10 };
/** A promo run only has a few shows, wherever they are. */
const nightsOf = ({ format }: TourDraft, scale: ScaleId): number =>
  format === 'promo' ? FEWEST_NIGHTS : NIGHTS[scale];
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

/** Finds the venues with the highest expected profit that the player can afford. */
export function bestHouses(plan: TourDraft): Partial<TourDraft> {
  const halls = payingHalls({ ...plan, ...PLAIN, scale: 'arena', ticketTiers: fairSections('arena') });
  const larger = (['theater', 'arena', 'stadium'] as const).flatMap((scale) => [
    inHouses(plan, scale),
    inHouses(plan, scale, { halls }),
  ]);
  const sensible = larger
    .filter((way) => way.stops.length >= FEWEST_NIGHTS && quote(way).total <= state.cash)
    .map(judged)
    .filter(({ isHalfFull }) => isHalfFull);
  const { scale, transport, production, ticketTiers, stops, reach } = bestOf([
    inClubs(plan),
    ...sensible,
  ]).plan;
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

/** A possible tour with its expected profit. */
interface Way {
  plan: TourDraft;
  result: number;
  isHalfFull: boolean;
}

function judged(plan: TourDraft): Way {
  const foretold = outlook(plan);
  return { plan, result: foretold.net - quote(plan).total, isHalfFull: isFilled(foretold) };
}

const bestOf = (ways: readonly Way[]): Way =>
  ways.reduce((best, way) => (way.result > best.result ? way : best));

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
function inClubs(plan: TourDraft): Way {
  const ways: Way[] = [];
  for (const [nights, cities] of CLUB_TOURS) {
    const way = judged(inHouses(plan, 'small', { nights, cities }));
    if (way.plan.stops.length >= FEWEST_NIGHTS && !isLoss(way.result, quote(way.plan).total)) return way;
    ways.push(way);
  }
  return bestOf(ways);
}

interface Houses {
  nights?: number;
  cities?: number;
  /** The venues to choose from. Otherwise, those near home are taken whose size fits the audience best. */
  halls?: readonly PayingHall[];
}

/** A tour of venues of this size. If too few of `halls` have it, the best of the others join them. */
function inHouses(
  plan: TourDraft,
  scale: ScaleId,
  { nights = nightsOf(plan, scale), cities = nights, halls }: Houses = {},
): TourDraft {
  const way = { ...plan, ...PLAIN, scale, ticketTiers: fairSections(scale) };
  const { stops, reach } = likelyRoute(way, nights, cities, halls);
  const planned = { ...withStops(way, stops), reach };
  const grand = { ...planned, ...GRAND[planned.scale] };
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

/** Suggests a few shows, or as many as the player can afford. */
function likelyRoute(
  plan: TourDraft,
  nights: number,
  cities: number,
  halls?: readonly PayingHall[],
): Pick<TourDraft, 'stops' | 'reach'> {
  const places = plan.format === 'residency' ? 1 : cities;
  const found = halls ? bestHalls(halls, plan.scale) : fittingHalls(plan, nights / places);
  const venues = found.slice(0, places);
  if (venues.length === 0) return { stops: [], reach: plan.reach };
  // If there are fewer cities than planned, reduce the number of shows instead of repeating cities.
  const count = Math.min(nights, Math.ceil((venues.length * nights) / places));
  const stops = generate({
    venues,
    count,
    startWeek: state.week + plan.saleWeeks,
    from: homeCity(tourCountry(state.country)),
  });
  const budget = halls ? budgetForBest() : state.cash;
  while (stops.length > 1 && quote({ ...plan, stops }).total > budget) stops.pop();
  return { stops, reach: reachOf(stops) };
}
