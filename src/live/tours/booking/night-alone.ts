import { state } from '../../../core/state';
import { tourFrom } from '../draft/launch';
import { playAhead } from '../draft/outlook';
import { nightIn, type PlannedStop } from '../route/planned-stop';
import { ticketsFor } from '../tickets/hall-prices';
import { tourVenues } from '../venues/venue-catalogue';
import { type Night, nightPrice } from './book-night';
import { type BookingMode, targetOf } from './target';

/** What is likely to be left of one more night, once it is paid. */
export function resultAlone(mode: BookingMode, night: Night): number {
  const { venue, week, seats } = night;
  const target = targetOf(mode);
  if (!target || !venue) return 0;
  const [outlook] = playAhead(tourWith(mode, nightIn(venue, week, seats)));
  return (outlook?.net ?? 0) - (nightPrice(target, night).cash ?? 0);
}

function tourWith(mode: BookingMode, night: PlannedStop) {
  const { tour, tourDraft, week } = state;
  if (mode === 'draft' || !tour.active) return tourFrom({ ...tourDraft!, stops: [night] });
  return { ...tour, schedule: [{ ...night, addedWeek: week, inventory: ticketsFor(tour, night) }] };
}

/** The hall of the same city that would leave more than this one, among the smaller ones. */
export function smallerHall(mode: BookingMode, { venue, week, seats }: Night) {
  const halls = tourVenues.filter(({ city, cap }) => city === venue?.city && cap < seats);
  return halls
    .map((hall) => ({ hall, result: resultAlone(mode, { venue: hall, week, seats: hall.cap }) }))
    .sort((one, other) => other.result - one.result)[0];
}
