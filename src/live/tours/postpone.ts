import { isPending } from '../../core/record/tour-stop';
import { state } from '../../core/state';
import { calendarOf } from './route/tour-date';

/** Moves all shows that are still to come by a week, because the artist is in prison. The tickets stay valid. */
export function postponeShows(): void {
  if (!state.tour.active) return;
  for (const stop of state.tour.schedule) {
    if (!isPending(stop) || !stop.scheduledWeek) continue;
    stop.scheduledWeek += 1;
    stop.calendar = calendarOf(stop.scheduledWeek);
  }
}
