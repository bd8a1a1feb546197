import { count, orZero } from '../../core/numbers';
import type { Tour } from '../../core/record/tour';
import { isPending, type TicketInventory, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { scaleOf } from './scales';
import { sumOf } from './tickets/cents';
import { sellInventory } from './tickets/inventory';

/** Every date that is still to come sells for a week. The promoter keeps the money until it is played. */
export function cvtTourSellWeek(): void {
  const { tour, week } = state;
  if (!tour.active) return;
  for (const stop of tour.schedule.filter(isPending)) {
    if (stop.inventory) sellDate(tour, stop, stop.inventory, week);
  }
}

/** Sells one date for one week. */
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

/** Who can come, of those who would decide in one week: friends, a part of the fans, and the curious. */
const FRIENDS = 60;
const A_FAN = 0.003;
const A_POINT_OF_BUZZ = 0.4;

/** The share of the free seats that people want in this week. */
export function ticketDemand(tour: Tour, stop: TourStop, week: number): number {
  const { lineup = [] } = tour;
  const [fans, buzz, seats] = [count(state.fans), count(state.buzz), count(stop.maxCapacity)];
  const alsoPlaying = lineup.filter(({ countryId }) => !countryId || countryId === stop.countryId);
  const known = Math.sqrt(fans) + sumOf(alsoPlaying, (act) => Math.sqrt(count(act.fans)));
  const reach = Math.min(0.5, known / Math.max(1, Math.sqrt(seats) * 25));
  const excitement = Math.min(0.2, Math.log10(buzz + 1) * 0.025);
  const campaign = stop.campaignWeek === week ? 0.12 : 0;
  const wanted = Math.min(0.65, (0.04 + reach + excitement + campaign) * affordability(tour, stop));
  // A larger house alone brings nobody: otherwise a newcomer would fill half a stadium.
  const crowd =
    FRIENDS + A_POINT_OF_BUZZ * buzz + A_FAN * (fans + sumOf(alsoPlaying, (act) => count(act.fans)));
  return Math.min(wanted, crowd / Math.max(1, seats));
}

/** At this many times the usual price, people stop weighing it up: one mad ticket must not pay for an empty house. */
const ABSURD = 4;

function affordability(tour: Tour, stop: TourStop): number {
  const ratio = Math.max(1, averagePrice(stop)) / scaleOf(tour).price;
  return Math.min(1, 1 / ratio) * Math.min(1, (ABSURD / ratio) ** 2);
}

const averagePrice = ({ inventory, priceOverrides }: TourStop): number =>
  sumOf(inventory?.lines ?? [], ({ id, price, pct }) => ((priceOverrides?.[id] ?? price) * pct) / 100);
