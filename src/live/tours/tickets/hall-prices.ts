import type { TicketSection, Tour } from '../../../core/record/tour';
import type { TicketInventory, TourStop } from '../../../core/record/tour-stop';
import { expectationsOf, scaleOfHall } from '../scales';
import { venueWithId } from '../venues/venue-catalogue';
import { createInventory } from './inventory';

type Choices = Pick<Tour, 'ticketTiers'> & { setup: { scale: { id: string } } };
type Hall = Pick<TourStop, 'venueId'>;

/**
 * What people like to pay at a date. A club doesn't take an arena's prices: otherwise one night in an arena would make
 * every club of the tour three times as dear, and as full as before.
 */
export function usualPrice({ setup }: Pick<Choices, 'setup'>, { venueId }: Hall): number {
  const { price } = expectationsOf(setup.scale.id);
  const hall = venueWithId(venueId);
  const scale = hall && scaleOfHall(hall.type);
  return scale ? Math.min(price, expectationsOf(scale).price) : price;
}

/** What a date has on sale: the sections of its tour, at prices that fit the hall. */
export function ticketsFor(tour: Choices, date: Hall & Pick<TourStop, 'maxCapacity'>): TicketInventory {
  const part = usualPrice(tour, date) / expectationsOf(tour.setup.scale.id).price;
  const fitting = (section: TicketSection) => ({
    ...section,
    price: Math.max(1, Math.round(section.price * part)),
  });
  return createInventory(date.maxCapacity, part < 1 ? tour.ticketTiers?.map(fitting) : tour.ticketTiers);
}

/** The date moves from one hall to another: free seats cost what fits there. */
export function fitPrices(tour: Choices, { inventory, ...date }: TourStop, hall: Hall): void {
  const part = usualPrice(tour, hall) / usualPrice(tour, date);
  if (part === 1) return;
  for (const line of inventory?.lines ?? []) line.price = Math.max(1, Math.round(line.price * part));
}
