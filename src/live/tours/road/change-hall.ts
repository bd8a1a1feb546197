import { checkPrice, type Price, pay } from '../../../common/price';
import { updateUI } from '../../../core/page';
import type { TourStop } from '../../../core/record/tour-stop';
import { refuseUnread } from '../../../core/refusal';
import { refuse, titled } from '../refuse';
import { resizeInventory } from '../tickets/inventory';
import type { TourVenue } from '../venues/venue';
import { tourVenues, venueWithId } from '../venues/venue-catalogue';
import { pendingDate } from './change-dates';

/** The venues in the same city. */
export const hallsIn = ({ city }: Pick<TourStop, 'city'>): TourVenue[] =>
  tourVenues.filter((venue) => venue.city === city).sort((one, other) => one.cap - other.cap);

/** A more expensive venue costs the difference. For a cheaper one, nothing is paid back. */
export const hallPrice = ({ venueId }: TourStop, venue: TourVenue): Price & { cash: number } => ({
  cash: Math.max(0, venue.extraCost - (venueWithId(venueId)?.extraCost ?? 0)),
  bookedAs: 'Tour Setup',
  of: `${venue.name}, ${venue.city}`,
  tooPoor: ['Cannot change venue', 'Not enough cash for the upgrade.'],
});

/** Moves a date to another venue in its city, or changes the number of seats on sale. */
export function changeHall(date: unknown, venueId: string, seats: number): void {
  const found = pendingDate(date);
  const venue = found && hallsIn(found.stop).find(({ id }) => id === venueId);
  titled('Cannot change venue', () => {
    if (!found || !venue) refuse('Choose an available venue in this city.');
    const { tour, stop } = found;
    if (!(Number.isInteger(seats) && seats >= 1 && seats <= venue.cap))
      refuse('Capacity must fit the venue.');
    if (tour.format === 'residency' && venue.id !== stop.venueId) refuse('Residencies stay at one venue.');
    if (!venueWithId(stop.venueId)) refuse('Legacy venue costs are unknown. Add a new booking instead.');
    const price = hallPrice(stop, venue);
    checkPrice(price);
    refuseUnread();
    // It refuses fewer seats than have been sold, so it comes before the payment.
    if (stop.inventory) resizeInventory(stop.inventory, seats);
    pay(price);
    tour.upfrontCost += price.cash;
    Object.assign(stop, {
      venue: venue.name,
      venueId: venue.id,
      maxCapacity: seats,
      venueCapacity: venue.cap,
      bookingCost: (stop.bookingCost ?? 0) + price.cash,
    });
  });
  updateUI();
}
