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

export const nightAt = (venue: TourVenue, scheduledWeek: number, maxCapacity = venue.cap): PlannedStop => ({
  id: String(nextId()),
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
