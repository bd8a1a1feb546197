/*
 * Keeps the touring totals and records in `state.tourMilestones` and unlocks the milestones they
 * reach. Shows are added one by one as they are played, and the end of a tour adds only what
 * concerns the tour as a whole. Both paths first make sure that past tours are included, then add
 * their own figures, then announce. Flags on the record, the date and the tour keep each of them
 * from being counted twice.
 */
import { orZero, sumOf } from '../../core/numbers';
import { showToast } from '../../core/page';
import type { FinishedTour, TourMilestones } from '../../core/record/past-tour';
import type { Tour } from '../../core/record/tour';
import { isPlayed, type TourStop } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { TOUR_MILESTONE_DEFS } from './milestones.data';
import { cents } from './tickets/cents';

const STADIUM = 50_000;

/** The totals for all tours. At the first call, past tours are added. */
export function cvtEnsureTourExpansion(): TourMilestones {
  const records = state.tourMilestones;
  // Without this flag, every call would add the whole history again, and this function runs after
  // each show and each time the milestones are drawn.
  if (!records._historyMigrated) {
    for (const past of state.tourHistory) if (!past.cancelled) countPastTour(records, past);
    records._historyMigrated = true;
  }
  // The result is ignored on purpose of silence: milestones reached through past tours are stored
  // without a toast, so a later `announce` only names those that the new show or tour has brought.
  unlock(records);
  return records;
}

function countPastTour(records: TourMilestones, past: FinishedTour): void {
  // `played` and `shows` can differ. A past tour with an empty schedule and 12 stored dates adds
  // 12 shows, but no attendance and no sold-out shows, because those need the single dates.
  const played = past.schedule.filter(isPlayed);
  const shows = showsOf(past.schedule, past.cities);
  records.totalTours += 1;
  records.totalShows += shows;
  records.totalAttendance += sumOf(played, attendanceOf);
  records.totalRevenue += orZero(past.earnings);
  records.totalMerchRevenue += orZero(past.merchEarnings);
  records.totalMerchUnits += orZero(past.merchUnitsSold);
  records.soldOutShows += played.filter(isSoldOut).length;
  for (const stop of played) noteCrowd(records, stop, past.name);
  noteLength(records, shows, past.name);
}

/** Call this after a show. */
export function cvtUpdateTourMilestones({ name }: Pick<Tour, 'name'>, stop: TourStop): void {
  const records = cvtEnsureTourExpansion();
  // A second call for the same date changes nothing. The check comes after the call above, so past
  // tours are included either way.
  if (stop._milestoneRecorded) return;
  stop._milestoneRecorded = true;
  const revenue = orZero(stop.netEarnings);
  records.totalShows += 1;
  records.totalAttendance += attendanceOf(stop);
  records.totalRevenue = cents(records.totalRevenue + revenue);
  records.totalMerchRevenue += orZero(stop.merchRevenue);
  records.totalMerchUnits += orZero(stop.merchUnitsSold);
  if (stop.maxCapacity >= STADIUM) records.stadiumShow = true;
  if (isSoldOut(stop)) records.soldOutShows += 1;
  noteCrowd(records, stop, name);
  // The first show takes the record whatever it earned. After that, only a higher sum replaces it,
  // so a tie keeps the earlier night.
  if (!records.highestGrossingShow || revenue > records.highestGrossingShow.revenue) {
    records.highestGrossingShow = { revenue, ...placeOf(stop, name) };
  }
  announce(records);
}

/** Call this at the end of a tour. Cancelled tours don't count. */
export function cvtFinalizeTourMilestones(tour: Tour): void {
  const records = cvtEnsureTourExpansion();
  if (tour._milestonesFinalized) return;
  tour._milestonesFinalized = true;
  // Shows, people and money were already added after each show. Adding them here again would
  // double them.
  records.totalTours += 1;
  noteLength(records, showsOf(tour.schedule, tour.totalStops), tour.name);
  announce(records);
}

const attendanceOf = ({ ticketsSold }: TourStop): number => orZero(ticketsSold);

/** A show counts as sold out if only a few seats are left. */
export const isSoldOut = (stop: TourStop): boolean =>
  stop.maxCapacity > 0 && attendanceOf(stop) >= stop.maxCapacity * 0.98;

/**
 * The number of shows played. Older careers only stored how many dates there were, so if all were cancelled, it is 0.
 */
export function showsOf(schedule: readonly TourStop[], dates: number): number {
  // The schedule is trusted only if every date has a status or was played. Ten dates that are all
  // marked as cancelled give 0, while ten unplayed dates of which one has no status give the
  // stored number. An empty schedule also falls back to that number.
  const isKnown = schedule.length > 0 && schedule.every((stop) => stop.status || isPlayed(stop));
  return schedule.filter(isPlayed).length || (isKnown ? 0 : orZero(dates));
}

const placeOf = ({ city = '', venue = '' }: TourStop, tour: string) => ({ city, venue, tour });

function noteCrowd(records: TourMilestones, stop: TourStop, tour: string): void {
  const attendance = attendanceOf(stop);
  if (records.biggestCrowd && attendance <= records.biggestCrowd.attendance) return;
  records.biggestCrowd = { attendance, ...placeOf(stop, tour) };
}

function noteLength(records: TourMilestones, shows: number, name: string): void {
  if (records.longestTour && shows <= records.longestTour.shows) return;
  records.longestTour = { shows, name: name || 'Tour' };
}

/** Marks the milestones that were just reached, and returns them. */
function unlock(records: TourMilestones) {
  // Leaves out ids that are already stored, so a milestone is returned only once. Several can come
  // together: a first show that sells out a stadium reaches at least `first_show`, `sold_out` and
  // `stadium`, in the order of the list.
  const reached = TOUR_MILESTONE_DEFS.filter(
    ({ id, count, goal }) => count(records) >= goal && !records.unlocked.includes(id),
  );
  records.unlocked.push(...reached.map(({ id }) => id));
  return reached;
}

function announce(records: TourMilestones): void {
  for (const { title } of unlock(records))
    showToast('Tour Milestone', sentence`${title} unlocked.`, 'success');
}
