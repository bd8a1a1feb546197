import { seeded } from '../../core/chance';
import { count, orZero, within } from '../../core/numbers';
import type { Tour, TourLineupAct } from '../../core/record/tour';
import {
  type InventoryLine,
  isPending,
  type TicketInventory,
  type TourStop,
} from '../../core/record/tour-stop';
import { remembered } from '../../core/remembered';
import { state } from '../../core/state';
import { drawOfEffects, drawOfMorale } from './equipment';
import { covers } from './route/route';
import { nameOf, PEOPLE_A_NAME } from './shared-bill';
import { sumOf } from './tickets/cents';
import { usualPrice } from './tickets/hall-prices';
import { sellInventory } from './tickets/inventory';
import { placeOfCity } from './venues/venue-catalogue';

/** Sells the tickets of a week for all future dates. The promoter keeps the money until the show is played. */
export function cvtTourSellWeek(): void {
  const { tour, week } = state;
  if (!tour.active) return;
  for (const stop of tour.schedule.filter(isPending)) {
    if (stop.inventory) sellDate(tour, stop, stop.inventory, week);
  }
}

export function sellDate(tour: Tour, stop: TourStop, inventory: TicketInventory, week: number): void {
  if (inventory.settled || inventory.cancelled) return;
  const isPresale = week <= (stop.addedWeek ?? tour.launchWeek ?? 0) + 1;
  const demand = ticketDemand(tour, stop, week);
  sellInventory(inventory, {
    week,
    demand: isPresale ? demand * 0.7 : demand,
    prices: stop.priceOverrides,
    discount: orZero(stop.discountUntil) >= week ? stop.discount : 0,
    phase: isPresale ? 'fan presale' : 'public sale',
  });
  stop.lastSalesPhase = isPresale ? 'Fan presale' : 'Public sale';
}

/** How popular the player is in this city. It differs from artist to artist. */
const likedIn = (city: string): number =>
  placeOfCity(city) ? 0.8 + 0.4 * liking(`${state.name} in ${city}`) : 1;

/** The player is clearly more popular there than elsewhere. */
export const isFondOfPlayer = (city: string): boolean => likedIn(city) > 1.1;

const liking = remembered((where) => seeded(where)());

/** The share of the free seats that people want to buy this week. */
export function ticketDemand(tour: Tour, stop: TourStop, week: number): number {
  const names = namesOn(tour, stop);
  const audience = names * PEOPLE_A_NAME * likedIn(stop.city) * heardOfIt(stop);
  const seats = count(stop.maxCapacity);
  // A larger venue doesn't attract more people. Otherwise, an unknown artist could fill half a stadium.
  const house = Math.max(1, Math.min(seats, audience));
  const interest =
    0.04 +
    Math.min(0.5, names / (25 * Math.sqrt(house))) +
    Math.min(0.2, Math.log10(count(state.buzz) + 1) * 0.025) +
    (stop.campaignWeek === week ? 0.12 : 0) +
    drawOfEffects(tour) +
    (Math.min(100, count(state.liveReputation)) / 100) * A_GREAT_STAGE_NAME;
  const wanted = Math.min(0.65, interest * affordability(tour, stop)) * drawOfMorale(tour);
  const stillWithout = audience - soldInCity(tour, stop);
  return wanted * within(0, stillWithout / Math.max(1, seats - soldFor(stop)), 1);
}

/** Promotion brings additional people. Each further campaign brings half as many as the last. */
const heardOfIt = ({ campaigns = 0 }: TourStop): number => 1 + 0.1 * (1 - 0.5 ** campaigns);

/**
 * How well known the headliners are together. Other acts and guests only help a little. Otherwise, an unknown artist
 * could fill an arena by paying a star to open. For the first act of the evening, only half as many people come.
 */
function namesOn({ lineup = [] }: Tour, stop: TourStop): number {
  const acts = lineup.filter((act) => covers(act, stop));
  const known = (wanted: TourLineupAct['role']) =>
    sumOf(acts, ({ role, fans }) => (role === wanted ? nameOf(fans) : 0));
  const headliners = nameOf(state.fans) + known('headline');
  const openers = Math.min(known('opening') / 2, headliners / 4);
  const guests = sumOf(stop.guests ?? [], ({ fans }) => nameOf(fans ?? 0));
  return headliners + Math.min(known('support') + openers + guests, headliners / 2);
}

/** The effect of good reviews on later dates. */
const A_GREAT_STAGE_NAME = 0.05;

/** The tickets sold in this city. Their buyers don't buy one for another show there. */
const soldInCity = ({ schedule }: Tour, { city }: TourStop): number =>
  sumOf(schedule, (date) => (date.city === city && date.status !== 'cancelled' ? soldFor(date) : 0));

const soldFor = ({ inventory, ticketsSold }: TourStop): number =>
  inventory ? sumOf(inventory.lines, ({ sold }) => sold) : orZero(ticketsSold);

/**
 * The share of interested people who can afford a ticket. Price changes are compared with the section's first price, so
 * that one is compared with the usual price here. Otherwise, the highest price would always earn most.
 */
function affordability(tour: Tour, stop: TourStop): number {
  const { inventory, priceOverrides } = stop;
  const lines = inventory?.lines ?? [];
  const usual = usualPrice(tour, stop);
  const average = (priceOf: (line: InventoryLine) => number) =>
    sumOf(lines, (line) => (priceOf(line) * line.pct) / 100);
  const begunWith = average(({ price }) => price);
  const asked = average(({ id, price }) => priceOverrides?.[id] ?? price);
  return Math.min(1, usual / Math.max(1, asked)) * Math.min(1, usual / Math.max(1, begunWith));
}
