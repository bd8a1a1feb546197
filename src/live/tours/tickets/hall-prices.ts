import type { TicketSection, Tour } from '../../../core/record/tour';
import type { TicketInventory, TourStop } from '../../../core/record/tour-stop';
import { expectationsOf, scaleOfHall } from '../scales';
import { venueWithId } from '../venues/venue-catalogue';
import { createInventory } from './inventory';

type Choices = Pick<Tour, 'ticketTiers'> & { setup: { scale: { id: string } } };
type Hall = Pick<TourStop, 'venueId'>;

/**
 * The ticket price that people like to pay for a date. It depends only on the venue, not on the rest of the tour.
 * Otherwise, clubs could charge arena prices, or an arena would be too cheap on a club tour.
 */
export function usualPrice({ setup }: Pick<Choices, 'setup'>, { venueId }: Hall): number {
  const hall = venueWithId(venueId);
  return expectationsOf((hall && scaleOfHall(hall.type)) ?? setup.scale.id).price;
}

const fitting = (price: number, part: number): number => Math.max(1, Math.round(price * part));

/** The tickets for a date: the sections of the tour, with prices that suit the venue. */
export function ticketsFor(tour: Choices, date: Hall & Pick<TourStop, 'maxCapacity'>): TicketInventory {
  const part = usualPrice(tour, date) / expectationsOf(tour.setup.scale.id).price;
  const inHall = (section: TicketSection) => ({ ...section, price: fitting(section.price, part) });
  return createInventory(date.maxCapacity, part === 1 ? tour.ticketTiers : tour.ticketTiers?.map(inHall));
}

/**
 * After a date has moved, the free seats get prices that suit the new venue. Changes by the player are kept in
 * proportion.
 */
export function fitPrices(tour: Choices, stop: TourStop, hall: Hall): void {
  const part = usualPrice(tour, hall) / usualPrice(tour, stop);
  if (part === 1) return;
  for (const line of stop.inventory?.lines ?? []) line.price = fitting(line.price, part);
  if (!stop.priceOverrides) return;
  const prices = Object.entries(stop.priceOverrides).map(([id, price]) => [id, fitting(price, part)]);
  stop.priceOverrides = Object.fromEntries(prices);
}
