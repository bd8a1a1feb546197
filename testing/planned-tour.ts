import { isReleased } from '../src/core/record/is-it-out';
import { releasedSongs } from '../src/core/released-songs';
import { state } from '../src/core/state';
import { newPlan, type TourDraft, withNights } from '../src/live/tours/draft/draft';
import { nightIn, planned } from '../src/live/tours/route/planned-stop';
import type { VenueType } from '../src/live/tours/venues/venue';
import { regionOf, tourVenues } from '../src/live/tours/venues/venue-catalogue';

interface Wish {
  type?: VenueType;
  nights?: number;
}

/** The halls that so many fans fill. */
const hallFor = (fans: number): VenueType =>
  fans < 50_000 ? 'club' : fans < 400_000 ? 'theater' : fans < 5_000_000 ? 'arena' : 'stadium';

/** Whether the crew is rested and there are songs for a setlist. */
export const canTour = (): boolean =>
  !state.tour.active && !state.tour.cooldown && releasedSongs().length >= 5;

/** Whether the dates lie in one country, in one region or around the world. */
function reachOf(stops: TourDraft['stops']): TourDraft['reach'] {
  if (new Set(stops.map(({ regionId }) => regionId)).size > 1) return 'world';
  return new Set(stops.map(({ countryId }) => countryId)).size > 1 ? 'regional' : 'national';
}

/** A plan that can be launched: all songs, and two nights a week in different cities, at home if there are enough. */
export function plannedTour(
  { type = hallFor(state.fans), nights = 4 }: Wish = {},
  { week, songs, country }: Pick<typeof state, 'week' | 'songs' | 'country'> = state,
): TourDraft {
  const plan: TourDraft = {
    ...newPlan(),
    title: 'Kitchen Floor Tour',
    setlistName: 'Main Set',
    setlistOrder: songs.filter(isReleased).map(({ id }) => id),
  };
  const home = country === 'UK' ? 'GB' : (country ?? 'US');
  const near = tourVenues.filter((hall) => hall.type === type && hall.regionId === regionOf(home));
  const halls = near
    .toSorted((one, other) => Number(other.countryId === home) - Number(one.countryId === home))
    .filter(({ city }, place, all) => all.findIndex((hall) => hall.city === city) === place)
    .slice(0, nights);
  const stops = halls.map((hall, place) =>
    planned(nightIn(hall, week + plan.saleWeeks + Math.floor(place / 2))),
  );
  return { ...withNights(plan, stops), reach: reachOf(stops) };
}
