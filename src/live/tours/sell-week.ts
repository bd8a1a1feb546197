import { count, orZero, sumOf } from '../../core/numbers';
import type { Tour } from '../../core/record/tour';
import { isPending, type TicketInventory, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { covers } from './route/route';
import { scaleOf } from './scales';
import { sellInventory } from './tickets/inventory';

/** Sells the tickets of a week for all future dates. The promoter keeps the money until the show is played. */
export function cvtTourSellWeek(): void {
  const { tour, week } = state;
  if (!tour.active) return;
  for (const stop of tour.schedule.filter(isPending)) {
    if (stop.inventory) sellDate(tour, stop, stop.inventory, week);
  }
}

function sellDate(tour: Tour, stop: TourStop, inventory: TicketInventory, week: number): void {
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

/** The share of the free seats that people want to buy this week. */
export function ticketDemand(tour: Tour, stop: TourStop, week: number): number {
  const acts = (tour.lineup ?? []).filter((act) => covers(act, stop));
  const names = Math.sqrt(count(state.fans)) + sumOf(acts, ({ fans }) => Math.sqrt(count(fans)));
  const reach = Math.min(0.5, names / Math.max(1, Math.sqrt(count(stop.maxCapacity)) * 25));
  const excitement = Math.min(0.2, Math.log10(count(state.buzz) + 1) * 0.025);
  const campaign = stop.campaignWeek === week ? 0.12 : 0;
  return Math.min(0.65, (0.04 + reach + excitement + campaign) * affordability(tour, stop));
}

/** The share of interested people who can afford a ticket. */
function affordability(tour: Tour, { inventory, priceOverrides }: TourStop): number {
  const average = sumOf(
    inventory?.lines ?? [],
    ({ id, price, pct }) => ((priceOverrides?.[id] ?? price) * pct) / 100,
  );
  return Math.min(1, scaleOf(tour).price / Math.max(1, average));
}
