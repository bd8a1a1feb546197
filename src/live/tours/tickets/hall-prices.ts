import type { TicketSection, Tour } from '../../../core/record/tour';
import type { TicketInventory, TourStop } from '../../../core/record/tour-stop';
import { expectationsOf, scaleOfHall } from '../scales';
import { venueWithId } from '../venues/venue-catalogue';
import { createInventory } from './inventory';

type Choices = Pick<Tour, 'ticketTiers'> & { setup: { scale: { id: string } } };
type Hall = Pick<TourStop, 'venueId'>;

/**
 * What people like to pay at a date. That is a matter of its hall, whatever else is on the tour: a club can't take an
 * arena's prices, and an arena isn't given away because a tour began in clubs.
 */
export function usualPrice({ setup }: Pick<Choices, 'setup'>, { venueId }: Hall): number {
  const hall = venueWithId(venueId);
  return expectationsOf((hall && scaleOfHall(hall.type)) ?? setup.scale.id).price;
}

const fitting = (price: number, part: number): number => Math.max(1, Math.round(price * part));

/** What a date has on sale: the sections of its tour, at prices that fit the hall. */
export function ticketsFor(tour: Choices, date: Hall & Pick<TourStop, 'maxCapacity'>): TicketInventory {
  const part = usualPrice(tour, date) / expectationsOf(tour.setup.scale.id).price;
  const inHall = (section: TicketSection) => ({ ...section, price: fitting(section.price, part) });
  return createInventory(date.maxCapacity, part === 1 ? tour.ticketTiers : tour.ticketTiers?.map(inHall));
}

/** The date moves from one hall to another: free seats cost what fits there, also where the player has changed it. */
export function fitPrices(tour: Choices, stop: TourStop, hall: Hall): void {
  const part = usualPrice(tour, hall) / usualPrice(tour, stop);
  if (part === 1) return;
  for (const line of stop.inventory?.lines ?? []) line.price = fitting(line.price, part);
  if (!stop.priceOverrides) return;
  const prices = Object.entries(stop.priceOverrides).map(([id, price]) => [id, fitting(price, part)]);
  stop.priceOverrides = Object.fromEntries(prices);
}
