/*
 * Moves or cancels single dates of the running tour. Both actions look the date up with
 * pendingDate first and do nothing when it gives null, as it does for a date that is no longer
 * pending.
 */
import { sameId } from '../../../core/ids';
import { updateUI } from '../../../core/page';
import type { Tour } from '../../../core/record/tour';
import { isPending, type TourStop } from '../../../core/record/tour-stop';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { targetOf } from '../booking/target';
import { cancelStop } from '../end-tour';
import { refuse, titled } from '../refuse';
import { newConflicts, SHOWS_A_WEEK } from '../route/route';
import { calendarOf } from '../route/tour-date';
import { nextStopIndex, reschedule } from '../schedule';

/** A future date of the running tour. Refuses if there is none with this id. */
export function pendingDate(id: unknown): { tour: Tour; stop: TourStop } | null {
  const { tour } = state;
  const stop = tour.active && tour.schedule.find((date) => sameId(date.id, id));
  return tour.active && stop && isPending(stop) ? { tour, stop } : null;
}

/** Moves a date to another week, or refuses. Tickets stay valid. */
export function moveDate(id: unknown, week: number): void {
  const found = pendingDate(id);
  if (!found) return;
  const { tour, stop } = found;
  // Tries the move on a copy, so a clash is found before the real schedule is touched.
  const moved = tour.schedule.map((date) => (date === stop ? { ...date, scheduledWeek: week } : date));
  const clashes = newConflicts(tour.schedule, moved, tour.lineup);
  if (clashes.length > 0) throw new Refusal('Schedule conflict', clashes.join(' '));
  titled('Cannot move show', () => {
    if (tour.phase === 'selling' && week < targetOf('active')!.earliestWeek) {
      refuse('Choose a week after the remaining selling period.');
    }
    reschedule(tour, tour.schedule.indexOf(stop), week, { week: state.week, limit: SHOWS_A_WEEK });
  });
  // Comes after reschedule, because a refusal there throws and must leave the old calendar date in
  // place.
  stop.calendar = calendarOf(week);
  updateUI();
}

/** Cancels a date. Ticket buyers get their money back, but they remember it. */
export function cancelDate(id: unknown): void {
  const found = pendingDate(id);
  if (!found) return;
  const { tour, stop } = found;
  cancelStop(stop);
  // The next stop is looked up after the cancellation, so that the search sees the changed
  // schedule.
  tour.currentStopIndex = nextStopIndex(tour);
  state.liveReputation = Math.max(0, state.liveReputation - 2);
  state.buzz = Math.max(0, state.buzz - 2);
  updateUI();
}
