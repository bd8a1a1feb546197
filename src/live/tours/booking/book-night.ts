/*
 * Changes which shows a tour has. A new night first passes the checks against the other dates of
 * its target. After that a plan simply receives the stop, while a running tour prices it, puts it
 * on sale, pays and widens its reach if needed. Both ways read and change the shared state, so the
 * checks have to come before the first change.
 */
import { checkPrice, type Price, pay } from '../../../common/price';
import { theCountry } from '../../../core/format';
import { updateUI } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import type { TourStop } from '../../../core/record/tour-stop';
import { refuseUnread } from '../../../core/refusal';
import { state } from '../../../core/state';
import { changePlan, withNights } from '../draft/draft';
import { refuse, titled } from '../refuse';
import { nightIn, type PlannedStop, planned } from '../route/planned-stop';
import { newConflicts, routeCost, SHOWS_A_WEEK } from '../route/route';
import { calendarOf } from '../route/tour-date';
import { addShow } from '../schedule';
import { createInventory } from '../tickets/inventory';
import type { TourVenue } from '../venues/venue';
import { countryName } from '../venues/venue-catalogue';
import { anchorOf, type BookingMode, type BookingTarget, logistics, targetOf } from './target';

/**
 * The venue is undefined as long as none is chosen. The check refuses such a night, and its price
 * is empty.
 */
export interface Night {
  venue: TourVenue | undefined;
  week: number;
  /** The number of seats on sale. */
  seats: number;
}

/** Refuses a show that the plan or tour can't include. */
function checkNight(mode: BookingMode, { venue, week, seats }: Night): void {
  // Conflicts are looked for only when there is something to compare. Without a target or venue
  // this block is passed over, and the next one refuses with a clearer reason.
  const target = targetOf(mode);
  if (target && venue) {
    const { dates, lineup } = target;
    // Gets the dates without and with this night, so that the two lists can be compared.
    const reasons = newConflicts(dates, [...dates, nightIn(venue, week, seats)], lineup);
    titled('Booking conflict', () => reasons.length > 0 && refuse(reasons.join(' ')));
  }
  titled('Cannot book show', () => {
    // Has to be the first check, because the ones below read the target and the venue without
    // asking again.
    if (!target || !venue) refuse('Choose a country, city and venue.');
    // Both ends are allowed. For a venue with 500 seats, 1 and 500 pass, while 0, 501 and 99.5 are
    // refused.
    if (!Number.isInteger(seats) || seats < 1 || seats > venue.cap) {
      refuse('Open capacity must fit this venue.');
    }
    if (!Number.isInteger(week) || week < target.earliestWeek) {
      refuse('Choose a week after the remaining selling period.');
    }
    checkPlace(target, venue, week);
  });
}

function checkPlace(target: BookingTarget, venue: TourVenue, week: number): void {
  const { dates, reach, format } = target;
  const anchor = anchorOf(target);
  // A cancelled show frees its place in the week and no longer ties that week to a region.
  const inWeek = dates.filter(
    ({ status, scheduledWeek }) => status !== 'cancelled' && scheduledWeek === week,
  );
  // The new night is not in this list yet, so a week that has already reached the limit is full.
  if (inWeek.length >= SHOWS_A_WEEK) refuse('Book at most two shows per week.');
  if (reach === 'national' && anchor && anchor.countryId !== venue.countryId) {
    const country = countryName(anchor.countryId!);
    refuse(`A single-country run stays in ${theCountry(country)}. Create a world tour for other countries.`);
  }
  if (reach === 'regional' && anchor && anchor.regionId !== venue.regionId) {
    refuse('A regional tour stays in its original region.');
  }
  // Shows in one week share a region. An empty week passes, as there is nothing to compare with.
  if (inWeek.some(({ regionId }) => regionId !== venue.regionId)) {
    refuse('Leave another week for inter-region travel.');
  }
  if (format === 'residency' && dates.some(({ venueId }) => venueId !== venue.id)) {
    refuse('Residency dates stay at one venue.');
  }
}

/** The price of one more show for a tour that is on sale: the venue, the staff and the additional travel. */
export function nightPrice(target: BookingTarget, { venue, week, seats }: Night): Price {
  if (!venue) return {};
  const { dates } = target;
  const night = nightIn(venue, week, seats);
  // Only the growth of the route cost is charged. From 1,000 to 1,300 adds 300; a night that makes
  // the route cheaper adds 0 and gives no money back.
  const detour = Math.max(0, routeCost([...dates, night]) - routeCost(dates));
  return {
    cash: venue.extraCost + logistics(target, venue) + detour,
    activity: 'tour',
    bookedAs: 'Tour Setup',
    of: `${venue.name}, ${venue.city}`,
    tooPoor: ['Cannot book show', 'Not enough cash for the booking.'],
  };
}

/** Adds a show. For a plan, it is paid at the launch. */
export function bookNight(mode: BookingMode, night: Night): void {
  // A refusal ends the booking here, before anything has changed. It also makes the ! on the venue
  // and the target below hold.
  checkNight(mode, night);
  const venue = night.venue!;
  const stop = planned(nightIn(venue, night.week, night.seats));
  if (mode === 'draft') {
    changePlan(withNights(state.tourDraft!, [stop]));
    return;
  }
  const { tour } = state;
  if (!tour.active) return;
  const price = nightPrice(targetOf(mode)!, night);
  // The price is checked before the show is added but paid after it, so a show that is refused on
  // the way costs nothing.
  checkPrice(price);
  refuseUnread();
  titled('Cannot book show', () => {
    // The schedule length tells apart two nights with the same stop id. With 12 shows in the
    // schedule, the new id ends in 12.
    const id = `${tour.id}-${stop.id}-${tour.schedule.length}`;
    addShow(tour, putOnSale(tour, { ...stop, id }), {
      week: state.week,
      limit: SHOWS_A_WEEK,
      cash: state.cash,
      bookingCost: price.cash ?? 0,
    });
  });
  pay(price);
  // Reads the schedule, so it has to follow the adding of the show.
  followReach();
  updateUI();
}

/** Puts one more date of a running tour on sale. */
export const putOnSale = (tour: Tour, { type, ...night }: PlannedStop): TourStop => ({
  ...night,
  status: 'scheduled',
  performed: false,
  addedWeek: state.week,
  calendar: calendarOf(night.scheduledWeek),
  inventory: createInventory(night.maxCapacity, tour.ticketTiers),
});

/** A tour that reaches a second region becomes a world tour. */
export function followReach(): void {
  const { tour } = state;
  // Only widens the reach. Nothing here sets it back when the schedule later covers one region
  // again.
  if (tour.active && new Set(tour.schedule.map(({ regionId }) => regionId)).size > 1) tour.reach = 'world';
}

export function dropNight(id: string): void {
  // Without a plan the list is empty, and an unknown id leaves the stops as they are.
  const stops = state.tourDraft?.stops ?? [];
  changePlan({ stops: stops.filter((stop) => stop.id !== id) });
}
