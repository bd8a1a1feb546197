import { nextId } from '../../../core/ids';
import type { TourStop } from '../../../core/record/tour-stop';
import type { TourVenue, VenueType } from '../venues/venue';

/** A night that is planned and not paid. It is written like a tour's own, so that the rules of the road read both. */
export interface PlannedStop extends TourStop {
  venueId: string;
  regionId: string;
  countryId: string;
  venueCapacity: number;
  bookingCost: number;
  type: VenueType;
}

/** Puts a night into a plan: from now on it is known by its id. */
export const planned = (night: PlannedStop): PlannedStop => ({ ...night, id: String(nextId()) });

/** A night that somebody thinks about. */
export const nightIn = (venue: TourVenue, scheduledWeek: number, maxCapacity = venue.cap): PlannedStop => ({
  id: '',
  city: venue.city,
  venue: venue.name,
  venueId: venue.id,
  regionId: venue.regionId,
  countryId: venue.countryId,
  type: venue.type,
  maxCapacity,
  venueCapacity: venue.cap,
  scheduledWeek,
  bookingCost: venue.extraCost,
});
