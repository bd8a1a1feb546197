/*
 * Plans a batch of shows by walking forward through the weeks. After the limits are checked, the
 * venues are sorted by place and visited in turn, and nextFree looks for the first week that suits
 * each one. The current week, the last stop and the count of weeks on tour are shared between the
 * loop and nextFree, so the search continues where the previous show was placed.
 */
import { within } from '../../../core/numbers';
import type { TourLineupAct } from '../../../core/record/tour';
import { isPending, type TourStop } from '../../../core/record/tour-stop';
import { refuse } from '../refuse';
import { MAX_SHOWS } from '../schedule';
import type { TourVenue } from '../venues/venue';
import { nightIn, type PlannedStop, planned } from './planned-stop';
import { newConflicts, SHOWS_A_WEEK } from './route';

const MOST_AT_ONCE = 100;
/** How many weeks ahead are searched for a free one. */
const WEEKS_TRIED = 520;

export interface RouteWish {
  venues: readonly TourVenue[];
  count: number;
  startWeek: number;
  /** Dates that are booked already. */
  existing: readonly TourStop[];
  /** The share of seats that are opened, in percent. */
  percent: number;
  showsPerWeek: number;
  /** After this many weeks with shows comes one without. */
  restEvery: number;
  artists: readonly TourLineupAct[];
}

/** Finds dates for a whole route, with weeks for travel and rest. If venues run out, the first one is next again. */
export function generate(wish: RouteWish): PlannedStop[] {
  const { count, startWeek, existing, percent, showsPerWeek, restEvery, artists } = wish;
  if (!Number.isInteger(count) || count < 1 || count > MOST_AT_ONCE) {
    refuse('Choose between 1 and 100 shows per batch.');
  }
  // Counts all existing dates, whatever their status.
  if (existing.length + count > MAX_SHOWS) {
    refuse('Maximum 200 booked dates per tour, including cancelled dates.');
  }
  if (!Number.isInteger(startWeek) || startWeek < 1) {
    refuse('Choose a valid starting game week.');
  }
  if (wish.venues.length === 0) refuse('No venues match your countries and venue type.');

  // Sorting a copy leaves the wish untouched. Venues of one region come together, which keeps
  // changes of region, and their travel weeks, few.
  const venues = wish.venues.toSorted(byPlace);
  const aWeek = within(1, showsPerWeek, SHOWS_A_WEEK);
  const found: PlannedStop[] = [];
  let week = startWeek;
  let weeksOnTour = 0;
  let last: PlannedStop | undefined;

  for (let index = 0; index < count; index++) {
    const venue = venues[index % venues.length]!;
    // A change of region leaves a week free: after a show in week 12, the search goes on from 14
    // at the earliest.
    if (last && last.regionId !== venue.regionId) week = Math.max(week, last.scheduledWeek + 2);
    const stop = nextFree(venue);
    found.push(planned(stop));
    // A second show in the same week does not count as another week on tour.
    if (stop.scheduledWeek !== last?.scheduledWeek) weeksOnTour += 1;
    last = stop;
  }
  return found;

  function nextFree(venue: TourVenue): PlannedStop {
    // Rounds down but opens at least one seat: 75 percent of 1,250 is 937.
    const seats = Math.max(1, Math.floor((venue.cap * within(1, percent, 100)) / 100));
    // The week moves on only after a failed try, so the next show can still share the week of this
    // one.
    for (let tries = 0; tries < WEEKS_TRIED; tries++, week++) {
      // With restEvery at 3 and one show a week, weeks 10, 11 and 12 are followed by 14. The test
      // waits for a new week, so a week that has begun can still be filled.
      if (last && week !== last.scheduledWeek && weeksOnTour >= restEvery) {
        week += 1;
        weeksOnTour = 0;
      }
      const stop = nightIn(venue, week, seats);
      // Includes the stops found so far, so the batch can't overfill a week by itself.
      const others = [...existing, ...found];
      const shows = others.filter((date) => isPending(date) && date.scheduledWeek === week).length;
      if (shows < aWeek && newConflicts(existing, [...others, stop], artists).length === 0) return stop;
    }
    refuse('No conflict-free route found. Change the start week or countries.');
  }
}

function byPlace(one: TourVenue, other: TourVenue): number {
  return (
    one.regionId.localeCompare(other.regionId) ||
    one.countryId.localeCompare(other.countryId) ||
    one.city.localeCompare(other.city) ||
    one.name.localeCompare(other.name)
  );
}
