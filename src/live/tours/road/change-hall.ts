import { checkPrice, type Price, pay } from '../../../common/price';
import { updateUI } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import type { TourGuest, TourStop } from '../../../core/record/tour-stop';
import { whyNot } from '../../../core/refusal';
import { state } from '../../../core/state';
import { differenceFor } from '../ahead';
import { feeInHall } from '../artist-fee';
import { refuse, titled } from '../refuse';
import { moreForActs } from '../route/route';
import { sumOf } from '../tickets/cents';
import { fitPrices } from '../tickets/hall-prices';
import { resizeInventory } from '../tickets/inventory';
import type { TourVenue } from '../venues/venue';
import { tourVenues, venueWithId } from '../venues/venue-catalogue';
import { pendingDate } from './change-dates';

/** Where a date can move without leaving its city. */
export const hallsIn = ({ city }: Pick<TourStop, 'city'>): TourVenue[] =>
  tourVenues.filter((venue) => venue.city === city).sort((one, other) => one.cap - other.cap);

/** What everybody else on stage asks when so many more seats are opened. */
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

/** One-night guests with what they get in a hall of another size. They give nothing back. */
const guestsIn = ({ guests = [], maxCapacity }: TourStop, seats: number): TourGuest[] =>
  guests.map((guest) => ({ ...guest, fee: Math.max(guest.fee, feeInHall(guest.fee, maxCapacity, seats)) }));

/** The player's part of the difference. */
const dearerBy = ({ venueId }: TourStop, { extraCost }: TourVenue): number =>
  Math.round((state.tour.partOfGate ?? 1) * Math.max(0, extraCost - (venueWithId(venueId)?.extraCost ?? 0)));

/** A dearer hall costs the difference. For a cheaper one nothing comes back. */
export const hallPrice = (stop: TourStop, venue: TourVenue, seats: number): Price => ({
  cash: dearerBy(stop, venue) + moreForOthers(stop, seats),
  bookedAs: 'Tour Setup',
  of: `${venue.name}, ${venue.city}`,
  tooPoor: ['Cannot change venue', 'Not enough cash for the upgrade.'],
});

/** Refuses a hall, or a number of seats, that this date can't have. */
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

/** Refuses fewer seats than are sold. */
function checkRoom({ inventory }: TourStop, seats: number): void {
  if (inventory) resizeInventory(structuredClone(inventory), seats);
}

/** The date as it would be in another hall, or with more or fewer seats. Whoever has a ticket keeps it. */
export function inHall(tour: Tour, stop: TourStop, venue: TourVenue, seats: number): TourStop {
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

/** What is likely to be left of the change, once it is paid. Null where nobody can say. */
export function resultInHall(date: unknown, venue: TourVenue, seats: number): number | null {
  const found = pendingDate(date);
  if (!found?.stop.inventory || whyNot(() => checkRoom(found.stop, seats)) !== null) return null;
  const { tour, stop } = found;
  const cost = hallPrice(stop, venue, seats).cash ?? 0;
  return differenceFor(tour, stop, inHall(tour, stop, venue, seats)).net - cost;
}

/** A date moves to another hall of its city, or opens more or fewer seats. */
export function changeHall(date: unknown, venueId: string, seats: number): void {
  const { tour, stop, venue } = checkHall(date, venueId, seats);
  const price = hallPrice(stop, venue, seats);
  pay(price);
  tour.upfrontCost += price.cash!;
  // Who was asked to play in the other hall has to be asked again.
  if (tour.pendingGuest && tour.schedule[tour.pendingGuest.index] === stop) tour.pendingGuest = null;
  const bookingCost = (stop.bookingCost ?? 0) + price.cash!;
  Object.assign(stop, inHall(tour, stop, venue, seats), { bookingCost });
  updateUI();
}
