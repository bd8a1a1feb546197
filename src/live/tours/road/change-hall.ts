import { checkPrice, type Price, pay } from '../../../common/price';
import { updateUI } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import type { TourGuest, TourStop } from '../../../core/record/tour-stop';
import { state } from '../../../core/state';
import { feeInHall } from '../artist-fee';
import { refuse, titled } from '../refuse';
import { moreForActs } from '../route/route';
import { sumOf } from '../tickets/cents';
import { fitPrices } from '../tickets/hall-prices';
import { resizeInventory } from '../tickets/inventory';
import type { TourVenue } from '../venues/venue';
import { tourVenues, venueWithId } from '../venues/venue-catalogue';
import { pendingDate } from './change-dates';

/** The venues in the same city. */
export const hallsIn = ({ city }: Pick<TourStop, 'city'>): TourVenue[] =>
  tourVenues.filter((venue) => venue.city === city).sort((one, other) => one.cap - other.cap);

/** How much more the other acts ask for, because more seats are on sale. */
export function moreForOthers(stop: TourStop, maxCapacity: number): number {
  const { tour } = state;
  if (!tour.active) return 0;
  const { schedule, lineup = [] } = tour;
  const after = schedule.map((date) => (date === stop ? { ...date, maxCapacity } : date));
  return (
    moreForActs(lineup, schedule, after) +
    sumOf(guestsIn(stop, maxCapacity), ({ fee }) => fee) -
    sumOf(stop.guests ?? [], ({ fee }) => fee)
  );
}

/** The guests, with their fees for the new number of seats. A fee never gets lower. */
const guestsIn = ({ guests = [], maxCapacity }: TourStop, seats: number): TourGuest[] =>
  guests.map((guest) => ({ ...guest, fee: Math.max(guest.fee, feeInHall(guest.fee, maxCapacity, seats)) }));

/** The player's share of the higher rent. */
const dearerBy = ({ venueId }: TourStop, { extraCost }: TourVenue): number =>
  Math.round((state.tour.partOfGate ?? 1) * Math.max(0, extraCost - (venueWithId(venueId)?.extraCost ?? 0)));

/** A more expensive venue costs the difference. For a cheaper one, nothing is paid back. */
export const hallPrice = (stop: TourStop, venue: TourVenue, seats: number): Price => ({
  cash: dearerBy(stop, venue) + moreForOthers(stop, seats),
  bookedAs: 'Tour Setup',
  of: `${venue.name}, ${venue.city}`,
  tooPoor: ['Cannot change venue', 'Not enough cash for the upgrade.'],
});

/** Refuses a venue or a number of seats that isn't possible for this date. */
export function checkHall(date: unknown, venueId: string, seats: number) {
  const found = pendingDate(date);
  const venue = found && hallsIn(found.stop).find(({ id }) => id === venueId);
  return titled('Cannot change venue', () => {
    if (!found || !venue) refuse('Choose an available venue in this city.');
    const { tour, stop } = found;
    if (!(Number.isInteger(seats) && seats >= 1 && seats <= venue.cap))
      refuse('Capacity must fit the venue.');
    if (tour.format === 'residency' && venue.id !== stop.venueId) refuse('Residencies stay at one venue.');
    if (!venueWithId(stop.venueId)) refuse('Legacy venue costs are unknown. Add a new booking instead.');
    checkPrice(hallPrice(stop, venue, seats));
    checkRoom(stop, seats);
    return { tour, stop, venue };
  });
}

/** Refuses fewer seats than have been sold. */
function checkRoom({ inventory }: TourStop, seats: number): void {
  if (inventory) resizeInventory(structuredClone(inventory), seats);
}

/** A copy of the date in another venue or with another number of seats. Tickets stay valid. */
function inHall(tour: Tour, stop: TourStop, venue: TourVenue, seats: number): TourStop {
  const moved = structuredClone(stop);
  if (moved.inventory) resizeInventory(moved.inventory, seats);
  fitPrices(tour, moved, { venueId: venue.id });
  if (moved.guests) moved.guests = guestsIn(stop, seats);
  return {
    ...moved,
    venue: venue.name,
    venueId: venue.id,
    maxCapacity: seats,
    venueCapacity: venue.cap,
  };
}

/** Moves a date to another venue in its city, or changes the number of seats on sale. */
export function changeHall(date: unknown, venueId: string, seats: number): void {
  const { tour, stop, venue } = checkHall(date, venueId, seats);
  const price = hallPrice(stop, venue, seats);
  pay(price);
  tour.upfrontCost += price.cash!;
  // A guest who was asked about the old venue must be asked again.
  if (tour.pendingGuest && tour.schedule[tour.pendingGuest.index] === stop) tour.pendingGuest = null;
  const bookingCost = (stop.bookingCost ?? 0) + price.cash!;
  Object.assign(stop, inHall(tour, stop, venue, seats), { bookingCost });
  updateUI();
}
