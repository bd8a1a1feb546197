import { nextId } from '../../../core/ids';
import type { TourStop } from '../../../core/record/tour-stop';
import type { TourVenue, VenueType } from '../venues/venue';

/**
 * A planned show, which isn't paid yet. It has the same fields as a date of a tour, so that the same rules work for
 * both.
 */
export interface PlannedStop extends TourStop {
  venueId: string;
  regionId: string;
  countryId: string;
  venueCapacity: number;
  bookingCost: number;
  type: VenueType;
}

/** Gives the show an id when it becomes part of a plan. */
export const planned = (night: PlannedStop): PlannedStop => ({ ...night, id: String(nextId()) });

/** A possible show, without an id. */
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
